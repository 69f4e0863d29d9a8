/*
 * Turns one cash deposit record into one history row and words the way it was paid. mapCashDeposit
 * flattens the card, bank account and debit relations into a source object, spreads that into the
 * row and also hands it to getDepositPaymentMethodFromCashDepositTransaction, which picks a text
 * function by payment type. The text functions read nothing but the source, so they need no
 * deposit record.
 */
import type { ResultOf } from '@/api/graphql/graphql';
import type { SourceType } from '@/constants/fundingSources';
import { nameOfSource } from '@/utils/cardNetworks';
import { upperCase, withDigits } from '@/utils/text';
import { isSourceType } from '../funding/fundingSourceKinds';
import type { CASH_BALANCE_DEPOSIT } from './depositDocuments';
import { asPaymentMethods, type TransactionHistoryItem, toDollars } from './transactionHistory';

export type CashBalanceDeposit = ResultOf<typeof CASH_BALANCE_DEPOSIT>;

/**
 * These are fields of the history row itself, so a finished row can be passed as a source too.
 */
type Source = Pick<
  TransactionHistoryItem,
  | 'paymentMethodType'
  | 'bankCardNickname'
  | 'bankCardType'
  | 'cardLastFourDigits'
  | 'bankAccountNickname'
  | 'bankAccountName'
  | 'bankLastFourDigits'
  | 'achStatus'
  | 'bankCardByBackupBankCardId'
  | 'paypalEmail'
>;

function bankAccountTexts(source: Source) {
  const { bankAccountName, bankAccountNickname, bankLastFourDigits, achStatus } = source;
  // All three values must be filled and the debit not cancelled. An account with a name and digits
  // but no debit status therefore gets the fallback label.
  const isKnown = bankLastFourDigits && bankAccountName && achStatus && achStatus !== 'CANCELLED';
  const backup = source.bankCardByBackupBankCardId;
  // Any status but SETTLED lets the backup card through, a missing or cancelled one included. With
  // CANCELLED and a complete backup card the result is the fallback label plus
  // backupPaymentMethod.
  const mayBeNeeded = achStatus !== 'SETTLED' && backup?.cardProcesser && backup.lastFourDigits;
  // A nickname is shown as it stands, without digits or upper-casing. When no backup is needed its
  // key is left out, so spreading the result adds none to the row.
  return {
    paymentMethod: isKnown
      ? (bankAccountNickname ?? upperCase(withDigits(bankAccountName, bankLastFourDigits)))
      : 'Zelto',
    ...(mayBeNeeded
      ? {
          backupPaymentMethod: upperCase(
            withDigits(nameOfSource(backup.cardProcesser ?? ''), backup.lastFourDigits),
          ),
        }
      : {}),
  };
}

function bankCardText({ bankCardNickname, bankCardType, cardLastFourDigits }: Source): string {
  if (bankCardNickname != null) return bankCardNickname;
  return bankCardType && cardLastFourDigits
    ? upperCase(withDigits(nameOfSource(bankCardType), cardLastFourDigits))
    : 'Zelto';
}

/**
 * The Record type asks for an entry per SourceType, so a new source type does not compile until it
 * has a text here.
 */
const texts: Record<SourceType, (source: Source) => { paymentMethod: string; backupPaymentMethod?: string }> =
  {
    BANK_CARD: (source) => ({ paymentMethod: bankCardText(source) }),
    BANK_ACCOUNT: bankAccountTexts,
    APPLE_PAY: () => ({ paymentMethod: 'Apple Pay' }),
    GOOGLE_PAY: () => ({ paymentMethod: 'Google Pay' }),
    PAYPAL: ({ paypalEmail }) => ({ paymentMethod: paypalEmail ? `PayPal - ${paypalEmail}` : 'PayPal' }),
    VIDAZAVU: () => ({ paymentMethod: 'Zelto' }),
  };

/** What paid a deposit, in words; while a bank has not paid yet, also the card that would have to. */
export const getDepositPaymentMethodFromCashDepositTransaction = (source: Source) =>
  texts[isSourceType(source.paymentMethodType) ? source.paymentMethodType : 'VIDAZAVU'](source);

/** Money paid into a balance. What another member sent is an earning from the network. */
export function mapCashDeposit(rows: TransactionHistoryItem[], deposit: CashBalanceDeposit) {
  const { cashBalanceDepositId: id, depositDisplayId, paymentMethodType } = deposit;
  const sender = deposit.p2PTransactionByP2PTransactionId?.userBySenderUserId;
  const card = deposit.bankCardByBankCardId;
  const account = deposit.bankAccountByBankAccountId;
  // Only the first debit counts. Without one achStatus is undefined, and a bank deposit is worded
  // with the fallback label.
  const debit = deposit.achTransactionsByCashBalanceDepositIdList?.[0];
  // The id decides, not the loaded sender. If the relation is null the row is still NETWORK, with
  // an owner whose fields are undefined.
  const isSent = !!deposit.p2PTransactionId;
  const source = {
    paymentMethodType,
    bankCardNickname: card?.nickname,
    cardLastFourDigits: card?.lastFourDigits,
    bankCardType: card?.cardProcesser,
    bankAccountName: account?.accountName,
    bankAccountNickname: account?.nickname,
    bankLastFourDigits: account?.lastFour,
    achStatus: debit?.achStatus,
    bankCardByBackupBankCardId: debit?.bankCardByBackupBankCardId,
    paypalEmail: deposit.paypalByPaypalVaultId?.email,
  };
  // Settlement parts are numbered by their place in the list, from 1: the second part of display
  // id 'A7' becomes 'A7-2'. A missing display id stays missing on the parts.
  rows.push({
    transactionType: isSent ? 'NETWORK' : 'DEPOSIT',
    transactionId: id,
    transactionDisplayId: depositDisplayId,
    dateTime: deposit.transactionDate,
    lastUpdated: deposit.updatedAt,
    availableDate: deposit.clearedDate,
    expectedDate: deposit.expectedClearedDate,
    merchantCodeCategory: deposit.merchantCategoryCodeByMccId?.displayDescription,
    depositAmount: toDollars(deposit.depositAmount),
    earnedAmount: toDollars(deposit.depositAmount),
    depositFee: toDollars(deposit.depositFee),
    reason: deposit.reason,
    status: deposit.status,
    cashBalanceDepositType: deposit.cashBalanceDepositType,
    paymentMethodSubType: deposit.paymentMethodSubType,
    owner: isSent
      ? {
          userId: sender?.userId,
          firstName: sender?.firstName,
          lastName: sender?.lastName,
          userName: sender?.userName,
          thumb: sender?.accountByOwnedAccountId?.accountAvatarUrl,
        }
      : {},
    cashBalanceSettlements: deposit.cashBalanceSettlementsByCashBalanceDepositIdList?.map((part, index) => ({
      ...part,
      earnedAmount: part.amount,
      transactionDisplayId: depositDisplayId && `${depositDisplayId}-${index + 1}`,
      transactionId: `${id}-${index + 1}`,
    })),
    achTransactions: debit,
    bankLogo: account?.plaidCredentialByPlaidCredentialId?.institutionLogo,
    paymentMethods: isSourceType(paymentMethodType) ? asPaymentMethods(paymentMethodType) : '',
    ...source,
    ...getDepositPaymentMethodFromCashDepositTransaction(source),
  });
  return rows;
}
