/*
 * Resolvers that list an account's cards, sell gift cards, change a gift card's status or balance,
 * and fill in fields of gift cards and merchants. The lists start from purchases and look up the
 * card that belongs to each, while a gift card goes back through its purchaseId for price,
 * merchant and offer. Balances and prices are held in cents and divided by 100 on the way out.
 */
import { refuse } from '../refusal.ts';
import { balanceCheckOf } from '../world/balanceChecks.ts';
import { centsOf } from '../world/balances.ts';
import { sellGiftCard } from '../world/giftCardSales.ts';
import { type GiftCard, giftCardOf, offerOf, ownGiftCard } from '../world/giftCards.ts';
import { findMerchant, type Merchant } from '../world/merchants.ts';
import { ownAccountId, requireSelf } from '../world/ownership.ts';
import { requirePinToken } from '../world/pins.ts';
import { findPurchase, purchasesOf } from '../world/purchases.ts';
import { cardStatusOf, virtualCardOf } from '../world/virtualCards.ts';
import type { World } from '../world/world.ts';
import type { Resolvers } from './service.ts';

interface Page {
  offset?: number | null;
  limit?: number | null;
  type?: string | null;
}

/**
 * A gift card's own status wins over that of a virtual card. A purchase with neither appears in
 * neither list, and any status other than ACTIVE counts as inactive. The slice comes after the
 * filters, so an offset of 30 skips 30 matching purchases; a missing limit gives 30.
 */
function cardsOf(world: World, accountId: string, isActive: boolean, { offset, limit, type }: Page) {
  const from = offset ?? 0;
  return purchasesOf(world, accountId)
    .filter((purchase) => purchase.type === (type ?? purchase.type))
    .filter((purchase) => {
      const { purchaseId } = purchase;
      const card = virtualCardOf(world, purchaseId);
      const status = giftCardOf(world, purchaseId)?.status ?? (card && cardStatusOf(card));
      return status !== undefined && (status === 'ACTIVE') === isActive;
    })
    .slice(from, from + (limit ?? 30));
}

const purchaseOf = (world: World, card: GiftCard) => findPurchase(world, card.purchaseId);

/**
 * A card whose purchase is not found counts as 0 cents, which leaves 0 as the one balance that
 * change accepts for it.
 */
const purchaseCents = (world: World, card: GiftCard): number => purchaseOf(world, card)?.cents ?? 0;

function change(world: World, card: GiftCard, method: string, value: unknown): void {
  if (method === 'ARCHIVE') card.status = 'ARCHIVED';
  else if (method === 'ACTIVATE') card.status = 'ACTIVE';
  else if (method === 'UPDATEBALANCE') {
    const cents = typeof value === 'number' ? centsOf(value) : Number.NaN;
    // The range is tested in the positive and then negated so that NaN, which fails both
    // comparisons, is refused too. For a purchase of 2500 cents, 2500 passes and 2501 does not.
    if (!(cents >= 0 && cents <= purchaseCents(world, card))) throw refuse('ARG-0001');
    card.balanceCents = cents;
  } else throw refuse('ARG-0001');
  // Reached after a successful change alone, since the refusals above throw.
  card.updatedAt = new Date().toISOString();
}

export const giftCards: Resolvers = {
  Query: {
    getActiveZeltoCards: (_, page, { world, session }) => cardsOf(world, session.accountId, true, page),
    getInactiveZeltoCards: (_, page, { world, session }) => cardsOf(world, session.accountId, false, page),
  },
  Mutation: {
    purchaseGiftCard: (_, { input }, { world, member, session }) => {
      // Throws before the sale starts if the PIN token is not accepted.
      requirePinToken(world, member, input.token);
      return { giftCard: [sellGiftCard(world, { member, session }, input)] };
    },
    updateGiftCardDetails: (_, { input }, { world, member, session }) => {
      const { method, value, giftcardId, accountId, userId } = input;
      if (userId) requireSelf(member, userId);
      if (accountId) ownAccountId(member, accountId);
      // The card is sought under the session's account; the user and account ids in the input are
      // optional and serve as checks.
      const card = ownGiftCard(world, [session.accountId], giftcardId);
      change(world, card, method, value);
      return { giftCard: [card] };
    },
  },
  GiftCard: {
    currentValue: ({ balanceCents }: GiftCard) => balanceCents / 100,
    purchaseValue: (card: GiftCard, _, { world }) => purchaseCents(world, card) / 100,
    completionStatus: () => 'COMPLETE',
    merchantByOfferingMerchantId: (card: GiftCard, _, { world }) =>
      findMerchant(purchaseOf(world, card)?.merchantId),
    offerByOfferId: (card: GiftCard, _, { world }) => {
      const purchase = purchaseOf(world, card);
      return purchase && offerOf(purchase);
    },
    userPurchaseByPurchasedGiftCardId: (card: GiftCard, _, { world }) => purchaseOf(world, card),
  },
  Merchant: {
    websiteUrl: (_merchant: Merchant, _, { host }) => `${host}/shop-front`,
    balanceCheckSteps: (merchant: Merchant, _, { host }) => balanceCheckOf(merchant, host).balanceCheckSteps,
    balanceCheckPhoneNumber: (merchant: Merchant, _, { host }) =>
      balanceCheckOf(merchant, host).balanceCheckPhoneNumber,
    balanceCheckUrl: (merchant: Merchant, _, { host }) => balanceCheckOf(merchant, host).balanceCheckUrl,
  },
};
