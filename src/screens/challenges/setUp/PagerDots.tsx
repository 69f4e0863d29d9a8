/*
 * Draws one dot for each page and blends its colour from a shared value, so that the dots follow a
 * swipe rather than jump at its end. The row only hands out page numbers; each dot works out its
 * own colour from how far its number is from the value.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

const { black_100, black_250, black_400, white } = colors.quarla.functional;

interface DotProps {
  /** The page that shows; between two pages a fraction. */
  animatedValue: SharedValue<number>;
  /** On a dark page. */
  light?: boolean;
}

interface PagerDotsProps extends DotProps {
  numberOfPages: number;
  style?: StyleProp<ViewStyle>;
}

/** Which of several pages shows. */
export const PagerDots = ({ numberOfPages, style, ...dot }: PagerDotsProps) => (
  <View aria-hidden style={[styles.row, style]}>
    {Array.from({ length: numberOfPages }, (_, page) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its page's number
      <PageDot key={page} page={page} {...dot} />
    ))}
  </View>
);

function PageDot({ page, animatedValue, light = false }: DotProps & { page: number }) {
  const [active, inactive] = light ? [black_250, black_400] : [black_100, white];
  // A dot is fully active at its own page and fades out one page to either side; beyond that the
  // colour is clamped. At 1.25 dot 1 is three quarters active, dot 2 one quarter, and dot 0
  // inactive.
  const colour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      animatedValue.get(),
      [page - 1, page, page + 1],
      [inactive, active, inactive],
    ),
  }));
  return <Animated.View style={[styles.dot, colour]} />;
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.hCenter, gap: size.fixed.extraSmall },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
