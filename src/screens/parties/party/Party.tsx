import { useEffect, useState } from 'react';
import { DarkPage } from '@/components/page/DarkPage';
import { Loader } from '@/components/panels/Loader';
import { RSVPConfirmationModal } from '@/components/parties/RSVPConfirmationModal';
import { PartyStage } from '@/constants/appEnums';
import { useIsFocused, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import { useViewedParty } from '@/hooks/parties/useViewedParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { setCurrentPartyData } from '@/store/slices/party';
import { store } from '@/store/store';
import { AfterPartyDetailsPage } from './AfterPartyDetailsPage';
import { LivePartyDetailsPage } from './LivePartyDetailsPage';
import { RSVPDetailsPage } from './RSVPDetailsPage';

export interface PartyParams {
  partyId?: string | null;
}

/**
 * The pages on which the member buys read the stored party, so it is that of the page in front. One that is covered keeps
 * its own fresh, for the page above it, and leaves another's alone.
 */
function useStoredParty(party: PurchasePartyRecord | undefined, isInFront: boolean): void {
  useEffect(() => {
    if (!party) return;
    const stored = store.getState().party.currentPartyData;
    if (stored === party) return;
    if (isInFront || stored?.exclusive_rate_id === party.exclusive_rate_id) {
      store.dispatch(setCurrentPartyData(party));
    }
  }, [party, isInFront]);
}

/** One party, from the invitation over the shopping to the recap. */
export function Party() {
  const { partyId } = useRoute<'Party'>().params ?? {};
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const [isPaying, setIsPaying] = useState(false);
  const [isConfirming, openRSVPConfirmationModal, closeConfirmation] = useModal();

  const party = useViewedParty(partyId, {
    everyMs: 1000,
    // Going back from a covered page would close the one on top. And one lost answer ends no payment.
    onFailed: () => isInFront && !isPaying && navigation.goBack(),
  });
  const stage = usePartyStage(party);
  useStoredParty(party, isInFront);

  if (!party || stage === undefined) {
    return (
      <DarkPage>
        <Loader />
      </DarkPage>
    );
  }
  return (
    <>
      {stage === PartyStage.UPCOMING && (
        <RSVPDetailsPage partyData={party} openRSVPConfirmationModal={openRSVPConfirmationModal} />
      )}
      {stage === PartyStage.LIVE && (
        <LivePartyDetailsPage
          partyData={party}
          openRSVPConfirmationModal={openRSVPConfirmationModal}
          onPaying={setIsPaying}
        />
      )}
      {stage === PartyStage.ENDED && <AfterPartyDetailsPage partyData={party} />}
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
