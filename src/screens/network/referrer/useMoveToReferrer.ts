/*
 * Moves the selected seat under the owner of a refer code and then switches the network page to
 * the referrer's details. The mutation's answer is used first; unless the backend refused, the
 * seat is also read again, so that a move whose answer was lost is still noticed. Failure ends in
 * a dialog, success in two dispatches. Because the work spans several awaits, it checks that
 * session and seat are unchanged before it touches anything the user sees.
 */
import { useState } from 'react';
import { graphqlClient } from '@/api/graphql/client';
import { withErrorOptions } from '@/api/graphql/reportFailure';
import { getGraphQLError } from '@/api/graphqlErrors';
import { currentSession } from '@/api/sessionState';
import { MOVE_SEAT_BY_REFERRAL_CODE } from '@/hooks/network/networkDocuments';
import { noteReferrer, updateUserSeatToRedux } from '@/hooks/session/useAccountSeats';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';

/** By the names that the backend gives its refusals. Two of them are spelt as it spells them. */
const titles: Record<string, string> = {
  ReferralCodeNotFound: 'Referral Code Not Found',
  AccountMoveProhobitedExistingReferral: 'You are already invited by someone else',
  AccountMoveProhibitedExistingDownlineNetwork: 'You have already a downline network',
  SelfReferralDetected: 'Self referral is not allowed',
  UnableToMovePremierSeats: 'Premier seat move is not allowed',
};

function tellRefusal(refusal: { name?: string; message?: string } = {}) {
  const { name = '', message = 'Unexpected server side error. Please try later.' } = refusal;
  // Object.hasOwn limits the lookup to the listed names. A plain index with a name like
  // 'constructor' would find an inherited member instead of a title.
  const title = Object.hasOwn(titles, name) ? titles[name] : 'Unexpected error';
  system.dialog(title, message, [{ text: 'OK' }], { cancelable: false });
}

/**
 * Reads the store at the time of the call, not at the last render, so that move sees a change of
 * seat made while it was waiting.
 */
const selectedSeat = () => store.getState().accountSeats.selectedSeat;

/** Puts the member's seat below the one whose refer code it is. The page follows the store. */
export function useMoveToReferrer() {
  const dispatch = useDispatch();
  const [isBusy, setIsBusy] = useState(false);

  async function move(referralCode: string) {
    const { seatId } = selectedSeat();
    if (!seatId || isBusy) return;
    const session = currentSession();
    // The session is compared by identity with the one from the start, so a later session or
    // another selected seat makes the outcome irrelevant here.
    const isStillHere = () => session === currentSession() && seatId === selectedSeat().seatId;
    setIsBusy(true);
    let refusal: ReturnType<typeof getGraphQLError> | undefined;
    let referrerSeatId: string | null | undefined;
    try {
      const { data } = await graphqlClient.mutate({
        mutation: MOVE_SEAT_BY_REFERRAL_CODE,
        variables: withErrorOptions(
          { input: { seatId, referralCode, triggerInviteChallenges: true } },
          { showNotification: false },
        ),
        context: { findsOut: true },
      });
      referrerSeatId = data?.moveSeatByReferralCode?.seat.referrerSeatId;
      if (referrerSeatId) noteReferrer(seatId, referrerSeatId);
    } catch (error) {
      refusal = getGraphQLError(error);
    }
    // Lost or not, the seat itself tells whether it was moved.
    if (!refusal && isStillHere()) await updateUserSeatToRedux();
    // Comes before the check below, so the button is released even when the result is dropped.
    setIsBusy(false);
    if (!isStillHere()) return;
    // Fills in only when the answer gave no id: the seat just read again may carry it. If it has
    // none either, the move counts as failed and the dialog falls back to its general texts.
    referrerSeatId ??= selectedSeat().referrerSeatId;
    if (refusal || !referrerSeatId) {
      tellRefusal(refusal);
      return;
    }
    dispatch({ type: 'SET_NETWORK_REFERRED_SEAT_ID', referrerSeatId });
    dispatch({ type: 'SET_NETWORK_REFERRED_VIEW', referredView: 'details' });
  }

  return { move, isBusy };
}
