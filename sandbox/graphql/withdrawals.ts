import { refuse } from '../refusal.ts';
import { accountOf } from '../world/accounts.ts';
import { centsOf } from '../world/balances.ts';
import { ownBankAccount } from '../world/bankAccounts.ts';
import { paypalAccountsOf } from '../world/funding.ts';
import { notYours } from '../world/ownership.ts';
import { requirePinToken } from '../world/pins.ts';
import { requireWithdrawable, withdraw } from '../world/withdrawals.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

interface WithdrawInput {
  method: string;
  bankAccountId?: string;
  paypalVaultId?: string;
  venmoAccountId?: string;
  amount: number;
  token?: string;
}

/** Money goes only to what is the member's own. */
function ownDestination(input: WithdrawInput, { world, member, session }: GraphqlContext): string {
  switch (input.method) {
    case 'BANK_ACH':
      return ownBankAccount(world, session, input.bankAccountId).bankAccountId;
    case 'PAYPAL': {
      const own = paypalAccountsOf(world, session.accountId);
      const account = own.find(({ paypalVaultId }) => paypalVaultId === input.paypalVaultId);
      if (!account) throw notYours();
      return account.paypalVaultId;
    }
    case 'VENMO':
      if (!member.phoneNumberVerified || input.venmoAccountId !== member.phoneNumber) throw notYours();
      return member.phoneNumber;
    default:
      throw refuse('ARG-0001');
  }
}

export const withdrawals: Resolvers = {
  Mutation: {
    withdrawMoney: (_, { input }: { input: WithdrawInput }, context) => {
      const { world, member, session } = context;
      requirePinToken(world, member, input.token);
      const to = ownDestination(input, context);
      const cents = centsOf(input.amount);
      if (cents <= 0) throw refuse('ARG-0001');
      const { accountId } = session;
      const wanted = { accountId, method: input.method, to, cents };
      requireWithdrawable(world, member, wanted);
      const withdrawal = withdraw(world, wanted);
      const answer = { ...withdrawal, amount: cents / 100, displayStatus: withdrawal.status };
      return { user: member, account: accountOf(world, accountId), withdraw: [answer] };
    },
  },
};
