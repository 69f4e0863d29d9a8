import graphqlClient from '@/api/graphql/client';
import type { VariablesOf } from '@/api/graphql/graphql';
import { parseError } from '@/api/parseError';
import { tellCouldNot } from '@/api/tellFailure';
import { VirtualCardLoadingType } from '@/constants/appEnums';
import { ClientError } from '@/errors';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import type { Merchant } from '@/store/records/merchants';
import type { PostPrivacy } from '@/store/records/social';
import type { VirtualCardView } from '@/store/records/virtualCards';
import {
  setActiveVirtualCard,
  setSelectedVirtualCardPurchase,
  setVirtualCardPostPrivacy,
} from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import type { IsOwn } from '../app/closePages';
import { isValidBackup } from '../funding/findProblems';
import { noteOneTimeCard } from '../giftCards/savedCards';
import { pay } from '../payments/pay';
import { type MovementContext, requireOutcome } from '../payments/sendMovement';
import { privacyToSend } from '../social/usePurchasePrivacy';
import { canFundCard } from './cardFunding';
import { cardNameOf } from './cardOffer';
import { cardInView, heldBanks, holdCard, refetchCardLists, setCardStatus } from './heldCards';
import { viewOf } from './loadCards';
import { CANCEL_VIRTUAL_CARD_MUTATION, PURCHASE_VIRTUAL_CARD_MUTATION } from './mutationDocuments';
import { refreshCard } from './refreshCard';

const { CREATE_CARD, CANCEL_CARD, LOADED } = VirtualCardLoadingType;

export interface CardOrder {
  offerId: string;
  merchantName?: string | null;
  /** Dollars, as typed. */
  orderAmount: Decimal;
  /** The bank account that pays what the balance does not. */
  source: PaymentMethod | null;
  vidazavuAmount?: Decimal | null;
  postPrivacy?: PostPrivacy | null;
  /** The live card whose place the new one takes. */
  replacedCardId?: string | null;
  /** On which it is ordered. */
  pages?: IsOwn;
}

export type OrderedCard =
  | { success: true; virtualCard: VirtualCardView; error?: undefined }
  | { success: false; virtualCard?: null; revealToken?: null; error?: unknown };

type ServerInput = VariablesOf<typeof PURCHASE_VIRTUAL_CARD_MUTATION>['input'];
/** What every payment carries and this mutation does not take. The proof of the PIN opens the card's details later. */
type OrderInput = ServerInput & { BTDeviceData?: string | null; token: string };

/** The card that was to be replaced could not be ended, and stays. */
class OldCardStays extends ClientError {
  constructor() {
    super('The old card could not be cancelled.');
  }
}

/** There are never two: without the end of the old card, no other is made. */
async function endReplacedCard(virtualCardId: string): Promise<void> {
  if (!(await cancelVirtualCard({ virtualCardId }))) throw new OldCardStays();
  setCardStatus(CREATE_CARD);
}

/** Makes a card. Go by the answer, not by the loading status: that says how far the last one came. */
export async function purchaseVirtualCard(order: CardOrder, token?: string | null): Promise<OrderedCard> {
  const { offerId, merchantName, source, postPrivacy, replacedCardId, pages } = order;
  const orderAmount = Number(order.orderAmount);
  const vidazavuAmount = order.vidazavuAmount ? Number(order.vidazavuAmount) : order.vidazavuAmount;
  setCardStatus(CREATE_CARD);
  store.dispatch(setActiveVirtualCard(null));
  try {
    const { data } = await pay(
      'purchaseVirtualCard',
      {
        source,
        sheet: { merchant: { name: merchantName ?? '' }, value: orderAmount },
        input: {
          seatId: String(store.getState().accountSeats.selectedSeat.seatId),
          offerId,
          orderAmount,
          vidazavuAmount: vidazavuAmount as number | null | undefined,
          postPrivacy: privacyToSend(postPrivacy),
        },
        send: ({ BTDeviceData: _device, token: _proof, ...input }: OrderInput, context: MovementContext) =>
          graphqlClient.mutate({ mutation: PURCHASE_VIRTUAL_CARD_MUTATION, variables: { input }, context }),
        replaces: replacedCardId
          ? { id: replacedCardId, end: () => endReplacedCard(replacedCardId) }
          : undefined,
        pages,
      },
      token,
    );
    const made = requireOutcome(data?.purchaseVirtualCard?.virtualCard);
    noteOneTimeCard(made);
    const virtualCard = viewOf(made);
    const virtualCardId = virtualCard.virtualCard?.virtualCardId;
    if (virtualCardId && postPrivacy)
      store.dispatch(setVirtualCardPostPrivacy({ virtualCardId, postPrivacy }));
    store.dispatch(setActiveVirtualCard(virtualCard));
    holdCard(virtualCard);
    refetchCardLists();
    return { success: true, virtualCard };
  } catch (error) {
    // What the member should know of it, the client has said.
    parseError(error, {
      loggerDetails: { fileName: 'useVirtualCard', functionName: 'purchaseVirtualCard' },
      showNotification: false,
    });
    // It may have been made all the same. The history does not hold it before it is used, so the member looks for it there.
    refetchCardLists();
    return { success: false, error, virtualCard: null, revealToken: null };
  }
}

/** Ends a card that was not used. Nothing comes back unless it is over for certain. */
export async function cancelVirtualCard({
  virtualCardId,
}: {
  virtualCardId: string;
}): Promise<VirtualCardView | undefined> {
  setCardStatus(CANCEL_CARD, virtualCardId);
  try {
    const { data } = await graphqlClient.mutate({
      mutation: CANCEL_VIRTUAL_CARD_MUTATION,
      variables: { input: { virtualCardId } },
    });
    const cancelled = requireOutcome(data?.cancelVirtualCard?.virtualCard);
    noteOneTimeCard(cancelled);
    const card = viewOf(cancelled);
    if (cardInView(virtualCardId)) store.dispatch(setSelectedVirtualCardPurchase(card));
    store.dispatch(setActiveVirtualCard(null));
    refetchCardLists();
    setCardStatus(LOADED, virtualCardId);
    return card;
  } catch (error) {
    parseError(error, {
      loggerDetails: { fileName: 'useVirtualCards', functionName: 'cancelVirtualCard' },
      showNotification: false,
    });
    tellCouldNot(error, 'cancel the card');
    setCardStatus(LOADED, virtualCardId);
    void refreshCard(virtualCardId);
    return undefined;
  }
}

export interface Replacement {
  virtualCardId?: string | null;
  spendLimit: Decimal;
  virtualCardMerchantOffer: Pick<Merchant, 'name' | 'offerByActiveOffer'> | null;
  source: PaymentMethod | null;
  applyBalance: boolean;
  availableBalance: number;
  postPrivacy?: PostPrivacy;
  pages?: IsOwn;
}

/** Dollars that a new card may be charged: a balance that pays first also sets its limit. */
export const replacedLimit = ({
  spendLimit,
  applyBalance,
  availableBalance,
}: Pick<Replacement, 'spendLimit' | 'applyBalance' | 'availableBalance'>) =>
  applyBalance ? Math.min(availableBalance, Number(spendLimit)) : Number(spendLimit);

/** Whether a card that this bank is to fund can be ordered at all, as far as is known. */
function canBeFundedBy(source: PaymentMethod | null): boolean {
  const { backupPaymentMethod } = store.getState().payment.preferredPaymentMethods;
  const isBacked = !source?.backupPaymentMethodRequired || isValidBackup(backupPaymentMethod);
  return canFundCard(source, heldBanks()) && isBacked;
}

/** A new card in place of the old one, which stays until the new one can be ordered. */
export async function recreateVirtualCard(wanted: Replacement, token?: string | null): Promise<OrderedCard> {
  const { virtualCardMerchantOffer: merchant, source, applyBalance, availableBalance } = wanted;
  const orderAmount = replacedLimit(wanted);
  const offerId = merchant?.offerByActiveOffer?.offerId;
  if (!orderAmount || !offerId || !canBeFundedBy(source)) return { success: false };
  const ordered = await purchaseVirtualCard(
    {
      offerId,
      merchantName: cardNameOf(merchant),
      orderAmount,
      source,
      vidazavuAmount: applyBalance ? Math.min(availableBalance, orderAmount) : 0,
      postPrivacy: wanted.postPrivacy,
      replacedCardId: wanted.virtualCardId,
      pages: wanted.pages,
    },
    token,
  );
  return ordered.error instanceof OldCardStays ? { success: false } : ordered;
}
