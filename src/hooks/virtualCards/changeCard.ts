import { showAlert } from '@/api/alerts';
import { parseError } from '@/api/parseError';
import { currentSession, requireSession } from '@/api/sessionState';
import { tellFailure, tellFailureUnlessTold } from '@/api/tellFailure';
import { PaymentMethodType, VirtualCardLoadingType, ZeltoNotificationLevel } from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { setActiveVirtualCard } from '@/store/slices/virtualCards';
import { store } from '@/store/store';
import { changeOrThrow } from '../generic/change';
import { noteOneTimeCard } from '../giftCards/savedCards';
import { endAttemptAt } from '../payments/earlierMovements';
import type { VirtualCardPurchase } from './fragmentDocuments';
import { holdChangedCard, refetchCardLists, setCardStatus } from './heldCards';
import { getVirtualCardById, viewOf } from './loadCards';
import {
  UPDATE_VIRTUAL_CARD_BALANCE_MUTATION,
  UPDATE_VIRTUAL_CARD_FUNDING_SOURCE_MUTATION,
} from './mutationDocuments';
import { GET_VIRTUAL_CARD_BY_ID } from './queryDocuments';
import { refreshCard } from './refreshCard';

const { UPDATE_CARD_LIMIT, UPDATE_CARD_FUNDING_SOURCE, LOADED } = VirtualCardLoadingType;
const { DANGER, WARNING } = ZeltoNotificationLevel;

const fileName = 'useVirtualCard';
const contactSupport = 'Please contact support to resolve.';

export const limitNotUpdated = {
  level: DANGER,
  title: 'Unable to update card limit',
  message: contactSupport,
};
export const fundingNotUpdated = { title: 'Failed to update funding source', message: contactSupport };
export const sourceNeeded = {
  level: DANGER,
  title: 'Cannot deselect funding source',
  message:
    'You cannot deselect the funding source. At least one funding source must be selected for the card.',
};

/** Changes a card's limit. The old one stays, and the member hears so, when that fails. */
export async function updateVirtualCardBalance(
  virtualCardId: string | null | undefined,
  purchaseId: string | null | undefined,
  newBalance: Decimal | null | undefined,
): Promise<VirtualCardView | undefined> {
  if (!virtualCardId || !purchaseId || !Number(newBalance)) return undefined;
  const session = currentSession();
  let changed: VirtualCardPurchase | null | undefined;
  setCardStatus(UPDATE_CARD_LIMIT, virtualCardId);
  try {
    await endAttemptAt(virtualCardId);
    requireSession(session);
    await changeOrThrow({
      of: `card limit/${virtualCardId}`,
      to: Number(newBalance),
      async send({ mutate }) {
        const input = { virtualCardId, purchaseId, newBalance: Number(newBalance) };
        changed = (await mutate(UPDATE_VIRTUAL_CARD_BALANCE_MUTATION, { input }))?.updateVirtualCardBalance
          ?.virtualCard;
        return changed ? true : undefined;
      },
      async ask({ query }) {
        const data = await query(GET_VIRTUAL_CARD_BY_ID, { input: { virtualCardId } });
        changed = data?.getVirtualCard?.virtualCardById;
        return changed ? Number(viewOf(changed).virtualCard?.initialAmount) : undefined;
      },
      // What holds instead comes by `refreshCard`.
      show: () => {},
    });
    noteOneTimeCard(changed);
    // The answer may be late, and the card used or cancelled since.
    const card = (await getVirtualCardById(virtualCardId, { showNotification: false })) ?? viewOf(changed);
    requireSession(session);
    store.dispatch(setActiveVirtualCard(card.isActive ? card : null));
    setCardStatus(LOADED, virtualCardId);
    holdChangedCard(card);
    refetchCardLists();
    return card;
  } catch (error) {
    parseError(error, { loggerDetails: { fileName, functionName: 'updateVirtualCardBalance' } });
    setCardStatus(LOADED, virtualCardId);
    tellFailureUnlessTold(error, limitNotUpdated);
    void refreshCard(virtualCardId);
    return undefined;
  }
}

type FundingMethod = Pick<PaymentMethod, 'payment_method_type'> & { bank_account_id?: string | null };

/** Changes what a card charges. Something has to pay; the member hears of whatever goes wrong. */
export async function updateVirtualCardFundingSource(
  virtualCardId: string,
  purchaseId: string | null | undefined,
  offerId: string | null | undefined,
  orderAmount: Decimal | null | undefined,
  method: FundingMethod | null | undefined,
  isBalanceApplied: boolean,
): Promise<VirtualCardPurchase | undefined> {
  if (!purchaseId || !method) {
    setCardStatus(LOADED, virtualCardId);
    return undefined;
  }
  const isBank = method.payment_method_type === PaymentMethodType.BANK_ACCOUNT;
  if (!method.bank_account_id && !isBalanceApplied) {
    showAlert(sourceNeeded);
    setCardStatus(LOADED, virtualCardId);
    return undefined;
  }
  const input = {
    virtualCardId,
    purchaseId,
    offerId,
    orderAmount: orderAmount == null ? orderAmount : Number(orderAmount),
    paymentMethodFields: method.payment_method_type
      ? isBank
        ? { bank_account_id: method.bank_account_id }
        : {}
      : undefined,
    isBalanceApplied,
  };
  let card: VirtualCardPurchase | null | undefined;
  setCardStatus(UPDATE_CARD_FUNDING_SOURCE, virtualCardId);
  try {
    await changeOrThrow({
      of: `card funding/${virtualCardId}`,
      to: true,
      async send({ mutate }) {
        const data = await mutate(UPDATE_VIRTUAL_CARD_FUNDING_SOURCE_MUTATION, { input });
        card = data?.updateVirtualCardFundingSource?.virtualCard;
        return card ? true : undefined;
      },
      async ask({ query }) {
        const data = await query(GET_VIRTUAL_CARD_BY_ID, { input: { virtualCardId } });
        card = data?.getVirtualCard?.virtualCardById;
        if (!card) return undefined;
        const { bankAccountId, isVidazavuUsed } = viewOf(card);
        const hasBank = !isBank || (bankAccountId ?? null) === (method.bank_account_id ?? null);
        return hasBank && isVidazavuUsed === isBalanceApplied;
      },
      // The pages load the card anew.
      show: () => {},
    });
    noteOneTimeCard(card);
    return card ?? undefined;
  } catch (error) {
    parseError(error, {
      loggerDetails: { fileName, functionName: 'updateVirtualCardFundingSource' },
      showNotification: false,
    });
    tellFailure(error, { level: WARNING, ...fundingNotUpdated });
    return undefined;
  } finally {
    setCardStatus(LOADED, virtualCardId);
  }
}
