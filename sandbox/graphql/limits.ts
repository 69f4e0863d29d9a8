/*
 * Read-only resolvers that report limits and the amounts already used against them. Limits and
 * sums come from the world, counted for the session's account; this code arranges them in the
 * nested groups of the answer and turns the summed cents into dollars. Nothing is enforced here.
 */
import {
  configuredLimits,
  movedCents,
  partyLimit,
  spendLimits,
  spentCents,
  transactionLimits,
} from '../world/amountLimits.ts';
import { tier1SpentCents } from '../world/funding.ts';
import { requireSelf } from '../world/ownership.ts';
import { findParty, spendLeft } from '../world/parties.ts';
import type { Resolvers } from './service.ts';

/**
 * The order values number the groups within their parent, starting from 0.
 */
const group = (category: string, type: string, order: number, values: unknown[]) => ({
  category,
  type,
  order,
  values,
});

export const limits: Resolvers = {
  Query: {
    getLimitsAndStats: (_, { input }, { world, member, session }) => {
      const { accountId } = session;
      const { userSpend, userSpendAtMerchant } = spendLimits(world, accountId, input.merchantId);
      const party = findParty(world, input.partyId);
      const left = party && spendLeft(world, party, accountId);
      // The test is for undefined and not for falsy, so a party with 0 left still shows its limit.
      // Without a party the list is empty, and a party limit comes ahead of the general spend
      // limits.
      const ofParty = left === undefined ? [] : [partyLimit(party?.spendLimitCents ?? 0, left)];
      return {
        transaction: {
          category: 'TRANSACTION',
          order: 0,
          transaction: group(
            'TRANSACTION',
            input.transactionType,
            0,
            transactionLimits(world, member, accountId, input),
          ),
        },
        userSpend: {
          category: 'USER_SPEND',
          order: 1,
          userSpend: group('USER_SPEND', 'USER_SPEND', 0, [...ofParty, ...userSpend]),
          userSpendAtMerchant: group('USER_SPEND', 'USER_SPEND_AT_MERCHANT', 1, userSpendAtMerchant),
        },
        tier1TotalSpent: tier1SpentCents(world, accountId) / 100,
      };
    },
    // The amount moved covers the daily window and the one transaction type asked for.
    getLimitsByTransactionType: (_, { input: { transactionType } }, { world, session }) => ({
      transactionLimits: configuredLimits(transactionType),
      paymentStats: {
        this_day:
          movedCents(world, session.accountId, 'DAILY', { transactionTypes: [transactionType] }) / 100,
      },
    }),
    // The userId is checked against the member, but the sums are for the session's account.
    // Without a merchantId the merchant figure is 0 and no sum is made.
    getTotalSpentByUser: (_, { input }, { world, member, session }) => {
      requireSelf(member, input.userId);
      const { accountId } = session;
      return {
        dailySpent: spentCents(world, accountId, 'DAILY') / 100,
        weeklySpent: spentCents(world, accountId, 'WEEKLY') / 100,
        monthlySpent: spentCents(world, accountId, 'MONTHLY') / 100,
        dailyMerchantSpent: input.merchantId
          ? spentCents(world, accountId, 'DAILY', input.merchantId) / 100
          : 0,
        lifetimeSpent: spentCents(world, accountId, 'LIFE_TIME') / 100,
      };
    },
  },
};
