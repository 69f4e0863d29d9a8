import * as Notifications from 'expo-notifications';
import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from 'react-native';
import { asyncStore } from '@/platform/asyncStore';
import { keepRunningDuring } from '../updates/holds';
import { stateOf } from './answer';
import type { Permission, PermissionState, Permissions } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;

const own: Partial<Record<Permission, AndroidPermission>> = {
  'android.fineLocation': PERMISSIONS.ACCESS_FINE_LOCATION,
  'android.coarseLocation': PERMISSIONS.ACCESS_COARSE_LOCATION,
  'android.backgroundLocation': PERMISSIONS.ACCESS_BACKGROUND_LOCATION,
  'android.readContacts': PERMISSIONS.READ_CONTACTS,
  'android.readCalendar': PERMISSIONS.READ_CALENDAR,
  'android.writeCalendar': PERMISSIONS.WRITE_CALENDAR,
  'android.camera': PERMISSIONS.CAMERA,
};

/** Before Android 10 the location permission covered the background. */
const FIRST_WITH_BACKGROUND_LOCATION = 29;

const states: Record<string, PermissionState> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

/**
 * Android tells only whoever asks the member that it will not ask them again. Each look would forget it otherwise, and the
 * pages with a way to the settings stand by it.
 */
const blockedNote = (name: AndroidPermission) => `blocked ${name}`;

async function stateAfter(name: AndroidPermission, result: string): Promise<PermissionState> {
  const state = states[result] ?? 'denied';
  if (state === 'blocked') await asyncStore.set(blockedNote(name), 'true');
  else await asyncStore.remove(blockedNote(name));
  return state;
}

/** Android 12 ignores a question for the exact place alone: the member may choose to tell only roughly where they are. */
async function ask(name: AndroidPermission) {
  if (name !== PERMISSIONS.ACCESS_FINE_LOCATION) {
    return keepRunningDuring(() => PermissionsAndroid.request(name));
  }
  return (await askMany([name, PERMISSIONS.ACCESS_COARSE_LOCATION]))[name];
}

/** Behind its questions Android has the app in the background, from where an update may restart it. */
const askMany = (names: AndroidPermission[]) =>
  keepRunningDuring(() => PermissionsAndroid.requestMultiple(names));

function onThisPhone(permission: Permission): AndroidPermission | undefined {
  const isMissing =
    permission === 'android.backgroundLocation' && Number(Platform.Version) < FIRST_WITH_BACKGROUND_LOCATION;
  return isMissing ? undefined : own[permission];
}

export const permissions: Permissions = {
  async check(permission) {
    const name = onThisPhone(permission);
    if (!name) return 'unavailable';
    if (await PermissionsAndroid.check(name)) return stateAfter(name, RESULTS.GRANTED);
    return (await asyncStore.get(blockedNote(name))) ? 'blocked' : 'denied';
  },
  async request(permission) {
    const name = onThisPhone(permission);
    return name ? stateAfter(name, await ask(name)) : 'unavailable';
  },
  async requestMany(permissions) {
    const given = await askMany(permissions.flatMap((one) => onThisPhone(one) ?? []));
    const answers: Partial<Record<Permission, PermissionState>> = {};
    for (const permission of permissions) {
      const name = onThisPhone(permission);
      answers[permission] = name ? await stateAfter(name, given[name]) : 'unavailable';
    }
    return answers;
  },
  checkNotifications: async () => stateOf(await Notifications.getPermissionsAsync()),
  requestNotifications: async () =>
    stateOf(await keepRunningDuring(() => Notifications.requestPermissionsAsync())),
};
