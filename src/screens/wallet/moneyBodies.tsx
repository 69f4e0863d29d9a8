import { StyleSheet, View } from 'react-native';
import { sourceOf } from '@/components/wallet/historyPicture';
import { TransactionAvatar } from '@/components/wallet/TransactionAvatar';
import { isChargeback, isTakenBack, movementState } from '@/components/wallet/transactionTexts';
import { PaymentMethodType, VidazavuOptions } from '@/constants/appEnums';
import {
  getPaymentMethodSubTitleFromDepositTransaction,
  getPaymentMethodSubTitleFromTransaction,
  getPaymentMethodTitleFromDepositTransaction,
  getPaymentMethodTitleFromTransaction,
  paymentMethodsOf,
} from '@/hooks/funding/historyTitles';
import { balanceParts, getSmallCardIcon } from '@/hooks/funding/paymentPictures';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { size } from '@/theme/size';
import { addAmounts, formatCurrency } from '@/utils/money';
import { upperCase } from '@/utils/text';
import { groupRewardsBalances } from './balanceShares';
import { DateCell, DetailHeading, DetailRow, RoundPicture } from './detailParts';

export interface BodyProps {
  transaction: TransactionHistoryItem;
}

/** What the service or the network paid. */
export function TransactionDetailBonus({ transaction }: BodyProps) {
  const { dateTime, earnedAmount, cashBalanceDepositType } = transaction;
  // Money that a friend sent is listed with what the network earned, but it is cash.
  const isCash = cashBalanceDepositType === VidazavuOptions.CASH_BALANCE;
  return (
    <>
      {isTakenBack(transaction) ? (
        <View style={styles.gap} />
      ) : (
        <>
          <DetailHeading title="Deposited to" />
          <DetailRow
            leftElement={
              <RoundPicture isBalance source={isCash ? balanceParts.cash : balanceParts.rewards} />
            }
            title={isCash ? 'Cash Balance' : 'Rewards Balance'}
            right={earnedAmount == null ? undefined : `+${formatCurrency(earnedAmount)}`}
          />
        </>
      )}
      <DetailRow title="Date" right={<DateCell date={dateTime} />} />
    </>
  );
}

const external: readonly string[] = [
  PaymentMethodType.BANK_ACCOUNT,
  PaymentMethodType.BANK_ACH,
  PaymentMethodType.BANK_CARD,
  PaymentMethodType.CREDIT_CARD,
  PaymentMethodType.PAYPAL,
  PaymentMethodType.VENMO,
];

/** The picture of what paid beside the balance. */
function ExternalPicture({ transaction }: BodyProps) {
  const { bankLogo, bankCardType, bankAccountName } = transaction;
  const [method] = paymentMethodsOf(transaction).filter((each) => external.includes(each));
  const known =
    sourceOf(bankLogo) ??
    (bankCardType ? getSmallCardIcon(bankCardType) : undefined) ??
    (method ? getSmallCardIcon(upperCase(bankAccountName || method)) : undefined);
  return <RoundPicture isFilling={!!method} source={known ?? balanceParts.cash} />;
}

/** What paid for a purchase: the balances, then what else was charged. */
export function TransactionDetailFundingSource({ transaction }: BodyProps) {
  const { purchaseAmount, vidazavuAmount, purchaseDisplayId } = transaction;
  const charged = addAmounts(purchaseAmount ?? 0, -(vidazavuAmount ?? 0));
  return (
    <>
      <DetailHeading title="Transfer from" />
      {groupRewardsBalances(transaction.seatWithdrawList).map(({ title, logo, amount }) => (
        <DetailRow
          key={title}
          leftElement={<RoundPicture source={logo} />}
          title={title}
          right={formatCurrency(amount)}
        />
      ))}
      {charged > 0 ? (
        <DetailRow
          leftElement={<ExternalPicture transaction={transaction} />}
          title={getPaymentMethodTitleFromTransaction(transaction)}
          subTitle={getPaymentMethodSubTitleFromTransaction(transaction)}
          right={formatCurrency(charged)}
        />
      ) : null}
      <DetailRow
        title={transaction.type === 'VIRTUAL_CARD' ? 'Date authorized' : 'Date'}
        right={<DateCell date={transaction.dateTime} />}
      />
      {purchaseDisplayId ? <DetailRow title="Transaction ID" right={purchaseDisplayId} /> : null}
    </>
  );
}

/** Where the money for a purchase went back to, and what the shop kept of it. */
export function TransactionDetailRefund({ transaction }: BodyProps) {
  const { earnedAmount, refundedToBalance, restockingFee, purchaseDisplayId } = transaction;
  const toBalance = refundedToBalance ?? 0;
  const toSource = addAmounts(earnedAmount ?? 0, -toBalance);
  return (
    <>
      <DetailHeading title="Refunded to" />
      {toBalance > 0 ? (
        <DetailRow
          leftElement={<RoundPicture isBalance source={balanceParts.cash} />}
          title="Zelto Balance"
          right={formatCurrency(toBalance)}
        />
      ) : null}
      {toSource > 0 ? (
        <DetailRow
          leftElement={<ExternalPicture transaction={transaction} />}
          title={getPaymentMethodTitleFromTransaction(transaction)}
          subTitle={getPaymentMethodSubTitleFromTransaction(transaction)}
          right={formatCurrency(toSource)}
        />
      ) : null}
      {restockingFee ? (
        <DetailRow title="Restocking fee" subTitle="Kept by the shop" right={formatCurrency(restockingFee)} />
      ) : null}
      <DetailRow title="Date" right={<DateCell date={transaction.dateTime} />} />
      {purchaseDisplayId ? <DetailRow title="Transaction ID" right={purchaseDisplayId} /> : null}
    </>
  );
}

export function TransactionDetailDeposit({ transaction }: BodyProps) {
  const { status, dateTime, lastUpdated, transactionDisplayId } = transaction;
  const deposited = transaction.earnedAmount ?? 0;
  const fee = transaction.depositFee ?? 0;
  const isThere = status === 'AVAILABLE';
  const state = movementState(status);
  return (
    <>
      <DetailHeading title="Transfer from" />
      <DetailRow
        leftElement={<TransactionAvatar {...transaction} size={40} />}
        title={getPaymentMethodTitleFromDepositTransaction(transaction)}
        subTitle={getPaymentMethodSubTitleFromDepositTransaction(transaction)}
        right={isThere ? formatCurrency(addAmounts(deposited, fee)) : undefined}
      />
      {isThere ? <DetailRow isPart title="Deposit Amount" right={formatCurrency(deposited)} /> : null}
      {isThere && fee ? (
        <DetailRow
          isPart
          title={`${((fee / deposited) * 100).toFixed(1)}% fee`}
          right={formatCurrency(fee)}
        />
      ) : null}
      <DetailRow title="Initiated" right={<DateCell date={dateTime} />} />
      {lastUpdated && state ? (
        <DetailRow title={state.label} right={<DateCell date={lastUpdated} />} />
      ) : null}
      {transactionDisplayId ? <DetailRow title="Transaction ID" right={transactionDisplayId} /> : null}
    </>
  );
}

interface WithdrawProps extends BodyProps {
  /** For the gift card that a withdrawal paid. */
  onMerchant?: () => void;
}

export function TransactionDetailWithdraw({ transaction, onMerchant }: WithdrawProps) {
  const { status, purchaseAmount, lastUpdated, transactionDisplayId } = transaction;
  const hasArrived = status === 'SUCCESS';
  return (
    <>
      <DetailHeading title="Transfer from" />
      {groupRewardsBalances(transaction.seatWithdrawList).map(({ title, logo, amount }) => (
        <DetailRow
          key={title}
          leftElement={<RoundPicture isBalance source={logo} />}
          title={title}
          right={formatCurrency(amount)}
        />
      ))}
      {isChargeback(transaction) ? null : (
        <>
          <DetailHeading title="Transfer to" />
          <DetailRow
            leftElement={<TransactionAvatar {...transaction} size={40} />}
            onPress={onMerchant}
            title={getPaymentMethodTitleFromTransaction(transaction)}
            subTitle={getPaymentMethodSubTitleFromTransaction(transaction)}
            right={hasArrived ? formatCurrency(purchaseAmount) : undefined}
          />
        </>
      )}
      <DetailRow title="Initiated" right={<DateCell date={transaction.dateTime} />} />
      {hasArrived && lastUpdated ? (
        <DetailRow title="Completed" right={<DateCell date={lastUpdated} />} />
      ) : null}
      {transactionDisplayId ? <DetailRow title="Transaction ID" right={transactionDisplayId} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ gap: { height: size.fixed.regular } });
