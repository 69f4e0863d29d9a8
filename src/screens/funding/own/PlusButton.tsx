/*
 * Draws a plus icon on a white disc inside a thin gradient ring.
 */
import { StyleSheet, View } from 'react-native';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { icons } from '@/components/icons/icons';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';

const { black_100, white } = colors.quarla.functional;

/** Marks a row that adds something. The row itself is pressed. */
export const PlusButton = () => (
  <PaddedGradientBorder
    theme="multi2"
    borderThickness={1.5}
    backgroundColor={white}
    style={styles.ring}
    contentStyle={styles.ring}
  >
    <View style={styles.disc}>
      <icons.navigation.Plus width={12} height={12} color={black_100} />
    </View>
  </PaddedGradientBorder>
);

/**
 * The ring's radius only has to exceed half its width to make a full circle: the disc is 27
 * across, so 100 leaves ample room for the border.
 */
const styles = StyleSheet.create({
  ring: { borderRadius: 100 },
  disc: { ...layout.center, width: 27, height: 27 },
});
