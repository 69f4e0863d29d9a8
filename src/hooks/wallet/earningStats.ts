import { graphql } from '@/api/graphql/graphql';
import { addAmounts, truncateDecimals } from '@/utils/money';

export const LIFETIME_EARNINGS_FRAGMENT = graphql(`
  fragment LifetimeEarnings on LifetimeTransactionalStats {
    lifetimeEarnings
    accountOnlyEarnings
    earningsFromInvites
    invitedSeatsTotalSpent
  }
`);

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
