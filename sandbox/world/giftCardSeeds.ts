/*
 * Gives accounts their gift cards together with the purchases behind them. Both ways in, the
 * seeding of the world and the giftCards gift, end in hold, which has remember make purchase and
 * card and refunds the purchase if asked. Seeding adds to what is there, while a gift first clears
 * the receiver's gift cards and gift card purchases.
 */
import { centsOf } from './balances.ts';
import { inDays } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import type { GiftCard } from './giftCards.ts';
import { seedId } from './ids.ts';
import { remember } from './purchases.ts';
import { refundPurchase } from './refunds.ts';
import type { World } from './world.ts';

/**
 * Mixes fields of the card with facts about its purchase. hold takes the latter out, and what
 * remains is passed on as details of the card.
 */
interface GiftCardGift extends Partial<GiftCard> {
  shop?: string;
  dollars?: number;
  daysAgo?: number;
  /** The money went back. */
  isRefunded?: boolean;
  /** What is left of the value. */
  balance?: number;
}

/**
 * The key declared here must be the one under give in the domain below.
 */
declare module './world.ts' {
  interface Gifts {
    /** The held gift cards, in their order in the list. Each is worth $25 at Harbor Coffee but for what is said of it. */
    giftCards: GiftCardGift[];
  }
}

export const domain: Domain = {
  empty: () => ({}),
  seed: seedGiftCards,
  seedsAfter: ['purchases'],
  give: { giftCards: giveGiftCards },
};

function hold(world: World, to: Receiver, gift: GiftCardGift, purchaseId?: string): void {
  const { shop = 'Harbor Coffee', dollars = 25, daysAgo = 1, isRefunded, balance, ...card } = gift;
  // The balance comes in dollars. It is compared with undefined because 0 is a real value: the
  // archived Fireside Pizza card has nothing left.
  if (balance !== undefined) card.balanceCents = centsOf(balance);
  const purchase = remember(world, to, { shop, dollars, days: daysAgo, purchaseId, card });
  if (!isRefunded) return;
  // The reward is cleared before the refund, so that the refund finds no cashback on this purchase
  // to take back.
  purchase.rewardCents = 0;
  refundPurchase(world, purchase);
}

/**
 * Replaces what the receiver held: old cards and their purchases go, but purchases of other types
 * and other accounts stay.
 */
function giveGiftCards(world: World, to: Receiver, gifts: GiftCardGift[]): void {
  world.giftCards = world.giftCards.filter((card) => card.accountId !== to.accountId);
  world.purchases = world.purchases.filter(
    (purchase) => purchase.accountId !== to.accountId || purchase.type !== 'GIFT_CARD',
  );
  // The first gift is the newest, and the third is dated three days ago. A gift's own daysAgo is
  // spread later and wins.
  for (const [index, gift] of gifts.entries()) hold(world, to, { daysAgo: index + 1, ...gift });
}

/**
 * Keeps the date that inDays gives and sets the time to midnight, because a card ends with the
 * start of a day.
 */
const midnightUtc = (days: number) => `${inDays(days).slice(0, 10)}T00:00:00.000Z`;

/** Each way in which a card can show or have ended. */
const ofEveryKind: GiftCardGift[] = [
  { shop: 'Harbor Coffee', code: '6006491259384420', pin: '4417', endDate: midnightUtc(700) },
  { shop: 'Pink Door Gelato', dollars: 15, barcodeType: 'QRCODE', code: 'PDG-7KQ2-94TX', pin: '2083' },
  { shop: 'Red Curtain Cinemas', dollars: 50, barcodeType: 'PDF417', code: 'RCC9920417736155', pin: '9926' },
  { shop: 'Velvet Fern', dollars: 40, code: null, pin: null, codePage: '/gift-card-code' },
  // The vendor sends its code late.
  { shop: 'Still Lake Spa', dollars: 45, codeAfterLooks: 2 },
  { shop: 'Northfold', dollars: 30, code: 'NORTH-4821-WOOL', pin: null, barcodeType: 'NONE' },
  { shop: 'Anywhere Prepaid Card', dollars: 100, daysLeft: 180 },
  { shop: 'Golden Skillet', dollars: 20 },
  { shop: 'Uber', dollars: 25, code: 'UBR7H2K9QW', pin: null, barcodeType: 'NONE' },
  { shop: 'Uber Eats', dollars: 25, code: 'EAT3M8X1ZP', pin: null, barcodeType: 'NONE' },
  { shop: 'Fireside Pizza', dollars: 35, status: 'ARCHIVED', balance: 0 },
  { shop: 'Lamplighter', dollars: 60, status: 'EXPIRED', endDate: midnightUtc(-10) },
  { shop: 'Second Orbit', dollars: 120, status: 'DISPUTED' },
  { shop: 'Encore Tickets', dollars: 80, isRefunded: true },
];

/**
 * Six names that the loop for Gia goes round, so her cards 0 and 6 are both from Harbor Coffee.
 */
const manyShops = ['Harbor Coffee', 'Copper Pan', 'Velo Barn', 'Good Biscuit', 'Quickstep', 'Still Lake Spa'];

function seedGiftCards(world: World): void {
  const holder = (name: string) => ({
    userId: seedId(name),
    accountId: seedId(`account of ${seedId(name)}`),
  });
  for (const [index, gift] of ofEveryKind.entries()) {
    // The id hangs on the position in the list: an entry put in the middle changes the ids and
    // dates of those after it. The purchase id is made from this one.
    const id = seedId(`Hana’s gift card ${index}`);
    hold(
      world,
      holder('Hana'),
      { giftCardId: id, daysAgo: 4 + index * 5, ...gift },
      seedId(`purchase of ${id}`),
    );
  }
  // Thirty-five cards worth $10 to $44, bought from 2 to 138 days ago in steps of four days.
  for (let index = 0; index < 35; index += 1) {
    const id = seedId(`Gia’s gift card ${index}`);
    const shop = manyShops[index % manyShops.length];
    const gift = { giftCardId: id, shop, dollars: 10 + index, daysAgo: 2 + index * 4 };
    hold(world, holder('Gia'), gift, seedId(`purchase of ${id}`));
  }
}
