import { startOf } from './amountLimits.ts';
import { seedId } from './ids.ts';
import { type MerchantOffer, rewardsOf } from './merchantOffers.ts';
import { type Merchant, merchantNamed, merchants } from './merchants.ts';
import { isRegular, type Purchase, type PurchasesState } from './purchases.ts';

const vendor = { vendorId: seedId('issuer of one-time cards'), vendorName: 'LITHIC', checkStock: false };

/** A card is made for any amount in whole dollars. The bank pays it, or the balance first. */
const cardOffer = (shop: Merchant, reward: number): MerchantOffer => ({
  ...(shop.offers[0] as MerchantOffer),
  offerId: seedId(`one-time card for ${shop.name}`),
  offeringMerchantId: shop.merchantId,
  denominationsType: 'VARIABLENOCENTS',
  denominations: [1, 500],
  reward,
  specialReward: undefined,
  stock: undefined,
  isFlashDeal: false,
  prePurchasePopup: undefined,
  externalOfferStoreId: undefined,
  status: 'ON',
  allowedPaymentMethods: ['BANK_ACCOUNT', 'VIDAZAVU'],
  type: 'VIRTUAL_CARD_OFFER',
  vendor,
  offeringVendorId: vendor.vendorId,
});

/** Sells the cards that pay anywhere. */
const anywhere: Merchant = {
  ...merchantNamed('Anywhere Prepaid Card'),
  merchantId: seedId('issuer of virtual cards'),
  name: 'Virtual Card',
};

interface Promotion {
  reward: number;
  upTo: number;
  capType: 'DAILY' | 'WEEKLY' | 'MONTHLY' | 'LIFETIME';
}

/** Shops that pay for it when a one-time card is used there: per cent, and more for a while. */
const shops: [name: string, reward: number, promotion?: Promotion][] = [
  ['Harbor Coffee', 3, { reward: 10, upTo: 25, capType: 'DAILY' }],
  ['Trail & Tent', 2.5, { reward: 6, upTo: 100, capType: 'MONTHLY' }],
  ['Bluebird Bakehouse', 4],
  ['Tidy Acorn', 3.5],
  ['Hammerstone Tools', 2],
  ['Voltbarn', 2],
];

/** The merchants for whom cards are made, each with the offer for it in the first place. */
export const cardMerchants: Merchant[] = [
  { ...anywhere, offers: [cardOffer(anywhere, 1.5)] },
  ...shops.map(([name, reward]) => {
    const shop = merchantNamed(name);
    return { ...shop, offers: [cardOffer(shop, reward), ...shop.offers] };
  }),
];

/** For cards from before each one was made for a shop. */
const anyOffer = cardMerchants[0]?.offers[0] as MerchantOffer;

const findCardOffer = (offerId: unknown): MerchantOffer | undefined =>
  cardMerchants.flatMap(({ offers }) => offers.slice(0, 1)).find((offer) => offer.offerId === offerId);

export const cardOfferOf = ({ offerId }: Pick<Purchase, 'offerId'>) => findCardOffer(offerId) ?? anyOffer;

export const cardOfferOnSale = findCardOffer;

/** The merchant of an offer, be it the issuer itself. */
export const offeringMerchant = (merchantId: unknown): Merchant | undefined =>
  merchantId === anywhere.merchantId
    ? cardMerchants[0]
    : merchants.find((merchant) => merchant.merchantId === merchantId);

/** What a shop pays on top, as its page and a card's tell of it. */
export function cardLinkedOffersOf({ merchantId }: Pick<Merchant, 'merchantId'>) {
  return shops
    .filter(([name, , promotion]) => promotion && merchantNamed(name).merchantId === merchantId)
    .map(([name, reward, promotion]) => ({
      cardLinkedOfferId: seedId(`card-linked offer of ${name}`),
      highlightedRequirements: null,
      status: 'ON',
      isArchived: false,
      userReward: reward,
      promoBaseReward: reward,
      promoReward: promotion?.reward,
      promoStatus: 'ON',
      capType: promotion?.capType,
      promoMaxCap: promotion?.upTo,
    }));
}

/** What an account has paid with one-time cards towards the cap of a shop's offer. */
export function spentTowardsCap(
  world: PurchasesState,
  accountId: string,
  merchantId: string,
  capType: unknown,
): number {
  const periods = { DAILY: 'DAILY', WEEKLY: 'WEEKLY', MONTHLY: 'MONTHLY', LIFETIME: 'LIFE_TIME' } as const;
  const period = periods[capType as keyof typeof periods];
  if (!period) return 0;
  return world.purchases
    .filter(
      (each) =>
        each.accountId === accountId &&
        each.type === 'VIRTUAL_CARD' &&
        each.merchantId === merchantId &&
        each.at >= startOf(period),
    )
    .reduce((sum, { cents }) => sum + cents, 0);
}

/** What a card earns by what it is about to pay: more on the part that is below the cap of the shop's promotion. */
export function cardRewardCents(world: PurchasesState, purchase: Purchase, cents: number): number {
  const { accountId, merchantId } = purchase;
  const [promotion] = cardLinkedOffersOf({ merchantId });
  if (!promotion) {
    const { base } = rewardsOf(cardOfferOf(purchase), isRegular(world, accountId, merchantId));
    return Math.floor((cents * base) / 100);
  }
  const spent = spentTowardsCap(world, accountId, merchantId, promotion.capType);
  const promoted = Math.min(cents, Math.max(0, Number(promotion.promoMaxCap) * 100 - spent));
  const percents = promoted * Number(promotion.promoReward) + (cents - promoted) * promotion.promoBaseReward;
  return Math.floor(percents / 100);
}
