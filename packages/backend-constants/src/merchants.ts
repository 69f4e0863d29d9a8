/** Merchants, their stores, and the descriptors by which a bank statement names them. */

import { names } from './names';

/**
 * Most sources repeat their key, but `PLAID` has the value 'Plaid', so a comparison in capitals
 * misses it. The processing sources are hyphenated texts that do not follow from their keys:
 * `VC_EVENT_HANDLER` stands for 'virtual-card-activity-event-handler'.
 */
export const descriptors = {
  DescriptorApprovalType: names('MATCHED_TO_MERCHANT', 'MARKED_AS_NONMERCHANT', 'REMOVED_APPROVAL'),
  DescriptorDataSource: {
    FUSE: 'FUSE',
    I2C: 'I2C',
    LITHIC: 'LITHIC',
    MX: 'MX',
    PLAID: 'Plaid',
    ZELTO: 'ZELTO',
  },
  DescriptorProcessingSource: {
    BULK_DESCRIPTOR_PROCESSOR: 'bulk-descriptor-processor',
    VC_EVENT_HANDLER: 'virtual-card-activity-event-handler',
  },
} as const;

export const featuredBanners = {
  FeaturedBannerLinkType: names('URL', 'MERCHANT'),
} as const;

/**
 * A merchant that is both online and physical has the single value 'ONLINEANDPHYSICAL', so a
 * filter for 'ONLINE' by equality leaves it out.
 */
export const merchants = {
  MerchantStatus: names('ACTIVE', 'MAINTENANCE', 'ARCHIVED'),
  MerchantType: names('ONLINE', 'PHYSICAL', 'ONLINEANDPHYSICAL'),
  MerchantLimitStatus: names('ON', 'OFF'),
  MerchantPreferredOfferType: names('REGULAR', 'CLO'),
  MerchantConfirmationStatus: names('UNDETERMINED', 'CONFIRMED', 'MERGED'),
} as const;

/**
 * The end states are 'SUCCESS' and 'FAIL'; a merged merchant itself is marked by 'MERGED' in
 * `MerchantConfirmationStatus`.
 */
export const merchantMerges = {
  MerchantMergeStatus: names('IN_PROGRESS', 'SUCCESS', 'FAIL'),
} as const;

/**
 * Unlike `MerchantType`, this has no combined value.
 */
export const stores = {
  StoreType: names('ONLINE', 'PHYSICAL'),
} as const;
