/*
 * Draws the small badge with the cashback rate of a transaction. The rate comes from cashbackRate,
 * which yields 0 when there is no purchase amount, so the badge then reads "0%". The outcomes are
 * tried in order: a filled badge for an applied voucher whose rate is above BOOST, nothing for a
 * withdrawal, and a bordered badge for what is left.
 */
import { StyleSheet } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { Text } from '@/components/primitives/Text';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { cashbackRate } from './transactionTexts';

export type TransactionListItemRateProps = Pick<
  TransactionHistoryItem,
  'earnedAmount' | 'purchaseAmount' | 'cardType' | 'type' | 'transactionType'
>;

/** What a boost adds, in per cent, as long as the purchase is small enough. The whole rate stands beside it. */
const BOOST = 25;

/** How much of a purchase came back. */
export function TransactionListItemRate({
  cardType,
  type,
  transactionType,
  ...amounts
}: TransactionListItemRateProps) {
  const rate = cashbackRate(amounts);
  // The comparison is strict: a rate of 25 gets the plain badge below, while 30 reads "25% + 30
  // %".
  if (cardType === 'VOUCHER_APPLIED' && rate > BOOST) {
    return (
      <GradientBackground theme="dual6" direction="vertical" style={styles.badge}>
        <Text style={styles.text}>{`${BOOST}% + ${rate} %`}</Text>
      </GradientBackground>
    );
  }
  if (transactionType === 'WITHDRAW') return null;
  const isCard = type === 'VIRTUAL_CARD' || type === 'GIFT_CARD';
  return (
    <PaddedGradientBorder
      borderThickness={1}
      theme={isCard ? 'multi2' : 'multi3'}
      direction="vertical"
      backgroundColor={colors.quarla.functional.white}
      style={styles.frame}
      contentStyle={styles.badge}
    >
      <Text style={styles.text}>{`${rate}%`}</Text>
    </PaddedGradientBorder>
  );
}

/**
 * The inner radius is the outer one less the border, 10 - 1 = 9, so that both curves run parallel.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 10 },
  badge: { borderRadius: 9, paddingHorizontal: 7, paddingVertical: 2 },
  text: typo.label4,
});
