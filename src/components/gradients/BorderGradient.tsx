import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type ThemeChoice, useResolvedTheme } from '@/theme/themes';
import { isPlainText } from '../primitives/isPlainText';
import { type GradientDirection, themeGradientOf } from './GradientBackground';
import { GradientBorderView } from './GradientBorderView';

/** A thin gradient ring or frame round its content. */
export function BorderGradient({
  theme,
  direction = 'primaryGradient',
  useAngle = false,
  angleDegree,
  isCircle = false,
  size = 48,
  style,
  children,
}: {
  theme?: ThemeChoice;
  direction?: GradientDirection;
  useAngle?: boolean;
  angleDegree?: number;
  isCircle?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  const gradient = useResolvedTheme(theme, 'multi2')[themeGradientOf(direction)];
  const circle = isCircle && { width: size, height: size, borderRadius: size / 2 };
  return (
    <GradientBorderView
      gradientProps={{ ...gradient, useAngle, angle: useAngle ? angleDegree : undefined }}
      style={[styles.frame, circle, style]}
    >
      <View style={styles.content}>{isPlainText(children) ? <Text>{children}</Text> : children}</View>
    </GradientBorderView>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1.5, justifyContent: 'center' },
  content: { alignItems: 'center' },
});
