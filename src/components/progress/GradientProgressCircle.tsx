import type { ReactNode } from 'react';
import { View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { type ThemeChoice, useResolvedTheme } from '@/theme/themes';
import { percentRole } from './percentRole';
import { Ring } from './Ring';

export interface GradientProgressCircleProps {
  /** From 0 to 100. At 0 only the content shows. */
  percent?: number | null;
  theme?: ThemeChoice;
  size: number;
  /** The ring's thickness. */
  borderWidth?: number;
  /** Draws the content without a ring. */
  disabled?: boolean;
  children?: ReactNode;
}

/** A thin ring in a theme's gradient around its content. */
export function GradientProgressCircle({
  percent,
  theme,
  size,
  borderWidth = 4,
  disabled = false,
  children,
}: GradientProgressCircleProps) {
  const { primaryGradient } = useResolvedTheme(theme, 'simple3');
  if (disabled || !percent)
    return <View style={[layout.center, { width: size, height: size }]}>{children}</View>;
  return (
    <Ring
      {...percentRole(percent)}
      size={size}
      thickness={borderWidth}
      fraction={percent / 100}
      color={primaryGradient}
      trackColor={colors.quarla.functional.black_400}
      hasRoundEnds
    >
      {children}
    </Ring>
  );
}
