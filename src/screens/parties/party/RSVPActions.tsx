/*
 * Chooses between a closed notice and the join buttons. The join and going buttons share one
 * handler, which opens the checklist for a member who has joined and otherwise tries to join.
 */
import type { PartyModalName } from '@/components/parties/partyModalName';
import { closedReason } from '@/hooks/parties/liveParty';
import { useJoinParty } from '@/hooks/parties/useJoinParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { ClosedParty } from './ClosedParty';
import { JoinButtons } from './JoinButtons';

interface RSVPActionsProps {
  party: PurchasePartyRecord;
  handleSelectedModal: (name: PartyModalName) => void;
  onJoined: () => void;
}

/** What a member can do about a party that is still ahead. */
export function RSVPActions({ party, handleSelectedModal, onJoined }: RSVPActionsProps) {
  // Stays above the early return, since hooks must run in the same order on each render.
  const { addUser, isLoading } = useJoinParty();
  const closed = closedReason(party);
  if (closed) return <ClosedParty reason={closed} />;

  // onJoined runs only once addUser has resolved to a truthy value, so a false result opens no
  // confirmation.
  async function handleRSVPButtonClick() {
    if (party.is_rsvp) return handleSelectedModal('partyChecklist');
    if (await addUser(party.exclusive_rate_id)) onJoined();
  }

  return (
    <JoinButtons
      hasJoined={party.is_rsvp !== false}
      isLoading={isLoading}
      onJoin={handleRSVPButtonClick}
      onGoing={handleRSVPButtonClick}
      onShare={() => handleSelectedModal('share')}
    />
  );
}
