import { CardLinkedOfferCapType, MerchantStatus, TransactionType } from '@/constants/appEnums';
import { isPromoted } from '@/hooks/virtualCards/cardOffer';
import { mapPurchases } from '@/hooks/wallet/mapPurchases';
import { toDollars } from '@/hooks/wallet/transactionHistory';
import type { Decimal } from '@/store/records/amounts';
import type { Merchant, UserPurchase } from '@/store/records/merchants';
import { backgroundImages } from '../images/backgrounds';

type Text = string | null | undefined;

const periods: Record<string, string> = {
  [CardLinkedOfferCapType.DAILY]: 'daily',
  [CardLinkedOfferCapType.WEEKLY]: 'weekly',
  [CardLinkedOfferCapType.MONTHLY]: 'monthly',
  [CardLinkedOfferCapType.PER_TRANSACTION]: 'per transaction',
  [CardLinkedOfferCapType.LIFETIME]: 'life time',
};

/** The period in which a card-linked offer counts what a member spends. */
export const cloCapTypeMapper = (capType?: Text): string | undefined => (capType ? periods[capType] : '');

/** What the block that sells a card says. Only a one-time card knows whether the member has one already. */
export function createCardTransactionTypeMapper(
  transactionType: string,
  merchantName: string,
  merchantStatus?: Text,
  hasActiveCard = false,
  isCardLoaded = false,
  loadingText = '',
) {
  if (transactionType === TransactionType.GIFT_CARD) {
    const isAway = merchantStatus === MerchantStatus.MAINTENANCE;
    return {
      bodyText1: 'Create a digital gift card',
      bodyText2: ` to pay with at ${merchantName}.`,
      actionButtonText: isAway ? 'Check back later' : 'Purchase a gift card',
      footerActionButtonText: isAway ? 'Check back' : 'Purchase gift card',
    };
  }
  if (transactionType !== TransactionType.CARD_LINKED_OFFER) return undefined;
  const once = (text: string) => (isCardLoaded ? text : loadingText);
  return {
    bodyText1: 'Create a 1-time Debit Mastercard®',
    bodyText2: ' to pay with at this store. You’re only charged for what you spend.',
    actionButtonText: once(hasActiveCard ? 'View 1-time card' : 'Create 1-time card'),
    footerActionButtonText: once(hasActiveCard ? 'View card' : 'Create card'),
  };
}

/** Offers the other way to pay than that of the page on which it stands. */
export function moreWaysToEarnTransactionTypeMapper(transactionType: string, merchantName: string) {
  if (transactionType === TransactionType.GIFT_CARD)
    return {
      cardType: '1-time card',
      bodyTitle: 'Earn',
      bodyText: `with a 1-time card at ${merchantName}`,
      imageSrc: backgroundImages.MultiStackedCards,
      imageHeight: 90,
    };
  if (transactionType !== TransactionType.CARD_LINKED_OFFER) return undefined;
  return {
    cardType: 'gift card',
    bodyTitle: 'Earn up to',
    bodyText: 'When you pay with a digital gift card.',
    imageSrc: backgroundImages.FallingCoinsCropped,
    imageHeight: 115,
  };
}

/** The steps to a gift card, in order. */
export function howItWorksListMapper({ denominationsType }: { denominationsType?: Text }) {
  const choice =
    denominationsType === 'FIXED'
      ? 'select the amount closest to your purchase total'
      : 'enter the exact amount of your purchase total';
  return {
    CREATE: [
      'Before you pay, open Zelto and select a store.',
      `In Zelto, ${choice} after taxes or tip.`,
      'Confirm your funding source. Zelto will charge you to create a digital gift card.',
    ],
  };
}

export type CardLinkedOffer = Partial<NonNullable<Merchant['cardLinkedOffersByMerchantIdList']>[number]>;

interface OneTimeCardRates {
  cardLinkedOffers?: CardLinkedOffer | null;
  activeVirtualCard?: { virtualCard?: unknown; isActive?: boolean; rewardPercent?: Decimal | null } | null;
  virtualCardOfferRate?: Decimal | null;
  /** What counts towards the offer's cap. */
  cloTotalUserSpent?: Decimal | null;
}

const number = (value?: Decimal | null) => Number(value ?? Number.NaN);

/** What a one-time card earns at a merchant, in per cent. */
export function getEarnRate({
  cardLinkedOffers: offer,
  activeVirtualCard: card,
  virtualCardOfferRate,
  cloTotalUserSpent,
}: OneTimeCardRates): number {
  if (offer && isPromoted(offer)) {
    const isBelowCap = number(offer.promoMaxCap) > number(cloTotalUserSpent);
    return number(isBelowCap ? offer.promoReward : offer.promoBaseReward) || 0;
  }
  return number(card?.virtualCard && card.isActive ? card.rewardPercent : virtualCardOfferRate) || 0;
}

/**
 * A purchase as its detail page takes it: the row of the history, and all that its record says. What its bank transfer says of
 * status and amount wins.
 */
export function mapTransactionDetail(purchase: UserPurchase) {
  const [transfer] = purchase.achTransactionsByPurchaseIdList ?? [];
  const account = transfer?.bankAccountByBankAccountId;
  const [row] = mapPurchases([], purchase);
  return {
    ...row,
    ...purchase,
    transactionType: 'PURCHASE' as const,
    transactionId: purchase.purchaseId,
    // The row tells where a one-time card was used.
    merchant: { ...row?.merchant, ...purchase.offerByPurchaseOfferId?.merchantByOfferingMerchantId },
    earnedAmount: row?.earnedAmount ?? toDollars(purchase.seatRewardValue),
    seatRewardValue: toDollars(purchase.seatRewardValue),
    vidazavuAmount: toDollars(purchase.vidazavuAmount),
    // The record of a one-time card names its limit.
    purchaseAmount: row?.purchaseAmount ?? toDollars(purchase.purchaseAmount),
    paymentMethod: purchase.paymentMethod ?? undefined,
    paymentMethods: purchase.paymentMethod,
    ...transfer,
    // The bank paid all the same, and got it back.
    ...(purchase.status === 'REFUNDED' && { status: purchase.status }),
    ...(transfer && {
      achTransactions: transfer,
      bankLogo: account?.bank?.logo ?? row?.bankLogo,
      bankAccountName: account?.accountName,
      bankAccountNickname: account?.nickname,
      bankLastFourDigits: account?.lastFour,
    }),
    paypalEmail: purchase.paypalByPaypalVaultId?.email,
  };
}
