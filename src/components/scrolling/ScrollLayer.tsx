import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import type { Slide } from './scrollRules';

interface ScrollLayerProps {
  children: ReactNode;
  offset: SharedValue<number>;
  /** The scroll offset at which the layer appears. */
  showAfter: number;
  slide: Slide | null;
  takesTouches: boolean;
  place: Pick<ViewStyle, 'top' | 'bottom'>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Lies over the scrolling content and follows the scroll offset without the script thread. */
export function ScrollLayer({
  children,
  offset,
  showAfter,
  slide,
  takesTouches,
  place,
  onLayout,
}: ScrollLayerProps) {
  const motion = useAnimatedStyle(() => {
    const y = offset.get();
    return {
      // At once: a page that ends just before the mark would rest under half a layer.
      opacity: y < showAfter ? 0 : 1,
      transform: [
        { translateY: slide ? interpolate(y, slide.offsets, slide.shift, Extrapolation.CLAMP) : 0 },
      ],
    };
  });
  // A browser's keyboard would walk into a layer that nobody sees. A ref function would hear of the first state only.
  const view = useRef<ComponentRef<typeof Animated.View>>(null);
  useEffect(() => {
    if (view.current) Object.assign(view.current, { inert: !takesTouches });
  }, [takesTouches]);
  return (
    <Animated.View
      ref={view}
      style={[styles.layer, place, motion]}
      pointerEvents={takesTouches ? 'auto' : 'none'}
      aria-hidden={!takesTouches}
      importantForAccessibility={takesTouches ? 'auto' : 'no-hide-descendants'}
      onLayout={onLayout}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, zIndex: 10, overflow: 'hidden' },
});
