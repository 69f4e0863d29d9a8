import { memberPermissions } from '@/store/slices/permissions';
import { store } from '@/store/store';

/** What the biometrics offers go by, for the signed-in member. */
export function biometricOfferState() {
  const { permissions, user } = store.getState();
  const { enableBioAuthCheckCompleted, numberOfPurchases } = memberPermissions(permissions, user.user.userId);
  return {
    numberOfPurchases,
    // An earlier layout kept one answer for all members of the phone.
    isAnswered: enableBioAuthCheckCompleted || permissions.enableBioAuthCheckCompleted === true,
  };
}
