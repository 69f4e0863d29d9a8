import { VirtualCardLoadingType } from '@/constants/appEnums';
import { store } from '@/store/store';
import { holdChangedCard, refetchCardLists } from './heldCards';
import { getVirtualCardById } from './loadCards';

const { UPDATE_CARD_LIMIT, CANCEL_CARD } = VirtualCardLoadingType;

/**
 * Finds out what has become of the card in view: it may have been used or have run out, or a change of it was made although its
 * answer was lost. A change that is made meanwhile is newer than what comes back.
 */
export async function refreshCard(virtualCardId: string | null | undefined): Promise<void> {
  const { selectedVirtualCardPurchase: held } = store.getState().virtualCards;
  if (!virtualCardId || held?.virtualCard?.virtualCardId !== virtualCardId) return;
  const card = await getVirtualCardById(virtualCardId, { showNotification: false });
  const { selectedVirtualCardPurchase, virtualCardLoadingStatus } = store.getState().virtualCards;
  const isChanging =
    virtualCardLoadingStatus === UPDATE_CARD_LIMIT || virtualCardLoadingStatus === CANCEL_CARD;
  if (!card || isChanging || selectedVirtualCardPurchase !== held) return;
  holdChangedCard(card);
  if (held.isActive && !card.isActive) refetchCardLists();
}
