import type { Decimal } from './amounts';

export interface Merchant {
  merchantId?: string;
  name?: string | null;
  description?: string | null;
  logoUrl?: string | null;
  images?: unknown;
  type?: string | null;
  primaryColor?: string | null;
  preferredOfferType?: string | null;
  /** Only the first entry counts. */
  merchantSettingsByMerchantIdList?: MerchantSettings[] | null;
  fixedOfferDetails?: Offer[] | null;
  /** The gift-card offer that is used unless another is chosen. */
  offerByActiveOffer?: Offer | null;
  /** The newest comes first and is the current one. */
  cardLinkedOffersByMerchantIdList?: CardLinkedOffers[] | null;
  partyOffer?: Offer[] | null;
}

export interface MerchantSettings {
  merchantCategoryCodeDisplayName?: string | null;
  /** Anything but "ACTIVE" takes the merchant offline. */
  merchantStatus?: string | null;
  dailyLimitAmount?: Decimal | null;
  limitStatus?: string | null;
  ccGatewayMerchantAccountId?: string | null;
  merchantCategoryCodeList?: MerchantCategoryCode[] | null;
}

export interface MerchantCategoryCode {
  id?: string | null;
  displayDescription?: string | null;
  isVisible?: boolean | null;
  logoUrl?: string | null;
  code?: string | null;
}

export interface Offer {
  offerId?: string;
  vendor?: { vendorName?: string | null; checkStock?: boolean | null } | null;
  /** Only the first entry counts. */
  offerRatesByOfferIdList?: OfferRate[] | null;
  status?: string | null;
  /** "FIXED", "VARIABLE" or "VARIABLENOCENTS". */
  denominationsType?: string | null;
  type?: string | null;
  /** US dollars when absent. */
  currency?: string | null;
  prePurchasePopup?: string | null;
  barcodeType?: string | null;
  externalOfferStoreId?: string | null;
  termsAndConditions?: string | null;
}

/** Rates are per cent. */
export interface OfferRate {
  displayBoostReward?: boolean | null;
  /** The card values, or the lowest and highest amount of an offer for free amounts. */
  denominations?: Decimal[] | null;
  maxUserRewardValue?: Decimal | null;
  boostRewardValue?: Decimal | null;
  cashbackVoucherRewardValue?: Decimal | null;
  /** Nothing listed allows everything. */
  allowedPaymentMethods?: string[] | null;
}

export interface CardLinkedOffers {
  cardLinkedOfferId?: string;
  highlightedRequirements?: string | null;
  status?: string | null;
  isArchived?: boolean | null;
  userReward?: Decimal | null;
  /** The rate once the cap is spent; until then `promoReward` applies. */
  promoBaseReward?: Decimal | null;
  promoReward?: Decimal | null;
  promoStatus?: string | null;
  capType?: string | null;
  promoMaxCap?: Decimal | null;
}

/** A merchant as the rate service answers it. */
export interface MerchantAndOffersRS {
  merchant_id: string;
  name?: string | null;
  logo_url?: string | null;
  primary_color?: string | null;
  type?: string | null;
  /** Only the first entry counts. */
  merchant_settings?:
    | {
        merchant_status?: string | null;
        ach_gateway_merchant_account_id?: string | null;
        cc_gateway_merchant_account?: {
          mcc_code?: {
            display_description?: string | null;
            is_visible?: boolean | null;
            logo_url?: string | null;
          };
        } | null;
      }[]
    | null;
  mappedRateServiceOffers?: {
    giftCardOffers?: RateServiceOfferEntry[] | null;
    fixedAndVariableOffers?: {
      /** By card value. */
      fixed?: Record<string, RateServiceOffer> | null;
      variable?: RateServiceOffer | null;
    } | null;
    bestOffer?: RateServiceOffer | null;
  } | null;
}

export interface RateServiceOffer {
  offer_id?: string;
  offering_merchant_id?: string | null;
  denominations_type?: string | null;
  status?: string | null;
  currency?: string | null;
  external_offer_store_id?: string | null;
  pre_purchase_popup?: string | null;
  /** Only the first entry counts. */
  offer_rates?:
    | {
        denominations?: Decimal[] | null;
        max_user_reward_value?: Decimal | null;
        cashback_voucher_reward_value?: Decimal | null;
        display_boost_reward?: boolean | null;
        allowed_payment_methods?: string[] | null;
      }[]
    | null;
  rateServiceRate?: Decimal | null;
  isFlashDeal?: boolean | null;
  inStock?: boolean | null;
  warehouseOfferDetails?: WarehouseOfferDetails | null;
}

/** Present when the card comes from the gift-card warehouse. */
export interface WarehouseOfferDetails {
  gc_warehouse_merchant_id?: string | null;
  discount_rate?: Decimal | null;
}

export interface RateServiceOfferEntry {
  type?: string | null;
  has_stock_info?: boolean | null;
  /** Stock by card value, "0" when none is left; or the values in stock. */
  stockInfo?: Record<string, string> | Decimal[] | null;
  offer?: RateServiceOffer | null;
  rate?: Decimal | null;
  warehouseOfferDetails?: WarehouseOfferDetails | null;
  isFlashDeal?: boolean | null;
}

export interface MerchantCategory {
  categoryId?: string;
  name?: string | null;
  rank?: number | null;
  merchantIds?: string[] | null;
  isActive?: boolean | null;
  /** The places that show the category. */
  showIn?: string[] | null;
  primaryImageUrl?: string | null;
  thumbnailImageUrl?: string | null;
}

/** A merchant in the lists of the Discover tab. */
export interface MerchantListRecord {
  merchantId: string;
  name?: string | null;
  logoUrl?: string | null;
  /** Lowest first. */
  rank?: number | null;
}

export interface MerchantCategoryEntry {
  category: MerchantCategory;
  merchants: MerchantListRecord[];
}

export interface FeaturedBanner {
  title?: string | null;
  subTitle?: string | null;
  bannerUrl?: string | null;
  merchantId?: string | null;
  rewardAmount?: Decimal | null;
  showIn?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  isActive?: boolean | null;
  merchantByMerchantId?: Merchant | null;
}

export interface FeaturedBannerEntry extends FeaturedBanner {
  rateServiceData?: MerchantAndOffersRS | null;
}

export interface WatchedMerchant {
  merchantId: string;
  name?: string | null;
  logoUrl?: string | null;
  /** One party, in a list. Absent until the list is loaded again after the member added the merchant. */
  partyTime?:
    | { exclusiveRateId: string; startDate?: string | null; endDate?: string | null; type?: string | null }[]
    | null;
}

/** A boost. */
export interface CashbackVoucher {
  cashbackVoucherId: string;
  cashbackVoucherType?: string | null;
  cashbackVoucherStatus?: string | null;
  expiryDate?: string | null;
  invitedSeatId?: string | null;
  userPurchaseByPurchaseId?: {
    purchaseAmount?: Decimal | null;
    purchaseId?: string | null;
    seatRewardValue?: Decimal | null;
    processedDate?: string | null;
    offerByPurchaseOfferId?: {
      merchantByOfferingMerchantId?: { name?: string | null; logoUrl?: string | null } | null;
    } | null;
  } | null;
  seatByInvitedSeatId?: {
    usersBySeatOwnerId?: { nodes?: { userId?: string | null; userName?: string | null }[] | null } | null;
  } | null;
  challengeProgressByChallengeProgressId?: {
    userChallengeId?: string | null;
    challengeMilestoneByMilestoneId?: { title?: string | null } | null;
    userChallengeByUserChallengeId?: ChallengeName | null;
  } | null;
  userChallengeByUserChallengeId?: ({ userChallengeId?: string | null } & ChallengeName) | null;
}

interface ChallengeName {
  challengeByChallengeId?: { displayName?: string | null } | null;
}
