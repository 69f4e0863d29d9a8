import type { ApolloClient, Reference } from '@apollo/client';
import type { ResultOf, VariablesOf } from '@/api/graphql/graphql';
import { VirtualCardStatus } from '@/constants/appEnums';
import type { UPDATE_GIFT_CARD_DETAILS, ZELTO_CARD_LIMITED_DETAILS_FRAGMENT } from './cardDocuments';

/** What the app reads from the status of a held gift card. Everything but "ACTIVE" is over. */
export const GiftCardStatus = {
  ACTIVE: 'ACTIVE',
  /** The member marked it as spent, and may take that back. */
  ARCHIVED: 'ARCHIVED',
  NOT_ACTIVE: 'NOT ACTIVE',
  USED: 'USED',
  RESTRICTED: 'RESTRICTED',
  DISPUTED: 'DISPUTED',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
} as const;

const endings: Record<string, string | undefined> = {
  [GiftCardStatus.CANCELLED]: 'This card has been cancelled and can no longer be used.',
  [GiftCardStatus.EXPIRED]: 'This card has expired.',
  [GiftCardStatus.DISPUTED]: 'This card can’t be used: its payment is disputed.',
};

/** A card whose money went back is worth nothing, whatever its own status says. */
export function endOfGiftCard(status?: string | null, purchaseStatus?: string | null) {
  const isRefunded = purchaseStatus === 'REFUNDED';
  return {
    /** Its code must not be shown to a cashier any more. */
    isVoid: isRefunded || status === GiftCardStatus.CANCELLED,
    notice: isRefunded
      ? 'This card has been refunded and can no longer be used.'
      : status && status !== GiftCardStatus.ACTIVE
        ? (endings[status] ?? 'This card has been marked as spent.')
        : undefined,
  };
}

export type CardPurchase = ResultOf<typeof ZELTO_CARD_LIMITED_DETAILS_FRAGMENT>;
export type UpdateGiftCardDetailsInput = VariablesOf<typeof UPDATE_GIFT_CARD_DETAILS>['input'];

const withAmount: unknown[] = [
  VirtualCardStatus.ACTIVE,
  VirtualCardStatus.CANCELLED,
  VirtualCardStatus.EXPIRED,
];

/** One bought card: a gift card, or a one-time card. */
export function mapZeltoCard(purchase: CardPurchase) {
  const giftCard = purchase.giftCardByPurchasedGiftCardId;
  const virtualCard = purchase.virtualCardByVirtualCardId;
  const isGiftCard = purchase.type === 'GIFT_CARD';
  const status = giftCard?.status ?? virtualCard?.status;
  const amountLeft = withAmount.includes(virtualCard?.status) ? virtualCard?.initialAmount : undefined;
  return {
    purchaseId: purchase.purchaseId,
    type: purchase.type,
    isActive: status === GiftCardStatus.ACTIVE,
    transactionDate: purchase.transactionDate,
    cardId: giftCard?.giftCardId ?? virtualCard?.virtualCardId,
    status,
    balance: isGiftCard ? giftCard?.currentValue : amountLeft,
    offer: purchase.offerByPurchaseOfferId,
    merchant: purchase.offerByPurchaseOfferId?.merchantByOfferingMerchantId,
    isRefunded: (isGiftCard ? purchase.refundByPurchaseId?.status : virtualCard?.status) === 'REFUNDED',
  };
}

export type ZeltoCardItem = ReturnType<typeof mapZeltoCard>;

export const mapZeltoCards = (purchases?: readonly CardPurchase[] | null) => purchases?.map(mapZeltoCard);

/** A card as its list or its own page knows it. */
export interface ChangedCard {
  purchaseId?: string | null;
  /** Before the change. */
  status?: string | null;
}

export type RemoveZeltoCard = (card: ChangedCard, newStatus: string) => void;

/** A list that still named the card would show it again as soon as the other one brings its record back. */
const withoutGone = (
  rows: readonly Reference[] | null,
  { canRead }: { canRead: (row: Reference) => boolean },
) => rows?.filter(canRead) ?? null;

/** Takes a card whose status has changed out of the held lists where it no longer belongs. */
export const deleteGCFromList =
  (
    held: readonly CardPurchase[] | null | undefined,
    { cache }: Pick<ApolloClient, 'cache'>,
    refetchOtherList: () => void,
  ): RemoveZeltoCard =>
  ({ purchaseId, status }, newStatus) => {
    const isHeld = held?.some((purchase) => purchase.purchaseId === purchaseId);
    if (!isHeld || (status === GiftCardStatus.ACTIVE) === (newStatus === GiftCardStatus.ACTIVE)) return;
    const id = cache.identify({ __typename: 'UserPurchase', purchaseId });
    if (id) {
      cache.evict({ id });
      cache.modify({ fields: { getActiveZeltoCards: withoutGone, getInactiveZeltoCards: withoutGone } });
      cache.gc();
    }
    refetchOtherList();
  };

type Refetch = () => Promise<unknown>;

/**
 * Marks a card as spent, or takes that back. Refetching alone would leave a card that stands further down than the first
 * page in its old list, so the list's remover takes it out.
 */
export async function archiveGlobal(
  card: ChangedCard,
  update: (input: Pick<UpdateGiftCardDetailsInput, 'method'>) => Promise<string | false | null | undefined>,
  removeFromList: RemoveZeltoCard,
  refetchActive: Refetch,
  refetchInactive: Refetch,
): Promise<void> {
  const newStatus = await update({
    method: card.status === GiftCardStatus.ARCHIVED ? 'ACTIVATE' : 'ARCHIVE',
  });
  if (!newStatus) return;
  removeFromList(card, newStatus);
  // The client reports a failed list; the other one is asked all the same.
  await refetchActive().catch(() => {});
  await refetchInactive().catch(() => {});
}
