import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { prependIconToTitle } from '@/components/verification/prependIconToTitle';
import { useNavigation } from '@/hooks';
import type { Decimal } from '@/store/records/amounts';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { depositLimitTexts } from './transferLimits';

export interface TransferLimitsProps {
  isKycVerified: boolean;
  /** A list of limits; anything else counts as none. */
  depositLimits?: unknown;
  depositPaymentStats?: { this_day?: Decimal | null } | null;
}

/** How much a member may deposit, and how to be allowed more. */
export function TransferLimits({ isKycVerified, depositLimits, depositPaymentStats }: TransferLimitsProps) {
  const navigation = useNavigation();
  const { perTransfer, perDay } = depositLimitTexts(depositLimits, depositPaymentStats?.this_day);
  return (
    <View style={styles.section}>
      <Text role="heading" style={typo.h7}>
        Transfer Limits
      </Text>
      {!isKycVerified && (
        <MenuButtonItem
          borderBottom
          title={prependIconToTitle('Increase Transfer Limits', colors.zeltoOrange)}
          subtitle="Verify your identity to increase your daily, monthly and lifetime transfer limits."
          subtitleProps={{ numberOfLines: undefined }}
          onPress={() => navigation.navigate('VerifyCIPEntry')}
        />
      )}
      <Limit group="Per Transfer" text={perTransfer} />
      <Limit group="Per Day" text={perDay} />
    </View>
  );
}

const Limit = ({ group, text }: { group: string; text: string }) => (
  <View style={styles.group}>
    <Text style={styles.caption}>{group}</Text>
    <View style={styles.row}>
      <Text style={typo.p3}>Deposit</Text>
      <Text style={typo.p3Bold}>{text}</Text>
    </View>
    <RuleDivider size="sm" />
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  group: { gap: size.fixed.extraSmall },
  caption: { ...typo.p5, color: colors.secondaryText },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
