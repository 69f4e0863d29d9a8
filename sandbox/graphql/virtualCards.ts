/*
 * Orders, cancels and changes virtual cards, and tells what was paid or declined with them. Every
 * card id that comes in goes through ownCard, and changes to limit or funding also through
 * namedCard, before a function of the world acts on the card. Payments and declines are merged
 * into attempts that carry their card, from which the payment fields find the funding source. The
 * default balance for new cards is kept per user in the world.
 */
import { refuse } from '../refusal.ts';
import { dollarsOf } from '../world/balances.ts';
import { bankAccountsOf } from '../world/bankAccounts.ts';
import { cardMerchants } from '../world/cardOffers.ts';
import { cancelCard, changeFunding, changeLimit, orderCard } from '../world/cardOrders.ts';
import { bankCardsOf } from '../world/funding.ts';
import { seedId } from '../world/ids.ts';
import type { MerchantOffer } from '../world/merchantOffers.ts';
import { findMerchant, logoUrl } from '../world/merchants.ts';
import { requireSelf } from '../world/ownership.ts';
import { findPurchase, purchasesOf } from '../world/purchases.ts';
import {
  type CardPayment,
  cardStatusOf,
  type DeclinedPayment,
  isForWallet,
  ownVirtualCard,
  usedCents,
  type VirtualCard,
  virtualCardOf,
} from '../world/virtualCards.ts';
import type { GraphqlContext, Resolvers } from './service.ts';

/**
 * Only the session's account is passed as owner, not the member's other accounts.
 */
const ownCard = ({ world, session }: GraphqlContext, id: unknown) =>
  ownVirtualCard(world, [session.accountId], id);

/** A card and its purchase are named together, and have to belong together. */
function namedCard(context: GraphqlContext, input: { virtualCardId: string; purchaseId: string }) {
  const card = ownCard(context, input.virtualCardId);
  // A card bought with one purchase but sent with the id of another is refused before anything
  // changes.
  if (card.purchaseId !== input.purchaseId) throw refuse('ARG-0001');
  return card;
}

/** The latest one-time card that can still be used. */
const liveCard = ({ world, session }: GraphqlContext) =>
  purchasesOf(world, session.accountId).find(({ purchaseId }) => {
    // What is found is the purchase and not the card. find stops at the first match, so "latest"
    // holds only while purchasesOf lists the newest first. Purchases without a virtual card are
    // passed over.
    const card = virtualCardOf(world, purchaseId);
    return card && !isForWallet(card) && cardStatusOf(card) === 'ACTIVE';
  });

type Attempt = (CardPayment | DeclinedPayment) & { card: VirtualCard };

/**
 * Newest first. The times are compared as text, which agrees with their order in time as long as
 * they share one ISO format. Spreading both lists into a new one keeps the sort from reordering
 * the card's own payments and declines.
 */
const attemptsWith = (card: VirtualCard): Attempt[] =>
  [...card.payments, ...card.declines]
    .sort((one, other) => other.at.localeCompare(one.at))
    .map((payment) => ({ ...payment, card }));

export const virtualCards: Resolvers = {
  Query: {
    // Both fields are functions, which GraphQL calls only when the document selects them. A card
    // id that ownCard refuses thus fails virtualCardById alone and leaves activeVirtualCard to
    // answer.
    getVirtualCard: (_, { input }, context) => ({
      activeVirtualCard: () => liveCard(context) ?? null,
      virtualCardById: () =>
        input?.virtualCardId
          ? findPurchase(context.world, ownCard(context, input.virtualCardId).purchaseId)
          : null,
    }),
    getVirtualCardMerchants: () => ({ virtualCardMerchants: cardMerchants }),
    getVirtualCardTransactionActivity: (_, { input }, context) => {
      const card = ownCard(context, input?.virtualCardId);
      // The statuses asked for are those of the card, not of each attempt: if the card's status is
      // not among them, the whole list is empty. Without statuses everything is listed.
      const isAsked = !input.virtualCardStatuses || input.virtualCardStatuses.includes(cardStatusOf(card));
      return {
        virtualCardTransactionActivity: isAsked ? attemptsWith(card).slice(0, input.limit ?? undefined) : [],
      };
    },
    getUserVirtualCardSettings: (_, { input }, { world, member }) => ({
      userVirtualCardSettings: {
        defaultCardBalance: world.defaultCardBalances.get(requireSelf(member, input.userId).userId) ?? null,
      },
    }),
  },
  Mutation: {
    purchaseVirtualCard: (_, { input }, { world, member, session }) => ({
      virtualCard: orderCard(world, { member, session }, input),
    }),
    cancelVirtualCard: (_, { input }, context) => ({
      virtualCard: cancelCard(context.world, ownCard(context, input.virtualCardId)),
    }),
    updateVirtualCardBalance: (_, { input }, context) => {
      const { world, member, session } = context;
      return {
        virtualCard: changeLimit(world, { member, session }, namedCard(context, input), input.newBalance),
      };
    },
    // A missing or null isBalanceApplied counts as false, and without payment fields the bank
    // account id is undefined.
    updateVirtualCardFundingSource: (_, { input }, context) => ({
      virtualCard: changeFunding(context.world, namedCard(context, input), {
        bankAccountId: input.paymentMethodFields?.bank_account_id,
        isBalanceApplied: input.isBalanceApplied === true,
      }),
    }),
    updateUserVirtualCardSettings: (_, { input }, { world, member }) => {
      const { userId } = requireSelf(member, input.userId);
      const dollars = input.userVirtualCardSettings.default_card_balance;
      // Put as a negation so that a missing value or NaN is refused along with 0 and negative
      // amounts, since comparing those with 0 gives false.
      if (!(dollars > 0)) throw refuse('ARG-0001');
      world.defaultCardBalances.set(userId, dollars);
      return { userVirtualCardSettings: { defaultCardBalance: dollars } };
    },
  },
  Offer: { userRewardValue: ({ reward }: MerchantOffer) => reward },
  VirtualCard: {
    status: cardStatusOf,
    virtualCardLast4: ({ number }: VirtualCard) => number.slice(-4),
    // Money may come as text.
    initialAmount: ({ limitCents }: VirtualCard) => dollarsOf(limitCents).toFixed(2),
    usedAmount: (card: VirtualCard) => dollarsOf(usedCents(card)),
    expiresAt: ({ runsOutAt }: VirtualCard) => runsOutAt,
    appleWalletEnabled: isForWallet,
    googleWalletEnabled: isForWallet,
    // The payment methods leave as JSON text. A card with 500 balance cents and a bank account
    // gives ["VIDAZAVU","BANK_ACCOUNT"]; one with neither gives [].
    virtualCardAsaSettingsByVirtualCardIdList: ({ balanceCents, bankAccountId }: VirtualCard) => [
      {
        bankAccountId,
        paymentMethod: JSON.stringify([
          ...(balanceCents > 0 ? ['VIDAZAVU'] : []),
          ...(bankAccountId ? ['BANK_ACCOUNT'] : []),
        ]),
        lockDate: null,
      },
    ],
    virtualCardTransactionActivitiesByVirtualCardIdList: ({ payments }: VirtualCard, { first }) =>
      payments.slice(0, first ?? undefined),
  },
  VirtualCardPaymentActivity: {
    transactionDate: ({ at }: Attempt) => at,
    // The presence of the key decides, not its value, so an approved payment must not carry a
    // reason, not even an undefined one.
    transactionStatus: (attempt: Attempt) => ('reason' in attempt ? 'DECLINED' : 'APPROVED'),
    merchantName: ({ merchantId }: Attempt) => findMerchant(merchantId)?.name,
    merchantLogo: ({ merchantId }: Attempt, _, { host }) => {
      const merchant = findMerchant(merchantId);
      return merchant ? logoUrl(host, merchant) : null;
    },
    descriptor: ({ merchantId }: Attempt) => findMerchant(merchantId)?.name.toUpperCase(),
    originalCurrencyCode: ({ currency = 'USD' }: Attempt) => currency,
    // An attempt without an amount of its own shows its cents in dollars, just as a missing
    // currency shows as USD. Defaults like these fill in for undefined but not for null.
    originalCurrencyAmount: ({ cents, amount = dollarsOf(cents) }: Attempt) => amount,
    // Attempts do not name their funding source, so it is looked up through the card they carry;
    // null when the card's id matches none in the list.
    bankAccount: ({ card }: Attempt, _, { world }) =>
      bankAccountsOf(world, card).find(({ bankAccountId }) => bankAccountId === card.bankAccountId) ?? null,
    bankCard: ({ card }: Attempt, _, { world }) =>
      bankCardsOf(world, card.accountId).find(({ bankCardId }) => bankCardId === card.bankCardId) ?? null,
  },
  VirtualCardTransactionActivity: {
    // A payment shows as an authorization until it is collected, and as a clearing from then on.
    transactionType: ({ isCollected }: CardPayment) => (isCollected ? 'CLEARING' : 'AUTHORIZATION'),
    transactionDate: ({ at }: CardPayment) => at,
    originalCurrencyCode: ({ currency }: CardPayment) => currency,
    originalCurrencyAmount: ({ amount }: CardPayment) => amount,
    /** The merchant of a virtual card is known from the card network alone. */
    descriptorByDescriptorId: ({ merchantId }: CardPayment) => {
      // An unknown merchant leaves the descriptor and the merchant undefined, while the id from
      // the payment is still given as confirmedMerchantId.
      const merchant = findMerchant(merchantId);
      return {
        descriptorId: seedId(`descriptor of ${merchantId}`),
        descriptor: merchant?.name.toUpperCase(),
        confirmedMerchantId: merchantId,
        merchantByConfirmedMerchantId: merchant,
        merchantCity: 'Los Angeles',
        merchantState: 'CA',
        merchantCountry: 'USA',
      };
    },
  },
};
