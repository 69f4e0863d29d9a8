/*
 * Changes the status, address or nickname of a bank account that is the caller's own, keeping
 * whatever was not sent.
 */
import { refuse } from '../refusal.ts';
import { type BankAccount, ownBankAccount } from '../world/bankAccounts.ts';
import { forgetPreferences } from '../world/funding.ts';
import { ownAddress } from '../world/ownership.ts';
import type { Resolvers } from './service.ts';

const isStatus = (text: string): text is BankAccount['status'] =>
  ['ENABLED', 'DISABLED', 'REMOVED'].includes(text);

export const bankAccounts: Resolvers = {
  Mutation: {
    updateAchAccountStatus: (_, { input }, { world, member, session }) => {
      const { bankAccountId, status, addressId, nickname } = input;
      const account = ownBankAccount(world, session, bankAccountId);
      const address = addressId && ownAddress(member, addressId);
      if (status && !isStatus(status)) throw refuse('ARG-0001');
      // Whatever can be refused has been checked above, so a refusal leaves the account as it was.
      // With `??` null counts as not sent: it does not clear a nickname.
      account.status = status ?? account.status;
      account.addressId = address?.addressId ?? account.addressId;
      account.nickname = nickname ?? account.nickname;
      account.updatedAt = new Date().toISOString();
      forgetPreferences(world, session.accountId);
      return { success: true };
    },
  },
};
