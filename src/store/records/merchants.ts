export interface Merchant {
  merchantId?: string;
}
export interface Offer {
  offerId?: string;
}
export interface RateServiceOffer {
  offer_id?: string;
}
export interface MerchantCategory {
  id?: string;
}
export interface FeaturedBanner {
  title?: string | null;
}
export interface WatchedMerchant {
  merchantId: string;
}
export interface MerchantAndOffersRS {
  merchant_id: string;
}
export interface CashbackVoucher {
  cashbackVoucherStatus?: string | null;
}
