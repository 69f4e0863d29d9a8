import { findMerchant, type Merchant, type MerchantOffer } from '../world/merchants.ts';
import type { Resolvers } from './service.ts';

type Filter = Record<string, { equalTo?: unknown } | undefined>;

const fits = (offer: MerchantOffer, filter: Filter = {}) =>
  Object.entries(filter).every(
    ([field, condition]) =>
      condition?.equalTo === undefined || offer[field as keyof MerchantOffer] === condition.equalTo,
  );

export const merchants: Resolvers = {
  Query: {
    merchantByMerchantId: (_, { merchantId }) => findMerchant(merchantId) ?? null,
  },
  Merchant: {
    merchantSettingsByMerchantIdList: (merchant: Merchant) => [merchant.settings],
    offersByOfferingMerchantIdList: (merchant: Merchant, { first, filter }) =>
      merchant.offers.filter((offer) => fits(offer, filter)).slice(0, first ?? undefined),
    offerByActiveOffer: (merchant: Merchant) => merchant.offers[0],
    cardLinkedOffersByMerchantIdList: () => [],
  },
  MerchantCategoryCode: {
    isVisible: () => true,
  },
  Offer: {
    offerRatesByOfferIdList: ({ denominations, reward }: MerchantOffer) => [
      {
        denominations,
        maxUserRewardValue: reward,
        displayBoostReward: false,
        cashbackVoucherRewardValue: reward * 2,
      },
    ],
  },
};
