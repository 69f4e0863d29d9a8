import { useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import type { GradientSpec } from '@/theme/gradients';
import { layout } from '@/theme/layout';
import { sortedStops } from '../gradients/gradientLine';
import { arcDepth, arcPath } from './arc';
import { turning } from './turning';

export interface RingProps extends ViewProps {
  size: number;
  thickness: number;
  /** The filled share; painted from 0 to 1 whatever is given. */
  fraction?: number;
  /** A flat colour, or a gradient whose first colour stands at the bottom of the filled part. */
  color: string | Pick<GradientSpec, 'colors' | 'locations'>;
  trackColor?: string;
  /** The disc inside the ring. */
  fill?: string;
  /** A thin line around the ring in its colour. */
  borderWidth?: number;
  /** Turns the ring's start away from the top, in degrees. */
  rotation?: number;
  hasRoundEnds?: boolean;
  /** Spins without a value. */
  indeterminate?: boolean;
}

const whole = 2 * Math.PI;
/** The part of the ring that spins while there is no value. */
const spinningShare = 0.7;

/** The drawing under every progress ring. */
export function Ring({
  size,
  thickness,
  fraction = 0,
  color,
  trackColor,
  fill = 'transparent',
  borderWidth = 0,
  rotation = 0,
  hasRoundEnds = false,
  indeterminate = false,
  style,
  children,
  ...rest
}: RingProps) {
  const gradientId = useId();
  const share = indeterminate ? spinningShare : Math.min(Math.max(fraction, 0) || 0, 1);
  const sweep = share * whole;
  const middle = size / 2;
  const radius = middle - thickness / 2;

  // Round ends lie within the share: they start and end half a thickness inside it.
  const cap = hasRoundEnds && share < 1 ? Math.min(thickness / 2 / radius, sweep / 2) : 0;
  const path = arcPath(size, thickness, cap, sweep - 2 * cap);
  const isFlat = typeof color === 'string';

  const drawing = (
    <Svg width={size} height={size} style={{ transform: [{ rotate: `${rotation}deg` }] }}>
      {!isFlat && (
        <Defs>
          <LinearGradient
            id={gradientId}
            gradientUnits="userSpaceOnUse"
            x1={0}
            x2={0}
            y1={size * arcDepth(size, thickness, sweep)}
            y2={0}
          >
            {stops(color)}
          </LinearGradient>
        </Defs>
      )}
      {!!trackColor && !indeterminate && (
        <Circle cx={middle} cy={middle} r={radius} stroke={trackColor} strokeWidth={thickness} fill={fill} />
      )}
      {borderWidth > 0 && isFlat && !indeterminate && (
        <Circle
          cx={middle}
          cy={middle}
          r={middle - borderWidth / 2}
          stroke={color}
          strokeWidth={borderWidth}
          fill="none"
        />
      )}
      {share > 0 && (
        <Path
          d={path}
          stroke={isFlat ? color : `url(#${gradientId})`}
          strokeWidth={thickness}
          strokeLinecap={hasRoundEnds ? 'round' : 'butt'}
          fill="none"
        />
      )}
    </Svg>
  );

  return (
    <View style={[layout.center, { width: size, height: size }, style]}>
      {/* Not around the children: a progress indicator would hide a button in its middle from screen readers. */}
      <Animated.View {...rest} style={[StyleSheet.absoluteFill, indeterminate && turning]}>
        {drawing}
      </Animated.View>
      {children}
    </View>
  );
}

function stops({ colors, locations }: Pick<GradientSpec, 'colors' | 'locations'>) {
  const sorted = sortedStops(colors, locations);
  return sorted.colors.map((stopColor, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the stops of one gradient never move.
    <Stop key={index} offset={sorted.locations[index]} stopColor={stopColor} />
  ));
}
