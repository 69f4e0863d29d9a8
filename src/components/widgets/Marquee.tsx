import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useIsInFront } from '@/hooks/app/useIsInFront';

export interface MarqueeProps {
  /** One line. */
  children: ReactNode;
  startDelayMs?: number;
  /** The time that the whole line takes to pass. Without it, lines of every length go equally fast. */
  passMs?: number;
  /** Between the end of the line and its next beginning. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

const MS_PER_POINT = 25;

/** A line that runs through its window without end. Who asked the phone for less motion turns it by hand. */
export function Marquee({ children, style, ...run }: MarqueeProps) {
  const standsStill = useReducedMotion();
  if (!standsStill) {
    return (
      <Running {...run} style={style}>
        {children}
      </Running>
    );
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={[styles.still, style]}>
      {children}
    </ScrollView>
  );
}

function Running({ children, startDelayMs = 0, passMs, gap = 50, style }: MarqueeProps) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const way = length + gap;
  const duration = passMs ?? way * MS_PER_POINT;

  const passed = useSharedValue(0);
  const isMeasured = length > 0;
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isMeasured || !isInFront) return;
    passed.set(0);
    const pass = withTiming(1, { duration, easing: Easing.linear });
    passed.set(withDelay(startDelayMs, withRepeat(pass, -1)));
    return () => cancelAnimation(passed);
  }, [isMeasured, isInFront, duration, startDelayMs]);
  const run = useAnimatedStyle(() => ({ transform: [{ translateX: -passed.get() * way }] }));

  const measure = (measured: number) =>
    setLength((held) => (measured < held && held - measured < SLACK ? held : Math.ceil(measured)));
  // As many as fill the window when the first has all but left it.
  const copies = isMeasured ? Math.ceil(room / way) + 1 : 1;
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={[styles.window, style]}>
      <Animated.View style={[styles.line, run]}>
        {Array.from({ length: copies }, (_, copy) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a copy is its place
          <View key={copy} aria-hidden={copy > 0} style={{ minWidth: length, marginRight: gap }}>
            <View
              onLayout={copy === 0 ? ({ nativeEvent }) => measure(nativeEvent.layout.width) : undefined}
              style={styles.content}
            >
              {children}
            </View>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/** A countdown's digits are not equally wide, and the line must not jump with every second. */
const SLACK = 30;

const styles = StyleSheet.create({
  still: { flexGrow: 0 },
  window: { flexShrink: 1, overflow: 'hidden' },
  // Far wider than any line: a text takes no more room than its parent has, and would break or be cut.
  line: { flexDirection: 'row', width: 10_000 },
  content: { flexDirection: 'row', alignSelf: 'flex-start' },
});
