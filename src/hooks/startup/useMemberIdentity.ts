/*
 * Each time a user id appears or changes, the member is made known to the outside services and the
 * device token is sent for them; without an id nothing happens. Returning to the app gives the
 * token another chance.
 */
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { initializeRiskified } from '@/api/fraudBeacon';
import { pushMessaging } from '@/platform/pushMessaging';
import { type RootState, store } from '@/store/store';
import { useOnAppReturn } from '../app/useOnAppReturn';
import { identifyUser } from '../session/identifyUser';
import { makeUpForDeviceToken, updateDeviceToken } from '../session/updateDeviceToken';

/** Tells the outside services and the backend whose phone this is now. */
export function useMemberIdentity(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);

  useLayoutEffect(() => {
    if (!userId) return;
    // Read from the store, not selected, so that edits to the profile don't run all of this again.
    identifyUser(store.getState().user.user);
    void initializeRiskified();
    void updateDeviceToken({ userId });
    // The returned function ends the listening when the member changes or signs out.
    return pushMessaging.onTokenRefresh((deviceToken) => void updateDeviceToken({ deviceToken }));
  }, [userId]);
  useOnAppReturn(() => userId && makeUpForDeviceToken(userId));
}
