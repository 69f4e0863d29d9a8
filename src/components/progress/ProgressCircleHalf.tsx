/*
 * Draws a whole ring in a window half as high, which cuts off the lower half, and writes the
 * percentage at the window's bottom.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { Text } from '../primitives/Text';
import { percentRole } from './percentRole';
import { Ring, type RingProps } from './Ring';

/**
 * Shared by ring, window and text, which must agree for the cut to run through the ring's middle.
 */
const width = 67;

export interface ProgressCircleHalfProps extends Partial<Omit<RingProps, 'size'>> {
  /** In per cent. */
  progress?: number;
  textStyles?: StyleProp<TextStyle>;
}

/** A gauge over half a ring, with the percentage under it. */
export function ProgressCircleHalf({ progress = 0, textStyles, ...rest }: ProgressCircleHalfProps) {
  // The ring starts at the left, a quarter turn before the top, and 100 % is half of it: 50 %
  // gives 0.25 and ends at the top. `size` follows `rest` so that nothing passed in can change it.
  return (
    <View {...percentRole(progress)} style={styles.window}>
      <Ring
        thickness={8}
        color={colors.primary.color1}
        trackColor={colors.gray.regular}
        rotation={-90}
        fraction={progress / 100 / 2}
        {...rest}
        size={width}
      />
      <Text center style={[styles.percent, textStyles]}>{`${Math.trunc(progress)}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { width, height: width / 2, overflow: 'hidden' },
  percent: { ...bodyFont, position: 'absolute', bottom: 0, width },
});
