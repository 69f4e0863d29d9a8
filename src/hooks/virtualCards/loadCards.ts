import { withErrorOptions } from '@/api/graphql/reportFailure';
import { memberRequest } from '@/api/memberRequest';
import { type ParseErrorOptions, parseError } from '@/api/parseError';
import { tellCouldNot } from '@/api/tellFailure';
import { TransactionType } from '@/constants/appEnums';
import type { Merchant } from '@/store/records/merchants';
import type { VirtualCardView } from '@/store/records/virtualCards';
import {
  setActiveVirtualCard,
  setSelectedVirtualCardOffer,
  setVirtualCardOffers,
} from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import { getDynamicRates } from '../funding/dynamicRates';
import { loadBesideChanges } from '../generic/change';
import { askQuery, fetchQuery } from '../generic/fetchQuery';
import { type FoundCard, withSavedCard, withSavedLiveCard } from '../giftCards/savedCards';
import { mapVirtualCardPurchaseToView } from './cardView';
import type { VirtualCardPurchase } from './fragmentDocuments';
import {
  GET_ACTIVE_VIRTUAL_CARD,
  GET_VIRTUAL_CARD_BY_ID,
  GET_VIRTUAL_CARD_MERCHANTS_QUERY,
} from './queryDocuments';

const rates = () => store.getState().payment.feePercentages.VIRTUAL_CARD;

/** Without them a card would promise its offer's maximum. */
export async function loadCardRates(): Promise<void> {
  if (!rates()) await getDynamicRates(TransactionType.VIRTUAL_CARD);
}

export const viewOf = (purchase: VirtualCardPurchase | null | undefined) =>
  mapVirtualCardPurchaseToView(purchase, rates());

/**
 * With what the member has just done to it. Null when the request failed, and nothing is known but by that. Whoever asks because
 * somebody has pressed for it says in `doThis` what could not be done then.
 */
async function askCard(
  ask: () => Promise<FoundCard>,
  withSaved: (found: FoundCard, of: string, saved: unknown) => FoundCard,
  doThis?: string,
): Promise<VirtualCardView | null> {
  let failure: unknown;
  const load = () =>
    ask().catch((error) => {
      failure = error;
      return undefined;
    });
  const [card] = await Promise.all([loadBesideChanges(load, withSaved), loadCardRates()]);
  if (card !== undefined) return viewOf(card);
  if (doThis) tellCouldNot(failure, doThis);
  return null;
}

/** The member's live card; a record that says nothing when there is none. Null when the request failed: what is held stays. */
export async function getActiveVirtualCard(doThis?: string): Promise<VirtualCardView | null> {
  const ask = async () => {
    const { data } = await askQuery(GET_ACTIVE_VIRTUAL_CARD, {}, 'no-cache');
    return data?.getVirtualCard?.activeVirtualCard ?? null;
  };
  const card = await askCard(ask, withSavedLiveCard, doThis);
  if (card) store.dispatch(setActiveVirtualCard(card));
  return card;
}

/** Null when the request failed, of which the client has told, unless `reporting` says otherwise. */
export function getVirtualCardById(
  virtualCardId: string,
  reporting: ParseErrorOptions = {},
  doThis?: string,
): Promise<VirtualCardView | null> {
  const variables = withErrorOptions({ input: { virtualCardId } }, reporting);
  const ask = async () => {
    const { data } = await askQuery(GET_VIRTUAL_CARD_BY_ID, variables, 'no-cache');
    // A card that the member has opened is one: an answer without it has not told.
    return data?.getVirtualCard?.virtualCardById ?? undefined;
  };
  return askCard(ask, withSavedCard(virtualCardId), doThis);
}

/** The merchants for whom cards are made. One that was selected before stays so. Undefined when the request failed. */
export async function getVirtualCardMerchants(): Promise<Merchant[] | undefined> {
  const answer = await fetchQuery(GET_VIRTUAL_CARD_MERCHANTS_QUERY, {}, 'no-cache');
  const merchants = answer?.getVirtualCardMerchants?.virtualCardMerchants as Merchant[] | undefined;
  if (!merchants) return undefined;
  const selected = store.getState().virtualCards.selectedVirtualCardOffer?.merchantId;
  const next = merchants.find(({ merchantId }) => merchantId === selected) ?? merchants[0] ?? null;
  store.dispatch(setVirtualCardOffers(merchants));
  store.dispatch(setSelectedVirtualCardOffer(next));
  return merchants;
}

export interface CapSpending {
  spent?: number;
}

/** What the member has spent towards the cap of a card-linked offer. Rejects when that cannot be told. */
export async function getTotalUserCardLinkedOfferPurchaseAmount(
  cardLinkedOfferId: string,
  capType: string,
): Promise<CapSpending | null> {
  const [id, cap] = [cardLinkedOfferId, capType].map(encodeURIComponent);
  try {
    return await memberRequest<CapSpending>(`/user/card-linked-offer/user-spent/${id}?cap_type=${cap}`);
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'useVirtualCard',
        functionName: 'getTotalUserCardLinkedOfferPurchaseAmount',
      },
    });
    throw error;
  }
}
