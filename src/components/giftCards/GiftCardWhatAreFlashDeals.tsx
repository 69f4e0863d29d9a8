/*
 * Explains flash deals in a sheet of fixed text. The sheet and its "Close" button report through
 * the same `onClose`, and the sheet stays until the parent turns `isVisible` off.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { CircleButton } from '../buttons/CircleButton';
import { icons } from '../icons/icons';
import { BottomSheet } from '../modals/BottomSheet';
import { Text } from '../primitives/Text';

export function GiftCardWhatAreFlashDeals({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  /**
   * May arrive twice for one closing, from the button and again from the sheet once it has gone.
   * The handler must therefore bear repetition and must not toggle.
   */
  onClose: () => void;
}) {
  return (
    <BottomSheet
      coverScreen
      isVisible={isVisible}
      onClose={onClose}
      aria-label="What are Flash Deals?"
      safeAreaViewStyle={styles.rounded}
    >
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          What are Flash Deals?
        </Text>
        <CircleButton hasBackground accessibilityLabel="Close" onPress={onClose}>
          <icons.navigation.Close width={12} height={12} color={colors.quarla.functional.black_100} />
        </CircleButton>
      </View>
      <Text style={styles.text}>
        Flash Deals are special, limited-time offers for specific gift card amounts, typically offering higher
        cashback than normal.
      </Text>
    </BottomSheet>
  );
}

/**
 * The title's `flex: 1` takes the free width, which keeps the button at the right edge.
 */
const styles = StyleSheet.create({
  rounded: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
  title: { ...typo.h7, flex: 1 },
  text: { ...typo.p3, marginTop: size.fixed.small, color: colors.secondaryText },
});
