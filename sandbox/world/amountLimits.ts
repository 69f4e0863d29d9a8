import { refuse } from '../refusal.ts';
import { book, centsOf, type Entry, type LedgerState } from './balances.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';
import { JOINED } from './people.ts';

declare module './world.ts' {
  interface Gifts {
    /** What the member has moved today past the balances, in dollars by kind of transaction. */
    movedToday: Movements;
  }
}

type Movements = Partial<Record<string, number>>;

export const domain: Domain = {
  empty: () => ({}),
  seed: (world) => {
    giveMovedToday(world, { accountId: seedId(`account of ${seedId('Jo')}`) }, { GIFT_CARD: 800 });
    const kai = { accountId: seedId(`account of ${seedId('Kai')}`) };
    book(world, { ...kai, pocket: 'cash', cents: 64_000, reason: 'Deposit', at: JOINED });
    giveMovedToday(world, kai, { WITHDRAW: 1500 });
  },
  give: { movedToday: giveMovedToday },
};

function giveMovedToday(world: LedgerState, { accountId }: { accountId: string }, amounts: Movements): void {
  world.ledger = world.ledger.filter((entry) => entry.accountId !== accountId || entry.pocket !== 'outside');
  for (const [transactionType, dollars = 0] of Object.entries(amounts)) {
    const cents = transactionType === 'DEPOSIT' ? centsOf(dollars) : -centsOf(dollars);
    book(world, { accountId, pocket: 'outside', cents, reason: 'Earlier today', transactionType });
  }
}

type Period = 'DAILY' | 'WEEKLY' | 'MONTHLY' | 'LIFE_TIME';

interface Rule {
  limitType: 'MINIMUM_SINGLE' | 'MAXIMUM_SINGLE' | Period;
  dollars: number;
  /** It holds for sources of this kind only. */
  paymentMethodType?: string;
  /** It holds until the member has passed the identity check. */
  isCIPLimit?: boolean;
}

const withdrawals: Rule[] = [
  { limitType: 'MINIMUM_SINGLE', dollars: 5 },
  { limitType: 'MAXIMUM_SINGLE', dollars: 1000 },
  { limitType: 'DAILY', dollars: 1500 },
  { limitType: 'MONTHLY', dollars: 10_000 },
  { limitType: 'DAILY', dollars: 500, paymentMethodType: 'PAYPAL' },
  { limitType: 'DAILY', dollars: 300, paymentMethodType: 'VENMO' },
];

const deposits: Rule[] = [
  { limitType: 'MINIMUM_SINGLE', dollars: 5 },
  { limitType: 'MAXIMUM_SINGLE', dollars: 500, paymentMethodType: 'BANK_ACCOUNT' },
  { limitType: 'DAILY', dollars: 1000, paymentMethodType: 'BANK_ACCOUNT' },
  { limitType: 'MAXIMUM_SINGLE', dollars: 250, paymentMethodType: 'BANK_CARD' },
  { limitType: 'DAILY', dollars: 500, paymentMethodType: 'BANK_CARD' },
];

const purchases: Rule[] = [
  { limitType: 'DAILY', dollars: 2000 },
  { limitType: 'WEEKLY', dollars: 5000 },
  { limitType: 'DAILY', dollars: 1000, paymentMethodType: 'BANK_CARD' },
  { limitType: 'DAILY', dollars: 750, paymentMethodType: 'PAYPAL' },
];

const rules: Record<string, Rule[]> = {
  WITHDRAW: withdrawals,
  DEPOSIT: deposits,
  GIFT_CARD: purchases,
  PARTY: purchases,
  VIRTUAL_CARD: [{ limitType: 'MINIMUM_SINGLE', dollars: 1 }, ...purchases],
};

/** The limits of a kind of transaction, whoever asks. */
export const configuredLimits = (transactionType: string) =>
  (rules[transactionType] ?? []).map(({ limitType, dollars, paymentMethodType = null }) => ({
    limitType,
    limitAmount: dollars,
    paymentMethodType,
  }));

/** Somebody who has to finish a check, or whose check went wrong, keeps to these. */
const unchecked: Rule = { limitType: 'DAILY', dollars: 200, isCIPLimit: true };

const spendRules: Rule[] = [
  { limitType: 'DAILY', dollars: 2500 },
  { limitType: 'MONTHLY', dollars: 20_000 },
];
const merchantRules: Rule[] = [{ limitType: 'DAILY', dollars: 1500 }];

/** What may be spent without the identity check, in dollars. -1: as much as one likes. */
const allowances = { daily: 1000, monthly: 3000, lifetime: -1 };

/** The kinds of transaction that spend money at a merchant. */
const spending = ['GIFT_CARD', 'PARTY', 'VIRTUAL_CARD', 'CARD_LINKED_OFFER'];

/** Periods follow the calendar in UTC; a week starts on Monday. */
export function startOf(period: Period, now = new Date()): string {
  const start = new Date(now);
  start.setUTCHours(0, 0, 0, 0);
  if (period === 'WEEKLY') start.setUTCDate(start.getUTCDate() - ((start.getUTCDay() + 6) % 7));
  if (period === 'MONTHLY') start.setUTCDate(1);
  return period === 'LIFE_TIME' ? '' : start.toISOString();
}

interface Wanted {
  transactionTypes: readonly string[];
  paymentMethodType?: string | null;
  merchantId?: string | null;
}

/** What an account has moved since the period began. Money that came back no longer counts. */
export function movedCents(world: LedgerState, accountId: string, period: Period, wanted: Wanted): number {
  const since = startOf(period);
  const counts = (entry: Entry) =>
    entry.accountId === accountId &&
    entry.at >= since &&
    wanted.transactionTypes.includes(entry.transactionType ?? '') &&
    (!wanted.paymentMethodType || entry.paymentMethodType === wanted.paymentMethodType) &&
    (!wanted.merchantId || entry.merchantId === wanted.merchantId);
  const sum = world.ledger.filter(counts).reduce((cents, entry) => cents + entry.cents, 0);
  return wanted.transactionTypes.includes('DEPOSIT') ? sum : -sum;
}

export const spentCents = (
  world: LedgerState,
  accountId: string,
  period: Period,
  merchantId?: string | null,
) => movedCents(world, accountId, period, { transactionTypes: spending, merchantId });

/** What an account has spent, and may spend while nobody has checked who its owner is. */
export const spendingWithoutCheck = (world: LedgerState, accountId: string) => ({
  spending: {
    this_day: spentCents(world, accountId, 'DAILY') / 100,
    this_month: spentCents(world, accountId, 'MONTHLY') / 100,
    this_lifetime: spentCents(world, accountId, 'LIFE_TIME') / 100,
  },
  no_cip: allowances,
});

const isPeriod = (limitType: string): limitType is Period =>
  ['DAILY', 'WEEKLY', 'MONTHLY', 'LIFE_TIME'].includes(limitType);

/** One limit as the app is told of it, in dollars. */
function asValue(
  rule: Rule,
  order: number,
  group: { category: string; type: string },
  usedCents: (period: Period, paymentMethodType?: string) => number,
) {
  const { limitType, dollars, paymentMethodType, isCIPLimit = false } = rule;
  const used = isPeriod(limitType) ? usedCents(limitType, paymentMethodType) : 0;
  return {
    ...group,
    limitType: paymentMethodType ? `${limitType}_PAYMENT_METHOD_TYPE` : limitType,
    order,
    limitPaymentMethodType: paymentMethodType ?? null,
    isLimitTypeWithStats: isPeriod(limitType),
    limitAmount: dollars,
    usedAmount: used / 100,
    remainingAmount: (centsOf(dollars) - used) / 100,
    isCIPLimit,
  };
}

/** Handing in an ID, which a person then looks at, takes nothing away. */
const isUnchecked = ({ kycStatus }: Member) =>
  !kycStatus.startsWith('PASS') && !['NOT_REQUIRED', 'SOFT_DECLINE'].includes(kycStatus);

/** What a member may move by a transaction of this kind, paid from a source of this kind. */
export function transactionLimits(
  world: LedgerState,
  member: Member,
  accountId: string,
  { transactionType, paymentMethodType }: { transactionType: string; paymentMethodType?: string | null },
) {
  const group = { category: 'TRANSACTION', type: transactionType };
  const own = rules[transactionType] ?? [];
  return [...own, ...(own.length > 0 && isUnchecked(member) ? [unchecked] : [])]
    .filter((rule) => !rule.paymentMethodType || rule.paymentMethodType === paymentMethodType)
    .map((rule, order) =>
      asValue(rule, order, group, (period, type) =>
        movedCents(world, accountId, period, {
          transactionTypes: [transactionType],
          paymentMethodType: type,
        }),
      ),
    );
}

/** What an account may spend in all, and at one merchant. */
export function spendLimits(world: LedgerState, accountId: string, merchantId?: string | null) {
  const values = (type: string, own: Rule[], merchant?: string | null) =>
    own.map((rule, order) =>
      asValue(rule, order, { category: 'USER_SPEND', type }, (period) =>
        spentCents(world, accountId, period, merchant),
      ),
    );
  return {
    userSpend: values('USER_SPEND', spendRules),
    userSpendAtMerchant: merchantId ? values('USER_SPEND_AT_MERCHANT', merchantRules, merchantId) : [],
  };
}

/** What an account may still spend in a party, beside the limits of its own. */
export const partyLimit = (limitCents: number, leftCents: number) => ({
  category: 'USER_SPEND',
  type: 'PARTY',
  limitType: 'PARTY',
  order: 0,
  limitPaymentMethodType: null,
  isLimitTypeWithStats: true,
  limitAmount: limitCents / 100,
  usedAmount: (limitCents - leftCents) / 100,
  remainingAmount: leftCents / 100,
  isCIPLimit: false,
});

interface Movement {
  accountId: string;
  transactionType: string;
  paymentMethodType?: string | null;
  cents: number;
  /** The part of it that no maximum counts. */
  unlimitedCents?: number;
}

/** Whatever the app has let through: a movement beyond a limit does not happen. */
export function requireWithinLimits(world: LedgerState, member: Member, movement: Movement): void {
  const { accountId, cents, unlimitedCents = 0 } = movement;
  const isViolated = ({ limitType, remainingAmount }: { limitType: string; remainingAmount: number }) => {
    const bound = centsOf(remainingAmount);
    return limitType.startsWith('MINIMUM') ? cents < bound : cents > Math.max(0, bound) + unlimitedCents;
  };
  if (transactionLimits(world, member, accountId, movement).some(isViolated)) throw refuse('W-0002');
}
