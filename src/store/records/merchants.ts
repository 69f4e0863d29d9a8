import type { ResultOf } from '@/api/graphql/graphql';
import type { GET_VOUCHER_BY_ACCOUNT } from '@/hooks/boosts/boostDocuments';
import type { getFeaturedBanners, getMerchantCategories } from '@/hooks/merchants/discoverDocuments';
import type {
  MERCHANT_BY_MERCHANT_ID,
  OFFER_FRAGMENT,
  PARTY_MERCHANT_BY_MERCHANT_ID,
} from '@/hooks/merchants/merchantDocuments';
import type { GET_WATCHED_PARTIES } from '@/hooks/merchants/watchedDocuments';
import type { PurchaseFragment } from '@/hooks/wallet/purchaseHistoryDocuments';
import type { Decimal } from './amounts';

type Item<List> = NonNullable<List> extends readonly (infer Each)[] ? Each : never;

type WholeMerchant = NonNullable<ResultOf<typeof MERCHANT_BY_MERCHANT_ID>['merchantByMerchantId']>;
type PartyMerchant = NonNullable<ResultOf<typeof PARTY_MERCHANT_BY_MERCHANT_ID>['merchantByMerchantId']>;

/** A merchant as far as it is known. Of its lists of settings and rates only the first entry counts. */
export interface Merchant
  extends Partial<Omit<WholeMerchant, 'merchantSettingsByMerchantIdList'>>,
    Partial<Pick<PartyMerchant, 'partyOffer'>> {
  /** Anything but the status "ACTIVE" takes the merchant offline. */
  merchantSettingsByMerchantIdList?: Partial<Item<WholeMerchant['merchantSettingsByMerchantIdList']>>[];
}

/** Rates are per cent. */
export type Offer = Partial<ResultOf<typeof OFFER_FRAGMENT>>;

export type UserPurchase = ResultOf<typeof PurchaseFragment>;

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
  /** The vendor sells whatever it has in stock. */
  isBypassVendor?: boolean | null;
  /** Stock by card value, "0" when none is left; or the values in stock. */
  stockInfo?: Record<string, string> | Decimal[] | null;
  offer?: RateServiceOffer | null;
  rate?: Decimal | null;
  warehouseOfferDetails?: WarehouseOfferDetails | null;
  isFlashDeal?: boolean | null;
}

/** A collection of the Discover tab. */
export type MerchantCategory = Item<
  NonNullable<ResultOf<typeof getMerchantCategories>['getMerchantCategories']>['categories']
>;

/** A merchant in the lists of the Discover tab. */
export interface MerchantListRecord {
  merchantId: string;
  name?: string;
  logoUrl?: string | null;
  /** Lowest first. */
  rank?: number | null;
}

export interface MerchantCategoryEntry {
  category: MerchantCategory;
  merchants: MerchantListRecord[];
}

export type FeaturedBanner = Item<ResultOf<typeof getFeaturedBanners>['getFeaturedBanners']>;

/** A banner whose merchant's rates are there. */
export interface FeaturedBannerEntry extends Partial<FeaturedBanner> {
  rateServiceData: MerchantAndOffersRS;
}

type WatchedAnswer = Item<ResultOf<typeof GET_WATCHED_PARTIES>['getWatchedMerchants']>;

export interface WatchedMerchant {
  merchantId: string;
  name?: string;
  logoUrl?: string | null;
  /** One party, in a list. Absent until the list is loaded again after the member added the merchant. */
  partyTime?: NonNullable<WatchedAnswer['merchantByMerchantId']>['currentParty'] | null;
}

/** A boost. */
export type CashbackVoucher = Item<
  NonNullable<ResultOf<typeof GET_VOUCHER_BY_ACCOUNT>['getVouchersByAccount']>['vouchers']
>;
