import { apiHost, host } from '@/platform/settings';

/**
 * What a build is told from outside. Each name stands in `.env.example` with what it is for. Whoever holds the
 * app can read all of it, so nothing here may grant a right by itself. The defaults talk to the sandbox.
 *
 * What only the adapters of outside services need stands in the platform layer's own settings.
 *
 * Metro replaces `process.env.EXPO_PUBLIC_…` only where the whole name is written out.
 */
export const settings = {
  apiHost,
  socialHost: host(process.env.EXPO_PUBLIC_SOCIAL_HOST || apiHost),
  identityHost: host(process.env.EXPO_PUBLIC_IDENTITY_HOST || apiHost),
  contentHost: host(process.env.EXPO_PUBLIC_CONTENT_HOST || apiHost),
  postalHost: host(process.env.EXPO_PUBLIC_POSTAL_HOST || apiHost),
  placesHost: host(process.env.EXPO_PUBLIC_PLACES_HOST || apiHost),
  /** Takes new bank cards. No other host may ever be sent a card number. */
  cardVaultHost: host(process.env.EXPO_PUBLIC_CARD_VAULT_HOST || apiHost),
  /** Looks at photographed identity documents. */
  documentCheckHost: host(process.env.EXPO_PUBLIC_DOCUMENT_CHECK_HOST || apiHost),
  signInPortalUrl: process.env.EXPO_PUBLIC_SIGN_IN_PORTAL_URL || `${apiHost}/portal`,
  /** The web site's host: the only pages that the in-app page viewer loads. */
  siteHost: process.env.EXPO_PUBLIC_SITE_HOST || new URL(apiHost).host,

  /** Where the pictures of bonuses lie. */
  bonusPicturesUrl: process.env.EXPO_PUBLIC_BONUS_PICTURES_URL || `${apiHost}/sandbox/bonuses`,

  /** Behind the recap of a party that is over. */
  partyPictureUrl:
    process.env.EXPO_PUBLIC_PARTY_PICTURE_URL || `${apiHost}/sandbox/shops/balloon-parade-party.webp`,

  /** The help centre's article on how the app keeps members safe. */
  securityArticleUrl: process.env.EXPO_PUBLIC_SECURITY_ARTICLE_URL || `${apiHost}/how-we-keep-you-secure/`,
  /** The help centre's collections on referral royalties and on the app at large, and its article on royalty levels. */
  royaltyArticlesUrl: process.env.EXPO_PUBLIC_ROYALTY_ARTICLES_URL || `${apiHost}/help/referral-royalties/`,
  royaltyLevelsArticleUrl:
    process.env.EXPO_PUBLIC_ROYALTY_LEVELS_ARTICLE_URL || `${apiHost}/help/royalty-levels/`,
  generalArticlesUrl: process.env.EXPO_PUBLIC_GENERAL_ARTICLES_URL || `${apiHost}/help/general/`,
  /** The published agreement on the wallet account, with its schedule of fees. */
  walletAgreementUrl: process.env.EXPO_PUBLIC_WALLET_AGREEMENT_URL || `${apiHost}/wallet-account-agreement/`,

  /** Where the app's video stories are kept. */
  storiesUrl: process.env.EXPO_PUBLIC_STORIES_URL || `${apiHost}/sandbox/stories`,
  /** Videos that explain the app: the network's empty page plays the first, the other two are shared. */
  salesVideoUrl:
    process.env.EXPO_PUBLIC_SALES_VIDEO_URL || `${apiHost}/sandbox/stories/network/earn-with-friends.mp4`,
  earnWithFriendsVideoUrl:
    process.env.EXPO_PUBLIC_EARN_WITH_FRIENDS_VIDEO_URL ||
    `${apiHost}/sandbox/stories/network/earn-with-friends.mp4`,
  howToPayVideoUrl:
    process.env.EXPO_PUBLIC_HOW_TO_PAY_VIDEO_URL || `${apiHost}/sandbox/stories/how-to-pay/how-to-pay.mp4`,

  /** For members who bring in others: a document to download, and the invitation to the marketing team's WhatsApp group. */
  salesKitUrl: process.env.EXPO_PUBLIC_SALES_KIT_URL || `${apiHost}/sales-kit.pdf`,
  messagingGroupUrl: process.env.EXPO_PUBLIC_MESSAGING_GROUP_URL || `${apiHost}/whatsapp`,

  /** "user:password" of the app client. Names the app, not a member. */
  appClientCredential: process.env.EXPO_PUBLIC_APP_CLIENT_CREDENTIAL || 'sandbox-app:sandbox-app',
  contentCredential: process.env.EXPO_PUBLIC_CONTENT_CREDENTIAL || 'sandbox-content:sandbox-content',
  documentCheckKey: process.env.EXPO_PUBLIC_DOCUMENT_CHECK_KEY || 'sandbox-document-check-key-001',
  placesKey: process.env.EXPO_PUBLIC_PLACES_KEY || 'sandbox-places',
  postalUserId: process.env.EXPO_PUBLIC_POSTAL_USER_ID || 'sandbox-postal',

  /** How a member reaches customer service. The numbers begin with a plus and the country code. */
  supportPhoneNumber: process.env.EXPO_PUBLIC_SUPPORT_PHONE_NUMBER || '+18005550100',
  supportSmsNumber: process.env.EXPO_PUBLIC_SUPPORT_SMS_NUMBER || '+18005550101',
  supportWhatsAppNumber: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP_NUMBER || '+18005550102',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@zelto.test',

  /** The ride and delivery app that takes gift cards: our id there, and where the app is to be had. */
  ridePartnerClientId: process.env.EXPO_PUBLIC_RIDE_PARTNER_CLIENT_ID || 'sandbox-000000000000000000000000',
  ridePartnerIosUrl:
    process.env.EXPO_PUBLIC_RIDE_PARTNER_IOS_URL || 'https://apps.apple.com/us/app/id368677368',
  ridePartnerAndroidUrl:
    process.env.EXPO_PUBLIC_RIDE_PARTNER_ANDROID_URL ||
    'https://play.google.com/store/apps/details?id=com.ubercab',

  monitoringApplicationId: process.env.EXPO_PUBLIC_MONITORING_APPLICATION_ID || '',
  monitoringClientToken: process.env.EXPO_PUBLIC_MONITORING_CLIENT_TOKEN || '',
  inAppMessagingKey: process.env.EXPO_PUBLIC_IN_APP_MESSAGING_KEY || '',
  fraudBeaconShop: process.env.EXPO_PUBLIC_FRAUD_BEACON_SHOP || '',
  applePayMerchantId: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID || 'merchant.test.zelto',
  googlePayMerchantId: process.env.EXPO_PUBLIC_GOOGLE_PAY_MERCHANT_ID || 'zelto-test',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
} as const;
