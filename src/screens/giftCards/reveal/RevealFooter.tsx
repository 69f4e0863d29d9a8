/*
 * Draws the bar at the foot of a revealed card, with a button to finish and, if the member may
 * change the card, one to update its balance. It decides nothing itself: the parent grants the
 * update by passing updateBalance, and both presses go straight back to it.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { useInsets } from '@/components/modals/insets';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { scaleHeight } from '@/theme/scale';
import { size } from '@/theme/size';

interface Props {
  /** Left out for a card that the member may not change. */
  updateBalance?: () => void;
  toggleModel: () => void;
}

export function RevealFooter({ updateBalance, toggleModel }: Props) {
  // Padding below the buttons keeps them clear of the screen's lower edge, while the bar's black
  // still reaches down to it.
  const { bottom } = useInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      {updateBalance && (
        <View style={styles.column}>
          <RoundedButton
            isFullWidth
            presentation="light"
            size="button3"
            buttonText="Update"
            onPress={updateBalance}
          />
        </View>
      )}
      <View style={styles.column}>
        <RoundedButton
          isFullWidth
          theme="multi6"
          presentation="gradient-horizontal"
          size="button3"
          buttonText="Done"
          onPress={toggleModel}
        />
      </View>
    </View>
  );
}

/**
 * Columns share the row evenly, so a single button fills it. Their height grows with the scale but
 * stays at 50 or more.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.row.init,
    gap: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    backgroundColor: colors.black,
  },
  column: { ...layout.vCenter, flex: 1, height: Math.max(50, scaleHeight(50)) },
});
