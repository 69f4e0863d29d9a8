import type { ValueOf } from './valueOf';

/** What the member made of a linked bank account: DISABLED is switched off by hand. */
export const AccountTypeEnum = {
  DISABLED: 'DISABLED',
  ENABLED: 'ENABLED',
} as const;
export type AccountTypeEnum = ValueOf<typeof AccountTypeEnum>;

export const BankAccountStatus = {
  ENABLED: 'ENABLED',
  DISABLED: 'DISABLED',
  REMOVED: 'REMOVED',
} as const;
export type BankAccountStatus = ValueOf<typeof BankAccountStatus>;

/** BIOMETRICS is the generic sensor that Android phones report. */
export const BioAuthType = {
  FACE_ID: 'FACE_ID',
  TOUCH_ID: 'TOUCH_ID',
  BIOMETRICS: 'BIOMETRICS',
  NONE: 'NONE',
} as const;
export type BioAuthType = ValueOf<typeof BioAuthType>;

/** Property keys of a feature-access campaign's slides. */
export const CampaignSettingsType = {
  INTRO_TEXT: 'INTRO_TEXT',
  PREVIEW_TEXT: 'PREVIEW_TEXT',
  PREVIEW_THUMBNAIL: 'PREVIEW_THUMBNAIL',
  TITLE: 'TITLE',
  SUBTITLE: 'SUBTITLE',
  AVAILABILITY: 'AVAILABILITY',
  MAIN_IMAGE: 'MAIN_IMAGE',
} as const;
export type CampaignSettingsType = ValueOf<typeof CampaignSettingsType>;

/** Tags that the backend sets on a member. */
export const UserTags = {
  ENTERPRISE: 'ENTERPRISE',
  ACCOUNT_CONVERSION_BUSINESS: 'ACCOUNT_CONVERSION_BUSINESS',
  ACCOUNT_CONVERSION_CONSUMER: 'ACCOUNT_CONVERSION_CONSUMER',
  NEW_CONSUMER_ACCOUNT_WITH_ACTIVITY: 'NEW_CONSUMER_ACCOUNT_WITH_ACTIVITY',
} as const;
export type UserTags = ValueOf<typeof UserTags>;

/** Standing with the trust service. FAIL sends the member to the paused-account screen. */
export const TrustStatus = {
  PASS: 'PASS',
  FAIL: 'FAIL',
  REVIEW: 'REVIEW',
  LOCKED: 'LOCKED',
  PENDING_DOCUMENTS: 'PENDING_DOCUMENTS',
} as const;
export type TrustStatus = ValueOf<typeof TrustStatus>;

/** The member's limit tier, a number in every answer of the backend. */
export const Tier = {
  TIER_1: 1,
  TIER_2: 2,
} as const;
export type Tier = ValueOf<typeof Tier>;
