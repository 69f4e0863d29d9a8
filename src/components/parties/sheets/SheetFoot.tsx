import { useNavigation } from '@react-navigation/native';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { RoundedButton } from '../../buttons/RoundedButton';

export interface PartySheetProps {
  partyData: PurchasePartyRecord;
  closeModal: () => void;
}

/** The ways out of a sheet that tells of a party in short. */
export const SheetFoot = ({ partyData, closeModal }: PartySheetProps) => {
  const seeDetails = useFullDetails({ partyData, closeModal });
  return (
    <>
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="accent"
        buttonText="See full details"
        onPress={seeDetails}
      />
      <DismissButton onPress={closeModal} />
    </>
  );
};

export const DismissButton = ({ onPress }: { onPress: () => void }) => (
  <RoundedButton
    isFullWidth
    size="button3"
    presentation="plain"
    textColor={colors.quarla.functional.powder}
    buttonText="Dismiss"
    onPress={onPress}
  />
);

/** Closes the sheet for the page with all that is to be known of the party. */
export function useFullDetails({ partyData, closeModal }: PartySheetProps) {
  const navigation = useNavigation();
  return () => {
    closeModal();
    navigation.navigate('FullPartyDetailsPage', { party: partyData });
  };
}
