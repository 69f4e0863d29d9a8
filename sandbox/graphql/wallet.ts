import { pocketCents } from '../world/balances.ts';
import { ownAccountId } from '../world/ownership.ts';
import type { Resolvers } from './service.ts';

const depositLimits = [
  { limitType: 'MINIMUM_SINGLE', limitAmount: 5 },
  { limitType: 'MAXIMUM_SINGLE', limitAmount: 500 },
  { limitType: 'DAILY', limitAmount: 1000 },
].map((limit) => ({ ...limit, paymentMethodType: 'BANK_ACCOUNT' }));

export const wallet: Resolvers = {
  Query: {
    /** Nobody has bought anything in this world yet, so all rewards are the member's own. */
    getLifetimeTransactionalStats: (_, { input }, { world, member }) => {
      const { lifetime } = pocketCents(world, ownAccountId(member, input.accountId), 'rewards');
      return {
        lifetimeEarnings: lifetime / 100,
        accountOnlyEarnings: lifetime / 100,
        earningsFromInvites: 0,
        invitedSeatsTotalSpent: 0,
      };
    },
    getLimitsByTransactionType: (_, { input }, { world, session }) => {
      if (input.transactionType !== 'DEPOSIT') return { transactionLimits: [], paymentStats: {} };
      const today = new Date().toISOString().slice(0, 10);
      const cents = world.ledger
        .filter(
          ({ accountId, reason, at }) =>
            accountId === session.accountId && reason === 'Deposit' && at.startsWith(today),
        )
        .reduce((sum, entry) => sum + entry.cents, 0);
      return { transactionLimits: depositLimits, paymentStats: { this_day: cents / 100 } };
    },
  },
};
