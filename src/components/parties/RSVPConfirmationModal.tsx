import { StyleSheet, View } from 'react-native';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { openNotificationPromptModal } from '@/hooks/appSheet/promptSheets';
import { useModal } from '@/hooks/generic/useModal';
import { permissions } from '@/platform/permissions';
import type { PartyRecord, PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { icons } from '../icons/icons';
import { BottomSheet, type BottomSheetProps } from '../modals/BottomSheet';
import { Text } from '../primitives/Text';
import { CheckedLogo } from './CheckedLogo';
import { PartyModal } from './PartyModal';
import { BRING_FRIENDS } from './ShareParty';

const { black_100, powder } = colors.quarla.functional;

export interface RSVPConfirmationModalProps extends Omit<BottomSheetProps, 'children' | 'aria-label'> {
  party: PartyRecord | PurchasePartyRecord;
  /** Closes the confirmation. */
  done: () => void;
  /** What "Share party" does first: it closes the confirmation, and a card also opens the party. */
  onClose: () => void;
  /** Where the party stands. The sheet is the same at all times. */
  partyStage?: unknown;
}

/** Whoever gets no push messages may miss the start. */
async function offerNotifications(): Promise<void> {
  const state = await permissions.checkNotifications().catch(() => 'granted');
  if (state !== 'granted') await openNotificationPromptModal({ textKey: 'BeOnTime' });
}

/** "You're in!": shown to who has just joined a party. */
export function RSVPConfirmationModal({
  party,
  done,
  onClose,
  partyStage: _sameAtAllTimes,
  ...sheetProps
}: RSVPConfirmationModalProps) {
  const [isSharing, openShare, closeShare] = useModal();

  function share() {
    if (party.is_paused) return openShare();
    onClose();
    // This page may lie under the party's by now, so the app's own sheet shows it.
    bottomSheetRef.current?.open('ShareParty', {
      partyData: party,
      closeModal: () => bottomSheetRef.current?.close(),
    });
  }

  function dismiss() {
    done();
    void offerNotifications();
  }

  return (
    <BottomSheet
      coverScreen
      ground="dark"
      safeAreaViewStyle={styles.sheet}
      {...sheetProps}
      onClose={done}
      hasWayOut
      aria-label="You're in!"
    >
      <View style={styles.content}>
        <CheckedLogo uri={party.logo_url.uri} />
        <Text center accessibilityRole="header" style={typo.h5}>
          You're in!
        </Text>
        <Text center style={typo.cardBody1}>
          {BRING_FRIENDS}
        </Text>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent"
          buttonText="Share party"
          leftElement={<icons.PaperPlane width="100%" height="100%" color={black_100} />}
          onPress={share}
        />
        <RoundedButton
          size="button3"
          presentation="plain"
          textColor={powder}
          buttonText="Dismiss"
          onPress={dismiss}
        />
      </View>
      {/* Inside, for this one only opens over the confirmation, which stays. */}
      <PartyModal selectedModal="share" isVisible={isSharing} onClose={closeShare} partyData={party} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 25, borderTopRightRadius: 25, overflow: 'hidden' },
  content: { alignItems: 'center', gap: size.fixed.small, paddingTop: size.fixed.regular },
});
