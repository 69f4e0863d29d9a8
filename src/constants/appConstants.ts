import { deviceInfo } from '@/platform/deviceInfo';

/** Business days until a withdrawal has arrived at the latest. Every page on its way promises the same. */
export const WITHDRAWAL_DAYS = 7;

/** Lifetime rewards in dollars that a member must have earned before spending or withdrawing rewards. */
export const MINIMUM_BALANCE_FOR_WITHDRAWAL = 15;

export const LOCAL_APP_VERSION = deviceInfo.version;

/** A held gift card whose stored end date lies in this year or later is shown without an end date. */
export const MAXIMUM_ANDROID_DATE_YEAR = 2030;
