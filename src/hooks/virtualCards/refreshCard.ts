import { ofSession } from '@/api/sessionState';
import { store } from '@/store/store';
import { cardInView, holdChangedCard, refetchCardLists, selectIsCardChanging } from './heldCards';
import { getVirtualCardById } from './loadCards';

/** How many readings were asked for, and which of them the card in view is from. */
const readings = ofSession(() => ({ asked: 0, held: 0 }));

/**
 * Finds out what has become of the card in view: it may have been used or have run out, or a change of it was made although its
 * answer was lost. Of two answers the one counts that was asked for last; a change that is made meanwhile is newer than both.
 */
export async function refreshCard(virtualCardId: string | null | undefined): Promise<void> {
  if (!virtualCardId || !cardInView(virtualCardId)) return;
  const own = readings();
  own.asked += 1;
  const reading = own.asked;
  const card = await getVirtualCardById(virtualCardId, { showNotification: false });
  const held = cardInView(virtualCardId);
  if (!card || !held || reading < own.held || selectIsCardChanging(store.getState())) return;
  own.held = reading;
  holdChangedCard(card);
  if (held.isActive && !card.isActive) refetchCardLists();
}
