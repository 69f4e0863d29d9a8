import { book, centsOf, type LedgerState } from './balances.ts';
import { type BankAccountsState, bankAccountsOf } from './bankAccounts.ts';
import { daysAgo } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import { addGiftCard, type GiftCard, type GiftCardsState } from './giftCards.ts';
import { newId, seedId } from './ids.ts';
import { type MerchantOffer, rewardsOf } from './merchantOffers.ts';
import { merchantNamed } from './merchants.ts';
import { addVirtualCard, type CardDetails, type VirtualCardsState } from './virtualCards.ts';
import type { Gifts, World } from './world.ts';

export interface PurchasesState {
  purchases: Purchase[];
}

declare module './world.ts' {
  interface World extends PurchasesState {}
  interface Gifts {
    /** By the shop's name: what was spent there, in dollars, the latest first. A gift card was bought unless told. */
    purchases: Record<string, (number | { dollars: number; type: 'VIRTUAL_CARD' })[]>;
  }
}

export const domain: Domain<PurchasesState> = {
  empty: () => ({ purchases: [] }),
  seed: seedPurchases,
  seedsAfter: ['fundingSeeds'],
  give: { purchases: givePurchases },
};

/** A purchase as it was booked. Its shop and offer are looked up. */
export interface Purchase {
  purchaseId: string;
  accountId: string;
  userId: string;
  /** The seat that it was made for, else the account's first. */
  seatId?: string;
  merchantId: string;
  offerId: string | null;
  type: 'GIFT_CARD' | 'VIRTUAL_CARD' | 'CARD_LINK' | 'PARTY' | 'MULTI_USE_VIRTUAL_CARD_RESERVATION';
  status: string;
  cents: number;
  /** The part that the member's balance paid. */
  balanceCents: number;
  rewardCents: number;
  /** Names of payment methods, the one that was used first. */
  paymentMethods: string[];
  /** The bank account, bank card or PayPal account that paid. */
  sourceId: string | null;
  /** The party in which it was made. */
  exclusiveRateId?: string;
  /** The member applied a boost. */
  isBoosted?: boolean;
  /** Who sees the post that it made. */
  postPrivacy?: 'PUBLIC' | 'PRIVATE' | 'INVITE';
  at: string;
}

export const findPurchase = (world: PurchasesState, id: unknown): Purchase | undefined =>
  world.purchases.find(({ purchaseId }) => purchaseId === id);

export const purchasesOf = (world: PurchasesState, accountId: string, merchantId?: unknown): Purchase[] =>
  world.purchases
    .filter(
      (purchase) => purchase.accountId === accountId && (!merchantId || purchase.merchantId === merchantId),
    )
    .sort((one, other) => other.at.localeCompare(one.at));

/** Cards of a value that an offer still has. Undefined for one that never runs out. */
export function stockLeft(
  world: PurchasesState,
  { offerId, stock }: MerchantOffer,
): Record<string, number> | undefined {
  if (!stock) return undefined;
  const sold = (value: string) =>
    world.purchases.filter((each) => each.offerId === offerId && each.cents === centsOf(Number(value)))
      .length;
  return Object.fromEntries(
    Object.entries(stock).map(([value, count]) => [value, Math.max(0, count - sold(value))]),
  );
}

/** What a purchase has earned for good: a refund takes it back. */
export const keptRewardOf = ({ status, rewardCents }: Purchase): number =>
  status === 'REFUNDED' ? 0 : rewardCents;

/** Moves the money of a purchase and pays its reward. What the balances paid has been booked already. */
export function bookPurchase(world: LedgerState, purchase: Purchase): void {
  const { accountId, merchantId, type, cents, balanceCents, rewardCents, paymentMethods, at } = purchase;
  const reward = { accountId, pocket: 'rewards', earnedThrough: 'OWN', at, reason: 'Cashback' } as const;
  if (rewardCents) book(world, { ...reward, cents: rewardCents });
  book(world, {
    accountId,
    pocket: 'outside',
    cents: balanceCents - cents,
    at,
    reason: 'Purchase',
    transactionType: type,
    paymentMethodType: paymentMethods.at(-1),
    merchantId,
  });
}

const REGULAR_FROM = 3;

/** Who has bought often enough at a shop earns more there. */
export const isRegular = (world: PurchasesState, accountId: string, merchantId: string) =>
  purchasesOf(world, accountId, merchantId).length >= REGULAR_FROM;

interface Remembered {
  shop: string;
  dollars: number;
  days: number;
  purchaseId?: string;
  type?: 'GIFT_CARD' | 'VIRTUAL_CARD';
  /** What is special about the gift card. */
  card?: Partial<GiftCard>;
  virtualCard?: CardDetails;
}

/** Something bought in the past, whose money has moved long ago. */
export function remember(
  world: PurchasesState & BankAccountsState & GiftCardsState & VirtualCardsState,
  to: Receiver,
  { shop, dollars, days, purchaseId = newId(), type = 'GIFT_CARD', card, virtualCard }: Remembered,
): Purchase {
  const merchant = merchantNamed(shop);
  const [offer] = merchant.offers;
  const cents = centsOf(dollars);
  const purchase: Purchase = {
    purchaseId,
    accountId: to.accountId,
    userId: to.userId,
    merchantId: merchant.merchantId,
    offerId: type === 'GIFT_CARD' && offer ? offer.offerId : null,
    type,
    status: 'COMPLETED',
    cents,
    balanceCents: 0,
    rewardCents: offer ? Math.floor((cents * rewardsOf(offer, false).base) / 100) : 0,
    paymentMethods: ['BANK_ACCOUNT'],
    sourceId: bankAccountsOf(world, to)[0]?.bankAccountId ?? null,
    at: daysAgo(days),
  };
  world.purchases.push(purchase);
  if (type === 'GIFT_CARD') {
    addGiftCard(world, purchase, { giftCardId: seedId(`gift card of ${purchaseId}`), ...card });
  } else addVirtualCard(world, purchase, virtualCard);
  return purchase;
}

function seedPurchases(world: World): void {
  const userId = seedId('Ada');
  const to = { userId, accountId: seedId(`account of ${userId}`) };
  const add = (shop: string, dollars: number, days: number, type?: 'VIRTUAL_CARD') =>
    remember(world, to, {
      shop,
      dollars,
      days,
      type,
      purchaseId: seedId(`Ada’s purchase ${days} days ago`),
    });
  add('Bluebird Bakehouse', 12.4, 3);
  add('Bluebird Bakehouse', 25, 11);
  add('Bluebird Bakehouse', 8.75, 19);
  add('Bluebird Bakehouse', 31.2, 40, 'VIRTUAL_CARD');
  add('Bluebird Bakehouse', 50, 64);
  add('Trail & Tent', 100, 27);
}

function givePurchases(world: World, to: Receiver, gift: Gifts['purchases']): void {
  world.purchases = world.purchases.filter(({ accountId }) => accountId !== to.accountId);
  world.giftCards = world.giftCards.filter(({ accountId }) => accountId !== to.accountId);
  world.virtualCards = world.virtualCards.filter(({ accountId }) => accountId !== to.accountId);
  for (const [shop, amounts] of Object.entries(gift)) {
    for (const [index, amount] of amounts.entries()) {
      const what = typeof amount === 'number' ? { dollars: amount } : amount;
      remember(world, to, { shop, days: index + 1, ...what });
    }
  }
}
