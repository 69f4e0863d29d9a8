/*
 * Draws three small dots inside a touchable, which gets the caller's handlers.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** The grip at the start of a row. */
export function SortableDots({ style, ...rest }: TouchableProps) {
  // `style` is merged with the grip's padding, while the label stands before the other props, so a
  // caller can replace it.
  return (
    <Touchable accessibilityLabel="Options" style={[styles.grip, style]} {...rest}>
      <View style={styles.dot} />
      <View style={styles.dot} />
      <View style={styles.dot} />
    </Touchable>
  );
}

/**
 * Each dot takes 3 + 2 * 2 = 7 points of height.
 */
const styles = StyleSheet.create({
  grip: {
    alignItems: 'center',
    paddingHorizontal: size.fixed.small,
    paddingVertical: size.fixed.extraSmall,
  },
  dot: { width: 3, height: 3, borderRadius: 3, marginVertical: 2, backgroundColor: colors.black_100 },
});
