import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ThemeChoice } from '@/theme/themes';
import { GradientBackground, type GradientDirection } from './GradientBackground';

/** An opaque box on a gradient that shows only as a frame round it. */
export function PaddedGradientBorder({
  borderThickness,
  theme,
  direction,
  backgroundColor,
  style,
  contentStyle = style,
  children,
}: {
  borderThickness?: number;
  theme?: ThemeChoice;
  direction?: GradientDirection;
  backgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  return (
    <GradientBackground theme={theme} direction={direction} style={[style, { padding: borderThickness }]}>
      <View style={[{ backgroundColor }, contentStyle]}>{children}</View>
    </GradientBackground>
  );
}
