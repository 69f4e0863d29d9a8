import { type ReactNode, useEffect, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface CollapseProps {
  /** True hides the content. */
  collapsed?: boolean;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section that folds away. What is folded away is not there for screen readers either. */
export function Collapse({ collapsed = true, duration = 300, style, children }: CollapseProps) {
  const [isDrawn, setIsDrawn] = useState(!collapsed);
  if (!collapsed && !isDrawn) setIsDrawn(true);

  const openness = useSharedValue(collapsed ? 0 : 1);
  const height = useSharedValue<number | undefined>(undefined);
  useEffect(() => {
    openness.set(
      withTiming(collapsed ? 0 : 1, { duration }, (finished) => {
        if (finished && collapsed) scheduleOnRN(setIsDrawn, false);
      }),
    );
  }, [collapsed]);

  const fold = useAnimatedStyle(() => {
    const full = height.get();
    // Until the content is measured an open section takes its own height.
    if (full === undefined) return { height: openness.get() === 1 ? 'auto' : 0 };
    return { height: openness.get() * full };
  });
  return (
    <Animated.View style={[styles.fold, fold]}>
      {isDrawn && (
        <View
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
          style={[styles.content, style]}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // A phone lets the content measure itself only within the fold's height, which begins with 0, unless it could scroll.
  // Both cut what does not fit.
  fold: { overflow: Platform.OS === 'web' ? 'hidden' : 'scroll' },
  // Keeps its height while the fold around it is smaller.
  content: { flexShrink: 0 },
});
