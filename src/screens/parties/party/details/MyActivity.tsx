import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { illustrations } from '@/components/images/illustrations';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency, percentOf } from '@/utils/money';

/** What the member has spent in the party, and what for. */
export function MyActivity({ party }: { party: PurchasePartyRecord }) {
  const { tiers, user_total_party_spent: spent, user_total_party_earned: earned } = party;
  const bonusRate = tiers[0]?.rewardRatePercent;
  return (
    <>
      <Text accessibilityRole="header" style={typo.h7}>
        My activity
      </Text>
      <Figure picture={illustrations.GiftCard} label="Spent so far" amount={formatCurrency(spent)} />
      <Figure picture={illustrations.Coin} label="Earned so far" amount={formatCurrency(earned)} />
      {bonusRate != null && spent != null && (
        <Figure
          picture={illustrations.Lock}
          label="Party bonus"
          amount={`(+${formatCurrency(percentOf(spent, bonusRate))})`}
        />
      )}
      <RuleDivider size="sm" />
    </>
  );
}

const Figure = ({
  picture,
  label,
  amount,
}: {
  picture: ImageSourcePropType;
  label: string;
  amount?: string | null;
}) => (
  <View style={styles.row}>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
    <Text style={[typo.cardBody1, styles.label]}>{label}</Text>
    <Text style={typo.h8}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  picture: { width: 32, height: 32 },
  label: { flex: 1 },
});
