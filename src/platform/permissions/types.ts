/**
 * Gives the phone and browser versions one vocabulary and one interface, so that callers need not
 * know which of them answers. 'denied' can still be asked for, while 'blocked' changes only in the
 * settings.
 */
export type PermissionState = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/**
 * The prefix names the system a permission belongs to; on the other one it is 'unavailable'.
 */
export type Permission =
  | 'ios.locationAlways'
  | 'ios.locationWhenInUse'
  | 'ios.contacts'
  | 'ios.calendars'
  | 'ios.camera'
  | 'android.fineLocation'
  | 'android.coarseLocation'
  | 'android.backgroundLocation'
  | 'android.readContacts'
  | 'android.readCalendar'
  | 'android.writeCalendar'
  | 'android.camera';

export interface Permissions {
  check(permission: Permission): Promise<PermissionState>;
  request(permission: Permission): Promise<PermissionState>;
  /** One question to the member for all of them. */
  requestMany(permissions: Permission[]): Promise<Partial<Record<Permission, PermissionState>>>;
  checkNotifications(): Promise<PermissionState | undefined>;
  requestNotifications(): Promise<PermissionState | undefined>;
}
