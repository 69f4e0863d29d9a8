/*
 * Opens one card from the route's params, or shows a notice when a review type is given or the
 * account is halted. A card that came along is shown at once, and one known by its id is loaded
 * first. The page keeps its own copy and also puts it in the store as the card in view, which the
 * pages that change it work on. On return, that place is claimed back if another card has taken
 * it.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { TrustStatus, VirtualCardReviewType } from '@/constants/appEnums';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import type { CardDetails } from '@/hooks/virtualCards/cardRoutes';
import { cardInView, holdCard, setOrderAside } from '@/hooks/virtualCards/heldCards';
import { getVirtualCardById } from '@/hooks/virtualCards/loadCards';
import { openedCard } from '@/hooks/virtualCards/openedCard';
import { refreshCard } from '@/hooks/virtualCards/refreshCard';
import type { VirtualCardView } from '@/store/records/virtualCards';
import type { RootState } from '@/store/store';
import { CardPage } from './CardPage';
import { ReviewNoticePage } from './ReviewNoticePage';

export type VirtualCardTransactionParams = CardDetails;

const { IN_REVIEW, LOCKED_ACCOUNT } = VirtualCardReviewType;

/** Members whose account is halted see no card, whatever leads them here. */
const halts: Partial<Record<TrustStatus, VirtualCardReviewType>> = {
  [TrustStatus.REVIEW]: IN_REVIEW,
  [TrustStatus.LOCKED]: LOCKED_ACCOUNT,
  [TrustStatus.FAIL]: LOCKED_ACCOUNT,
};

/** One card, or why there is none. */
export function VirtualCardTransaction() {
  const { virtualCard, virtualCardId, ...notice } = useRoute<'VirtualCardTransaction'>().params ?? {};
  const trustStatus = useSelector(({ user }: RootState) => user.user.trustStatus);
  // A type given by the route wins over the one from the trust status. A status that is not in
  // `halts` gives undefined and lets the card through.
  const reviewType = notice.reviewType ?? halts[trustStatus as TrustStatus];
  if (reviewType) return <ReviewNoticePage {...notice} reviewType={reviewType} />;
  const { given, id } = openedCard({ virtualCard, virtualCardId });
  // The key makes React start afresh for another id. Without it, the state and the mount effects
  // would keep the earlier card.
  return <OneCard key={id} id={id} given={given} />;
}

function OneCard({ id, given }: { id: string | null; given: VirtualCardView | null }) {
  // The store has room for one selected card, which may belong to another page. It is therefore
  // shown only if its `purchaseId` equals that of the own copy.
  const held = useSelector(({ virtualCards }: RootState) => virtualCards.selectedVirtualCardPurchase);
  const [own, setOwn] = useState(given);
  const [isMissing, setIsMissing] = useState(false);

  async function load(): Promise<void> {
    if (!id) return;
    // Clears the failure first, so a retry shows the loader again.
    setIsMissing(false);
    const card = await getVirtualCardById(id);
    if (card) setOwn(card);
    else setIsMissing(true);
  }
  useCloseIf(!id);
  // Loads once on mounting, and not at all if the card was handed over.
  useEffect(() => {
    if (!own) void load();
  }, []);
  useEffect(() => setOrderAside(), []);
  // Whichever road led here: the pages that change a card go by the one in view.
  useEffect(() => {
    if (own) holdCard(own);
  }, [own]);
  useOnReturn(() => {
    // Nothing is done while the card is still loading or still in view. Otherwise it is held first
    // and then refreshed, as it may have changed meanwhile.
    if (!own || cardInView(id)) return;
    // Another card's page lay over this one.
    holdCard(own);
    void refreshCard(id);
  });

  // It may have been changed on another page since.
  const card = held && held.purchaseId === own?.purchaseId ? held : own;
  if (card) return <CardPage card={card} />;
  return (
    <PlainPage>
      {isMissing ? (
        <NotLoaded onRetry={() => void load()} />
      ) : (
        <Loader text="Fetching card details" onRetry={() => void load()} />
      )}
    </PlainPage>
  );
}
