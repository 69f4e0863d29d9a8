/** Accounts, their tags and roles, profiles, groups and addresses. */

import { names } from './names';

/**
 * Most tags repeat their key as the value, but the two conversion tags do not:
 * CONVERTED_BUSINESS_TAG holds ACCOUNT_CONVERSION_BUSINESS. Compare with the value, never with the
 * key's spelling. AccountEntityType has the two account types and BUSINESS_OWNER besides, so it
 * does not fit where an AccountType is expected.
 */
export const accounts = {
  AccountTags: {
    BETA_USER: 'BETA_USER',
    ENTERPRISE: 'ENTERPRISE',
    HUBSPOT: 'HUBSPOT',
    INFLUENCER: 'INFLUENCER',
    INTERNAL_FRAUD_FILTERS_ONLY: 'INTERNAL_FRAUD_FILTERS_ONLY',
    LEADER: 'LEADER',
    PHONE_VERIFICATION_REQUIRED: 'PHONE_VERIFICATION_REQUIRED',
    RECOVER_CHARGEBACK: 'RECOVER_CHARGEBACK',
    REQUIRE_CIP_VERIFICATION: 'REQUIRE_CIP_VERIFICATION',
    REQUIRES_EXPANDED_BIN_ACCESS: 'REQUIRES_EXPANDED_BIN_ACCESS',
    PRODUCTION_DEVELOPER_READY: 'PRODUCTION_DEVELOPER_READY',
    API_SANDBOX_READY: 'API_SANDBOX_READY',
    API_SANDBOX_REQUESTED: 'API_SANDBOX_REQUESTED',
    HIGHNOTE_KYB_REVIEW_CFSB: 'HIGHNOTE_KYB_REVIEW_CFSB',
    MARQETA_KYB_FAILED: 'MARQETA_KYB_FAILED',
    HIGHNOTE_KYB_REVIEW_SUTTON: 'HIGHNOTE_KYB_REVIEW_SUTTON',
    HIGHNOTE_KYB_APPROVED_SUTTON: 'HIGHNOTE_KYB_APPROVED_SUTTON',
    BUSINESS_ACCOUNT_LEAD: 'BUSINESS_ACCOUNT_LEAD',
    CONVERTED_BUSINESS_TAG: 'ACCOUNT_CONVERSION_BUSINESS',
    CONVERTED_CONSUMER_TAG: 'ACCOUNT_CONVERSION_CONSUMER',
    NEW_CONSUMER_ACCOUNT_WITH_ACTIVITY: 'NEW_CONSUMER_ACCOUNT_WITH_ACTIVITY',
  },
  AccountType: names('CONSUMER', 'BUSINESS'),
  AccountEntityType: names('CONSUMER', 'BUSINESS', 'BUSINESS_OWNER'),
} as const;

/**
 * Scopes write GIFTCARD and VIRTUALCARD as one word, while refund types elsewhere in the package
 * write GIFT_CARD and VIRTUAL_CARD. A scope put together from those names would match nothing.
 */
export const applications = {
  ApplicationStatus: names('PERSONAL', 'ACTIVE', 'INACTIVE', 'ARCHIVED', 'REVIEW'),
  ScopeKey: names(
    'LIST_PAYMENT',
    'LIST_PURCHASES',
    'LIST_OFFERS',
    'MAKE_DEPOSIT',
    'PURCHASE_GIFTCARD',
    'REVEAL_GIFTCARD',
    'MANAGE_PAYMENT',
    'REVEAL_VIRTUALCARD',
    'CREATE_VIRTUALCARD',
    'EDIT_VIRTUALCARD',
  ),
} as const;

export const seatNetworks = {
  SeatNetworkStatus: names('AVAILABLE', 'FULL'),
} as const;

/**
 * Nothing here ranks the roles or says what each may do; a check has to name the roles it accepts.
 */
export const roles = {
  UACRole: names('OWNER', 'ADMIN', 'DEPOSITOR', 'BUYER', 'MANAGER', 'EMPLOYEE', 'BOOK_KEEPER'),
} as const;

export const userAddresses = {
  UserAddressType: names('LEGAL', 'BILLING'),
} as const;

/**
 * NONE is a stage with a name of its own, not a missing value, so a test for mere presence would
 * let it through.
 */
export const campaignAccess = {
  UserCampaignPhasedAccessType: names('ALPHA', 'BETA', 'RELEASED', 'NONE'),
} as const;

export const userGroups = {
  UserGroupStatus: names('ACTIVE', 'INACTIVE'),
} as const;

/**
 * These are actions, not places. Opposites such as LOCK and UNLOCK are entries of their own.
 */
export const userLocations = {
  UserLocationActionType: names(
    'REVEAL',
    'ARCHIVE',
    'ACTIVATE',
    'UPDATE',
    'DEPOSIT',
    'SCHEDULE',
    'LOCK',
    'UNLOCK',
  ),
} as const;

/**
 * The same divide has two vocabularies: verification says INDIVIDUAL where the profile context
 * says CONSUMER, so the two cannot be compared directly. INVITER and INVITE are different privacy
 * modes one letter apart.
 */
export const userProfiles = {
  UserVerificationType: names('INDIVIDUAL', 'BUSINESS'),
  UserPrivacyMode: names('PRIVATE', 'PUBLIC', 'INVITER', 'INVITE'),
  UserProfileContext: names('CONSUMER', 'BUSINESS'),
} as const;
