/*
 * Links and unlinks a member's Venmo and PayPal accounts. Venmo is a mere flag on the member,
 * while PayPal accounts are kept in the world by account and listed afresh after a change. The
 * mutations first check that the user id sent is the member's own.
 */
import { refuse } from '../refusal.ts';
import { addPaypalAccount, paypalAccountsOf, removePaypalAccount } from '../world/funding.ts';
import { requireSelf } from '../world/ownership.ts';
import { spendNonce } from '../world/payNonces.ts';
import type { Resolvers } from './service.ts';

/** Accounts elsewhere, to which a member can also withdraw. */
export const payoutAccounts: Resolvers = {
  Mutation: {
    updateVenmoStatus: (_, { input }, { member }) => {
      requireSelf(member, input.userId);
      // Needed because the next line would take any other word as a removal.
      if (input.method !== 'ADD' && input.method !== 'REMOVE') throw refuse('ARG-0001');
      member.venmoLinked = input.method === 'ADD';
      return { success: true };
    },
    addBTPayMethod: (_, { input }, { world, member, session }) => {
      requireSelf(member, input.userId);
      if (input.methodType !== 'PAYPAL') throw refuse('ARG-0001');
      // Comes before the account is added, so a nonce that is refused with an error adds nothing.
      spendNonce(world, { nonce: input.paymentNonce, instrument: 'PAYPAL', cents: 0 });
      const count = paypalAccountsOf(world, session.accountId).length;
      // Nobody signs in at PayPal here, so each further account gets an address of its own.
      const own = member.emailAddress ?? 'member@zelto.test';
      // With one account already there, count is 1 and "@" becomes "+2@"; the first account keeps
      // the plain address.
      const email = count > 0 ? own.replace('@', `+${count + 1}@`) : own;
      addPaypalAccount(world, session.accountId, { email });
      return { paypal: paypalAccountsOf(world, session.accountId) };
    },
    deleteBTPayMethod: (_, { input }, { world, member, session }) => {
      requireSelf(member, input.userId);
      if (input.methodType !== 'PAYPAL') throw refuse('ARG-0001');
      removePaypalAccount(world, session.accountId, input.vaultId);
      return { paypal: paypalAccountsOf(world, session.accountId) };
    },
  },
};
