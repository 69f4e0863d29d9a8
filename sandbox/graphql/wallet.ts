import { pocketCents } from '../world/balances.ts';
import { ownAccountId } from '../world/ownership.ts';
import type { Resolvers } from './service.ts';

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
  },
};
