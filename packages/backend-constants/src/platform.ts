/** Where requests come from, message topics, e-mail, imports. */

import { names } from './names';

/**
 * A finished import is 'COMPLETED', while a finished merchant merge is 'SUCCESS'.
 */
export const contentImports = {
  CmsDataImportLogsStatus: names('IN_PROGRESS', 'COMPLETED', 'FAILED'),
} as const;

/**
 * These are names of templates, not their texts. 'CUSTOM_EMAIL' and 'CUSTOM_CAMPAIGN_EMAIL_ID' are
 * separate members and do not stand in for each other.
 */
export const emails = {
  EmailProvider: names('ITERABLE'),
  EmailSendingType: names('WORKFLOW', 'CAMPAIGN'),
  EmailTemplateName: names(
    'TRUST_STATUS_PASS',
    'TRUST_STATUS_REVIEW',
    'TRUST_STATUS_FAIL',
    'TRUST_STATUS_LOCKED',
    'TRUST_STATUS_PENDING_DOCUMENTS',
    'CUSTOM_EMAIL',
    'RESTRICTED_PAYMENT_METHOD_UPDATED',
    'NEW_RESTRICTED_PAYMENT_METHOD',
    'REFUND_REQUESTED',
    'REFUND_ISSUED',
    'REFUND_DENIED',
    'CUSTOM_CAMPAIGN_EMAIL_ID',
    'DOCUMENT_VERIFICATION_APPROVED',
    'DOCUMENT_VERIFICATION_DENIED',
    'RFI_REMIND',
  ),
} as const;

/**
 * `SourcePlatformChannel` holds every value of `PlatformChannel` and adds 'API' and 'UWP'. A
 * platform channel can thus be used as a source, but a source has to be narrowed before it serves
 * as a platform channel.
 */
export const platformChannels = {
  PlatformChannel: names('MOBILE_APP', 'BROWSER', 'ENTERPRISE'),
  SourcePlatformChannel: names('MOBILE_APP', 'BROWSER', 'ENTERPRISE', 'API', 'UWP'),
} as const;

/**
 * The topic text cannot be derived from the key: `CHARGEBACK_PAYOFF` stands for
 * 'chargeback-reserve-repayments'. Most values are hyphenated, but
 * `INITIATE_BULK_BANK_CARD_REMOVAL` is in camel case, so making the spelling uniform would change
 * the topic that is named.
 */
export const topics = {
  PubSubTopic: {
    OFFER_FAILOVER: 'offers-failover-system',
    PURCHASE_DISTRIBUTION: 'network-purchase-reward-distribution-worker',
    INITIATE_BULK_BANK_CARD_REMOVAL: 'initiateBankCardListRemoval',
    BLACKHAWK_CORE_GIFTCARD_REVERSAL: 'blackhawk-core-giftcard-reversal',
    CHARGEBACK_PAYOFF: 'chargeback-reserve-repayments',
    NOTIFICATION_SERVICE: 'notification-service',
    NETWORK_MEMBERSHIP_QUALIFICATION: 'network-membership-qualification',
    UPDATE_MID_BALANCES: 'update-mid-balances',
    UPDATE_MERCHANT_IN_GRAPH_DB: 'update-merchant-in-graph-db',
    UPDATE_USER_IN_GRAPH_DB: 'update-user-in-graph-db',
    REDIS_FLUSH_CACHE: 'redis-flush-cache',
    MERGE_MERCHANTS: 'merchant-merge-function',
    BUSINESSES_TOPIC: 'businesses',
    SPONSOR_BANK_CASH_BALANCE_REPORTING: 'generate-cash-balance-reports',
  },
} as const;

/**
 * The values are in lower case, and `BUY_NOW_PAY_LATER` is shortened to 'bnpl', so lowering the
 * case of a key does not give its value.
 */
export const enrichment = {
  SpadeTransactionEnrichmentThirdPartyType: {
    PAYMENT_PROCESSOR: 'payment_processor',
    PLATFORM: 'platform',
    DELIVERY_SERVICE: 'delivery_service',
    BUY_NOW_PAY_LATER: 'bnpl',
  },
} as const;
