import type { Domain } from './domain.ts';
import { newId, newSecret } from './ids.ts';
import type { MerchantOffer } from './merchantOffers.ts';
import { findMerchant } from './merchants.ts';
import { notYours } from './ownership.ts';

export interface GiftCardsState {
  giftCards: GiftCard[];
}

declare module './world.ts' {
  interface World extends GiftCardsState {}
}

export const domain: Domain<GiftCardsState> = {
  empty: () => ({ giftCards: [] }),
};

/** What a card takes from its purchase, which knows the shop, the offer and the value. */
interface Sale {
  purchaseId: string;
  accountId: string;
  merchantId: string;
  offerId: string | null;
  cents: number;
  at: string;
}

/** A gift card that was bought. */
export interface GiftCard {
  giftCardId: string;
  purchaseId: string;
  accountId: string;
  status: 'ACTIVE' | 'ARCHIVED' | 'NOT ACTIVE' | 'USED' | 'RESTRICTED' | 'DISPUTED' | 'CANCELLED' | 'EXPIRED';
  /** What the cashier scans. Some shops show it on a page of their own instead. */
  code: string | null;
  pin: string | null;
  /** How often the member looks for the code before the vendor has sent it. */
  codeAfterLooks: number;
  barcodeType: string;
  /** A page that shows the code, or where a prepaid card is activated. One of this host begins with a slash. */
  codePage: string | null;
  /** What is left as far as the member has told. */
  balanceCents: number;
  /** Prepaid cards only. */
  daysLeft: number | null;
  /** The first day on which it is worth nothing. */
  endDate: string;
  updatedAt: string;
}

const prepaidStores = ['VVUSD17', 'VISA-STANDARD-ONE-CLICK-T2-E-USD', 'U227848', 'U099930'];

export const isPrepaid = (offer: MerchantOffer | undefined): boolean =>
  prepaidStores.includes(offer?.externalOfferStoreId ?? '');

export const offerOf = ({
  merchantId,
  offerId,
}: Pick<Sale, 'merchantId' | 'offerId'>): MerchantOffer | undefined =>
  findMerchant(merchantId)?.offers.find((offer) => offer.offerId === offerId);

const digits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 10)).join('');

/** What the vendors say of cards that do not end. */
const NEVER = '9999-12-31T00:00:00.000Z';

/** Hands over the card of a purchase. Whatever sells a gift card calls this, and the card is in every list. */
export function addGiftCard(
  world: GiftCardsState,
  purchase: Sale,
  details: Partial<GiftCard> = {},
): GiftCard {
  const offer = offerOf(purchase);
  const code = isPrepaid(offer)
    ? {
        code: newSecret().slice(0, 12).toUpperCase(),
        pin: null,
        codePage: '/prepaid-card',
        barcodeType: 'NONE',
      }
    : {
        code: `6006${digits(12)}`,
        pin: digits(4),
        codePage: null,
        barcodeType: offer?.barcodeType ?? 'NONE',
      };
  const card: GiftCard = {
    giftCardId: newId(),
    purchaseId: purchase.purchaseId,
    accountId: purchase.accountId,
    status: 'ACTIVE',
    ...code,
    codeAfterLooks: 0,
    balanceCents: purchase.cents,
    daysLeft: null,
    endDate: NEVER,
    updatedAt: purchase.at,
    ...details,
  };
  world.giftCards.push(card);
  return card;
}

export const giftCardOf = (world: GiftCardsState, purchaseId: string): GiftCard | undefined =>
  world.giftCards.find((card) => card.purchaseId === purchaseId);

export function ownGiftCard(world: GiftCardsState, accountIds: string[], id: unknown): GiftCard {
  const card = world.giftCards.find(({ giftCardId }) => giftCardId === id);
  if (!card || !accountIds.includes(card.accountId)) throw notYours();
  return card;
}
