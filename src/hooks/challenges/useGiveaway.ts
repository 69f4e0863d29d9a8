import { graphql } from '@/api/graphql/graphql';
import { useAskAgain } from '../generic/useAskAgain';
import { useQuery } from '../generic/useQuery';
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
export function useGiveaway() {
  const opens = useQuery(GET_USER_APP_OPENS);
  const entries = opens.data?.getUserAppOpens?.appOpensInfo;
  const isMissing = !opens.loading && !entries;
  useAskAgain(isMissing && !opens.error, () => opens.refetch().catch(() => {}));
  const banners = useQuery(getFeaturedBanners);
  return {
    ...entries,
    ...(isMissing && { monthlyEntries: '–' }),
    loading: opens.loading && !opens.data,
    rewardAmount: banners.data?.getFeaturedBanners?.find(({ title }) => title === PRIZE)?.rewardAmount,
  };
}
