/*
 * Shows a bottom sheet with a short form of the agreement and leaves every decision to its parent.
 * It holds no state: `visible` opens and closes it, while accepting, dismissing or asking for the
 * full text calls the matching callback. The full text can be asked for by swiping up or by the
 * button at the bottom, and both end in `onReadAll`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/buttons/MainButton';
import { onFirstTap } from '@/components/buttons/onFirstTap';
import { BottomModal } from '@/components/modals/BottomModal';
import { HiddenButton } from '@/components/modals/HiddenButton';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { AgreementLinks } from './AgreementLinks';
import { signatureNotice } from './agreementTexts';

interface Props {
  visible: boolean;
  /**
   * Disables the accept button alone; closing, the document links and the way to the whole text do
   * not depend on it.
   */
  isBusy: boolean;
  onAccept: () => void;
  /**
   * Called for a press on the background and for a swipe down. The parent has to turn `visible`
   * off in response.
   */
  onClose: () => void;
  /** A swipe up leads to the whole text instead. */
  onReadAll: () => void;
}

/** The agreement in short, for whoever wants to finish the sign-up at once. */
export function AgreementSheet({ visible, isBusy, onAccept, onClose, onReadAll }: Props) {
  return (
    <BottomModal
      visible={visible}
      aria-label="Electronic Agreement"
      onBackgroundPress={onClose}
      swipeDirection={['up', 'down']}
      onSwipeComplete={({ swipingDirection }) => (swipingDirection === 'up' ? onReadAll() : onClose())}
      style={styles.sheet}
    >
      <Text center accessibilityRole="header" style={typo.h6}>
        Electronic Agreement
      </Text>
      <Text center style={typo.p3}>
        Please confirm that you accept the Zelto independent contractor terms &amp; conditions.
      </Text>
      <View style={styles.box}>
        <ScrollView contentContainerStyle={styles.text}>
          <Text style={typo.title6}>Independent Contractor Agreement</Text>
          <Text style={styles.notice}>{signatureNotice}</Text>
        </ScrollView>
      </View>
      <MainButton buttonText="I have read and accept" disabled={isBusy} onPress={onFirstTap(onAccept)} />
      <AgreementLinks />
      <HiddenButton label="Read the whole agreement" onPress={onReadAll} />
    </BottomModal>
  );
}

/**
 * Fixed, so that a long notice scrolls inside its box and does not push the accept button down.
 */
const BOX_HEIGHT = 180;

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.small, paddingBottom: size.fixed.large },
  box: { height: BOX_HEIGHT, borderRadius: 11, backgroundColor: colors.quarla.functional.black_500 },
  text: { gap: size.fixed.extraSmall, padding: size.fixed.small },
  notice: { ...typo.p5, color: colors.quarla.functional.black_150 },
});
