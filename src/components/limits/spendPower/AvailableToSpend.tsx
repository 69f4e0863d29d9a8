/*
 * Draws a full sheet with the spend header fixed above a short explanation of brand limits and an
 * upgrade offer. The caller owns whether the sheet is open, and its onClose serves both the sheet
 * and the back button in the header. Whether the upgrade modal is open is kept one level down, in
 * Explanation, where the card opens it.
 */
import { StyleSheet, View } from 'react-native';
import { FullSheet } from '@/components/modals/FullSheet';
import { Text } from '@/components/primitives/Text';
import { useModal } from '@/hooks/generic/useModal';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { AvailableToSpendHeader } from './AvailableToSpendHeader';
import { PromptToUpgradeCard } from './PromptToUpgradeCard';
import { UpgradeAccountModal } from './UpgradeAccountModal';

export interface AvailableToSpendProps {
  isModalOpen: boolean;
  onClose: () => void;
}

/** Explains the limit that binds a purchase, and offers the account with higher ones. */
export function AvailableToSpend({ isModalOpen, onClose }: AvailableToSpendProps) {
  return (
    <FullSheet
      aria-label="What is a brand limit?"
      isVisible={isModalOpen}
      onClose={onClose}
      containerStyle={styles.sheet}
      fixedHeader={<AvailableToSpendHeader onClose={onClose} />}
    >
      <Explanation />
    </FullSheet>
  );
}

/**
 * The modal is a sibling of the card, not its child, so it stays mounted when the card draws
 * nothing or loses its press handler.
 */
function Explanation() {
  const [isUpgradeOpen, openUpgrade, closeUpgrade] = useModal();
  return (
    <View style={styles.body}>
      <Text accessibilityRole="header" style={typo.h7}>
        What is a brand limit?
      </Text>
      <Text style={typo.p3}>
        Brand limits refer to the maximum amount that can be spent on a single gift card purchase / amount
        that can be spent over a given amount of time. These limits will vary across brands.
      </Text>
      <PromptToUpgradeCard onPress={openUpgrade} />
      <UpgradeAccountModal visible={isUpgradeOpen} closeModal={closeUpgrade} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 0, paddingTop: 0 },
  body: { gap: size.fixed.small, padding: size.fixed.regular },
});
