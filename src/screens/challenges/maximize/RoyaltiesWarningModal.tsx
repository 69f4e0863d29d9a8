import { StyleSheet } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { backgroundImages } from '@/components/images/backgrounds';
import { Modal } from '@/components/modals/Modal';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useWindowEdges } from '@/platform/safeArea';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface RoyaltiesWarningModalProps {
  visible: boolean;
  closeModal: () => void;
  setIsCheckStatusButtonPressed: (isPressed: boolean) => void;
}

/** Says that the figures are on their way. */
export function RoyaltiesWarningModal({
  visible,
  closeModal,
  setIsCheckStatusButtonPressed,
}: RoyaltiesWarningModalProps) {
  // The window keeps its content above the phone's foot, but the panel's colours go on to the edge.
  const foot = useWindowEdges()?.bottom ?? 0;
  return (
    <Modal
      visible={visible}
      aria-label="We're almost ready"
      onBackgroundPress={closeModal}
      onRequestClose={closeModal}
    >
      <GradientBackground
        theme="multi3"
        style={[styles.panel, { marginBottom: -foot, paddingBottom: foot + size.fixed.regular }]}
      >
        <Image source={backgroundImages.Hourglass} resizeMode="contain" style={styles.hourglass} />
        <Text center accessibilityRole="header" style={typo.h6}>
          We're almost ready
        </Text>
        <Text center style={typo.cardBody1}>
          We're gathering your royalties insights. Check back shortly for updated information.
        </Text>
        <RoundedButton
          presentation="heavy"
          size="button1"
          isFullWidth
          buttonText="Got it"
          onPress={() => {
            closeModal();
            setIsCheckStatusButtonPressed(false);
          }}
        />
      </GradientBackground>
    </Modal>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: size.fixed.small,
    padding: size.fixed.regular,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
  },
  hourglass: { width: 150, height: 150 },
});
