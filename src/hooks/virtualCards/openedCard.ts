import type { VirtualCardView } from '@/store/records/virtualCards';

interface Opened {
  virtualCard?: VirtualCardView | null;
  /** The pending actions hand on a card under the name of its id. */
  virtualCardId?: VirtualCardView | string | null;
}

/** The one-time card that a page is opened with: as the opener knew it, or by its id alone. */
export function openedCard({ virtualCard, virtualCardId }: Opened) {
  const given = virtualCard ?? (typeof virtualCardId === 'object' ? virtualCardId : null);
  const id = given?.virtualCard?.virtualCardId ?? (typeof virtualCardId === 'string' ? virtualCardId : null);
  return { given, id };
}
