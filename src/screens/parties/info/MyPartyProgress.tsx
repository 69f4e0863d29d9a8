import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { getTierInfo } from '@/hooks/parties/tierProgress';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

/** What the member has spent and earned at a party, and what the bonus after it may bring them. */
export function MyPartyProgress({ party }: { party: PurchasePartyRecord }) {
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h7}>
        My Party Progress
      </Text>
      <View style={styles.row}>
        <Total label="My Party Spend" amount={party.user_total_party_spent} />
        <Total label="My Party Earnings" amount={party.user_total_party_earned} />
      </View>
      {getTierInfo(party).map(
        ({ tierNumber, amount, isLocked, isShown }) =>
          isShown && (
            <View key={tierNumber} style={styles.tier}>
              <Text style={[typo.cardTitle1, isLocked ? styles.quiet : styles.earned]}>
                {isLocked ? 'After party Bonus Potential' : 'After party bonus'}
              </Text>
              <View style={styles.amount}>
                <Icon
                  type="Feather"
                  name={isLocked ? 'lock' : 'check'}
                  size={15}
                  color={isLocked ? colors.black_300 : colors.orange_100}
                />
                <Text style={[typo.cardTitle1, !isLocked && styles.earned]}>{formatCurrency(amount)}</Text>
              </View>
            </View>
          ),
      )}
    </View>
  );
}

const Total = ({ label, amount }: { label: string; amount?: number | string | null }) => (
  <View style={styles.box}>
    <Text style={typo.cardBody2}>{label}</Text>
    <Text style={typo.h7}>{formatCurrency(amount ?? 0)}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: size.fixed.regular },
  row: { ...layout.row.init, gap: size.fixed.extraSmall },
  box: {
    flex: 1,
    gap: 4,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  tier: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  amount: { ...layout.row.init, ...layout.row.vCenter, gap: 4 },
  quiet: { color: colors.secondaryText },
  earned: { color: colors.orange_100 },
});
