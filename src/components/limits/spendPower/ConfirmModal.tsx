/*
 * Tells the member that the application link was sent, naming the address in the store or plain
 * words when there is none. It keeps no state: the upgrade modal that renders it decides when it
 * is visible and passes in both closing callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { spendPowerImages } from '@/components/images';
import { FullSheet } from '@/components/modals/FullSheet';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface ConfirmModalProps {
  visible: boolean;
  closeModal: () => void;
  closeUpgradeModal: () => void;
}

/** The application link is in the member's mail. */
export function ConfirmModal({ visible, closeModal, closeUpgradeModal }: ConfirmModalProps) {
  // An empty address counts as none, because the text below picks its fallback with ||.
  const emailAddress = useSelector(({ user }: RootState) => user.user.emailAddress);

  // The Close button ends the whole flow, this sheet and the upgrade modal that stays open beneath
  // it. The sheet's own onClose gets closeModal alone, which leaves the upgrade modal's visibility
  // as it was.
  function handleConfirmButton(): void {
    closeModal();
    closeUpgradeModal();
  }

  return (
    <FullSheet
      aria-label="Application link sent"
      isVisible={visible}
      onClose={closeModal}
      fixedFooter={
        <RoundedButton
          isFullWidth
          theme="dual5"
          size="button1"
          presentation="gradient-horizontal"
          buttonText="Close"
          onPress={handleConfirmButton}
        />
      }
    >
      <View style={styles.body}>
        <Image source={spendPowerImages.Airplane} style={styles.picture} />
        <Text center accessibilityRole="header" style={typo.h6}>
          Application link sent
        </Text>
        <Text center style={typo.p3}>
          {`Check ${emailAddress || 'your email'} for your Zelto Business application link. Use your desktop open and complete your application.`}
        </Text>
      </View>
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: size.fixed.small },
  picture: { width: 290, height: 290 },
});
