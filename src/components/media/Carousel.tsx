import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useIsInFront } from '@/hooks/app/useIsInFront';
import { colors } from '@/theme/colors';
import { Touchable } from '../primitives/Touchable';

export interface CarouselProps {
  autoplay?: boolean;
  /** Milliseconds that a page stays. */
  delay?: number;
  /** A row of dots under the pages. */
  bullets?: boolean;
  bulletStyle?: StyleProp<ViewStyle>;
  chosenBulletStyle?: StyleProp<ViewStyle>;
  bulletsContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** One page each. */
  children?: ReactNode;
}

/** Pages side by side, turned by hand or by themselves. For who asked the phone for less motion only by hand. */
export function Carousel({
  autoplay = true,
  delay = 4000,
  bullets = false,
  bulletStyle,
  chosenBulletStyle,
  bulletsContainerStyle,
  style,
  children,
}: CarouselProps) {
  const isInFront = useIsInFront();
  const turnsItself = !useReducedMotion() && autoplay && isInFront;
  const pages = Children.toArray(children);
  const scroll = useRef<ScrollViewInstance>(null);
  // Most are as wide as the window, and without a width the first frame would squeeze each page.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [current, setCurrent] = useState(0);

  const show = (page: number) => {
    setCurrent(page);
    scroll.current?.scrollTo({ x: page * width, animated: true });
  };

  // Each page has its full time, also one that the member turned to.
  useEffect(() => {
    if (!turnsItself || pages.length < 2 || !width) return;
    const timer = setTimeout(() => show((current + 1) % pages.length), delay);
    return () => clearTimeout(timer);
  }, [turnsItself, delay, pages.length, width, current]);

  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const page = nativeEvent.contentOffset.x / width;
          // Between two pages it is still on its way, perhaps past others.
          if (width && Math.abs(page - Math.round(page)) < 0.01) setCurrent(Math.round(page));
        }}
      >
        {pages.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          <View key={index} style={{ width }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {bullets && (
        <View role="tablist" style={[styles.bullets, bulletsContainerStyle]}>
          {pages.map((_, index) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
              key={index}
              role="tab"
              accessibilityLabel={`Page ${index + 1} of ${pages.length}`}
              accessibilityState={{ selected: index === current }}
              hitSlop={10}
              onPress={() => show(index)}
              style={[styles.bullet, bulletStyle, index === current && [styles.chosen, chosenBulletStyle]]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bullets: { flexDirection: 'row', justifyContent: 'center', gap: 10, paddingTop: 10 },
  bullet: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.quarla.functional.black_400 },
  chosen: { backgroundColor: colors.quarla.functional.black_100 },
});
