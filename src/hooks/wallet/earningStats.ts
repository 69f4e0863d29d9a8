import { graphql } from '@/api/graphql/graphql';
import { MINIMUM_BALANCE_FOR_WITHDRAWAL } from '@/constants/appConstants';
import { addAmounts, truncateDecimals } from '@/utils/money';

export const LIFETIME_EARNINGS_FRAGMENT = graphql(`
  fragment LifetimeEarnings on LifetimeTransactionalStats {
    lifetimeEarnings
    accountOnlyEarnings
    earningsFromInvites
    invitedSeatsTotalSpent
  }
`);

export const GET_LIFETIME_EARNINGS = graphql(
  `
    query getWalletStats($input: GetAccountLifetimeTransactionalStatsInput!) {
      getLifetimeTransactionalStats(input: $input) {
        ...LifetimeEarnings
      }
    }
  `,
  [LIFETIME_EARNINGS_FRAGMENT],
);

interface LifetimeEarnings {
  lifetimeEarnings?: number | null;
  accountOnlyEarnings?: number | null;
  earningsFromInvites?: number | null;
}

const cut = (amount?: number | null) => Number(truncateDecimals(amount || 0));

/** Where an account's earnings came from, in dollars. What the network earned is not told: it is what is left. */
export function earningStats(answer?: LifetimeEarnings | null) {
  const total = cut(answer?.lifetimeEarnings);
  const own = cut(answer?.accountOnlyEarnings);
  const invites = cut(answer?.earningsFromInvites);
  const isComplete = answer?.lifetimeEarnings && answer.accountOnlyEarnings && answer.earningsFromInvites;
  return {
    earningFromPurchases: own,
    earningTotal: total,
    earningFromInvites: invites,
    earningFromNetwork: isComplete ? addAmounts(total, -own, -invites) : 0,
  };
}

/**
 * Whether a member may use their rewards goes by all that they have earned. How much they can withdraw goes by the rewards among
 * that alone (`balanceFigures`).
 */
export const areRewardsUnlocked = ({ earningTotal }: ReturnType<typeof earningStats>): boolean =>
  earningTotal >= MINIMUM_BALANCE_FOR_WITHDRAWAL;
