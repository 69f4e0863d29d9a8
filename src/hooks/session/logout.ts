import { branch } from '@/api/attributionLinks';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import graphqlClient from '@/api/graphql/client';
import { intercom } from '@/api/helpCentre';
import { logError } from '@/api/logger';
import { deleteLeftToken, leaveMessages } from '@/api/notifications';
import { segment } from '@/api/productAnalytics';
import { isLoggingOut, whileLoggingOut } from '@/api/sessionState';
import { getToken, isRefreshTokenMissing, isTokenValid, removeAccessToken, resetToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { localNotifications } from '@/platform/localNotifications';
import { sessionReplay } from '@/platform/sessionReplay';
import { syncStore } from '@/platform/syncStore';
import {
  removeIdempotentTransactionKey,
  resetAuth,
  resetLocationPermissionState,
  resetPendingActionDefaults,
  resetValidationErrors,
} from '@/store/actions';
import { FORGET_MEMBER } from '@/store/rootReducer';
import { resetBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { within } from '@/utils/within';
import { bottomSheetRef } from '../appSheet/bottomSheetRef';
import { isInvitationForNextMember } from './invitation';
import { removeMFAToken } from './twoFactorToken';
import { updateInactiveDeviceStatus } from './useDevice';

/** A dead network must not keep the member's data on the phone. */
const LONGEST_WAIT_MS = 3000;

/** Every step by itself: what fails is logged, and the member is still logged out. */
async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    logError(error, { fileName: 'useAuth', functionName: 'logout' });
  }
}

async function releaseDevice(): Promise<void> {
  const mayAsk = isTokenValid() || (!(await isRefreshTokenMissing()) && (await getToken()));
  if (mayAsk) await updateInactiveDeviceStatus();
}

/** By name and in their order. Whatever else is the member's goes by the table of owners. */
const resets = () =>
  [
    { type: 'RESET_SOCIAL_USER' },
    { type: 'RESET_CHALLENGE' },
    { type: 'RESET_STATS' },
    { type: 'RESET_PAYMENT_STATE' },
    { type: 'RESET_USER' },
    { type: 'RESET_ACCOUNT_SEATS' },
    ...(isInvitationForNextMember() ? [] : [{ type: 'RESET_REFERRAL' } as const]),
    { type: 'RESET_ACCOUNT_RESOLUTION_CENTER_STATE' },
    { type: 'RESET_DOCUMENT_VERIFICATION' },
    resetPendingActionDefaults(),
    resetValidationErrors(),
    resetBiometrySession(),
    resetLocationPermissionState(),
    resetAuth(),
    { type: 'SET_PINAUTH_TOKEN' },
    removeIdempotentTransactionKey(),
    { type: FORGET_MEMBER },
  ] as const;

/** Clears the member's data and signs them out of the outside services. Never rejects. */
export async function logoutUserData(keepAttribution = true): Promise<void> {
  await attempt(leaveMessages);
  await attempt(() => within(LONGEST_WAIT_MS, releaseDevice()));
  await attempt(() => riskifiedLogRequest(RISKIFIED_ACTION.LOGOUT));
  await attempt(() => within(LONGEST_WAIT_MS, segment.forget()));
  for (const action of resets()) await attempt(() => store.dispatch(action));
  if (!keepAttribution) void branch.logout();
  void intercom.logout();
}

/** Whoever signs in over the session of somebody else starts as after a logout. */
export async function releaseOtherMember(userId: string | undefined): Promise<void> {
  const stored = store.getState().user.user.userId;
  if (stored && stored !== userId) await whileLoggingOut(logoutUserData);
}

/** Stands in storage for as long as a logout runs. */
const UNFINISHED_KEY = 'zeltoUnfinishedLogout';

/** The app was closed while a logout ran: the member's data is still there, and has to go. */
export const isLogoutUnfinished = (): boolean => syncStore.get(UNFINISHED_KEY) !== null;

/** The member's record stays until a logout has finished; nothing may open over the walkthrough for it. */
export const isSignedIn = (): boolean =>
  !isLoggingOut() && !isLogoutUnfinished() && !!store.getState().user.user.userId;

async function endSession(): Promise<void> {
  await attempt(() => syncStore.set(UNFINISHED_KEY, 'true'));
  await logoutUserData();
  await attempt(resetToken);
  void deleteLeftToken();
  await attempt(removeAccessToken);
  await attempt(removeMFAToken);
  await attempt(() => graphqlClient.clearStore());
  await attempt(() => localNotifications.setBadge(0));
  await attempt(() => sessionReplay.anonymize());
  await attempt(() => syncStore.remove(UNFINISHED_KEY));
}

let running: Promise<void> | undefined;

/** Whoever is about to store tokens waits for this: the rest of a logout would take them away again. */
export const logoutFinished = (): Promise<void> => running ?? Promise.resolve();

/** Shows the walkthrough at once and clears everything behind it. Never rejects. */
export function logoutUser(): Promise<void> {
  void NavigationService.reset('Entry');
  bottomSheetRef.current?.close();
  running ??= whileLoggingOut(endSession).finally(() => {
    running = undefined;
  });
  return running;
}
