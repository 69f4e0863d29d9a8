import type { GiftCardAnswer, HeldGiftCard } from '@zelto/backend-constants/giftCardAnswer';
import { besideChanges, isJustSaved, justSaved, noteHeld } from '../generic/change';
import type { VirtualCardPurchase } from '../virtualCards/fragmentDocuments';
import type { GiftCard } from './purchaseDocuments';
import { type CardPurchase, GiftCardStatus } from './zeltoCards';

/** A card that the member has just bought or changed, as the backend has answered it. */
interface SavedCard {
  /** Its row in the lists: the one where it belongs by now may not name it yet. */
  row?: CardPurchase;
  giftCard?: Partial<CardPurchase['giftCardByPurchasedGiftCardId']>;
  oneTimeCard?: VirtualCardPurchase;
}

/** With what was noted of it just before: a card that was bought and used at once is in no list yet. */
const note = (cardId: string, card: SavedCard): void =>
  noteHeld(`card/${cardId}`, { ...(justSaved(`card/${cardId}`) as SavedCard | undefined), ...card });

export const isCardJustSaved = (cardId: string): boolean => isJustSaved(`card/${cardId}`);

export const noteGiftCard = (cardId: string, giftCard: SavedCard['giftCard']): void =>
  note(cardId, { giftCard });

/** A gift card that goes over to the other list. What has changed of it was noted before. */
export function noteListedCard(row: CardPurchase): void {
  const { giftCardId } = row.giftCardByPurchasedGiftCardId ?? {};
  if (giftCardId) note(giftCardId, { row });
}

/** One that was just bought, at this shop. */
export function noteBoughtCard(
  { giftCardId, purchaseValue, merchantByOfferingMerchantId: shop, ...card }: GiftCard,
  { merchantId, offerId }: { merchantId: string; offerId: string },
): void {
  const { purchaseId, transactionDate } = card.userPurchaseByPurchasedGiftCardId ?? {};
  if (!purchaseId || !transactionDate || !shop?.name) return;
  const bought = {
    __typename: 'GiftCard',
    giftCardId,
    status: GiftCardStatus.ACTIVE,
    currentValue: purchaseValue,
  };
  const row = {
    __typename: 'UserPurchase',
    purchaseId,
    transactionDate,
    type: 'GIFT_CARD',
    giftCardByPurchasedGiftCardId: bought,
    virtualCardByVirtualCardId: null,
    refundByPurchaseId: null,
    offerByPurchaseOfferId: {
      ...unknown,
      ...card.offerByOfferId,
      __typename: 'Offer',
      offerId,
      merchantByOfferingMerchantId: {
        ...unknown,
        ...shop,
        name: shop.name,
        __typename: 'Merchant',
        merchantId,
      },
    },
  };
  note(giftCardId, { row });
}

/** What its purchase does not tell of the shop comes with the lists. */
const unknown = {
  externalOfferStoreId: null,
  barcodeType: null,
  balanceCheckSteps: null,
  balanceCheckPhoneNumber: null,
  balanceCheckUrl: null,
};

/** It has changed by itself since: only the answers tell how it is. */
export const forgetSavedCard = (cardId: string): void => noteHeld(`card/${cardId}`, {});

export function noteOneTimeCard(purchase: VirtualCardPurchase | null | undefined): void {
  const cardId = purchase?.virtualCardByVirtualCardId?.virtualCardId;
  if (!purchase || !cardId) return;
  const { offerByPurchaseOfferId: offer } = purchase;
  const merchant = offer?.merchantByOfferingMerchantId;
  const row = {
    ...purchase,
    giftCardByPurchasedGiftCardId: null,
    offerByPurchaseOfferId: offer && {
      ...unknown,
      ...offer,
      merchantByOfferingMerchantId: merchant ? { ...unknown, ...merchant } : null,
    },
  };
  note(cardId, { row, oneTimeCard: purchase });
}

interface Row {
  giftCardByPurchasedGiftCardId?: { giftCardId: string; status: string | null } | null;
  virtualCardByVirtualCardId?: { virtualCardId: string; status: string | null } | null;
}

const cardOf = (row: Row) => {
  const { giftCardByPurchasedGiftCardId: giftCard, virtualCardByVirtualCardId: oneTimeCard } = row;
  return {
    id: giftCard?.giftCardId ?? oneTimeCard?.virtualCardId,
    status: giftCard?.status ?? oneTimeCard?.status,
  };
};

const isActive = (row: Row) => cardOf(row).status === GiftCardStatus.ACTIVE;

/** Undefined when it could not be asked for, null when there is none. */
export type FoundCard = VirtualCardPurchase | null | undefined;

const oneTimeCardIn = (of: string, saved: unknown): FoundCard =>
  of.startsWith('card/') ? (saved as SavedCard).oneTimeCard : null;

/** One that is over by now has been charged by a shop, or has run out, since the member changed it. */
export const withSavedCard = (cardId: string) => (found: FoundCard, of: string, saved: unknown) =>
  of === `card/${cardId}` && (!found || isActive(found)) ? (oneTimeCardIn(of, saved) ?? found) : found;

/** There is one live card at most. */
export function withSavedLiveCard(found: FoundCard, of: string, saved: unknown): FoundCard {
  const card = oneTimeCardIn(of, saved);
  // Those for the phone's wallet are noted too.
  if (card?.type !== 'VIRTUAL_CARD' || (found && cardOf(found).id !== cardOf(card).id)) return found;
  return isActive(card) ? card : null;
}

/** With the balance and the status that were saved last: what the member spends next comes off these. */
export const withSavedGiftCard = (cardId: string) => (answer: GiftCardAnswer, of: string, saved: unknown) =>
  of === `card/${cardId}` && answer.giftCardDetailsById
    ? {
        ...answer,
        giftCardDetailsById: {
          ...answer.giftCardDetailsById,
          ...(saved as SavedCard).giftCard,
        } as HeldGiftCard,
      }
    : answer;

/** The row as it is by now. */
function withSaved(row: CardPurchase, { giftCard, oneTimeCard }: SavedCard): CardPurchase {
  const { giftCardByPurchasedGiftCardId: held, virtualCardByVirtualCardId: heldOneTimeCard } = row;
  const changed = isActive(row) ? oneTimeCard?.virtualCardByVirtualCardId : null;
  return {
    ...row,
    giftCardByPurchasedGiftCardId: held && { ...held, ...giftCard },
    virtualCardByVirtualCardId: changed ?? heldOneTimeCard,
  };
}

interface Page {
  offset?: number | null;
  type?: string | null;
}

/** A list of cards with this one where it belongs by now. */
function listWith(
  rows: readonly CardPurchase[],
  isActiveList: boolean,
  { offset, type }: Page,
  cardId: string,
  saved: SavedCard,
): CardPurchase[] {
  const listed = rows.find((row) => cardOf(row).id === cardId);
  const known = listed ?? saved.row;
  const card = known && withSaved(known, saved);
  const belongsHere = !!card && isActive(card) === isActiveList;
  // Without its row the other list cannot name it either.
  if (listed && !belongsHere && saved.row) return rows.filter((row) => row !== listed);
  if (listed && card) return rows.map((row) => (row === listed ? card : row));
  if (!belongsHere || offset || card.type !== type) return [...rows];
  // The newest stands first.
  const place = rows.findIndex((row) => String(row.transactionDate) < String(card.transactionDate));
  return place < 0 ? [...rows, card] : [...rows.slice(0, place), card, ...rows.slice(place)];
}

type Lists = Partial<Record<'getActiveZeltoCards' | 'getInactiveZeltoCards', CardPurchase[] | null>>;

/** For the queries of both lists. */
export const besideSavedCards = besideChanges((lists: Lists, of, saved, page: Page) => {
  const [kind, cardId = '', ...rest] = of.split('/');
  if (kind !== 'card' || rest.length > 0) return lists;
  const withCard = (rows: CardPurchase[] | null | undefined, isActiveList: boolean) =>
    rows && listWith(rows, isActiveList, page, cardId, saved as SavedCard);
  const { getActiveZeltoCards: active, getInactiveZeltoCards: inactive } = lists;
  return {
    ...lists,
    ...(active && { getActiveZeltoCards: withCard(active, true) }),
    ...(inactive && { getInactiveZeltoCards: withCard(inactive, false) }),
  };
});
