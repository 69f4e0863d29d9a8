/*
 * Body of the detail page for a diamond reward: where the money went, how much was credited, the
 * date, and a button to the rewards status page. It reads everything from the transaction it is
 * given and holds no state.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import { DateCell, DetailHeading, DetailRow, RoundPicture } from './detailParts';
import type { BodyProps } from './moneyBodies';

/** The bonus for reaching Diamond status. */
export function TransactionDetailDiamond({ transaction }: BodyProps) {
  // The status decides whether an amount is shown: anything but 'AVAILABLE' leaves the right side
  // of the balance row empty, while the row itself stays.
  const { earnedAmount, depositFee, status, dateTime } = transaction;
  const { navigate } = useNavigation();
  // The fee is added back onto the earned amount. `||` also turns an empty string into 0, where
  // `??` would let it through. With 50 earned and no fee, the call is `addAmounts(50, 0)`.
  const credited = addAmounts(earnedAmount ?? 0, depositFee || 0);
  return (
    <>
      <DetailHeading title="Transfer to" />
      <DetailRow
        leftElement={<RoundPicture source={require('../../../assets/images/quarla/wallet/gift-card.png')} />}
        title="Gift Card Balance"
        right={status === 'AVAILABLE' ? `+${formatCurrency(credited)}` : undefined}
      />
      <DetailRow title="Date" right={<DateCell date={dateTime} />} />
      <Touchable
        accessibilityRole="button"
        accessibilityLabel="View rewards status"
        onPress={() => navigate('RewardStatus')}
        style={styles.button}
      >
        <View style={styles.card}>
          <Image
            source={require('../../../assets/reward_status/diamond-status.png')}
            style={styles.picture}
            resizeMode="contain"
          />
        </View>
        <Text center style={typo.p4Bold}>
          View rewards status
        </Text>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: size.fixed.regular, gap: 8 },
  card: {
    ...layout.center,
    height: 80,
    borderRadius: 15,
    backgroundColor: colors.quarla.functional.black_500,
  },
  picture: { width: 45, height: 45 },
});
