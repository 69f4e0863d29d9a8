/*
 * Maps a range of numbers to whole places on a track, of which a drag, a key or an assistive
 * action picks one. The caller holds the value: it comes in, is rounded to a place between 0 and
 * `last`, and a new one goes out as `min + place * step`. `useScrub` returns the gesture and a
 * `share` of the way, from which the two animated styles set the thumb and the filled part of the
 * track.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { useScrub } from '../charts/useScrub';
import { platformShadow } from '../primitives/platformShadow';
import { sliderAccess } from './sliderAccess';

export interface SliderProps {
  label: string;
  value: number;
  /** Called at every new value on the way. */
  onChange: (value: number) => void;
  min?: number;
  max: number;
  step?: number;
  /** The value as it is read out: "at 3 months". */
  valueText?: string;
  /** On both sides of the thumb, the first one up to it. */
  trackColors?: readonly [string, string];
  /** In place of the white disc: 28 points wide and high. */
  thumb?: ReactNode;
}

const HEIGHT = 40;
export const THUMB = 28;
const TRACK = 4;

export function Slider({
  label,
  value,
  onChange,
  min = 0,
  max,
  step = 1,
  valueText,
  trackColors = GREYS,
  thumb,
}: SliderProps) {
  // Stays 0 until the first layout, which makes `length` 0 and keeps the thumb at the left end.
  const [width, setWidth] = useState(0);
  // Counts the whole steps that fit: from 0 to 10 by 3 gives 3, so the highest value on offer is
  // 9. A `max` below `min` gives 0, a single place.
  const last = Math.max(0, Math.floor((max - min) / step));
  // In that same range a value of 5 lies at 1.67 and is drawn at place 2, which is read out as 6.
  // Values outside the range are held at the nearer end.
  const place = Math.min(Math.max(Math.round((value - min) / step), 0), last);
  // The way of the thumb's left edge, so that the disc stays within the track: a width of 328
  // leaves 300.
  const length = Math.max(0, width - THUMB);
  // The arrow keys may ask for a place beyond the end. At `last`, `place + 1` is brought back to
  // `last`, which equals `place`, and nothing is reported.
  const select = (target: number) => {
    const next = Math.min(Math.max(target, 0), last);
    if (next !== place) onChange(min + next * step);
  };
  const { share, gesture } = useScrub({
    place,
    last,
    from: THUMB / 2,
    length,
    // Nothing is clamped here as it is in `select`, so the targets must already lie between 0 and
    // `last`.
    onMove: (target) => onChange(min + target * step),
  });

  // Ends under the middle of the thumb: halfway along a `length` of 300 it is 14 + 150 = 164 wide,
  // and the thumb, moved by 150, has its centre at 164 too.
  const passed = useAnimatedStyle(() => ({ width: THUMB / 2 + share.get() * length }));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: share.get() * length }] }));
  return (
    <GestureDetector gesture={gesture}>
      <View
        {...sliderAccess(place, select, {
          ArrowRight: place + 1,
          ArrowUp: place + 1,
          ArrowLeft: place - 1,
          ArrowDown: place - 1,
          Home: 0,
          End: last,
        })}
        aria-label={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={min + place * step}
        aria-valuetext={valueText}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.slider}
      >
        <View style={[styles.track, { backgroundColor: trackColors[1] }]} />
        <Animated.View style={[styles.track, styles.passed, { backgroundColor: trackColors[0] }, passed]} />
        <Animated.View style={[styles.thumb, slide]}>{thumb ?? <View style={styles.disc} />}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const { black_100, black_200, black_300, pure_black, white } = colors.quarla.functional;
const GREYS = [black_200, black_300] as const;

const styles = StyleSheet.create({
  slider: { height: HEIGHT, justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: (HEIGHT - TRACK) / 2,
    height: TRACK,
    borderRadius: TRACK / 2,
  },
  passed: { right: undefined },
  thumb: { width: THUMB, height: THUMB },
  disc: {
    ...platformShadow({ color: `${pure_black}40`, y: 2, radius: 3, elevation: 4 }),
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 6,
    borderColor: white,
    backgroundColor: black_100,
  },
});
