import { graphql } from '@/api/graphql/graphql';
import { setUserPartyMetrics } from '@/store/slices/party';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';

const GET_USER_PARTY_METRICS = graphql(`
  query GetUserPartyMetrics {
    getUserPartyMetrics {
      userTotalPartyPurchaseAmount
      userTotalPartyReward
      userTotalPartyCount
    }
  }
`);

/** Loads what the member has spent and earned in parties. Without an answer nobody knows. */
export async function updateUserPartyMetrics(): Promise<void> {
  const answer = await fetchQuery(GET_USER_PARTY_METRICS);
  store.dispatch(setUserPartyMetrics(answer?.getUserPartyMetrics ?? null));
}

const operations = { updateUserPartyMetrics };

export const useParty = () => operations;
