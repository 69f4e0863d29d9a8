import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { GradientSpec } from '@/theme/gradients';
import { type ThemeChoice, useResolvedTheme } from '@/theme/themes';
import { GradientView } from './GradientView';

type ThemeGradient = 'primaryGradient' | 'secondaryGradient';
export type GradientDirection = ThemeGradient | 'horizontal' | 'vertical';

/** "horizontal" names the gradient that runs top to bottom, "vertical" the one that runs left to right. */
export function themeGradientOf(direction: GradientDirection): ThemeGradient {
  if (direction === 'horizontal') return 'primaryGradient';
  if (direction === 'vertical') return 'secondaryGradient';
  return direction;
}

export interface GradientBackgroundProps {
  theme?: ThemeChoice;
  /** One of the theme's gradients, or the primary one at an angle in degrees. */
  direction?: GradientDirection | number;
  /** Replaces the theme's gradient field by field. */
  customGradient?: Partial<GradientSpec>;
  useAngle?: boolean;
  angleDegree?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const mixed = (
  themed: Partial<GradientSpec>,
  {
    colors = themed.colors,
    locations = themed.locations,
    start = themed.start,
    end = themed.end,
  }: Partial<GradientSpec> = {},
) => ({ colors, locations, start, end });

export function GradientBackground({
  theme,
  direction = 'primaryGradient',
  customGradient,
  useAngle = false,
  angleDegree = 0,
  style,
  children,
}: GradientBackgroundProps) {
  const isAngle = typeof direction === 'number';
  const themed = useResolvedTheme(theme, 'multi2')[isAngle ? 'primaryGradient' : themeGradientOf(direction)];
  const { colors, locations, start, end } = mixed(themed, customGradient);
  if (!colors?.length || !locations?.length || !start || !end) return children;
  return (
    <GradientView
      colors={colors}
      locations={locations}
      start={start}
      end={end}
      useAngle={useAngle || isAngle || angleDegree !== 0}
      angle={isAngle ? direction : angleDegree}
      style={style}
    >
      {children}
    </GradientView>
  );
}
