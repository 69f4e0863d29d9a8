import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import * as Contacts from 'expo-contacts';
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { type Answer, stateOf } from './answer';
import type { Permission, PermissionState, Permissions } from './types';

interface Question {
  check(): Promise<Answer>;
  request(): Promise<Answer>;
}

const questions: Partial<Record<Permission, Question>> = {
  'ios.locationAlways': {
    check: Location.getBackgroundPermissionsAsync,
    async request() {
      // The system offers "always" only to an app that already has the location while in use.
      const inUse = await Location.requestForegroundPermissionsAsync();
      return inUse.granted ? Location.requestBackgroundPermissionsAsync() : inUse;
    },
  },
  'ios.locationWhenInUse': {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  'ios.contacts': { check: Contacts.getPermissionsAsync, request: Contacts.requestPermissionsAsync },
  'ios.calendars': { check: () => getCalendarPermissions(), request: () => requestCalendarPermissions() },
  'ios.camera': {
    check: ImagePicker.getCameraPermissionsAsync,
    request: ImagePicker.requestCameraPermissionsAsync,
  },
};

async function request(permission: Permission): Promise<PermissionState> {
  const question = questions[permission];
  return question ? stateOf(await question.request()) : 'unavailable';
}

export const permissions: Permissions = {
  async check(permission) {
    const question = questions[permission];
    return question ? stateOf(await question.check()) : 'unavailable';
  },
  request,
  async requestMany(names) {
    const answers: Partial<Record<Permission, PermissionState>> = {};
    for (const name of names) answers[name] = await request(name);
    return answers;
  },
  checkNotifications: async () => stateOf(await Notifications.getPermissionsAsync()),
  requestNotifications: async () =>
    stateOf(
      await Notifications.requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true },
      }),
    ),
};
