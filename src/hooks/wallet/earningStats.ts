import { graphql } from '@/api/graphql/graphql';
import { MINIMUM_BALANCE_FOR_WITHDRAWAL } from '@/constants/appConstants';
import type { Decimal } from '@/store/records/amounts';
import { addAmounts, truncateDecimals } from '@/utils/money';

export const lifetimeEarningsFields = `
  lifetimeEarnings
  accountOnlyEarnings
  earningsFromInvites
  invitedSeatsTotalSpent
`;

export const GET_LIFETIME_EARNINGS = graphql(`
  query getWalletStats($input: GetAccountLifetimeTransactionalStatsInput!) {
    getLifetimeTransactionalStats(input: $input) { ${lifetimeEarningsFields} }
  }
`);

interface LifetimeEarnings {
  lifetimeEarnings?: Decimal | null;
  accountOnlyEarnings?: Decimal | null;
  earningsFromInvites?: Decimal | null;
}

const cut = (amount?: Decimal | null) => Number(truncateDecimals(amount || 0)) || 0;

/**
 * Where an account's earnings came from, in dollars. What the network earned is not told: it is what own purchases, invitees
 * and bonuses leave of the whole, and nothing for whom one of these is 0.
 */
export function earningStats(answer?: LifetimeEarnings | null, bonusEarned?: unknown) {
  const total = cut(answer?.lifetimeEarnings);
  const own = cut(answer?.accountOnlyEarnings);
  const invites = cut(answer?.earningsFromInvites);
  const rest = addAmounts(total, -own, -invites, -cut(Number(bonusEarned ?? 0)));
  return {
    earningFromPurchases: own,
    earningTotal: total,
    earningFromInvites: invites,
    earningFromNetwork: total && own && invites ? Math.max(0, rest) : 0,
  };
}

/** By all that the member has earned, as the balance that can be withdrawn does (`balanceFigures`). */
export const areRewardsUnlocked = ({ earningTotal }: ReturnType<typeof earningStats>): boolean =>
  earningTotal >= MINIMUM_BALANCE_FOR_WITHDRAWAL;
