import { type ComponentType, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { RSVPConfirmationModal } from '@/components/parties/RSVPConfirmationModal';
import { PartyStage } from '@/constants/appEnums';
import { useIsFocused, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import { useViewedParty } from '@/hooks/parties/useViewedParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { setCurrentPartyData } from '@/store/slices/party';
import { type RootState, store } from '@/store/store';
import { AfterPartyDetailsPage } from './AfterPartyDetailsPage';
import { AwaitedParty } from './AwaitedParty';
import { LivePartyDetailsPage, type LivePartyProps } from './LivePartyDetailsPage';
import { RSVPDetailsPage } from './RSVPDetailsPage';

export interface PartyParams {
  partyId?: string | null;
}

const pages: Record<PartyStage, ComponentType<LivePartyProps>> = {
  [PartyStage.UPCOMING]: RSVPDetailsPage,
  [PartyStage.LIVE]: LivePartyDetailsPage,
  [PartyStage.ENDED]: AfterPartyDetailsPage,
};

/**
 * The pages on which the member buys read the stored party, so it is that of the page in front. One that is covered keeps
 * its own fresh, for the page above it, and leaves another's alone.
 */
function useKeepInStore(party: PurchasePartyRecord | undefined, isInFront: boolean): void {
  useEffect(() => {
    if (!party) return;
    const stored = store.getState().party.currentPartyData;
    if (stored === party) return;
    if (isInFront || stored?.exclusive_rate_id === party.exclusive_rate_id) {
      store.dispatch(setCurrentPartyData(party));
    }
  }, [party, isInFront]);
}

/**
 * The stage whose page shows. A payment can outlast its party: it ends on the page where it began, which also explains why it
 * was declined, and the recap waits until then.
 */
function useShownStage(stage: PartyStage | undefined, isInFront: boolean, isPaying: boolean) {
  const isDeclined = useSelector(({ declineAlert }: RootState) => !!declineAlert.alert);
  const isBusy = isPaying || isDeclined || !isInFront;
  const [shown, setShown] = useState(stage);
  const mustWait = shown !== undefined && stage === PartyStage.ENDED && isBusy;
  if (shown !== stage && !mustWait) setShown(stage);
  return shown;
}

/** One party, from the invitation over the shopping to the recap. */
export function Party() {
  const { partyId } = useRoute<'Party'>().params ?? {};
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const [isPaying, setIsPaying] = useState(false);
  const [isConfirming, openRSVPConfirmationModal, closeConfirmation] = useModal();

  const { party, isLost, waitAgain } = useViewedParty(partyId, {
    everyMs: 1000,
    // Beneath other pages nobody sees it, but a purchase still goes by it.
    isWatched: isInFront || isPaying,
    // Going back from a covered page would close the one on top. And one refused answer ends no payment.
    onFailed: () => isInFront && !isPaying && navigation.goBack(),
  });
  const stage = useShownStage(usePartyStage(party), isInFront, isPaying);
  useKeepInStore(party, isInFront);

  if (!party || stage === undefined) return <AwaitedParty isLost={!party && isLost} onRetry={waitAgain} />;
  const Page = pages[stage];
  return (
    <>
      <Page partyData={party} openRSVPConfirmationModal={openRSVPConfirmationModal} onPaying={setIsPaying} />
      <RSVPConfirmationModal
        // A join may be answered when the member is elsewhere already.
        isVisible={isConfirming && isInFront}
        party={party}
        partyStage={stage}
        done={closeConfirmation}
        onClose={closeConfirmation}
      />
    </>
  );
}
