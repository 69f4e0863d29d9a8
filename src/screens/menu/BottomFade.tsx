import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { colors } from '@/theme/colors';

const { white, white_opacity_sm, white_transparent } = colors.quarla.functional;

/** Says that there is more below, until the member scrolls. */
export function BottomFade({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const opacity = useAnimatedStyle(() => ({
    opacity: interpolate(scrollOffset.get(), [0, 100], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[styles.band, opacity]}>
      <LinearGradient
        colors={[white_transparent, white_opacity_sm, white]}
        locations={[0, 0.3, 1]}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 50, pointerEvents: 'none' },
});
