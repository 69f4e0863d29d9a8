/*
 * Answers what an account has bought, as totals for a merchant, as a list, and field by field for
 * each purchase. The purchase record is the centre: its purchaseId leads to the gift card, virtual
 * card, refund and balance parts, and its accountId with sourceId leads to whatever paid. Amounts
 * stay in cents through all sums and become dollars only on the way out, through dollarsOf.
 */
import { seatsOf } from '../world/accounts.ts';
import { dollarsOf } from '../world/balances.ts';
import { cardOfferOf, offeringMerchant } from '../world/cardOffers.ts';
import { DAY_MS } from '../world/days.ts';
import { cardThatPaid, paypalThatPaid } from '../world/funding.ts';
import { giftCardOf, offerOf } from '../world/giftCards.ts';
import { balancePartsOf } from '../world/history.ts';
import { displayIdOf } from '../world/ids.ts';
import type { MerchantOffer } from '../world/merchantOffers.ts';
import { findParty } from '../world/parties.ts';
import { keptRewardOf, type Purchase, purchasesOf } from '../world/purchases.ts';
import { refundOf } from '../world/refunds.ts';
import { cardStatusOf, virtualCardOf } from '../world/virtualCards.ts';
import type { World } from '../world/world.ts';
import type { Resolvers } from './service.ts';

const sum = (cents: number[]) => cents.reduce((total, each) => total + each, 0);

/** Shops collect what a card has reserved two days later, or at once when they are asked before that. */
const collectedAt = (at: string) =>
  new Date(Math.min(Date.parse(at) + 2 * DAY_MS, Math.max(Date.parse(at), Date.now()))).toISOString();

/**
 * A purchase without a seat, or with one that is not found, falls to the account's first seat. An
 * account without seats gives undefined, which purchaserSeatId allows for.
 */
const seatOf = (world: World, { accountId, seatId }: Purchase) =>
  world.seats.get(seatId ?? '') ?? seatsOf(world, accountId)[0];

export const purchases: Resolvers = {
  Query: {
    getMerchantTransactionStats: (_, { input }, { world, session }) => {
      // Refunded purchases count neither in the totals nor in the number of purchases, though
      // getMerchantTransactionActivities still lists them.
      const made = purchasesOf(world, session.accountId, input?.merchantId).filter(
        ({ status }) => status !== 'REFUNDED',
      );
      // The average is rounded to whole cents before it is converted: 1000, 1000 and 1001 cents
      // make 3001, and a third of that gives 1000. With no purchases the length of 0 is itself the
      // answer, which avoids dividing by zero.
      const spent = sum(made.map(({ cents }) => cents));
      return {
        merchantTransactionStats: {
          totalMerchantTransactionAmount: dollarsOf(spent),
          totalMerchantCashbackValue: dollarsOf(sum(made.map(({ rewardCents }) => rewardCents))),
          averageMerchantTransactionAmount: made.length && dollarsOf(Math.round(spent / made.length)),
          totalMerchantTransactionCount: made.length,
        },
      };
    },
    // Without a limit the whole list is given; a limit of 0 gives none.
    getMerchantTransactionActivities: (_, { input }, { world, session }) => ({
      merchantTransactionActivities: purchasesOf(world, session.accountId, input?.merchantId).slice(
        0,
        input?.limit ?? undefined,
      ),
    }),
  },
  UserPurchase: {
    purchaseDisplayId: ({ purchaseId }: Purchase) => displayIdOf(purchaseId),
    /** A purchase is complete once its vendor has made the card. */
    status: ({ purchaseId, status }: Purchase, _, { world }) =>
      status === 'COMPLETED' && giftCardOf(world, purchaseId)?.codeAfterLooks ? 'PLACED' : status,
    /** A one-time card is ordered for an amount, and may be charged less. */
    purchaseAmount: ({ purchaseId, cents }: Purchase, _, { world }) =>
      dollarsOf(virtualCardOf(world, purchaseId)?.limitCents ?? cents),
    // These two amounts show the purchase's own cents, where purchaseAmount prefers the card's
    // limit. A card ordered for 5000 cents whose purchase stands at 3200 shows 5000 there and 3200
    // here. Other types of purchase have neither.
    clearingAmount: ({ type, cents }: Purchase) => (type === 'VIRTUAL_CARD' ? dollarsOf(cents) : null),
    authorizationAmount: ({ type, cents }: Purchase) => (type === 'VIRTUAL_CARD' ? dollarsOf(cents) : null),
    vidazavuAmount: ({ balanceCents }: Purchase) => dollarsOf(balanceCents),
    seatRewardValue: (purchase: Purchase) => dollarsOf(keptRewardOf(purchase)),
    // The methods leave as one JSON text, not as a list.
    paymentMethod: ({ paymentMethods }: Purchase) => JSON.stringify(paymentMethods),
    transactionDate: ({ at }: Purchase) => at,
    // A purchase without a virtual card is processed the moment it is made. With one, the date
    // stays null while the card is active or while any of its payments is still to be collected.
    processedDate: ({ at, purchaseId }: Purchase, _, { world }) => {
      const card = virtualCardOf(world, purchaseId);
      if (!card) return at;
      if (cardStatusOf(card) === 'ACTIVE') return null;
      // The date counts from the purchase. Made on Monday noon and asked about on Tuesday noon, it
      // gives Tuesday noon; asked about on Friday, it gives Wednesday noon. A card that is no
      // longer active and has no payments gets a date too, since some() finds nothing in an empty
      // list.
      return card.payments.some(({ isCollected }) => !isCollected) ? null : collectedAt(at);
    },
    purchaserUserId: ({ userId }: Purchase) => userId,
    purchaserSeatId: (purchase: Purchase, _, { world }) => seatOf(world, purchase)?.seatId,
    seatByPurchaserSeatId: (purchase: Purchase, _, { world }) => seatOf(world, purchase),
    exclusiveRateTransactionsByPurchaseId: ({ exclusiveRateId }: Purchase, _, { world }) => {
      // The list holds one node at most, and none when no party is found for the rate.
      const party = findParty(world, exclusiveRateId);
      return { nodes: party ? [{ exclusiveRateId, exclusiveRateByExclusiveRateId: party }] : [] };
    },
    purchasedGiftCardId: ({ purchaseId }: Purchase, _, { world }) =>
      giftCardOf(world, purchaseId)?.giftCardId,
    giftCardByPurchasedGiftCardId: ({ purchaseId }: Purchase, _, { world }) => giftCardOf(world, purchaseId),
    virtualCardId: ({ purchaseId }: Purchase, _, { world }) =>
      virtualCardOf(world, purchaseId)?.virtualCardId,
    virtualCardByVirtualCardId: ({ purchaseId }: Purchase, _, { world }) => virtualCardOf(world, purchaseId),
    paypalVaultId: ({ accountId, sourceId }: Purchase, _, { world }) =>
      paypalThatPaid(world, accountId, sourceId)?.paypalVaultId ?? null,
    /** What funds a card is not charged yet. */
    bankAccountByBankAccountId: ({ purchaseId, accountId, sourceId }: Purchase, _, { world }) => {
      // The card's own bank account goes before the purchase's sourceId. The search also compares
      // the account id, so a bank account of another account gives null.
      const id = virtualCardOf(world, purchaseId)?.bankAccountId ?? sourceId;
      return (
        world.bankAccounts.find((each) => each.accountId === accountId && each.bankAccountId === id) ?? null
      );
    },
    // The one sourceId is tried as a card here, as PayPal and as a bank account in the
    // neighbouring fields; a field that finds nothing of its kind gives null.
    bankCardByPurchaseBankCardId: ({ accountId, sourceId }: Purchase, _, { world }) =>
      cardThatPaid(world, accountId, sourceId) ?? null,
    paypalByPaypalVaultId: ({ accountId, sourceId }: Purchase, _, { world }) =>
      paypalThatPaid(world, accountId, sourceId) ?? null,
    // Empty unless sourceId names a bank account of the purchase's own account.
    achTransactionsByPurchaseIdList: ({ accountId, sourceId, cents }: Purchase, _, { world }) =>
      // A removed account still stands in the history.
      world.bankAccounts
        .filter((account) => account.accountId === accountId && account.bankAccountId === sourceId)
        .map((account) => ({
          status: 'COMPLETED',
          achStatus: 'SETTLED',
          amount: dollarsOf(cents),
          bankAccountByBankAccountId: account,
        })),
    withdrawsByPurchaseIdList: ({ purchaseId }: Purchase, { first }, { world }) =>
      balancePartsOf(world, purchaseId).slice(0, first ?? undefined),
    cashbackVouchersByPurchaseIdList: ({ isBoosted }: Purchase) =>
      isBoosted ? [{ cashbackVoucherStatus: 'REDEEMED' }] : [],
    refundByPurchaseId: ({ purchaseId, paymentMethods }: Purchase, _, { world }) => {
      const refund = refundOf(world, purchaseId);
      if (!refund) return null;
      // The refunded cents include the balance's share, so the gateway's part is the difference:
      // 5000 in all with 1500 to the balance leaves 3500.
      const { refundId, cents, balanceCents, restockingCents, at } = refund;
      return {
        refundId,
        status: 'REFUNDED',
        totalRefundAmount: dollarsOf(cents),
        gatewayRefundAmount: dollarsOf(cents - balanceCents),
        balanceRefundAmount: dollarsOf(balanceCents),
        restockingFee: dollarsOf(restockingCents),
        refundDate: at,
        refundMethod: paymentMethods[0],
      };
    },
    offerByPurchaseOfferId: (purchase: Purchase) => {
      if (purchase.type === 'VIRTUAL_CARD') return cardOfferOf(purchase);
      // A card for the phone's wallet is the issuer's own, and no shop's.
      const isForWallet = purchase.type === 'MULTI_USE_VIRTUAL_CARD_RESERVATION';
      // The order of the spread matters: the purchase's own offerId has to come last to replace
      // the one from cardOfferOf. Purchases that are neither kind of card take their offer from
      // offerOf.
      return isForWallet ? { ...cardOfferOf(purchase), offerId: purchase.offerId } : offerOf(purchase);
    },
  },
  Offer: {
    merchantByOfferingMerchantId: ({ offeringMerchantId }: MerchantOffer) =>
      offeringMerchant(offeringMerchantId),
    vendorByOfferingVendorId: ({ vendor }: MerchantOffer) => ({
      vendorId: vendor.vendorId,
      name: vendor.vendorName,
    }),
  },
};
