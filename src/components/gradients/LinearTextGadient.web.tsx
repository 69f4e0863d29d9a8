import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useResolvedTheme } from '@/theme/themes';
import { themeGradientOf } from './GradientBackground';
import { sortedStops } from './gradientLine';
import type { GradientTextProps } from './LinearTextGadient';

/** The browser has no masked view; it clips a background to the glyphs instead. */
export function LinearTextGadient({
  theme,
  gradientDirection = 'primaryGradient',
  maskedViewContainerStyle,
  style,
  ...text
}: GradientTextProps) {
  const gradient = useResolvedTheme(theme, 'multi2')[themeGradientOf(gradientDirection)];
  const { colors, locations } = sortedStops(gradient.colors, gradient.locations);
  const degrees =
    (Math.atan2(gradient.end.x - gradient.start.x, gradient.start.y - gradient.end.y) * 180) / Math.PI;
  const stops = colors.map((color, index) => `${color} ${(locations[index] ?? 1) * 100}%`);
  const painted = {
    backgroundImage: `linear-gradient(${degrees}deg, ${stops.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle;
  return (
    <View style={styles.outer}>
      <View style={[styles.masked, maskedViewContainerStyle]}>
        <Text {...text} style={[style, painted]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { alignItems: 'baseline' },
  masked: { alignSelf: 'flex-start', flexShrink: 1, maxWidth: '100%' },
});
