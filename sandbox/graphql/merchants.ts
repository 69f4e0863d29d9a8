/*
 * Serves the shop catalogue with its offers, party rates, categories and banners, as well as gift
 * card stock and the shops an account watches. Queries look up shared catalogue data or the
 * world's state for the session's account, and the Merchant and Offer resolvers work out nested
 * fields from the object handed down. Offers and party rates are filtered by fits and sorted by
 * latestFirst before they are cut, so a limit counts only records that passed the filter. Picture
 * links depend on the request's host and are therefore built while answering.
 */
import { refuse } from '../refusal.ts';
import { cardLinkedOffersOf } from '../world/cardOffers.ts';
import { merchantCategories } from '../world/categories.ts';
import { discoverCategories, featuredBanners } from '../world/discover.ts';
import { type MerchantOffer, rewardsOf } from '../world/merchantOffers.ts';
import { findMerchant, logoUrl, type Merchant, shopPicture, merchants as shops } from '../world/merchants.ts';
import { missedEarningsOf } from '../world/missedEarnings.ts';
import type { Party } from '../world/parties.ts';
import { isRegular, stockLeft } from '../world/purchases.ts';
import { watch, watchedBy } from '../world/watchedMerchants.ts';
import type { World } from '../world/world.ts';
import type { Resolvers } from './service.ts';

/**
 * A bound that is left out sets no limit, and both bounds are exclusive.
 */
type Condition = { equalTo?: unknown; lessThan?: string; greaterThan?: string };

/** Dates are ISO texts, which compare as they follow each other. */
function fits(record: object, filter: Record<string, Condition | undefined> = {}): boolean {
  // Conditions on several fields must all hold, so an empty filter lets every record through.
  return Object.entries(filter).every(([field, condition]) => {
    const value = (record as Record<string, unknown>)[field];
    // Without equalTo the value is compared with itself and passes. An explicit null is not
    // replaced by the default, so it matches only a field that is null.
    const { equalTo = value, lessThan, greaterThan } = condition ?? {};
    return (
      value === equalTo &&
      (!lessThan || String(value) < lessThan) &&
      (!greaterThan || String(value) > greaterThan)
    );
  });
}

/**
 * Sorts a copy, so the shared arrays of offers and parties keep their own order.
 */
const latestFirst = <Field extends string>(records: Record<Field, string>[], field: Field) =>
  records.toSorted((one, other) => other[field].localeCompare(one[field]));

export const merchants: Resolvers = {
  Query: {
    merchantByMerchantId: (_, { merchantId }) => findMerchant(merchantId) ?? null,
    merchantByName: (_, { name }) => shops.find((shop) => shop.name === name) ?? null,
    getMerchantCategories: (_, _args, { host }) => ({
      categories: discoverCategories.map((category) => ({
        ...category,
        primaryImageUrl: shopPicture(host, category.picture),
        thumbnailImageUrl: shopPicture(host, `${category.picture}-small`),
      })),
    }),
    // A banner may come without a merchant; its merchant fields and picture are then undefined.
    getFeaturedBanners: (_, _args, { host }) =>
      featuredBanners().map(({ merchant, ...banner }) => ({
        ...banner,
        merchantId: merchant?.merchantId,
        merchantByMerchantId: merchant,
        bannerUrl: merchant && shopPicture(host, `${merchant.slug}-banner`),
      })),
    allMerchantCategoryCodesList: () => merchantCategories,
    // Gives null both when no shop has this gateway account and when the shop's list of codes is
    // empty.
    getMerchantCategoryCodeByCCMerchantAccountId: (_, { ccMerchantAccountId }) =>
      shops.find(({ settings }) => settings.ccGatewayMerchantAccountId === ccMerchantAccountId)?.settings
        .merchantCategoryCodeList[0] ?? null,
    getWatchedMerchants: (_, _args, { world, session }) =>
      watchedBy(world, session.accountId).map((merchantId) => ({
        merchantId,
        merchantByMerchantId: findMerchant(merchantId),
      })),
    getMissedEarnings: (_, _args, { world, session }) => ({
      data: missedEarningsOf(world, session.accountId),
    }),
    getGiftCardStock: (_, { input }, { world }) => ({
      giftCardStock: stockOf(world, input.merchantId, input.vendorId),
    }),
  },
  Mutation: {
    updateWatchedMerchant: (_, { input: { merchantId, action } }, { world, session }) => {
      // The action has to be checked first, because the next line takes anything other than ADD as
      // a removal.
      if (!findMerchant(merchantId) || !['ADD', 'DELETE'].includes(action)) throw refuse('ARG-0001');
      watch(world, session.accountId, merchantId, action === 'ADD');
      return { success: true };
    },
  },
  Merchant: {
    logoUrl: (merchant: Merchant, _, { host }) => logoUrl(host, merchant),
    images: ({ slug }: Merchant, _, { host }) =>
      ['card', 'banner'].map((kind) => shopPicture(host, `${slug}-${kind}`)),
    merchantSettingsByMerchantIdList: (merchant: Merchant) => [merchant.settings],
    offersByOfferingMerchantIdList: ({ offers }: Merchant, { first, filter, orderBy }) =>
      (orderBy ? latestFirst(offers, 'updatedAt') : offers)
        .filter((offer) => fits(offer, filter))
        .slice(0, first ?? undefined),
    offerByActiveOffer: (merchant: Merchant) => merchant.offers[0],
    cardLinkedOffersByMerchantIdList: cardLinkedOffersOf,
    exclusiveRatesByMerchantIdList: ({ merchantId }: Merchant, { first, filter, orderBy }, { world }) => {
      // Unless START_DATE_DESC is asked for, the parties are sorted by their end, latest first.
      const field = orderBy?.includes('START_DATE_DESC') ? 'startDate' : 'endDate';
      return latestFirst(
        world.parties.filter((party: Party) => party.merchantId === merchantId && fits(party, filter)),
        field,
      ).slice(0, first ?? undefined);
    },
  },
  MerchantCategoryCode: {
    logoUrl: ({ picture }: { picture: string }, _, { host }) => shopPicture(host, picture),
  },
  Offer: {
    offerRatesByOfferIdList: (offer: MerchantOffer, _, { world, session }) => {
      // The rate depends on who asks: whether the account is a regular at the offering shop goes
      // into rewardsOf, so one offer can show different rewards to two accounts.
      const regular = isRegular(world, session.accountId, offer.offeringMerchantId);
      const { base, special, boost } = rewardsOf(offer, regular);
      return [
        {
          denominations: offer.denominations,
          maxUserRewardValue: base,
          displayBoostReward: special !== undefined,
          boostRewardValue: special,
          cashbackVoucherRewardValue: boost,
          allowedPaymentMethods: offer.allowedPaymentMethods,
        },
      ];
    },
  },
};

/** Only values that are there. Without a count a vendor makes cards as they are asked for. */
function stockOf(world: World, merchantId: unknown, vendorId: unknown) {
  // An unknown merchant has no offers here and ends in an empty answer. The vendor narrows the
  // offers only when one is sent.
  const offers = (findMerchant(merchantId)?.offers ?? []).filter(
    (offer) =>
      offer.status === 'ON' &&
      offer.denominationsType === 'FIXED' &&
      (!vendorId || offer.offeringVendorId === vendorId),
  );
  // Pairs each value with its count. Denominations 10 and 25 with a stock of { 10: 3 } give [10,
  // 3] and [25, 0], while an offer without a stock gives null for both.
  const counted = offers.flatMap((offer) => {
    const stock = stockLeft(world, offer);
    return offer.denominations.map((value) => [value, stock ? (stock[value] ?? 0) : null] as const);
  });
  // Only a count of 0 is dropped, so in that example 25 disappears; null is not 0 and stays. When
  // two offers share a value, the count of the later one is kept.
  return Object.fromEntries(
    counted
      .filter(([, count]) => count !== 0)
      .map(([value, count]) => [value, { count, shouldFilterStockByOfferRates: true }]),
  );
}
