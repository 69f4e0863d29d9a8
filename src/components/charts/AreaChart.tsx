import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Text } from '../primitives/Text';
import { areaPath, type Frame, heightsIn } from './curve';
import { useScrub } from './useScrub';

export interface ChartSeries {
  values: readonly number[];
  color: string;
  /** How much of the chart's height it may fill. Each series is drawn to its own scale. */
  share?: number;
}

export interface AreaChartProps {
  /** What a screen reader calls the picture. */
  label: string;
  /** The first lies behind the others, and carries the marker. */
  series: readonly ChartSeries[];
  /** The place of the marker in the first series. */
  place?: number;
  /** The marker follows a finger on the chart. Give the same value to a `Slider`, which everybody can move. */
  onMove?: (place: number) => void;
  /** Under the chart, spread over its width. */
  axis?: readonly string[];
  height?: number;
}

export const CHART_INSET = 20;
/** Room for the marker on the highest point. */
const HEADROOM = 10;

/** Areas one before the other, and a marker on the highest. */
export function AreaChart({ label, series, place, onMove, axis = [], height = 220 }: AreaChartProps) {
  const { secondaryText } = useGround();
  const [width, setWidth] = useState(0);
  const frame = {
    left: CHART_INSET,
    width: Math.max(0, width - CHART_INSET),
    top: HEADROOM,
    bottom: height - CHART_INSET,
  };
  const inShare = (share = 1) => ({ ...frame, top: frame.bottom - share * (frame.bottom - frame.top) });
  const marked = series[0]?.values ?? [];
  const { share, gesture } = useScrub({
    place: place ?? 0,
    last: marked.length - 1,
    onMove,
    from: frame.left,
    length: frame.width,
  });

  return (
    <View>
      <GestureDetector gesture={gesture}>
        <View
          accessible
          role="img"
          aria-label={label}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={{ height }}
        >
          {width > 0 && (
            <Svg width={width} height={height}>
              {series.map(({ values, color, share: part }) => (
                <Path key={color} d={areaPath(inShare(part), values)} fill={color} />
              ))}
            </Svg>
          )}
          {width > 0 && place !== undefined && marked.length > 1 && (
            <Marker share={share} frame={frame} values={marked} />
          )}
        </View>
      </GestureDetector>
      {axis.length > 0 && (
        <View style={styles.axis}>
          {axis.map((text) => (
            <Text key={text} textColor={secondaryText} style={styles.tick}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

interface MarkerProps {
  share: SharedValue<number>;
  frame: Frame;
  values: readonly number[];
}

/** A dot on the curve, and the line from it down to the floor. */
function Marker({ share, frame, values }: MarkerProps) {
  const heights = heightsIn(frame, values);
  const places = heights.map((_, index) => index / (heights.length - 1));
  const { left, width, bottom } = frame;

  const across = useAnimatedStyle(() => ({ transform: [{ translateX: left + share.get() * width }] }));
  const line = useAnimatedStyle(() => {
    const top = interpolate(share.get(), places, heights);
    return { top, height: bottom - top };
  });
  const dot = useAnimatedStyle(() => ({ top: interpolate(share.get(), places, heights) - DOT / 2 }));
  return (
    <Animated.View style={[styles.marker, across]}>
      <Animated.View style={[styles.line, line]} />
      <Animated.View style={[styles.dot, dot]} />
    </Animated.View>
  );
}

const RIM = 5;
const DOT = 12 + RIM;
const { black_100, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  marker: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 0, pointerEvents: 'none' },
  line: { position: 'absolute', left: -0.5, width: 1, backgroundColor: black_100 },
  dot: {
    position: 'absolute',
    left: -DOT / 2,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: RIM,
    borderColor: black_100,
    backgroundColor: white,
  },
  axis: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: -size.fixed.extraSmall,
    paddingLeft: CHART_INSET / 2,
    paddingBottom: size.fixed.extraSmall,
  },
  tick: { ...typo.caption3, transform: [{ rotate: '-45deg' }] },
});
