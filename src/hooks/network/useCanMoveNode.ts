/*
 * Asks the backend about the selected seat's referrer and tells the store which referral view to
 * show. The hook returns only the function that runs the query; its findings reach the screens
 * through the two dispatched actions. `besideMoves` goes along as the query's context and passes
 * the answered seats through `withReferrer`, so that a changed referrer can be laid over them.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { besideChanges } from '../generic/change';
import { usePromisedQuery } from '../generic/usePromisedQuery';
import { withReferrer } from '../session/useAccountSeats';
import { SEAT_OWNER } from './seatOwner';

export const GET_SEATS_BY_ACCOUNT = graphql(
  `
  query getSeatsByAccount($seatId: UUID) {
    getSeatsByAccount(seatId: $seatId) {
      seatId
      referrerSeatId
      seatCanBeMoved
      accountBySeatOwnerId {
        accountAvatarUrl
        accountId
        referralLinksGosByAccountIdList(first: 20) {
          networkSize
          registrationCount
        }
      }
      seatByReferrerSeatId {
        seatByReferrerSeatId {
          ...seatOwner
        }
        ...seatOwner
        usersBySeatOwnerIdList(first: 20) {
          userId
          createdAt
        }
        accountBySeatOwnerId {
          accountAvatarUrl
          accountId
          referralLinksGosByAccountIdList(first: 20) {
            seatId
            networkSize
            registrationCount
          }
        }
      }
    }
  }
`,
  [SEAT_OWNER],
);

/** For whatever asks this. */
export const besideMoves = besideChanges(
  (answer: ResultOf<typeof GET_SEATS_BY_ACCOUNT>, of, value): typeof answer => ({
    ...answer,
    getSeatsByAccount: withReferrer(answer.getSeatsByAccount, of, value) ?? null,
  }),
);

/** Finds out whether the member's seat has a referrer or may still be moved under one, for the referral screens. */
export function useCanMoveNode() {
  const dispatch = useDispatch();
  const selectedSeat = useSelector((state: RootState) => state.accountSeats.selectedSeat);
  const { seatId } = selectedSeat;
  // 'cache-and-network' can show a cached answer while a fresh one is fetched, and
  // `notifyOnNetworkStatusChange` makes `loading` turn true on a refetch as well. The effect below
  // relies on that to wait.
  const [getSeatBySeatIdQuery, { data, loading, variables }] = usePromisedQuery(GET_SEATS_BY_ACCOUNT, {
    variables: { seatId },
    context: besideMoves,
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !seatId,
  });
  // The last answer may still be about the seat that was selected before.
  const answeredSeat = variables?.seatId === seatId ? data?.getSeatsByAccount?.[0] : undefined;
  // Until an answer about this very seat is there, the store's own record of it decides.
  const { referrerSeatId, seatCanBeMoved } = answeredSeat ?? selectedSeat;

  // The dependencies are plain values, so a new answer that says the same dispatches nothing
  // again.
  useEffect(() => {
    if (loading) return;
    if (referrerSeatId) {
      dispatch({ type: 'SET_NETWORK_REFERRED_VIEW', referredView: 'details' });
      dispatch({ type: 'SET_NETWORK_REFERRED_SEAT_ID', referrerSeatId });
    } else {
      // An unknown `seatCanBeMoved` counts as no and hides the view.
      dispatch({ type: 'SET_NETWORK_REFERRED_VIEW', referredView: seatCanBeMoved ? 'move' : 'invisible' });
    }
  }, [loading, referrerSeatId, seatCanBeMoved]);

  return { getSeatBySeatIdQuery };
}
