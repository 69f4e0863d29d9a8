/*
 * Resolvers that put money on an account's cash balance and that read or change a member's cash
 * balance settings. A deposit first goes through its checks: PIN token, standing of the member, a
 * seat on the session's account and the amount limits. Then it takes the amount plus the fee from
 * the payment source, and last it records the deposit. The checks throw, so the order keeps a
 * refused request from reaching the charge.
 */
import { refuse } from '../refusal.ts';
import { seatsOf } from '../world/accounts.ts';
import { requireWithinLimits } from '../world/amountLimits.ts';
import { centsOf } from '../world/balances.ts';
import { cashBalanceSettingsOf, changeCashBalanceSettings } from '../world/cashBalanceSettings.ts';
import { depositCash } from '../world/cashDeposits.ts';
import type { Member } from '../world/members.ts';
import { notYours, requireSelf } from '../world/ownership.ts';
import { paymentRate } from '../world/paymentRates.ts';
import { type PayCredential, paySource } from '../world/paySources.ts';
import { requirePinToken } from '../world/pins.ts';
import type { Resolvers } from './service.ts';

interface DepositInput extends PayCredential {
  depositAmount: number;
  seatId: string;
  token?: string;
}

/** What a bank will pay can be spent in part before it has. */
const INSTANT_SHARE = 0.4;

/**
 * The KYC status is matched by its start, so longer values that begin with PASS also count, while
 * the trust status must equal PASS.
 */
function requireCleared({ trustStatus, kycStatus }: Member): void {
  if (trustStatus !== 'PASS' || !kycStatus.startsWith('PASS')) throw refuse('US-0001');
}

/** Banks do not work on weekends. */
function inBusinessDays(days: number): string {
  // Walks day by day in UTC and counts down on weekdays alone, as Sunday (0) and Saturday (6) both
  // leave 0 modulo 6. One day from a Friday gives Monday; zero days give the present moment.
  const date = new Date();
  for (let left = days; left > 0; ) {
    date.setUTCDate(date.getUTCDate() + 1);
    if (date.getUTCDay() % 6 > 0) left -= 1;
  }
  return date.toISOString();
}

export const deposits: Resolvers = {
  Query: {
    getUserCashBalanceSettings: (_, { input }, { world, member }) => {
      requireSelf(member, input.userId);
      return { userCashBalanceSettings: cashBalanceSettingsOf(world, member.userId) };
    },
  },
  Mutation: {
    depositCashBalance: (_, { input }: { input: DepositInput }, { world, member, session }) => {
      requirePinToken(world, member, input.token);
      requireCleared(member);
      const { accountId } = session;
      if (!seatsOf(world, accountId).some(({ seatId }) => seatId === input.seatId)) throw notYours();
      const cents = centsOf(input.depositAmount);
      const { take, ...source } = paySource(world, { member, session }, input);
      const { paymentMethodType, paymentMethodSubType } = source;
      requireWithinLimits(world, member, { accountId, cents, transactionType: 'DEPOSIT', paymentMethodType });

      const rate = paymentRate('DEPOSIT', paymentMethodType, paymentMethodSubType);
      // The fee comes on top: at 2 percent, 1000 cents cost the source 1020 while the deposit
      // stays at 1000.
      const feeCents = Math.round((cents * rate.fee_percent) / 100);
      take(cents + feeCents);
      // With a settlement delay, 1001 cents give 601 later (600.6 rounded) and 400 now; the second
      // part is a subtraction, so the two add up exactly.
      const laterCents = rate.settlement_delay_days > 0 ? Math.round(cents * (1 - INSTANT_SHARE)) : 0;
      const deposit = depositCash(world, {
        ...source,
        accountId,
        cents: cents - laterCents,
        laterCents,
        feeCents,
        expectedAt: inBusinessDays(rate.settlement_delay_days),
      });
      return { cashBalanceDeposits: [deposit] };
    },
    updateUserCashBalanceSettings: (_, { input }, { world, member }) => {
      requireSelf(member, input.userId);
      const accepted = input.userCashBalanceSettings.accepted_terms_and_conditions;
      const changes = typeof accepted === 'boolean' ? { acceptedTermsAndConditions: accepted } : {};
      return { userCashBalanceSettings: changeCashBalanceSettings(world, member.userId, changes) };
    },
  },
};
