import { useQuery } from '@apollo/client/react';
import { graphql } from '@/api/graphql/graphql';
import { useKeepFresh } from '../app/useKeepFresh';
import { getFeaturedBanners } from '../merchants/discoverDocuments';

const GET_USER_APP_OPENS = graphql(`
  query {
    getUserAppOpens {
      appOpensInfo {
        dailyEntries
        monthlyEntries
      }
    }
  }
`);

/** The prize comes as a banner that Discover never shows. */
const PRIZE = 'Giveaway Amount';

/** The member's entries for this month's giveaway, and its prize in dollars. What is missing has not come, or never will. */
export function useGiveaway(fetchPolicy: 'cache-first' | 'cache-and-network') {
  const opens = useQuery(GET_USER_APP_OPENS, { fetchPolicy });
  const banners = useQuery(getFeaturedBanners, { fetchPolicy });
  // Each opening of the app brings entries.
  useKeepFresh(() => opens.refetch().catch(() => {}));
  return {
    ...opens.data?.getUserAppOpens?.appOpensInfo,
    loading: opens.loading && !opens.data,
    rewardAmount: banners.data?.getFeaturedBanners?.find(({ title }) => title === PRIZE)?.rewardAmount,
  };
}
