/*
 * Offers two ways to bring friends to a party. Inviting contacts asks for the permission, closes
 * the sheet and moves to another page, in that order. Sharing a link hands the party's invitation
 * to the phone's share function and leaves the sheet open. The colour and spacing around it come
 * from PartyPanel.
 */
import { StyleSheet } from 'react-native';
import { logError } from '@/api/logger';
import { partyInvitation } from '@/hooks/parties/partyInvitation';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { NavigationService } from '@/navigation/NavigationService';
import { share } from '@/platform/share';
import type { PartyRecord, PurchasePartyRecord } from '@/store/records/parties';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { Text } from '../primitives/Text';
import { PartyPanel } from './PartyPanel';

export interface SharePartyProps {
  partyData: PartyRecord | PurchasePartyRecord;
  closeModal: () => void;
}

/**
 * The confirmation after joining shows this text too, so a change here shows in both places.
 */
export const BRING_FRIENDS =
  'Tell your friends to come along so everyone has a better chance of earning the maximum rate while supplies last.';

/** Friends come from the phone's contacts, or by a link that the member sends. */
export function ShareParty({ partyData, closeModal }: SharePartyProps) {
  const { requestContactReadPermission } = usePermissions();

  async function inviteContacts() {
    // If the permission request throws, neither the closing nor the navigation runs: the sheet
    // stays open and the error is logged. A plain refusal is no error here, as the answer is not
    // read.
    try {
      // Whatever the member answers: the next page deals with a refusal.
      await requestContactReadPermission();
      // Closes first, so that the sheet does not stay open over the page that comes next.
      closeModal();
      void NavigationService.navigate('InviteContacts');
    } catch (error) {
      logError(error, { fileName: 'ShareParty', functionName: 'inviteContacts' });
    }
  }

  return (
    <PartyPanel>
      <Text center accessibilityRole="header" style={typo.h6}>
        Share the party
      </Text>
      <Text center style={[typo.cardBody1, styles.text]}>
        {BRING_FRIENDS}
      </Text>
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="accent"
        buttonText="Invite contacts"
        onPress={inviteContacts}
      />
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="accent-border"
        buttonText="Share link"
        onPress={() => void share(partyInvitation(partyData))}
      />
    </PartyPanel>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: size.fixed.extraSmall } });
