/**
 * What the adapters of the phone and of outside services are told from outside. Each name stands in
 * `.env.example`. A service without its key stays off.
 *
 * Metro replaces `process.env.EXPO_PUBLIC_…` only where the whole name is written out.
 */
const SANDBOX = 'http://localhost:4600';

/** "same-origin" lets one server hand out the web build and answer its requests. */
export function host(value: string | undefined): string {
  if (value === 'same-origin') return globalThis.location.origin;
  return (value || SANDBOX).replace(/\/+$/, '');
}

export const apiHost = host(process.env.EXPO_PUBLIC_API_HOST);

export const serviceSettings = {
  attributionKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY || '',
  productAnalyticsKey: process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY || '',
  helpCentreAppId: process.env.EXPO_PUBLIC_HELP_CENTRE_APP_ID || '',
  helpCentreIosKey: process.env.EXPO_PUBLIC_HELP_CENTRE_IOS_KEY || '',
  helpCentreAndroidKey: process.env.EXPO_PUBLIC_HELP_CENTRE_ANDROID_KEY || '',
  sessionReplayOrg: process.env.EXPO_PUBLIC_SESSION_REPLAY_ORG || '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  facebookClientToken: process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN || '',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '',
  publicIpUrl: process.env.EXPO_PUBLIC_PUBLIC_IP_URL || '',
} as const;
