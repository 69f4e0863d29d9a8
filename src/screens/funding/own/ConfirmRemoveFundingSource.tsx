/*
 * Asks in a bottom sheet whether a funding source should really be removed, and says that its
 * scheduled transactions will be cancelled. It keeps no state: the caller controls whether it is
 * open, whether a removal is running, and what confirming does.
 */
import { StyleSheet } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  isModalOpen: boolean;
  onClose: () => void;
  /**
   * Null, undefined and an empty text all fall back to the word 'account', giving 'Remove account'
   * as both the heading and the accessible name.
   */
  account?: string | null;
  /**
   * While true, both buttons are disabled, so the removal cannot be sent twice or cancelled by
   * button halfway, and the confirming one shows its spinner.
   */
  loading: boolean;
  /**
   * Called by the confirming button alone; the sheet does not close itself afterwards, so the
   * caller has to change isModalOpen.
   */
  onRemoveWithScheduledEvents: () => void;
}

/** Warns that more goes with the funding source than the source. */
export const ConfirmRemoveFundingSource = ({
  isModalOpen,
  onClose,
  account,
  loading,
  onRemoveWithScheduledEvents,
}: Props) => (
  <BottomSheet aria-label={`Remove ${account || 'account'}`} isVisible={isModalOpen} onClose={onClose}>
    <Text center accessibilityRole="header" style={typo.h6}>
      {`Remove ${account || 'account'}`}
    </Text>
    <Text center style={styles.text}>
      Are you sure you want to remove this account? Any scheduled transactions with this funding source will
      be cancelled.
    </Text>
    <RoundedButton
      isFullWidth
      presentation="heavy"
      size="button1"
      buttonText="Remove account"
      spinnerColor={colors.white}
      fullLoading={loading}
      disabled={loading}
      onPress={onRemoveWithScheduledEvents}
    />
    <RoundedButton
      isFullWidth
      presentation="light-no-border"
      size="button1"
      buttonText="Cancel"
      disabled={loading}
      onPress={onClose}
    />
  </BottomSheet>
);

const styles = StyleSheet.create({
  text: { ...typo.p3, color: colors.secondaryText, marginVertical: size.fixed.regular },
});
