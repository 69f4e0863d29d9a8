/*
 * Keeps the last answer for each permission name in its own storage area, where it outlives a
 * reload in a browser and goes when the storage is cleared.
 */
import { storage } from './storage';

export type PermissionState = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export const permissionNames = [
  'ios.locationAlways',
  'ios.contacts',
  'ios.calendars',
  'ios.camera',
  'android.fineLocation',
  'android.backgroundLocation',
  'android.readContacts',
  'android.readCalendar',
  'android.writeCalendar',
  'android.camera',
  'notifications',
] as const;

const area = storage('permissions');

/** What was answered on a sheet or on the settings page. Undefined while nobody was asked. */
export function answeredPermission(name: string): PermissionState | undefined {
  // Storage gives null for a name without an answer. The cast checks nothing at run time.
  return (area.get(name) as PermissionState | null) ?? undefined;
}

export function answerPermission(name: string, state: PermissionState) {
  area.set(name, state);
}

export function answerEveryPermission(state: PermissionState) {
  // Overwrites answers that were given one by one.
  for (const name of permissionNames) area.set(name, state);
}
