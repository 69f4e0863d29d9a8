/*
 * Draws the result page of a deposit that has been made: the total, a timeline from today to the
 * day it should clear, and the source it is taken from. The amounts, the clearing day and the
 * source come from the one deposit record in the route parameters. partsOf reads the instant and
 * the standard amount from it, and methodOf reshapes its source so that the title helper for
 * payment methods can name it. The button closes the page and hands the instant amount on to the
 * wallet.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { closePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { removeIdempotencyKey } from '@/hooks/payments/useIdempotentTransaction';
import { useOutcomeSeen } from '@/hooks/payments/useOutcomeSeen';
import type { CashBalanceDepositRecord } from '@/hooks/transfers/useCashBalanceDeposit';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import { goToWallet } from './goToWallet';
import { transferDay } from './transferDates';

export interface DepositConfirmationParams {
  /**
   * The caller passes the whole record and not just its id, since the page reads everything it
   * says about the deposit from here.
   */
  depositConfirmationData: { cashBalanceDepositRecord: CashBalanceDepositRecord };
}

const { black_350 } = colors.quarla.functional;

/** The first part of each kind counts. */
function partsOf({ cashBalanceSettlementsByCashBalanceDepositIdList: parts }: CashBalanceDepositRecord) {
  // A missing list, a missing kind and a missing amount all give 0, so the sum on the page never
  // meets undefined. Parts of 20 INSTANT and 30 STANDARD give 20 and 30; no list gives 0 and 0.
  const amountOf = (kind: string) =>
    Number(parts?.find(({ availabilityType }) => availabilityType === kind)?.amount ?? 0);
  return { instantDepositAmount: amountOf('INSTANT'), standardDepositAmount: amountOf('STANDARD') };
}

/** The record names its source as the wallet does, but for its kind. */
function methodOf(deposit: CashBalanceDepositRecord): PaymentMethod {
  const { paymentMethodType, paymentMethodSubType } = deposit;
  // The first source that is present wins, in the order bank account, card, PayPal. With none of
  // them the spread below adds nothing, and the result holds the type and subtype alone.
  const source =
    deposit.bankAccountByBankAccountId ?? deposit.bankCardByBankCardId ?? deposit.paypalByPaypalVaultId;
  // Both fields stand after the spread, so they replace fields of the same name in the source. The
  // cast keeps the compiler from checking the other fields that PaymentMethod asks for.
  return {
    ...source,
    payment_method_type: paymentMethodType,
    payment_method_sub_type: paymentMethodSubType,
  } as PaymentMethod;
}

/** A deposit has been made: when the money is there, and from where it comes. */
export function DepositConfirmation() {
  const navigation = useNavigation();
  const { cashBalanceDepositRecord: deposit } =
    useRoute<'DepositConfirmation'>().params.depositConfirmationData;
  useOutcomeSeen(deposit.cashBalanceDepositId);
  // The empty list ties this to the mount, so a later render does not remove a key again.
  useEffect(() => removeIdempotencyKey(), []);

  // A record that is not split gives 0 + 0, which is falsy, so the total falls back to
  // depositAmount: 0, 0 and 50 show 50. Parts of 20 and 30 show 50 from their sum.
  const { instantDepositAmount, standardDepositAmount } = partsOf(deposit);
  // The backend splits it a little later, if at all.
  const total = formatCurrency(
    addAmounts(instantDepositAmount, standardDepositAmount) || Number(deposit.depositAmount ?? 0),
  );
  // It may be absent: the last step of the timeline then stands without a day.
  const { expectedClearedDate } = deposit;
  // Kept in state so that the day is worked out once. A page left open past midnight still shows
  // the day on which it was opened.
  const [today] = useState(() => transferDay(Date.now()));

  // The wallet gets the instant part and not the total: 20 for a deposit of 20 instant and 30
  // standard, and 0 for one that is not split yet.
  function returnToWallet() {
    closePages(navigation, ['DepositConfirmation']);
    goToWallet({ screen: 'Wallet', params: { walletData: { instantDepositAmount } } });
  }

  return (
    <Page>
      <PageSafeArea>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <View>
            <Text style={styles.date}>{`${today} • Today`}</Text>
            <Text accessibilityRole="header" style={typo.h3}>
              Deposit Initiated
            </Text>
            <Text style={typo.h3}>{total}</Text>
          </View>
          <View aria-hidden style={styles.timeline}>
            <Icon type="FontAwesome" name="check-circle" size={40} color={colors.green_100} />
            <View style={styles.line} />
            <Icon type="FontAwesome" name="circle" size={15} color={black_350} />
          </View>
          <View>
            <Text style={typo.h7}>
              {expectedClearedDate
                ? `${transferDay(expectedClearedDate)} • Deposit Completed`
                : 'Deposit Completed'}
            </Text>
            <Text style={styles.note}>Available to spend, transfer and withdraw.</Text>
          </View>
        </ScrollView>
        <PageFooter containerStyle={styles.footer}>
          <Text center style={typo.b3}>
            {getPaymentMethodShortTitle(methodOf(deposit))}
          </Text>
          <Text center style={styles.note}>
            {`To avoid any issues, please make sure to maintain a balance of ${total} in your account until the funds are deducted.`}
          </Text>
          <Button theme="primary2" title="Return to wallet" onPress={returnToWallet} />
        </PageFooter>
      </PageSafeArea>
    </Page>
  );
}

/**
 * Equal to the size of the check mark in the timeline. The column is that wide and centres its
 * children, so the line and the small dot stay on the axis of the mark; change both sizes
 * together.
 */
const MARK = 40;

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: size.fixed.regular, padding: size.fixed.large },
  date: { ...typo.p3, color: colors.secondaryText },
  timeline: { alignItems: 'center', width: MARK },
  line: { width: 4, height: 90, backgroundColor: colors.green_100 },
  note: { ...typo.p4, color: colors.secondaryText },
  footer: { gap: size.fixed.small },
});
