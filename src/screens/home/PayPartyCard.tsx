import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { PartyCard, type PartyCardProps } from '@/components/parties/PartyCard';
import { RSVPConfirmationModal } from '@/components/parties/RSVPConfirmationModal';
import { usePartyCardFacts } from '@/components/parties/usePartyCardFacts';
import { useModal } from '@/hooks/generic/useModal';
import { useRunning } from '@/hooks/generic/useRunning';
import { type PartyCardConfig, type PartyDisplayStatus, usePartyConfig } from '@/hooks/parties/partyStatus';
import { useHasJoined } from '@/hooks/parties/useHasJoined';
import { useIsWatched } from '@/hooks/parties/useIsWatched';
import { useParty } from '@/hooks/parties/useParty';
import type { PartyRecord } from '@/store/records/parties';

export interface PayPartyCardProps extends Pick<PartyCardProps, 'style' | 'CustomImageBackground'> {
  party: PartyRecord;
}

/** The home page's card for the next party. Another party is another card. */
export const PayPartyCard = (props: PayPartyCardProps) => (
  <NextPartyCard key={props.party.exclusive_rate_id} {...props} />
);

const chips: Partial<Record<PartyCardConfig['status'], PartyDisplayStatus>> = {
  paused: 'PAUSED',
  past: 'ENDED',
  live: 'LIVE',
};

function NextPartyCard({ party, style, CustomImageBackground }: PayPartyCardProps) {
  const navigation = useNavigation();
  const { addUserToParty, initParties } = useParty();
  const [isJoining, run] = useRunning();
  const [isConfirming, confirm, closeConfirmation] = useModal();
  const [hasJustJoined, setHasJustJoined] = useState(false);
  // The lists that tell of it may fail to come.
  const isRsvped = useHasJoined(party) || hasJustJoined;
  const { status, buttonText } = usePartyConfig({ ...party, isRsvped }, useIsWatched(party)) ?? {};

  const openParty = () => navigation.navigate('Party', { partyId: party.exclusive_rate_id });
  const join = () =>
    run(async () => {
      if (!(await addUserToParty(party.exclusive_rate_id))) return;
      await initParties(20, 0);
      setHasJustJoined(true);
      confirm();
    });

  return (
    <>
      <PartyCard
        {...usePartyCardFacts(party, status, 'inProgress')}
        style={style}
        CustomImageBackground={CustomImageBackground}
        cta={buttonText}
        status={(status && chips[status]) ?? 'UPCOMING'}
        isLoading={isJoining}
        clickableCard={openParty}
        onPress={buttonText === 'RSVP' ? join : openParty}
      />
      <RSVPConfirmationModal
        isVisible={isConfirming}
        party={party}
        done={closeConfirmation}
        onClose={() => {
          openParty();
          closeConfirmation();
        }}
      />
    </>
  );
}
