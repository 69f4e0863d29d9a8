import { graphql } from '@/api/graphql/graphql';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';
import { newestAnswer } from '../generic/newestAnswer';

const GET_TIER_1_SPENT = graphql(`
  query tier1Spent($userId: UUID!) {
    userByUserId(userId: $userId) {
      userId
      totalTier1LimitSpent
    }
  }
`);

const ask = newestAnswer();

/** What the sources that share one limit have paid. It comes with the member, and grows with each payment. */
export async function updateTier1Spent(): Promise<void> {
  const { userId } = store.getState().user.user;
  const isNewest = ask();
  const answer = userId ? await fetchQuery(GET_TIER_1_SPENT, { userId }) : undefined;
  const totalTier1LimitSpent = answer?.userByUserId?.totalTier1LimitSpent;
  const { user } = store.getState().user;
  if (totalTier1LimitSpent === undefined || !isNewest()) return;
  if (totalTier1LimitSpent === user.totalTier1LimitSpent) return;
  store.dispatch({ type: 'SET_USER', user: { ...user, totalTier1LimitSpent } });
}
