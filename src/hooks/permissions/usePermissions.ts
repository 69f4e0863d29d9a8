/*
 * Checks and requests the phone's location, notification, contact and calendar permissions, under
 * the names that iOS and Android each use. checkPermissions and the requests for location, push
 * and contacts write what they learn through record into the store's privacy slice; the calendar's
 * answer goes to its caller alone. usePermissions hands these functions to components and reads
 * from the same slice whether location or push is blocked, which helps decide if enablePermissions
 * ends in the phone's settings.
 */
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import type { Permission, PermissionState } from '@/platform/permissions/types';
import { system } from '@/platform/system';
import { type RootState, store } from '@/store/store';

/** The states, for callers' comparisons. */
export const RESULTS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  LIMITED: 'limited',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
} as const satisfies Record<string, PermissionState>;

const recorded = {
  SET_LOCATION_PERMISSION: 'locationPermission',
  SET_PUSH_PERMISSION: 'pushPermission',
  SET_CONTACT_READ_PERMISSION: 'contactReadPermission',
} as const;

function record(type: keyof typeof recorded, status: PermissionState) {
  // An unchanged status is not dispatched, so repeated checks do not stir the store's subscribers.
  if (store.getState().privacy[recorded[type]] !== status) store.dispatch({ type, status });
}

const isIos = () => deviceInfo.os === 'ios';
const contacts = () => (isIos() ? 'ios.contacts' : 'android.readContacts');
/**
 * A permission that the phone does not have must not stand in the way: a granted fineLocation with
 * an 'unavailable' backgroundLocation makes locationState answer 'granted'.
 */
const isThere = (state: PermissionState) => state === 'granted' || state === 'unavailable';

/** Cashback near the member needs the position also while the app is closed. */
async function locationState(): Promise<PermissionState> {
  if (isIos()) return permissions.check('ios.locationAlways');
  const inUse = await permissions.check('android.fineLocation');
  const inBackground = await permissions.check('android.backgroundLocation');
  // The foreground permission decides first: when it is 'denied', so is the result, whatever the
  // background one says.
  if (inUse !== 'granted') return inUse;
  return isThere(inBackground) ? 'granted' : inBackground;
}

async function checkPermissions(): Promise<void> {
  record('SET_LOCATION_PERMISSION', await locationState());
  record('SET_PUSH_PERMISSION', (await permissions.checkNotifications()) ?? 'denied');
  record('SET_CONTACT_READ_PERMISSION', await permissions.check(contacts()));
}

async function requestPushPermission(): Promise<PermissionState> {
  const state = (await permissions.requestNotifications()) ?? 'denied';
  record('SET_PUSH_PERMISSION', state);
  return state;
}

async function requestLocation(permission: Permission): Promise<PermissionState> {
  try {
    const state = await permissions.request(permission);
    return isThere(state) ? 'granted' : state;
  } catch (error) {
    logError(error, { fileName: 'usePermissions', functionName: 'requestLocationPermission' });
    // A request that throws reads as a refusal, so requestLocationPermission still has a state to
    // record and return.
    return 'denied';
  }
}

async function requestLocationPermission(): Promise<PermissionState> {
  let state = await requestLocation(isIos() ? 'ios.locationAlways' : 'android.fineLocation');
  // Background access is a second question, put only after the first was granted. Its refusal
  // replaces 'granted', so access in the foreground alone is not recorded as the whole permission.
  if (!isIos() && state === 'granted') state = await requestLocation('android.backgroundLocation');
  record('SET_LOCATION_PERMISSION', state);
  return state;
}

async function requestContactReadPermission(): Promise<PermissionState> {
  const state = await permissions.request(contacts());
  record('SET_CONTACT_READ_PERMISSION', state);
  return state;
}

/** 'denied' when the member has just said so, 'blocked' when the phone did not ask them: then only its settings help. */
export async function askForCalendar(): Promise<PermissionState> {
  const names: Permission[] = isIos() ? ['ios.calendars'] : ['android.readCalendar', 'android.writeCalendar'];
  // Has to be read before requestMany: afterwards a refusal given a moment ago could not be told
  // from an older block.
  const before = await Promise.all(names.map(permissions.check));
  const answers = await permissions.requestMany(names);
  if (names.every((name) => answers[name] === 'granted')) return 'granted';
  return before.includes('blocked') ? 'blocked' : 'denied';
}

/** Asks the phone for its permissions and keeps what it last said in the store. */
export function usePermissions() {
  const hasBeenDenied = useSelector(
    ({ privacy }: RootState) =>
      privacy.locationPermission === 'blocked' || privacy.pushPermission === 'blocked',
  );

  // hasBeenDenied is the value of the render that made this function. A first 'blocked' recorded
  // by these very requests therefore does not open the settings; a later call, after a new render,
  // does.
  async function enablePermissions(): Promise<void> {
    const push = await requestPushPermission();
    const location = await requestLocationPermission();
    // The phone does not ask again: now the member has to go to its settings. A first "no" is an answer, and leads nowhere.
    if (hasBeenDenied && [push, location].includes('blocked')) await system.openSettings();
  }

  return {
    checkPermissions,
    enablePermissions,
    requestPushPermission,
    requestLocationPermission,
    requestContactReadPermission,
    // Only looks: unlike checkPermissions, it leaves the store as it is.
    checkContactReadPermission: () => permissions.check(contacts()),
    requestCalendarPermission: async (): Promise<boolean> => (await askForCalendar()) === 'granted',
    hasBeenDenied,
    openSettings: () => system.openSettings(),
    RESULTS,
  };
}
