/*
 * Lists the limited payment methods tier by tier, with the budget that each tier leaves, an
 * explanation and a link to a help article. One hook supplies the methods by tier and the amount
 * spent in tier 1; the fixed table of tiers sets the order and the words. Tier 1 differs from the
 * others in that its methods draw on one common budget, so it alone shows progress and a breakdown
 * of what was spent. A tier without methods shrinks to one line.
 */
import { StyleSheet, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Divider } from '@/components/dividers/Divider';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { ProgressCircle } from '@/components/progress/ProgressCircle';
import { MessageBox } from '@/components/widgets/MessageBox';
import { useCategorizePaymentsByLimitTier } from '@/hooks/verification/useCategorizePaymentsByLimitTier';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import { BudgetSpendingDetails } from './BudgetSpendingDetails';
import { LimitPage } from './LimitPage';
import { PaymentsLimitAndVerificationList } from './PaymentsLimitAndVerificationList';

/** Shared by all methods of tier 1. Whether one may pay is decided elsewhere. */
const TIER_1_BUDGET = 180;

/**
 * Each key looks up both the methods and the budget text, and "as const" lets the compiler check
 * that it exists in both. The amounts in the descriptions are plain text: $180 must be changed
 * along with TIER_1_BUDGET, and $500 along with the figure in budgets.
 */
const tiers = [
  {
    key: 'limit_tier_0',
    tierName: 'Tier 0',
    description:
      'If our security system places a payment method in Tier 0 status following review, you’re unable to use it until safe spending activity is established on your other payment methods over a period of time. ',
    article: HelpCenterArticle.PAYMENT_METHOD_TIER_ZERO_LIMITED_STATUS_MEANING,
  },
  {
    key: 'limit_tier_1',
    tierName: 'Tier 1',
    description:
      'When our security stops a payment method for review and places it in Tier 1 status, it’s subject to a total shared spending limit of $180 for a period of time.',
    article: HelpCenterArticle.PAYMENT_METHOD_TIER_ONE_LIMITED_STATUS_MEANING,
  },
  {
    key: 'limit_tier_2',
    tierName: 'Tier 2',
    description:
      'Once our security system places a payment method in Tier 2 status, you can spend $500 per method. These payment methods will automatically move to verified status after a period of time.',
    article: HelpCenterArticle.PAYMENT_METHOD_TIER_TWO_LIMITED_STATUS_MEANING,
  },
] as const;

/** The payment methods that may pay little or nothing, by tier. */
export function PaymentMethodsLimitedList() {
  const { paymentMethodsByLimitTier, totalTier1LimitSpent, refreshPaymentMethods, isLoading } =
    useCategorizePaymentsByLimitTier();
  // Made a number once here, because the sum, the circle and the breakdown all use it. With
  // nothing loaded yet it is 0, which shows the full budget as remaining.
  const tier1Spent = Number(totalTier1LimitSpent ?? 0);
  // Only tier 1 has a figure that moves: 45 spent of 180 leaves 135 remaining. The spent amount is
  // added with its sign turned, so that the subtraction goes through the money helper. The other
  // two are fixed amounts that hold for each method by itself.
  const budgets = {
    limit_tier_0: `${formatCurrency(0)} Per Payment Method`,
    limit_tier_1: `${formatCurrency(addAmounts(TIER_1_BUDGET, -tier1Spent))} Remaining`,
    limit_tier_2: `${formatCurrency(500)} Per Payment Method`,
  };

  // The tiers are mapped on every render, whatever isLoading says. The hook must therefore give an
  // array for every key from the start, as reading the length of undefined would throw.
  return (
    <LimitPage title="Limited" onRefresh={refreshPaymentMethods}>
      <Loader loading={isLoading} style={styles.loader}>
        {tiers.map(({ key, tierName, description, article }) => {
          const methods = paymentMethodsByLimitTier[key];
          // Switches on the two parts that make sense only for a common budget. The circle takes a
          // percentage: 45 spent of 180 gives 45 * 100 / 180 = 25.
          const isShared = key === 'limit_tier_1';
          // The divider stands outside the choice between empty and filled, so it closes each
          // tier, the last one too.
          return (
            <View key={key} style={styles.tier}>
              {methods.length === 0 ? (
                <Text style={typo.p2}>{`You have 0 payment methods in ${tierName} limited status.`}</Text>
              ) : (
                <>
                  <Text accessibilityRole="header" style={typo.title3}>{`${tierName} Spending Budget`}</Text>
                  <View style={styles.budget}>
                    <Text style={typo.p2}>{budgets[key]}</Text>
                    {isShared && (
                      <ProgressCircle
                        size={19}
                        thickness={2}
                        color={colors.green_100}
                        progress={(tier1Spent * 100) / TIER_1_BUDGET}
                      />
                    )}
                  </View>
                  <MessageBox theme="white" style={styles.box}>
                    <Text style={typo.p3}>
                      {description}
                      <Text role="link" onPress={() => intercom.showArticle(article)} style={styles.more}>
                        {' Learn more'}
                      </Text>
                    </Text>
                  </MessageBox>
                  {isShared && (
                    <BudgetSpendingDetails
                      budgetTypeDescriptionMsg="Starting Limited 1 Budget"
                      totalBudget={TIER_1_BUDGET}
                      budgetSpentMsg="Total Spent So Far"
                      budgetTotalSpent={tier1Spent}
                    />
                  )}
                  <PaymentsLimitAndVerificationList
                    listTitle={`${tierName} Payment Methods`}
                    paymentMethodsList={methods}
                  />
                </>
              )}
              <Divider borderType="double" />
            </View>
          );
        })}
      </Loader>
    </LimitPage>
  );
}

/**
 * minHeight keeps room for the loader while there is little or nothing inside it to give it a
 * height.
 */
const styles = StyleSheet.create({
  loader: { minHeight: 200 },
  tier: { gap: size.fixed.small },
  budget: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  box: { borderWidth: 1, borderColor: colors.black_400 },
  more: { ...typo.p3Bold, color: colors.linkText },
});
