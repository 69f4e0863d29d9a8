/*
 * Pays money out of an account to a bank, PayPal or Venmo. carryOut runs the checks in turn and
 * ends in a scheduled sweep or a withdrawal; the mutation then shapes the answer. Nothing is
 * scheduled or withdrawn until the destination and the amount have passed.
 */
import { refuse } from '../refusal.ts';
import { accountOf } from '../world/accounts.ts';
import { centsOf } from '../world/balances.ts';
import { ownBankAccount } from '../world/bankAccounts.ts';
import { paypalAccountsOf } from '../world/funding.ts';
import { notYours } from '../world/ownership.ts';
import { requirePinToken } from '../world/pins.ts';
import { requireWithdrawable, scheduleSweep, type Withdrawal, withdraw } from '../world/withdrawals.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

interface WithdrawInput {
  method: string;
  bankAccountId?: string;
  paypalVaultId?: string;
  venmoAccountId?: string;
  amount: number;
  token?: string;
  isPendingWithdraw?: boolean;
}

/**
 * Besides the target, a destination may preset other fields of the withdrawal, as PayPal does with
 * its status.
 */
type Destination = Pick<Withdrawal, 'to'> & Partial<Withdrawal>;

/** Money goes only to what is the member's own. */
function ownDestination(input: WithdrawInput, { world, member, session }: GraphqlContext): Destination {
  switch (input.method) {
    case 'BANK_ACH': {
      const account = ownBankAccount(world, session, input.bankAccountId);
      if (account.status !== 'ENABLED') throw refuse('W-0003');
      return { to: account.bankAccountId };
    }
    case 'PAYPAL': {
      const own = paypalAccountsOf(world, session.accountId);
      const account = own.find(({ paypalVaultId }) => paypalVaultId === input.paypalVaultId);
      if (!account) throw notYours();
      // An account that refuses payouts is not turned away here: the withdrawal goes on with the
      // status FAILED. Otherwise the spread adds nothing.
      return { to: account.paypalVaultId, ...(account.refusesPayouts && { status: 'FAILED' }) };
    }
    case 'VENMO':
      // A Venmo account is named by the member's own phone number, which must be verified.
      if (!member.phoneNumberVerified || input.venmoAccountId !== member.phoneNumber) throw notYours();
      return { to: member.phoneNumber };
    default:
      throw refuse('ARG-0001');
  }
}

function carryOut(input: WithdrawInput, context: GraphqlContext): Withdrawal {
  const { world, member, session } = context;
  const { accountId } = session;
  // Only a bank transfer can be a sweep; a pending PayPal request takes the ordinary way and needs
  // its PIN token.
  const isSweep = input.isPendingWithdraw === true && input.method === 'BANK_ACH';
  if (!isSweep) requirePinToken(world, member, input.token);
  const destination = ownDestination(input, context);
  const cents = centsOf(input.amount);
  // Tested after conversion, so an amount that comes to 0 cents is refused too.
  if (cents <= 0) throw refuse('ARG-0001');
  if (isSweep) return scheduleSweep(world, member, { accountId, cents, to: destination.to });
  if (member.trustStatus !== 'PASS') throw refuse('US-0001');
  // The destination is spread last, which carries its preset status into the withdrawal.
  const wanted = { accountId, method: input.method, cents, ...destination };
  requireWithdrawable(world, member, wanted);
  return withdraw(world, wanted);
}

export const withdrawals: Resolvers = {
  Mutation: {
    withdrawMoney: (_, { input }: { input: WithdrawInput }, context) => {
      const withdrawal = carryOut(input, context);
      const { at, cents, status } = withdrawal;
      const answer = { ...withdrawal, amount: cents / 100, displayStatus: status, createdAt: at };
      const account = accountOf(context.world, withdrawal.accountId);
      return { user: context.member, account, withdraw: [answer] };
    },
  },
};
