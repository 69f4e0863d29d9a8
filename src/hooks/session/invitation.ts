import { setBranchParams } from '@/store/actions';
import type { Referral } from '@/store/slices/attribution';
import { store } from '@/store/store';
import { textOf } from '@/utils/text';

let forNextMember: Referral | null = null;

/** Keeps an invitation until somebody signs up with it. */
export function keepInvitation(referral: Referral, isSignedIn: boolean): void {
  const referralId = textOf(referral.referral_link_id) ?? null;
  store.dispatch({ type: 'SET_REFERRAL', referral, referralId });
  forNextMember = isSignedIn ? null : store.getState().attribution.referral;
}

/**
 * Whether the stored invitation came while nobody was signed in. A logout that still has to clear up after somebody
 * leaves it alone: inviters are paid for whom they bring.
 */
export const isInvitationForNextMember = (): boolean =>
  forNextMember !== null && forNextMember === store.getState().attribution.referral;

/** Somebody has signed in: from now on it is theirs and goes with them, and the portal need not hear of it again. */
export function invitationIsTaken(): void {
  forNextMember = null;
  store.dispatch(setBranchParams(''));
}
