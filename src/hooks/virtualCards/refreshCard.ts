import { store } from '@/store/store';
import { newestAnswer } from '../generic/newestAnswer';
import { forgetSavedCard } from '../giftCards/savedCards';
import { cardInView, holdChangedCard, isCardChanging, refetchCardLists } from './heldCards';
import { getVirtualCardById } from './loadCards';

const ask = newestAnswer();

/**
 * Finds out what has become of the card in view: it may have been used or have run out, or a change of it was made although its
 * answer was lost. Of two answers the one counts that was asked for last; a change that is made meanwhile is newer than both.
 */
export async function refreshCard(virtualCardId: string | null | undefined): Promise<void> {
  if (!virtualCardId || !cardInView(virtualCardId)) return;
  const isNewest = ask();
  const card = await getVirtualCardById(virtualCardId, { showNotification: false });
  const held = cardInView(virtualCardId);
  if (!card || !held || isCardChanging(store.getState(), virtualCardId) || !isNewest()) return;
  holdChangedCard(card);
  if (!held.isActive || card.isActive) return;
  forgetSavedCard(virtualCardId);
  refetchCardLists();
}
