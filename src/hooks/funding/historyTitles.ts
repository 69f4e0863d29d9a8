/*
 * Words a history row's paying source as a title and a subtitle, with one pair of functions for
 * transactions and another for deposits. Each function tries the row's fields in a fixed order,
 * PayPal first, and returns at the first that fits. The kinds listed in the row come last, and
 * undefined is the answer when they name nothing either.
 */
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { nameOfSource } from '@/utils/cardNetworks';
import { removeLineStrings, toTitleCase, withDigits } from '@/utils/text';

/** What a row of the transaction history tells of the source that paid. */
export interface TransactionSource {
  paypalEmail?: string | null;
  bankCardType?: string | null;
  bankAccountName?: string | null;
  bankAccountType?: string | null;
  bankLastFourDigits?: string | null;
  cardLastFourDigits?: string | null;
  paymentMethodSubType?: string | null;
  /** A list of kinds, most often as JSON text, or a single one. */
  paymentMethods?: string | readonly string[] | null;
  giftCard?: { giftCardId?: string | null } | null;
  merchant?: { name?: string | null } | null;
  transactionType?: string | null;
}

/** The kinds of method that paid. A list that cannot be read is an empty one. */
export function paymentMethodsOf({ paymentMethods }: Pick<TransactionSource, 'paymentMethods'>): string[] {
  // A bare kind is no valid JSON: without this check the parse below would throw and the kind
  // would be lost as an empty list.
  if (typeof paymentMethods === 'string' && Object.hasOwn(PaymentMethodType, paymentMethods)) {
    return [paymentMethods];
  }
  try {
    const kinds: unknown =
      typeof paymentMethods === 'string' ? JSON.parse(paymentMethods || '[]') : paymentMethods;
    // Valid JSON need not be a list: an object, a number or null ends as an empty list, and
    // entries that are empty or no strings are dropped.
    return Array.isArray(kinds) ? kinds.filter((kind) => typeof kind === 'string' && kind) : [];
  } catch {
    return [];
  }
}

/**
 * A payment split between balance and bank card is named after the card, whichever comes first.
 * The balance is named only when nothing else paid.
 */
function kindName(row: TransactionSource): string | undefined {
  const kinds = paymentMethodsOf(row);
  // Of a split payment the balance's part is told by itself.
  const kind = kinds.find((each) => each !== PaymentMethodType.VIDAZAVU) ?? kinds[0];
  return kind && nameOfSource(kind);
}

const isGiftCardPrepayment = ({ giftCard, merchant, transactionType }: TransactionSource) =>
  !!giftCard?.giftCardId && !!merchant?.name && transactionType === TransactionType.WITHDRAW;

export function getPaymentMethodTitleFromTransaction(row: TransactionSource): string | undefined {
  if (row.paypalEmail) return 'PayPal';
  // The card beside it paid the rest.
  if (isGiftCardPrepayment(row)) return 'Gift Card Prepayment';
  return row.bankCardType ? nameOfSource(row.bankCardType) : kindName(row);
}

export function getPaymentMethodSubTitleFromTransaction(row: TransactionSource): string | undefined {
  const { bankAccountType, cardLastFourDigits, bankLastFourDigits } = row;
  if (row.paypalEmail) return 'PayPal';
  // Both are needed. A type without card digits falls through to the bank account's name.
  if (bankAccountType && cardLastFourDigits)
    return withDigits(toTitleCase(bankAccountType), cardLastFourDigits);
  const accountName = removeLineStrings(row.bankAccountName);
  if (accountName && bankLastFourDigits) return withDigits(toTitleCase(accountName), bankLastFourDigits);
  // The title already says that it is a prepayment, so the merchant is named here.
  return isGiftCardPrepayment(row) ? (row.merchant?.name ?? undefined) : kindName(row);
}

/**
 * Empty strings fall through as null does, since the choices are joined by || and not by ??.
 */
export const getPaymentMethodTitleFromDepositTransaction = (row: TransactionSource): string | undefined =>
  row.paypalEmail
    ? 'PayPal'
    : (row.bankCardType && nameOfSource(row.bankCardType)) || row.bankAccountName || kindName(row);

export function getPaymentMethodSubTitleFromDepositTransaction(row: TransactionSource): string | undefined {
  // Here the email itself is shown, as the deposit title already says PayPal.
  if (row.paypalEmail) return row.paypalEmail;
  const digits = row.bankLastFourDigits || row.cardLastFourDigits;
  return digits ? withDigits(toTitleCase(row.paymentMethodSubType), digits) : kindName(row);
}
