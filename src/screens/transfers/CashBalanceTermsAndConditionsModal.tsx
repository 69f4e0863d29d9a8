/*
 * Shows the wallet agreement in a bottom sheet with a fixed title above and the accept and cancel
 * buttons below. The text is a separate chunk, wrapped to look like a default export because
 * `lazy` expects one.
 */
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { onFirstTap } from '@/components/buttons/onFirstTap';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Long, and read once: it is loaded when the sheet opens. */
const WalletAgreement = lazy(async () => ({ default: (await import('./WalletAgreement')).WalletAgreement }));

interface Props {
  /**
   * The caller owns the open state; the sheet only asks for a change through the close callback.
   */
  isTermsAndConditionsModalOpen: boolean;
  closeTermsAndConditionsModal: () => void;
  /** Called once the sheet has been told to close. */
  onTermsAccepted: () => void;
}

/**
 * Serves as both the visible heading and the accessibility label, so the two cannot drift apart.
 */
const TITLE = 'Metropolitan Commercial Bank Wallet Account Agreement';

/** The agreement that a member accepts before the first deposit. */
export function CashBalanceTermsAndConditionsModal({
  isTermsAndConditionsModalOpen,
  closeTermsAndConditionsModal,
  onTermsAccepted,
}: Props) {
  // Closing comes first, so whatever the caller opens on acceptance starts after the sheet was
  // told to go. Cancel and dismissal only close.
  function accept() {
    closeTermsAndConditionsModal();
    onTermsAccepted();
  }

  // Suspense wraps the agreement alone: title and buttons stay in place while the loader shows.
  return (
    <BottomSheet
      showScrollIndicator
      isVisible={isTermsAndConditionsModalOpen}
      onClose={closeTermsAndConditionsModal}
      onModalHide={undefined}
      aria-label={TITLE}
      fixedHeader={
        <Text center accessibilityRole="header" style={styles.title}>
          {TITLE}
        </Text>
      }
      fixedFooter={
        <View style={styles.buttons}>
          <Button theme="primary2" title="I have read and accept" onPress={onFirstTap(accept)} />
          <Button theme="gray_on_white" title="Cancel" onPress={closeTermsAndConditionsModal} />
        </View>
      }
    >
      <Suspense fallback={<Loader applyDefaultStyle={false} />}>
        <WalletAgreement />
      </Suspense>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.h8, paddingBottom: size.fixed.small },
  buttons: { gap: size.fixed.extraSmall, paddingTop: size.fixed.small },
});
