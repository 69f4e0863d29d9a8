/** Creators that need to know who is signed in. They read the store, so no slice may import them. */
import { SET_BIOMETRY_STATUS } from './slices/biometry';
import { INCREASE_USER_PURCHASE_COUNT, SET_BIO_AUTH_PERMISSION_CHECK_COMPLETED } from './slices/permissions';
import { store } from './store';

const currentUserId = () => store.getState().user.user.userId;

export const setBioAuthPermissionCheckCompleted = (enableBioAuthCheckCompleted: boolean) =>
  ({
    type: SET_BIO_AUTH_PERMISSION_CHECK_COMPLETED,
    enableBioAuthCheckCompleted,
    userId: currentUserId(),
  }) as const;

export const increaseUserPurchaseCount = () =>
  ({ type: INCREASE_USER_PURCHASE_COUNT, userId: currentUserId() }) as const;

export const setBiometryStatus = (isBiometryEnabled: boolean) =>
  ({ type: SET_BIOMETRY_STATUS, payload: { userId: currentUserId(), isBiometryEnabled } }) as const;
