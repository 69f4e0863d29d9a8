/*
 * Shows the list of preparations in a party panel under a heading, with the ways out of the sheet
 * below. List and foot share closeModal, as both may leave for another page.
 */
import { typo } from '@/theme/typo';
import { Text } from '../../primitives/Text';
import { PartyPanel } from '../PartyPanel';
import { PrePartyChecklist, type PrePartyChecklistProps } from './PrePartyChecklist';
import { type PartySheetProps, SheetFoot } from './SheetFoot';

/**
 * Without handleSelectedModal the invitation step closes the sheet and opens the contacts page.
 */
export interface PrepartyCheckListModalProps
  extends PartySheetProps,
    Pick<PrePartyChecklistProps, 'handleSelectedModal'> {}

export const PrepartyCheckListModal = ({
  partyData,
  closeModal,
  handleSelectedModal,
}: PrepartyCheckListModalProps) => (
  <PartyPanel>
    <Text center accessibilityRole="header" style={typo.h6}>
      Prepare to party
    </Text>
    <PrePartyChecklist
      partyData={partyData}
      closeModal={closeModal}
      handleSelectedModal={handleSelectedModal}
    />
    <SheetFoot partyData={partyData} closeModal={closeModal} />
  </PartyPanel>
);
