/*
 * Draws the account's spending budget and, below it, the payment methods in the `no_tier_verified`
 * group. A single hook call feeds both halves: the grouped methods go to the list, and the
 * remaining fields go to useIDVerificationOptionDetails, which turns them into the figures,
 * messages and status element shown above. The page works out no amounts itself, it only chooses
 * between daily and monthly wording.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Text } from '@/components/primitives/Text';
import { ProgressCircle } from '@/components/progress/ProgressCircle';
import { useByClock } from '@/hooks/app/useByClock';
import { useCategorizePaymentsByLimitTier } from '@/hooks/verification/useCategorizePaymentsByLimitTier';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { startOfMonthDate } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { BudgetSpendingDetails } from './BudgetSpendingDetails';
import { LimitPage } from './LimitPage';
import { PaymentsLimitAndVerificationList } from './PaymentsLimitAndVerificationList';
import { useIDVerificationOptionDetails } from './useIDVerificationOptionDetails';

/**
 * The period is written into each sentence, so `budget` has to be an amount per day when
 * `isVerified` is true and an amount per month when it is false.
 */
function getAccountBudgetDescriptionMsg(isVerified: boolean, budget: number): string {
  const amount = formatCurrency(budget);
  return isVerified
    ? `Now that you’re approved for ${amount} in daily spending, keep track your spending per day below.`
    : `Once you spend more than ${amount} per month, you’re required to verify your identity.`;
}

/** The payment methods that are trusted, under what the whole account may spend. */
export function PaymentMethodsVerifiedList() {
  // Whatever is not named here is gathered into `standing` and handed on whole. Pulling another
  // field out of the result by name would therefore also take it away from
  // useIDVerificationOptionDetails.
  const { paymentMethodsByLimitTier, refreshPaymentMethods, isLoading, ...standing } =
    useCategorizePaymentsByLimitTier();
  const budget = useIDVerificationOptionDetails(standing);
  // Any range other than 'Day' falls to the monthly wording, "Spent Since" followed by
  // `monthStart`.
  const isDaily = budget.budgetLimitTimeRange === 'Day';
  // Passes the function rather than a date, which leaves it to the hook when the start of the
  // month is worked out.
  const monthStart = useByClock(startOfMonthDate);

  return (
    <LimitPage title="Verified" onRefresh={refreshPaymentMethods}>
      <Text accessibilityRole="header" style={typo.title3}>
        Account Spending Budget
      </Text>
      <View style={styles.budget}>
        <Text style={typo.p2}>{budget.remainingBudgetMsg}</Text>
        <ProgressCircle size={19} thickness={2} color={colors.green_100} progress={budget.percentageSpent} />
      </View>
      <Text style={typo.p3}>
        {getAccountBudgetDescriptionMsg(budget.userVerified, budget.totalBudgetLimit)}
      </Text>
      <BudgetSpendingDetails
        budgetTypeDescriptionMsg="Starting Account Budget"
        totalBudget={budget.totalBudgetLimit}
        budgetTimeRange={budget.budgetLimitTimeRange}
        budgetSpentMsg={isDaily ? 'Spent today' : `Spent Since ${monthStart}`}
        budgetTotalSpent={budget.totalBudgetSpent}
      />
      {budget.showIDVerificationStatusAndMsg()}
      <Divider borderType="double" />
      <PaymentsLimitAndVerificationList
        listTitle="Verified Payment Methods"
        paymentMethodsList={paymentMethodsByLimitTier.no_tier_verified}
        isLoading={isLoading}
      />
    </LimitPage>
  );
}

const styles = StyleSheet.create({
  budget: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
});
