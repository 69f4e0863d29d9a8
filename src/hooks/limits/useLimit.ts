import { graphql } from '@/api/graphql/graphql';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';

export const GET_LIMITS = graphql(`
  query getTotalSpentByUser($input: GetTotalSpentByUserInput!) {
    getTotalSpentByUser(input: $input) {
      dailySpent
      weeklySpent
      monthlySpent
      dailyMerchantSpent
      lifetimeSpent
    }
  }
`);

/** Loads what the member has spent in all, and answers what was spent today at the merchant. */
export async function updateLimits(merchantId: string | null = null): Promise<number | undefined> {
  const { userId } = store.getState().user.user;
  if (!userId) return undefined;
  const answer = await fetchQuery(GET_LIMITS, { input: { userId, merchantId } });
  const spent = answer?.getTotalSpentByUser;
  if (!spent) return undefined;

  const { dailyMerchantSpent, lifetimeSpent: lifeTimeSpent, dailySpent, weeklySpent, monthlySpent } = spent;
  const limits = { dailySpent, weeklySpent, monthlySpent, lifeTimeSpent };
  const held = store.getState().payment.limits;
  const hasChanged = Object.entries(limits).some(
    ([name, value]) => held[name as keyof typeof held] !== value,
  );
  if (hasChanged) store.dispatch({ type: 'UPDATE_USER_LIMITS', limits });
  return dailyMerchantSpent;
}

const operations = { updateLimits };

/** The spend totals by which funding sources are judged. */
export const useLimit = () => operations;
