/**
 * What a build is told from outside. Each name stands in `.env.example` with what it is for. Whoever holds the
 * app can read all of it, so nothing here may grant a right by itself. The defaults talk to the sandbox.
 *
 * Metro replaces `process.env.EXPO_PUBLIC_…` only where the whole name is written out.
 */
const SANDBOX = 'http://localhost:4600';

/** "same-origin" lets one server hand out the web build and answer its requests. */
function host(value: string | undefined): string {
  if (value === 'same-origin') return globalThis.location.origin;
  return (value || SANDBOX).replace(/\/+$/, '');
}

const apiHost = host(process.env.EXPO_PUBLIC_API_HOST);

export const settings = {
  apiHost,
  socialHost: host(process.env.EXPO_PUBLIC_SOCIAL_HOST || apiHost),
  identityHost: host(process.env.EXPO_PUBLIC_IDENTITY_HOST || apiHost),
  cardVaultHost: host(process.env.EXPO_PUBLIC_CARD_VAULT_HOST || apiHost),
  contentHost: host(process.env.EXPO_PUBLIC_CONTENT_HOST || apiHost),
  postalHost: host(process.env.EXPO_PUBLIC_POSTAL_HOST || apiHost),
  signInPortalUrl: process.env.EXPO_PUBLIC_SIGN_IN_PORTAL_URL || `${apiHost}/portal`,
  /** The web site's host: the only pages that the in-app page viewer loads. */
  siteHost: process.env.EXPO_PUBLIC_SITE_HOST || new URL(apiHost).host,

  /** "user:password" of the app client. Names the app, not a member. */
  appClientCredential: process.env.EXPO_PUBLIC_APP_CLIENT_CREDENTIAL || 'sandbox-app:sandbox-app',
  contentCredential: process.env.EXPO_PUBLIC_CONTENT_CREDENTIAL || 'sandbox-content:sandbox-content',
  postalUserId: process.env.EXPO_PUBLIC_POSTAL_USER_ID || 'sandbox-postal',

  monitoringApplicationId: process.env.EXPO_PUBLIC_MONITORING_APPLICATION_ID || '',
  monitoringClientToken: process.env.EXPO_PUBLIC_MONITORING_CLIENT_TOKEN || '',
  productAnalyticsKey: process.env.EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY || '',
  attributionKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY || '',
  inAppMessagingKey: process.env.EXPO_PUBLIC_IN_APP_MESSAGING_KEY || '',
  helpCentreAppId: process.env.EXPO_PUBLIC_HELP_CENTRE_APP_ID || '',
  helpCentreIosKey: process.env.EXPO_PUBLIC_HELP_CENTRE_IOS_KEY || '',
  helpCentreAndroidKey: process.env.EXPO_PUBLIC_HELP_CENTRE_ANDROID_KEY || '',
  sessionReplayOrg: process.env.EXPO_PUBLIC_SESSION_REPLAY_ORG || '',
  fraudBeaconShop: process.env.EXPO_PUBLIC_FRAUD_BEACON_SHOP || '',
  facebookAppId: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  appStoreId: process.env.EXPO_PUBLIC_APP_STORE_ID || '',
} as const;
