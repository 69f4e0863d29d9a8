/*
 * Answers permission questions on an iPhone by mapping a permission name to a pair of Expo calls,
 * one that looks and one that asks. Both ways in lead through `ask`, which picks the pair, runs
 * one of the two and turns the library's answer into the app's own state. "Always" location has
 * its own translation, because its answer depends on a note in `asyncStore` that outlives a run of
 * the app. Names without an entry, such as those of Android, come out as 'unavailable'.
 */
import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import * as Contacts from 'expo-contacts';
import * as ImagePicker from 'expo-image-picker';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { asyncStore } from '@/platform/asyncStore';
import { type Answer, stateOf } from './answer';
import type { Permission, PermissionState, Permissions } from './types';

interface Question {
  check(): Promise<Answer>;
  request(): Promise<Answer>;
  /**
   * Replaces the shared `stateOf` where the library's answer alone does not tell the state.
   */
  stateOf?(answer: Answer): Promise<PermissionState>;
}

const ALWAYS_BLOCKED = 'blocked ios.locationAlways';

/**
 * Whoever allows the location while in use is asked for "always" once. That this was is known only until the app ends, so a
 * note keeps it: the pages with a way to the settings stand by it.
 */
async function stateOfAlways(answer: Answer & { ios?: { scope?: string } }): Promise<PermissionState> {
  // After a refusal the answer is 'blocked' and the note is set. At the next start the library
  // says 'denied' again, and the note turns that back into 'blocked'.
  const state = stateOf(answer);
  // With any other scope the note is out of date: "always" was given, or the system may ask from
  // the beginning.
  if (answer.ios?.scope !== 'whenInUse') await asyncStore.remove(ALWAYS_BLOCKED);
  else if (state === 'blocked') await asyncStore.set(ALWAYS_BLOCKED, 'true');
  else if (state === 'denied' && (await asyncStore.get(ALWAYS_BLOCKED))) return 'blocked';
  return state;
}

const questions: Partial<Record<Permission, Question>> = {
  'ios.locationAlways': {
    check: Location.getBackgroundPermissionsAsync,
    async request() {
      // The system offers "always" only to an app that already has the location while in use.
      const inUse = await Location.requestForegroundPermissionsAsync();
      // Without the location while in use, that first answer stands for the whole request.
      return inUse.granted ? Location.requestBackgroundPermissionsAsync() : inUse;
    },
    stateOf: stateOfAlways,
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

async function ask(permission: Permission, how: 'check' | 'request'): Promise<PermissionState> {
  const question = questions[permission];
  return question ? (question.stateOf ?? stateOf)(await question[how]()) : 'unavailable';
}

const request = (permission: Permission) => ask(permission, 'request');

export const permissions: Permissions = {
  check: (permission) => ask(permission, 'check'),
  request,
  async requestMany(names) {
    const answers: Partial<Record<Permission, PermissionState>> = {};
    // One after another, so that a question is answered before the next one appears.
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
