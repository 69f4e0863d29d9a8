import { memberPermissions } from '@/store/slices/permissions';
import { type RootState, store } from '@/store/store';

/** Whether the signed-in member has answered the offer to pay with biometrics. */
export const isBiometricOfferAnswered = ({ permissions, user }: RootState): boolean =>
  memberPermissions(permissions, user.user.userId).enableBioAuthCheckCompleted ||
  // An earlier layout kept one answer for all members of the phone.
  permissions.enableBioAuthCheckCompleted === true;

/** What the biometrics offers go by, for the signed-in member. */
export function biometricOfferState() {
  const state = store.getState();
  const { numberOfPurchases } = memberPermissions(state.permissions, state.user.user.userId);
  return { numberOfPurchases, isAnswered: isBiometricOfferAnswered(state) };
}
