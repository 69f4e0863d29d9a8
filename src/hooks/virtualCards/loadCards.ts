import { withErrorOptions } from '@/api/graphql/reportFailure';
import { memberRequest } from '@/api/memberRequest';
import { type ParseErrorOptions, parseError } from '@/api/parseError';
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
import { fetchQuery } from '../generic/fetchQuery';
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

/** The member's live card; a record that says nothing when there is none. Null when the request failed: what is held stays. */
export async function getActiveVirtualCard(doThis?: string): Promise<VirtualCardView | null> {
  const [answer] = await Promise.all([
    fetchQuery(GET_ACTIVE_VIRTUAL_CARD, {}, 'no-cache', doThis),
    loadCardRates(),
  ]);
  if (!answer) return null;
  const card = viewOf(answer.getVirtualCard?.activeVirtualCard);
  store.dispatch(setActiveVirtualCard(card));
  return card;
}

/** Null when the request failed, of which the client has told, unless `reporting` says otherwise. */
export async function getVirtualCardById(
  virtualCardId: string,
  reporting: ParseErrorOptions = {},
  doThis?: string,
): Promise<VirtualCardView | null> {
  const variables = withErrorOptions({ input: { virtualCardId } }, reporting);
  const [answer] = await Promise.all([
    fetchQuery(GET_VIRTUAL_CARD_BY_ID, variables, 'no-cache', doThis),
    loadCardRates(),
  ]);
  return answer ? viewOf(answer.getVirtualCard?.virtualCardById) : null;
}

/** The merchants for whom cards are made. One that was selected before stays so. Undefined when the request failed. */
export async function getVirtualCardMerchants(): Promise<Merchant[] | undefined> {
  const answer = await fetchQuery(GET_VIRTUAL_CARD_MERCHANTS_QUERY, {}, 'no-cache');
  if (!answer) return undefined;
  const merchants = (answer.getVirtualCardMerchants?.virtualCardMerchants ?? []) as Merchant[];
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
