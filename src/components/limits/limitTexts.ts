/*
 * Turns limit records into the words members read. Lookup tables give names for transaction types,
 * funding sources, kinds of limit and periods, and limitRows joins them into titles and amounts. A
 * kind missing from a table gives undefined, which is filtered out before joining, so an unknown
 * limit still gets a plain title.
 */
import { MINIMUM_BALANCE_FOR_WITHDRAWAL } from '@/constants/appConstants';
import { LimitsAndStats, PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { SourceType } from '@/constants/fundingSources';
import type { LimitsAndStatsValue } from '@/store/records/limits';
import { formatCurrency } from '@/utils/money';

/** The backend may name kinds that stand in none of these tables. */
type Words = Partial<Record<string, string>>;

const sheetTitles: Words = {
  [TransactionType.PARTY]: 'Spend',
  [TransactionType.GIFT_CARD]: 'Spend',
  [TransactionType.DEPOSIT]: 'Deposit',
  [TransactionType.VIRTUAL_CARD]: 'Spend',
  [TransactionType.WITHDRAW]: 'Withdrawal',
  [TransactionType.P2P_DEPOSIT]: 'P2P Transfer',
};

/**
 * Completed by the period in limitRows, as in "Withdrawn" plus "This Week".
 */
const usedTitles: Words = {
  [TransactionType.DEPOSIT]: 'Deposited',
  [TransactionType.WITHDRAW]: 'Withdrawn',
  [TransactionType.GIFT_CARD]: 'Spent',
  [TransactionType.VIRTUAL_CARD]: 'Spent',
  [TransactionType.PARTY]: 'Spent Today',
};

/**
 * The Record half makes the compiler demand a name for every SourceType, while the Words half
 * allows a lookup with a kind it does not know.
 */
const sourceNames: Words & Record<SourceType, string> = {
  [PaymentMethodType.BANK_ACCOUNT]: 'Bank Account',
  [PaymentMethodType.BANK_CARD]: 'Card',
  [PaymentMethodType.APPLE_PAY]: 'Apple Pay',
  [PaymentMethodType.GOOGLE_PAY]: 'Google Pay',
  [PaymentMethodType.PAYPAL]: 'PayPal',
  [PaymentMethodType.VIDAZAVU]: 'Zelto Balance',
  [PaymentMethodType.VENMO]: 'Venmo',
};

export const rewardsLockNote = `All funds in your account can be withdrawn unless your lifetime rewards balance is less than ${formatCurrency(MINIMUM_BALANCE_FOR_WITHDRAWAL)}. In this case, only your available cash balance can be withdrawn.`;

/** A limit for one kind of funding source reads like the general one; its title names the source. */
const FOR_ONE_SOURCE = '_PAYMENT_METHOD_TYPE';
/**
 * MAXIMUM_SINGLE_PAYMENT_METHOD_TYPE becomes MAXIMUM_SINGLE, so the tables below need no second
 * entry for it. Other kinds pass unchanged.
 */
const generalKind = (limitType: string) => limitType.replace(FOR_ONE_SOURCE, '');

const { LimitType, Category, Type } = LimitsAndStats;

const limitTitles: Words = {
  [LimitType.MINIMUM_SINGLE]: 'Minimum Transaction',
  [LimitType.MAXIMUM_SINGLE]: 'Maximum Transaction',
  [LimitType.INSTANT]: 'Instant',
  [LimitType.DAILY]: 'Daily',
  [LimitType.WEEKLY]: 'Weekly',
  [LimitType.MONTHLY]: 'Monthly',
  [LimitType.YEARLY]: 'Yearly',
  [LimitType.LIFE_TIME]: 'Lifetime',
  [LimitType.MAXIMUM_CASH_BALANCE]: 'Maximum Cash Balance',
  [LimitType.TIER_1]: 'Funding Source Tier 1',
  [LimitType.TIER_2]: 'Funding Source Tier 2',
  [LimitType.MINIMUM_OFFER_DENOMINATION]: 'Minimum Offer',
  [LimitType.MAXIMUM_OFFER_DENOMINATION]: 'Maximum Offer',
  [LimitType.PARTY]: 'Party',
  [LimitType.BANK_ACCOUNT]: 'Funding Source Balance',
};

/** A lifetime does not start anew, so it has no place here. */
const periods: Words = {
  [LimitType.DAILY]: 'Day',
  [LimitType.WEEKLY]: 'Week',
  [LimitType.MONTHLY]: 'Month',
  [LimitType.YEARLY]: 'Year',
};

/**
 * These bound a single transaction, so their titles end in "Amount" where the others end in
 * "Limit".
 */
const singleAmounts: string[] = [
  LimitType.MINIMUM_SINGLE,
  LimitType.MAXIMUM_SINGLE,
  LimitType.MINIMUM_OFFER_DENOMINATION,
  LimitType.MAXIMUM_OFFER_DENOMINATION,
];

/**
 * A type without an entry gives just "Limits", with no stray space in front.
 */
export const limitsSheetTitle = (transactionType: TransactionType) =>
  [sheetTitles[transactionType], 'Limits'].filter(Boolean).join(' ');

/**
 * The trailing space belongs to the prefix, since the caller puts it straight before the title.
 * Outside user spend the prefix is empty.
 */
function whoseSpend({ category, type }: Partial<LimitsAndStatsValue>): string {
  if (category !== Category.USER_SPEND) return '';
  if (type === Type.USER_SPEND) return 'Total ';
  return type === Type.USER_SPEND_AT_MERCHANT ? 'Merchant ' : '';
}

interface LimitRow {
  title: string;
  value: string;
}

/**
 * A missing or null amount reads as zero.
 */
const dollars = (amount?: number | null) => formatCurrency(Number(amount ?? 0));

/** What a limit says: its size, and for a budget also what was used of it and what is left. */
export function limitRows(transactionType: TransactionType, limit: Partial<LimitsAndStatsValue>): LimitRow[] {
  // A record without a limitType gives an empty kind, which matches no table and ends up as
  // "Limit".
  const kind = generalKind(limit.limitType ?? '');
  const period = periods[kind];
  const source = limit.limitPaymentMethodType && sourceNames[limit.limitPaymentMethodType];
  // For a card's single maximum this holds "Maximum Transaction", "Card" and "Amount"; an unknown
  // source leaves a gap that the filter removes.
  const words = [limitTitles[kind], source, singleAmounts.includes(kind) ? 'Amount' : 'Limit'];
  const size = {
    title: whoseSpend(limit) + words.filter(Boolean).join(' '),
    value: dollars(limit.limitAmount) + (period ? ` / ${period}` : ''),
  };
  // Only a budget has used and remaining sums to tell.
  if (!limit.isLimitTypeWithStats) return [size];

  // Undefined for a lifetime limit, whose used row then reads just "Withdrawn".
  const since = period && (period === 'Day' ? 'Today' : `This ${period}`);
  // TransactionLimitItem styles these rows by index, so their order matters.
  return [
    size,
    {
      title: [usedTitles[transactionType], since].filter(Boolean).join(' '),
      value: dollars(limit.usedAmount),
    },
    { title: 'Available', value: dollars(limit.remainingAmount) },
  ];
}
