/*
 * Asks in a bottom sheet whether the member wants to go on with a photographed ID and a selfie. It
 * holds no state: the parent decides when it is visible, and each way out calls closeModal.
 */
import { StyleSheet } from 'react-native';
import { MainButton } from '@/components/buttons/MainButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomModal } from '@/components/modals/BottomModal';
import { Text } from '@/components/primitives/Text';
import { type IdentityFlow, openDocumentCheck } from '@/hooks/verification/identityFlow';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  visible: boolean;
  /**
   * Has to make the parent set visible to false, as the sheet does not hide itself. It is called
   * by Proceed, by "Try later" and by a press on the background.
   */
  closeModal: () => void;
  /** Handed on to the end of the check. */
  flow?: IdentityFlow;
}

/** Offers the check by a photographed document to a member whose digits did not do. */
export function IdModal({ visible, closeModal, flow = {} }: Props) {
  // The only way out that starts the check. It hands over flow, which is an empty object when the
  // parent gives none, and then closes the sheet so that it does not stay open over the check.
  function proceed() {
    openDocumentCheck(flow);
    closeModal();
  }

  return (
    <BottomModal
      aria-label="Let’s try another way to get you verified"
      visible={visible}
      onBackgroundPress={closeModal}
      style={styles.sheet}
    >
      <Text center accessibilityRole="header" style={typo.h6}>
        Let’s try another way to get you verified
      </Text>
      <Text center style={[typo.p4, styles.text]}>
        Submit your government ID and selfie on the next screen.
      </Text>
      <MainButton theme="multi2" buttonText="Proceed" onPress={proceed} />
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="subtle"
        theme="dual6"
        buttonText="Try later"
        onPress={closeModal}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.small, paddingBottom: size.fixed.large },
  text: { marginBottom: size.fixed.small },
});
