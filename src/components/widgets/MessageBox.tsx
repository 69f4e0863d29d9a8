/*
 * Draws its children in a rounded, coloured box and tells them through `Ground` that they stand on
 * a light one.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';

const backgrounds = {
  default: colors.pastel.mediaPale,
  success: colors.pastel.green,
  warning: colors.pastel.pink,
  note: colors.orange_400,
  white: colors.white,
  gray: colors.black_600,
  blueLight: colors.blue_300,
  lightBlue: colors.blue_400,
  darkGray: colors.black_200,
};

export interface MessageBoxProps extends ViewProps {
  /**
   * A name outside the table, which can still arrive at run time, gives the default colour.
   */
  theme?: keyof typeof backgrounds;
}

/**
 * The caller's `style` is laid over the box's own, background included.
 */
export function MessageBox({ theme = 'default', style, ...rest }: MessageBoxProps) {
  return (
    <Ground name="light">
      <View
        style={[styles.box, { backgroundColor: backgrounds[theme] ?? backgrounds.default }, style]}
        {...rest}
      />
    </Ground>
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 6, paddingHorizontal: 20, paddingVertical: 15 } });
