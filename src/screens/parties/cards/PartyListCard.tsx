import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { PartyCard } from '@/components/parties/PartyCard';
import { usePartyCardFacts } from '@/components/parties/usePartyCardFacts';
import { useModal } from '@/hooks/generic/useModal';
import { openSale } from '@/hooks/giftCards/openSale';
import { usePartyConfig, usePartyStatus } from '@/hooks/parties/partyStatus';
import { useIsWatched } from '@/hooks/parties/useIsWatched';
import { useJoinParty } from '@/hooks/parties/useJoinParty';
import type { PartyRecord } from '@/store/records/parties';
import { GenericModal } from './GenericModal';

export interface PartyListCardProps {
  party: PartyRecord;
  /** In a strip; else as wide as the page. */
  horizontal?: boolean;
}

/** A party in a list, which the member can join right there. */
export function PartyListCard({ party, horizontal = true }: PartyListCardProps) {
  const navigation = useNavigation();
  const { addUser, isLoading } = useJoinParty();
  const [isConfirming, confirm, closeConfirmation] = useModal();
  const config = usePartyConfig(party, useIsWatched(party));

  const status = usePartyStatus(party);

  const openParty = () =>
    void openSale(() => navigation.navigate('Party', { partyId: party.exclusive_rate_id }));
  const join = async () => {
    if (await addUser(party.exclusive_rate_id)) confirm();
  };

  return (
    <>
      <PartyCard
        {...usePartyCardFacts(party, config?.status, 'first')}
        style={!horizontal && styles.wide}
        cta={config?.buttonText}
        status={status}
        isLoading={isLoading}
        clickableCard={openParty}
        onPress={config?.buttonText === 'RSVP' ? join : openParty}
      />
      <GenericModal
        isVisible={isConfirming}
        party={party}
        // Only such a party can be joined from here.
        partyStage="upcoming"
        watching={false}
        merchantId={party.merchant_id}
        merchantName={party.merchant_name}
        done={closeConfirmation}
        onClose={() => {
          openParty();
          closeConfirmation();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ wide: { width: '100%', height: 500 } });
