import { refuse } from '../refusal.ts';
import { paypalAccountsOf, removePaypalAccount } from '../world/funding.ts';
import { requireSelf } from '../world/ownership.ts';
import type { Resolvers } from './service.ts';

/** Accounts elsewhere, to which a member can also withdraw. */
export const payoutAccounts: Resolvers = {
  Mutation: {
    updateVenmoStatus: (_, { input }, { member }) => {
      requireSelf(member, input.userId);
      if (input.method !== 'ADD' && input.method !== 'REMOVE') throw refuse('ARG-0001');
      member.venmoLinked = input.method === 'ADD';
      return { success: true };
    },
    deleteBTPayMethod: (_, { input }, { world, member, session }) => {
      requireSelf(member, input.userId);
      if (input.methodType !== 'PAYPAL') throw refuse('ARG-0001');
      removePaypalAccount(world, session.accountId, input.vaultId);
      return { paypal: paypalAccountsOf(world, session.accountId) };
    },
  },
};
