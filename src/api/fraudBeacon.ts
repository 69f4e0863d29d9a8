/*
 * Turns what a member does and looks at into web-style paths and hands them to the native fraud
 * beacon, and keeps the id by which that service knows the phone. Start-up gives the beacon the
 * phone's unique id as its session and then asks for the device id, so that it lies in the async
 * store for later calls. Failures end as log entries and are not thrown, so callers need no
 * handling of their own.
 */
import { settings } from '@/constants/settings';
import { asyncStore } from '@/platform/asyncStore';
import { deviceInfo } from '@/platform/deviceInfo';
import { fraudBeacon } from '@/platform/fraudBeacon';
import { logError } from './logger';

/** What the member does, as paths of a web site that the fraud-prevention service knows how to read. */
export const RISKIFIED_ACTION = {
  SIGNUP: '/account/sign-up',
  LOGIN: '/account/sign-in',
  LOGOUT: '/account/logout',
  FORGOT_PASSWORD: '/account/forgot-password',
  USER_UPDATE: '/account/profile/update',
  PHONE_VERIFY: '/account/phone-number/verify',
  EMAIL_VERIFY: '/account/email-address/verify',
  EMAIL_UPDATE: '/account/email-address/update',
  REFERRAL_CODE_UPDATE: '/account/referral-code/update',
  PAYMENT_ADDED: '/account/payment-method/create',
  PAYMENT_REMOVED: '/account/payment-method/remove',
  PAYMENT_UPDATED: '/account/payment-method/update',
  PAYMENT_VERIFY: '/account/payment-method/verify',
  WITHDRAW_METHOD_ADDED: '/account/withdraw-method/create',
  WITHDRAW_METHOD_REMOVED: '/account/withdraw-method/remove',
  WITHDRAW_BALANCE: '/account/balance/withdraw',
  REPORT_ISSUE: '/help/report-issue',
  AVATAR_UPDATE: '/account/avatar/update',
  DOCUMENT_UPLOAD: '/account/profile/privacy-and-security/document/upload',
  NETWORK_GOAL_UPDATE: '/account/network/goal/update',
  PIN_CODE_CREATE: '/account/profile/privacy-and-security/pin-code/create',
  PIN_CODE_UPDATE: '/account/profile/privacy-and-security/pin-code/update',
  PIN_CODE_RESET: '/account/profile/privacy-and-security/pin-code/reset',
  PIN_CODE_CHECK: '/account/profile/privacy-and-security/pin-code/checked',
  UPDATE_PRIVACY: '/account/profile/privacy-and-security/privacy/update',
  RESET_PASSWORD: '/account/profile/privacy-and-security/password/reset',
  PURCHASE_GC: '/checkout',
  GIFT_CARD_REVEAL: '/account/gift-card/reveal',
  GIFT_CARD_UPDATE: '/account/gift-card/update',
} as const;

/** What the member looks at. Arguments go into the path as they are. */
export const RISKIFIED_VIEW = {
  PROFILE: '/account/profile',
  PRIVACY_SECURITY: '/account/profile/privacy-and-security',
  BALANCE: '/account/balance',
  VOUCHERS: '/account/vouchers',
  PERSONAL_EARNINGS: '/account/earnings/personal',
  NETWORK_EARNINGS: '/account/earnings/network',
  INVITES: '/account/network/invites',
  NETWORK: '/account/network/full',
  TRANSACTIONS: '/account/transactions',
  // An absent or empty id leads to the list's own path, while '42' gives
  // '/account/transactions/42'.
  GIFT_CARD: (id?: string) => (id ? `/account/transactions/${id}` : '/account/transactions'),
  MONEY_IN: '/account/payment-method/list',
  MONEY_OUT: '/account/withdraw-method/list',
  GLOBAL_FEED: '/global-transactions/feed',
  GLOBAL_TRX_DETAILS: '/global-transactions/transaction-details',
  HELP: '/help',
  INVITE: '/invite',
  HOMEPAGE: '/homepage',
  HOW_TO_PAY: '/how-to-pay',
  EARN_INFO: '/earn/info',
  CHALLENGE_LIST: '/earn/challenges',
  VIEW_MERCHANT: (merchant?: string) => (merchant ? `/merchant/${merchant}` : '/merchant'),
  // With 'shoes' this gives '/merchant/search?term=shoes'; an empty term leaves out the query
  // altogether.
  SEARCH_MERCHANT: (term?: string) => (term ? `/merchant/search?term=${term}` : '/merchant/search'),
} as const;

/**
 * Ids already on phones lie under this key, so with another key they would no longer be found and
 * the beacon would be asked anew.
 */
const DEVICE_ID_KEY = 'RISKIFIED_DEVICE_ID';

/**
 * Nobody waits for the write. If it fails, the current caller still has its id, and a later call
 * finds nothing stored and asks the beacon again.
 */
function storeDeviceId(id: string) {
  asyncStore
    .set(DEVICE_ID_KEY, id)
    .catch((error) => logError(`Unable to store Riskified Device ID! Error: ${error}`));
}

/** The id by which the service knows this phone. One that the beacon finds late serves the next call. */
export async function getRiskifiedDeviceID(): Promise<string | undefined> {
  try {
    const stored = await asyncStore.get(DEVICE_ID_KEY);
    // The text 'null' counts as no id, just like an empty entry, and leads on to the beacon.
    if (stored && stored !== 'null') return stored;
    // This comes after the look into the store, so an id that is already known is returned even
    // where the beacon is unavailable.
    if (!fraudBeacon.isAvailable()) return undefined;
    let id: string | undefined;
    fraudBeacon.getCookie(
      (cookie) => {
        // An empty cookie is neither returned nor stored, which leaves the next call free to ask
        // again.
        if (!cookie) return;
        id = cookie;
        storeDeviceId(cookie);
      },
      (error) => logError(`Unable to fetch Riskified Device ID! Error: ${error}`),
    );
    // Nothing waits for the callback, so this holds an id only if the callback ran before
    // getCookie returned.
    return id;
  } catch (error) {
    // A failed read of the store also ends here, and the beacon is then not asked in its place.
    logError(`Unable to get Riskified Device ID! Error: ${error}`);
    return undefined;
  }
}

export async function initializeRiskified(debug = false): Promise<void> {
  try {
    // The session has to be known before the beacon starts. If the phone cannot give it, the
    // beacon is not started and no device id is looked for.
    const session = await deviceInfo.uniqueId();
    if (fraudBeacon.isAvailable()) fraudBeacon.start(settings.fraudBeaconShop, session, debug);
    // Called for its effect of storing the id, so the result is dropped. It follows the start
    // because it may turn to the beacon.
    await getRiskifiedDeviceID();
  } catch (error) {
    logError(`Unable to initialize Riskified Beacon! Error: ${error}`);
  }
}

/**
 * A path that comes while the beacon is unavailable is dropped, not kept for later.
 */
export function riskifiedLogRequest(path: string): void {
  try {
    if (fraudBeacon.isAvailable()) fraudBeacon.logRequest(path);
  } catch (error) {
    logError(`Unable to log request with Riskified! Error: ${error}`);
  }
}
