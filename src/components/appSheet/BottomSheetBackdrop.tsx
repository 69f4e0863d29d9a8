/*
 * Draws the dark layer behind a bottom sheet and closes the sheet when it is tapped. Two shared
 * values of the sheet drive it: the position sets the opacity without a new drawing, while the
 * index is turned into React state that switches touches on and off.
 */
import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { TapArea } from '@/components/modals/TapArea';
import { colors } from '@/theme/colors';

const SCREEN_HEIGHT = Dimensions.get('window').height;
const DARKEST = 0.9;

interface Props extends BottomSheetBackdropProps {
  closeBottomSheet: () => void;
}

/** Darkens the screen as the sheet rises. Takes touches only while the sheet is open. */
export function BottomSheetBackdrop({ animatedPosition, animatedIndex, style, closeBottomSheet }: Props) {
  const [active, setActive] = useState(false);

  // The index is -1 while the sheet is closed. State is set just when open and closed change
  // places, not with every frame, and has to be scheduled because the reaction runs on the UI
  // thread.
  useAnimatedReaction(
    () => animatedIndex.value !== -1,
    (isOpen, wasOpen) => {
      if (isOpen !== wasOpen) scheduleOnRN(setActive, isOpen);
    },
  );

  // The position is the distance of the sheet's top edge from the top: on a screen 800 high, a
  // position of 400 gives 0.45.
  const shade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedPosition.value, [0, SCREEN_HEIGHT], [DARKEST, 0], Extrapolation.CLAMP),
  }));

  return (
    <TapArea
      testID="backdrop"
      style={[style, { pointerEvents: active ? 'auto' : 'none' }]}
      onTap={closeBottomSheet}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade]} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: colors.quarla.functional.pure_black },
});
