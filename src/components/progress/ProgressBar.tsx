/*
 * Shows where a value lies in a range. `fractionOf` brings it to a share from 0 to 1, which sets
 * the fill, the figure for screen readers and the place of the bubble. The fill is a percentage of
 * the bar and needs no measuring, while the bubble is placed in points and needs both its own
 * width and the bar's. A new value moves the bubble at once; the fill follows by its animation.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  type WithSpringConfig,
  type WithTimingConfig,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { shadows } from '@/theme/shades';
import { platformShadow } from '../primitives/platformShadow';
import { percentRole } from './percentRole';

const barColors = {
  primary1: colors.primary.color1,
  primary2: colors.primary.color2,
  primary3: colors.black_100,
};

export interface ProgressBarProps extends ViewProps {
  value?: number;
  startingValue?: number;
  endingValue?: number;
  theme?: keyof typeof barColors;
  /** Stands before the amounts. */
  unit?: string;
  showStartingValue?: boolean;
  showEndingValue?: boolean;
  showPointer?: boolean;
  showPointerIn?: 'percentage' | 'value';
  altPointerComponent?: ReactNode;
  pointerStyle?: StyleProp<ViewStyle>;
  /** Under the bar. */
  notes?: string;
  height?: number;
  unfilledColor?: string;
  /** How the fill moves to a new value. */
  animationType?: 'spring' | 'timing';
  /**
   * Keep the same object between renders: the effect that moves the fill depends on it, and a new
   * one starts the animation again.
   */
  animationConfig?: WithSpringConfig & WithTimingConfig;
  containerStyle?: StyleProp<ViewStyle>;
}

/** From 0 to 1; an empty range is never filled. */
export function fractionOf(value: number, start: number, end: number) {
  // Without this, 5 in a range from 5 to 5 would be 0 / 0, which is NaN.
  if (end === start) return 0;
  // 150 between 100 and 200 gives 0.5; 250 between 0 and 100 gives 2.5, cut to 1. A range that
  // runs down works too: 75 from 100 to 0 is -25 / -100, so 0.25.
  return Math.min(Math.max((value - start) / (end - start), 0), 1);
}

/** The older bar: labels at its ends and a bubble over the end of the fill. */
export function ProgressBar({
  value = 0,
  startingValue = 0,
  endingValue = 100,
  theme = 'primary1',
  unit = '$',
  showStartingValue = false,
  showEndingValue = true,
  showPointer = true,
  showPointerIn = 'percentage',
  altPointerComponent,
  pointerStyle,
  notes = '',
  height = 18,
  unfilledColor = colors.black_400,
  animationType = 'spring',
  animationConfig,
  containerStyle,
  style,
  ...rest
}: ProgressBarProps) {
  // The bubble is held back while this is 0, as it has no place before the bar is laid out.
  const [barWidth, setBarWidth] = useState(0);
  // A first estimate, replaced by the bubble's own layout. It changes with the text inside, and
  // the bubble is centred anew.
  const [bubbleWidth, setBubbleWidth] = useState(40.5);
  const fraction = fractionOf(value, startingValue, endingValue);

  // Begins at the first fraction, so the bar appears already filled and moves only for later
  // values.
  const filled = useSharedValue(fraction);
  useEffect(() => {
    filled.set(
      animationType === 'timing'
        ? withTiming(fraction, animationConfig)
        : withSpring(fraction, animationConfig),
    );
  }, [filled, fraction, animationType, animationConfig]);
  const fillStyle = useAnimatedStyle(() => ({ width: `${filled.get() * 100}%` }));

  // The bubble's middle stands over the end of the fill: at 0.5 of a bar of 200, a bubble of 40
  // begins at 100 - 20 = 80. `rest` comes after the role, so a caller can name the bar
  // differently, but before `onLayout`, which the bubble depends on. As a value the bubble shows
  // the amount as given, as a percentage the limited share: 250 of 100 reads $250 or 100.0%.
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        {showStartingValue && <Text style={[styles.label, styles.start]}>{`${unit}${startingValue}`}</Text>}
        <View
          {...percentRole(fraction * 100)}
          {...rest}
          onLayout={(event) => setBarWidth(event.nativeEvent.layout.width)}
          style={[styles.bar, { height, backgroundColor: unfilledColor }, style]}
        >
          <Animated.View
            style={[{ height, backgroundColor: barColors[theme] ?? barColors.primary1 }, fillStyle]}
          />
        </View>
        {showEndingValue && <Text style={styles.label}>{`${unit}${endingValue}`}</Text>}
        {showPointer && barWidth > 0 && (
          <View
            onLayout={(event) => setBubbleWidth(event.nativeEvent.layout.width)}
            style={[styles.bubble, { left: fraction * barWidth - bubbleWidth / 2 }, pointerStyle]}
          >
            {altPointerComponent ||
              (showPointerIn === 'value' ? (
                <Text style={styles.number}>
                  <Text style={styles.mark}>{unit}</Text>
                  {value}
                </Text>
              ) : (
                <Text style={styles.number}>
                  {(fraction * 100).toFixed(1)}
                  <Text style={styles.mark}>%</Text>
                </Text>
              ))}
            <View style={styles.tip} />
          </View>
        )}
      </View>
      {!!notes && <Text style={styles.notes}>{notes}</Text>}
    </View>
  );
}

/**
 * `start` is absolute so that the bar begins at the row's left edge, from which the bubble's
 * `left` is counted; a label taking up room there would shift the bubble against the fill. The
 * bubble ends 4 points above the row (-32.3 + 28.3), which is the height of the tip hanging from
 * it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1, borderRadius: 9, overflow: 'hidden' },
  label: { ...bodyFont, fontSize: 16, letterSpacing: -1.14, padding: 3.5, color: colors.mediumGrey },
  start: { position: 'absolute', left: -22.25 },
  bubble: {
    ...layout.center,
    position: 'absolute',
    top: -32.3,
    height: 28.3,
    paddingHorizontal: 5,
    borderRadius: 1,
    backgroundColor: colors.basic.white,
    zIndex: 10000,
    ...platformShadow({ color: shadows.progress, y: 2, radius: 4, elevation: 2 }),
  },
  number: { ...bodyFont, fontSize: 13, letterSpacing: -0.43, marginTop: 4, textAlign: 'center' },
  mark: { fontSize: 10 },
  /** A triangle: the coloured one of a boxless view's borders. */
  tip: {
    position: 'absolute',
    top: '100%',
    alignSelf: 'center',
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderTopWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.basic.white,
  },
  notes: { ...bodyFont, fontSize: 11, letterSpacing: 0, marginTop: 6.5 },
});
