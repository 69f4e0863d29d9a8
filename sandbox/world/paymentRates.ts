import { refuse } from '../refusal.ts';

type Rate = [type: string, subType: string, feePercent: number, days: number];

/** Every sub-kind has a row of its own; "UNKNOWN" is for what has none. */
const purchaseRates: Rate[] = [
  ['BANK_ACCOUNT', 'CHECKING', 0, 3],
  ['BANK_ACCOUNT', 'SAVING', 0, 3],
  ['BANK_ACCOUNT', 'UNKNOWN', 0, 3],
  ['BANK_CARD', 'DEBIT', 1, 0],
  ['BANK_CARD', 'CREDIT', 2, 0],
  ['BANK_CARD', 'PREPAID', 2, 0],
  ['BANK_CARD', 'UNKNOWN', 2, 0],
  ['APPLE_PAY', 'UNKNOWN', 2, 0],
  ['GOOGLE_PAY', 'UNKNOWN', 2, 0],
  ['PAYPAL', 'UNKNOWN', 2.5, 0],
  ['VENMO', 'UNKNOWN', 2.5, 0],
  ['VIDAZAVU', 'UNKNOWN', 0, 0],
];

/** As the app's list of new funding sources promises them. */
const depositRates: Rate[] = [
  ['BANK_ACCOUNT', 'CHECKING', 0, 3],
  ['BANK_ACCOUNT', 'SAVING', 0, 3],
  ['BANK_ACCOUNT', 'UNKNOWN', 0, 3],
  ['BANK_CARD', 'DEBIT', 1, 0],
  ['BANK_CARD', 'CREDIT', 1, 0],
  ['BANK_CARD', 'PREPAID', 1, 0],
  ['BANK_CARD', 'UNKNOWN', 1, 0],
  ['APPLE_PAY', 'UNKNOWN', 3, 0],
  ['GOOGLE_PAY', 'UNKNOWN', 3, 0],
  ['PAYPAL', 'UNKNOWN', 3, 0],
];

const rates: Record<string, Rate[]> = {
  GIFT_CARD: purchaseRates,
  // Nothing is taken off what a one-time card earns.
  VIRTUAL_CARD: [],
  DEPOSIT: depositRates,
  P2P_DEPOSIT: depositRates,
  P2P_WITHDRAW: depositRates.map(([type, subType]) => [type, subType, 0, 1]),
};

/** What each way of paying costs in a kind of transaction, and how long the money takes. */
export function paymentRates(transactionType: string) {
  const rows = rates[transactionType];
  if (!rows) throw refuse('ARG-0001');
  return rows.map(([payment_method_type, payment_method_sub_type, fee_percent, settlement_delay_days]) => ({
    payment_method_type,
    payment_method_sub_type,
    fee_percent,
    settlement_delay_days,
  }));
}

export function paymentRate(transactionType: string, type: string, subType: string | null) {
  const own = paymentRates(transactionType).filter((row) => row.payment_method_type === type);
  const row = own.find((each) => each.payment_method_sub_type === (subType ?? 'UNKNOWN'));
  if (!row) throw refuse('ARG-0001');
  return row;
}
