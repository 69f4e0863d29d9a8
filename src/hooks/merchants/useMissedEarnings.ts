/*
 * Gives a page the member's missed earnings and a way to refresh their link status. The earnings
 * come from a GraphQL query and go straight to the caller, while the link status comes from a REST
 * call and is dispatched to the payment state in the store. The two paths are independent: neither
 * waits for the other, and the status loads only when the caller asks.
 */
import { useSelector } from 'react-redux';
import { graphql } from '@/api/graphql/graphql';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { currentSession } from '@/api/sessionState';
import { type RootState, store } from '@/store/store';
import { useQuery } from '../generic/useQuery';

export const GET_MISSED_EARNINGS = graphql(`
  query getMissedEarnings {
    getMissedEarnings
  }
`);

/** What the member would have earned by paying with the app. The breakdowns are the backend's. */
interface MissedEarnings {
  totalMissedEarnings: number;
  potentialInviteeMissedEarnings: number;
  totalMissedByCategories?: unknown;
  lastMonthMissedByMerchants?: unknown;
  totalMissedByMerchants?: unknown;
}

interface LinkStatus {
  had_missed_earnings_linked: boolean;
  has_active_missed_earnings_link: boolean;
}

const nothingMissed: MissedEarnings = { totalMissedEarnings: 0, potentialInviteeMissedEarnings: 0 };

/**
 * Reports the error and turns it into null, so the caller needs no catch and can put its own
 * defaults in place.
 */
async function loadLinkStatus(): Promise<LinkStatus | null> {
  try {
    return await memberRequest<LinkStatus>('/user/missed-earnings/link-status');
  } catch (error) {
    parseError(error, {
      loggerDetails: { fileName: 'useMissedEarnings', functionName: '_getMissedEarningsStatus' },
    });
    return null;
  }
}

/** Whether the member ever linked a bank to learn what they miss, and still does. A failure counts as no. */
async function updateMissedEarningsStatus(): Promise<void> {
  const session = currentSession();
  const status = await loadLinkStatus();
  // Somebody else may have signed in during the request, and this answer must not land in their
  // state.
  if (session !== currentSession()) return;
  store.dispatch({
    type: 'SET_MISSED_EARNINGS_LINKED',
    missEarningsLinked: status?.had_missed_earnings_linked ?? false,
    missEarningsLinkActive: status?.has_active_missed_earnings_link ?? false,
  });
}

export function useMissedEarnings() {
  const accountId = useSelector(({ accountSeats }: RootState) => accountSeats.account.accountId);
  const { data, loading, refetch } = useQuery(GET_MISSED_EARNINGS, {
    skip: !accountId,
  });
  // The query selects no fields below `getMissedEarnings`, so the shape is asserted here and not
  // checked at run time.
  const answer = data?.getMissedEarnings as { data?: MissedEarnings } | null | undefined;
  // Zeros stand in while loading and when the answer holds no data, so callers can read the totals
  // without a null check.
  return {
    missedEarnings: (!loading && answer?.data) || nothingMissed,
    loading,
    refetch,
    updateMissedEarningsStatus,
  };
}
