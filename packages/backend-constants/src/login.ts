/** Devices that sign in, and the second factor. */

import { names } from './names';

/**
 * Device type and interface are separate tables: 'BROWSER' is an interface and never a type, while
 * 'MOBILE' is a type and never an interface.
 */
export const loginDevices = {
  LoginDeviceStatus: names('ACTIVE', 'INACTIVE'),
  LoginDeviceType: names('DESKTOP', 'MOBILE', 'TABLET'),
  LoginDeviceInterface: names('ANDROID', 'IOS', 'BROWSER'),
} as const;

/**
 * `User2FAType` is written out because `PHONE_CALL` has the value 'CALL'. A failed try is 'FAIL'
 * here, not the 'FAILED' that many other status tables use, so the two cannot be compared with
 * each other.
 */
export const twoFactor = {
  User2FALogStatus: names('PENDING', 'FAIL', 'SUCCESS'),
  User2FAAuthChannel: names('EMAIL', 'PHONE', 'GOOGLE_OAUTH'),
  User2FAType: { SMS: 'SMS', PHONE_CALL: 'CALL', TOTP: 'TOTP', WHATSAPP: 'WHATSAPP' },
  User2FAProgram: names('TWILIO', 'TWILIO_VERIFY'),
  User2FAReason: names('LOGIN', 'REGISTRATION'),
} as const;

/**
 * 'DAILY' and 'HOURLY' name a period, whereas 'AUTH_CODE_VERIFICATION' names a step, so code that
 * turns a lock type into a duration needs a separate case for it.
 */
export const twoFactorLocks = {
  User2FALockType: names('DAILY', 'HOURLY', 'AUTH_CODE_VERIFICATION'),
} as const;
