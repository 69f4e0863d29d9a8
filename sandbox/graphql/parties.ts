import { purchasesOf } from '../world/purchases.ts';
import type { Resolvers } from './service.ts';

export const parties: Resolvers = {
  Query: {
    getUserPartyMetrics: (_, _args, { world, session }) => {
      const made = purchasesOf(world, session.accountId).filter(({ exclusiveRateId }) => exclusiveRateId);
      const dollars = (cents: number[]) => cents.reduce((sum, each) => sum + each, 0) / 100;
      return {
        userTotalPartyPurchaseAmount: dollars(made.map(({ cents }) => cents)),
        userTotalPartyReward: dollars(made.map(({ rewardCents }) => rewardCents)),
        userTotalPartyCount: new Set(made.map(({ exclusiveRateId }) => exclusiveRateId)).size,
      };
    },
  },
};
