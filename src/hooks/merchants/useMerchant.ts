import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isRefusal } from '@/api/isRefusal';
import { ofSession } from '@/api/sessionState';
import { NavigationService } from '@/navigation/NavigationService';
import type { Merchant } from '@/store/records/merchants';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { store } from '@/store/store';
import { askedTogether } from '../generic/askedTogether';
import { askQuery, fetchQuery } from '../generic/fetchQuery';
import { useRunning } from '../generic/useRunning';
import {
  GET_MERCHANT_TRANSACTION_ACTIVITIES,
  GET_MERCHANT_TRANSACTION_STATS,
} from '../wallet/purchaseHistoryDocuments';
import { MERCHANT_BY_MERCHANT_ID, PARTY_MERCHANT_BY_MERCHANT_ID } from './merchantDocuments';
import { getMerchantsAndOffersRSBatched } from './rateBatches';
import { useThrottled } from './useThrottled';

/** Null when the backend has no such merchant for the member, undefined when its answer got lost. */
async function askForMerchant<
  Data extends { merchantByMerchantId?: object | null },
  Variables extends OperationVariables,
>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<Data['merchantByMerchantId'] | null | undefined> {
  try {
    const { data } = await askQuery(query, variables);
    return data?.merchantByMerchantId ?? null;
  } catch (error) {
    return isRefusal(error) ? null : undefined;
  }
}

/** Asks the backend anew. Nothing when it does not know the merchant or did not answer. */
export async function getMerchantByMerchantId(
  merchantId?: string | null,
): Promise<Merchant | null | undefined> {
  if (!merchantId) return null;
  return askForMerchant(MERCHANT_BY_MERCHANT_ID, { merchantId });
}

/** With the offers that one vendor sells for a party. Fixed card values may each have an offer of their own. */
const getPartyMerchant = askedTogether(
  async (merchantId: string, vendorId: string, denominationsType: string) => {
    const first = denominationsType === 'FIXED' ? 20 : 1;
    const variables = { merchantId, vendorId, denominationsType, first };
    return askForMerchant(PARTY_MERCHANT_BY_MERCHANT_ID, variables);
  },
);

/** Counts the choices of a merchant in the whole app. Only the last one may still change anything. */
const choices = ofSession(() => ({ made: 0 }));

/** Answers whether its page opens. */
function select(merchant?: Merchant | null, navigate = true, isChallengeMerchant = false): boolean {
  choices().made += 1;
  store.dispatch(setGiftCardMerchant(merchant ?? {}));
  if (!merchant?.merchantId || !navigate) return false;
  void NavigationService.navigate('MerchantDetails', { merchantData: merchant, isChallengeMerchant });
  return true;
}

function selectForParty(
  merchant?: Merchant | null,
  navigate = true,
  partyId?: string | null,
  vendorId?: string | null,
): void {
  choices().made += 1;
  store.dispatch(setGiftCardMerchant(merchant ?? {}));
  if (!merchant?.merchantId || !navigate) return;
  void NavigationService.navigate('PurchasePartyGiftCard', { partyId, vendorId });
}

/**
 * Opens the page of a choice, and asks whether its answer still concerns anybody: it would close what the member has opened over
 * the page, or open that again after they have left it, perhaps to the page of another merchant.
 */
async function choose(openPage?: () => Promise<void>): Promise<() => boolean> {
  const own = choices();
  own.made += 1;
  const choice = own.made;
  await openPage?.();
  const page = NavigationService.keyInFront();
  return () =>
    own === choices() && choice === own.made && (!openPage || NavigationService.keyInFront() === page);
}

/**
 * The page opens at once and is given the merchant when it has come. Once the member has left the page, or chosen
 * another merchant, the answer only goes to the caller.
 */
async function fetchAndSelect(merchantId: string, navigate = true): Promise<Merchant | null | undefined> {
  const openPage = () => {
    store.dispatch(setGiftCardMerchant({ merchantId }));
    return NavigationService.openOver('MerchantDetails', { merchantId, isLoading: true });
  };
  const isAwaited = await choose(navigate ? openPage : undefined);
  void getMerchantsAndOffersRSBatched([merchantId]);
  const merchant = await getMerchantByMerchantId(merchantId);
  if (!isAwaited()) return merchant;
  if (merchant) select(merchant, navigate);
  else void NavigationService.navigate('MerchantDetails', { merchantId, merchantData: null });
  return merchant;
}

async function fetchAndSelectForParty(
  merchantId: string,
  vendorId: string,
  partyId: string,
  denominationsType: string,
  navigate = true,
): Promise<Merchant | null | undefined> {
  const openPage = () => {
    store.dispatch(setGiftCardMerchant({ merchantId }));
    return NavigationService.navigate('PurchasePartyGiftCard', { partyId, vendorId });
  };
  const isAwaited = await choose(navigate ? openPage : undefined);
  const merchant = await getPartyMerchant(merchantId, vendorId, denominationsType);
  if (merchant && isAwaited()) selectForParty(merchant, navigate, partyId, vendorId);
  return merchant;
}

async function getStats(merchantId: string) {
  const answer = await fetchQuery(GET_MERCHANT_TRANSACTION_STATS, { input: { merchantId } });
  return answer?.getMerchantTransactionStats?.merchantTransactionStats ?? undefined;
}

async function getActivities(merchantId: string, limit: number) {
  const answer = await fetchQuery(GET_MERCHANT_TRANSACTION_ACTIVITIES, { input: { merchantId, limit } });
  return answer?.getMerchantTransactionActivities?.merchantTransactionActivities ?? undefined;
}

/** Loads merchants, and chooses one to buy from: its page opens, and purchases read it from the store. */
export function useMerchant() {
  const [loadingMerchantTransactionStats, runStats] = useRunning();
  const [loadingMerchantTransactionActivities, runActivities] = useRunning();

  return {
    getMerchantByMerchantId,
    /** What this member has spent and earned there. */
    getMerchantTransactionStats: (merchantId: string) => runStats(() => getStats(merchantId)),
    /** This member's latest purchases there. */
    getMerchantTransactionActivities: (merchantId: string, limit: number) =>
      runActivities(() => getActivities(merchantId, limit)),
    loadingMerchantTransactionStats,
    loadingMerchantTransactionActivities,
    selectMerchant: useThrottled(select, 'MerchantDetails', (...[, opens = true]) => opens),
    selectMerchantForParty: useThrottled(
      selectForParty,
      'PurchasePartyGiftCard',
      (...[, opens = true]) => opens,
    ),
    fetchAndSelectMerchantByMerchantId: useThrottled(
      fetchAndSelect,
      'MerchantDetails',
      (...[, opens = true]) => opens,
    ),
    fetchAndSelectMerchantByMerchantIdForParty: useThrottled(
      fetchAndSelectForParty,
      'PurchasePartyGiftCard',
      (...[, , , , opens = true]) => opens,
    ),
  };
}

/**
 * Before a page sells its own merchant's card: since it opened, a message or a link may have chosen another one, or may
 * be about to.
 */
export function chooseForPurchase(merchant: Pick<Merchant, 'merchantId' | 'name' | 'logoUrl'>): void {
  const chosen = store.getState().giftCard.selectedGiftCardMerchant;
  select(chosen.merchantId === merchant.merchantId && chosen.name ? chosen : merchant, false);
}

/** The same for a purchase that a link opens, which names nothing but the merchant. */
export async function chooseLinkedShop(merchantId: string): Promise<void> {
  chooseForPurchase({ merchantId, name: '', logoUrl: null });
  const isAwaited = await choose();
  const merchant = await getMerchantByMerchantId(merchantId);
  if (merchant && isAwaited()) select(merchant, false);
}
