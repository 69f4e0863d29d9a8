import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import type { ScrollTarget } from './SmartScroll';

export interface SmartContainerHandle {
  /** Does nothing while the content fits. */
  scroll(target?: ScrollTarget): void;
}

export interface SmartContainerProps extends Omit<ScrollViewProps, 'onScroll'> {
  children?: ReactNode;
  /** The inner block's style; `containerStyle` is the content container's. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Taken off the window's height before the content is compared with it. */
  offset?: number;
  /** Lets `onScroll` be an animated scroll handler. */
  animated?: boolean;
  onScroll?: ScrollViewProps['onScroll'] | ScrollHandlerProcessed;
  ref?: Ref<SmartContainerHandle>;
}

/** A page that usually fits: it scrolls only when its content is taller than the window. */
export function SmartContainer({
  children,
  style,
  containerStyle,
  offset = 0,
  animated = false,
  onScroll,
  ref,
  ...scrollViewProps
}: SmartContainerProps) {
  const { height } = useWindowDimensions();
  const scrollView = useRef<ScrollView & Animated.ScrollView>(null);
  const [scrollEnabled, setScrollEnabled] = useState(false);
  // Content that grows under the finger must not stop the scroll that is under way.
  const mayMeasure = useRef(true);

  useImperativeHandle(
    ref,
    () => ({
      scroll: (target = { y: 0, animated: true }) => {
        if (scrollEnabled) scrollView.current?.scrollTo(target);
      },
    }),
    [scrollEnabled],
  );

  const Scroller = (animated ? Animated.ScrollView : ScrollView) as typeof ScrollView;
  return (
    <Scroller
      ref={scrollView}
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.grow, containerStyle]}
      onContentSizeChange={(_width, contentHeight) => {
        if (mayMeasure.current) setScrollEnabled(contentHeight > height - offset);
      }}
      onScrollBeginDrag={() => {
        mayMeasure.current = false;
      }}
      onMomentumScrollEnd={() => {
        mayMeasure.current = true;
      }}
      onScroll={onScroll as ScrollViewProps['onScroll']}
      {...scrollViewProps}
    >
      <View style={[styles.grow, style]}>{children}</View>
    </Scroller>
  );
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
