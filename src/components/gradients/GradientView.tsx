import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { ColorValue, ViewProps } from 'react-native';
import type { GradientSpec } from '@/theme/gradients';
import { gradientLine, sortedStops } from './gradientLine';

export interface GradientProps extends GradientSpec {
  /** Paint at `angle` degrees (0 is upwards, 90 to the right) in place of from `start` to `end`. */
  useAngle?: boolean;
  angle?: number;
}

/** The painter under every gradient of the app. */
export function GradientView({
  colors,
  locations,
  start,
  end,
  useAngle,
  angle = 0,
  ...view
}: GradientProps & ViewProps & { children?: ReactNode }) {
  const stops = sortedStops(colors, locations);
  return (
    <LinearGradient
      {...view}
      {...(useAngle ? gradientLine(angle) : { start, end })}
      colors={stops.colors as [ColorValue, ColorValue, ...ColorValue[]]}
      locations={stops.locations as [number, number, ...number[]]}
    />
  );
}
