import { useEffect, useState } from 'react';
import { socialContext, type VariablesOf } from '@/api/graphql/graphql';
import { parseError } from '@/api/parseError';
import { useOneAtATime } from '../generic/useOneAtATime';
import { usePromisedQuery } from '../generic/usePromisedQuery';
import { GET_WAIT_LIST_USERS, type WaitListUser } from './waitlistDocument';

type CampaignName = VariablesOf<typeof GET_WAIT_LIST_USERS>['campaignName'];

interface Waitlist {
  /** The member's own entry; empty until it is known, and for who does not wait. */
  self: Partial<WaitListUser>;
  users: WaitListUser[];
  hasMore: boolean;
  pages: number;
}

/** The own entry leads, unless it does so anyway. */
const firstPage = (self: WaitListUser | null, page: WaitListUser[]): WaitListUser[] =>
  self && self.userId !== page[0]?.userId ? [self, ...page] : page;

/** The next page may begin with the one that the last has ended with. */
const joined = (users: WaitListUser[], page: WaitListUser[]): WaitListUser[] => [
  ...users,
  ...(page[0]?.userId === users.at(-1)?.userId ? page.slice(1) : page),
];

/** The line of members who wait for a feature. */
export function useCampaignWaitlist(campaignName: CampaignName, pageSize = 250) {
  const [waitlist, setWaitlist] = useState<Waitlist>({ self: {}, users: [], hasMore: true, pages: 0 });
  const [isLoading, runFirst] = useOneAtATime();
  const [isLoadingMore, runMore] = useOneAtATime();
  const [askPage] = usePromisedQuery(GET_WAIT_LIST_USERS, {
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    context: socialContext,
  });

  async function load(functionName: string) {
    const { pages, users } = waitlist;
    const { data, error } = await askPage({ campaignName, first: pageSize, offset: pages * pageSize });
    const page = data?.waitListUsersByAuth;
    if (!page) {
      // Of a failed query the client has told the member.
      parseError(error ?? new Error('The answer has no waitlist.'), {
        loggerDetails: { fileName: 'useCampaignWaitlist', functionName },
        showNotification: false,
      });
      setWaitlist({ ...waitlist, users: [], hasMore: false });
      return;
    }
    setWaitlist({
      self: data.self ?? {},
      users: pages === 0 ? firstPage(data.self, page) : joined(users, page),
      hasMore: page.length > 0,
      pages: pages + 1,
    });
  }

  useEffect(() => void runFirst(() => load('initialFetchWaitList')), []);

  async function fetchMore(): Promise<void> {
    if (waitlist.hasMore && !isLoading) await runMore(() => load('fetchMore'));
  }

  return [waitlist.self, waitlist.users, isLoading, fetchMore, isLoadingMore] as const;
}
