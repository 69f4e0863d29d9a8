import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/theme/colors';
import { HiddenButton } from './HiddenButton';
import { ModalWindow } from './ModalWindow';
import { TapArea } from './TapArea';

export type SwipeDirection = 'up' | 'down';

export interface SlidingModalProps {
  isVisible: boolean;
  /** The edge from which the content comes, and at which it stays. */
  edge?: 'bottom' | 'top';
  /** What it is drawn in, for content that must lie above everything else. */
  Window?: ComponentType<ModalProps>;
  backdropOpacity?: number;
  animationInTiming?: number;
  animationOutTiming?: number;
  onBackdropPress?: () => void;
  /** Android's back button, the Escape key and what screen readers offer for leaving. */
  onBackButtonPress?: () => void;
  /** Without it the content cannot be swiped away. Lists inside keep their own swipes. */
  onSwipeComplete?: (swipe: { swipingDirection: SwipeDirection }) => void;
  swipeDirection?: SwipeDirection | SwipeDirection[];
  /** A swipe counts only when it starts in a band of this height along the top of the content. */
  swipeArea?: number;
  /** Once the content has left the screen, whatever closed it. */
  onModalHide?: () => void;
  /** The content shows a close button of its own. */
  hasClose?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls it: its title, as a rule. */
  'aria-label'?: string;
  children?: ReactNode;
}

/** Content that slides in over a dimmed screen. It only reports the wish to close: the caller hides it. */
export function SlidingModal({
  isVisible,
  Window = ModalWindow,
  onModalHide,
  'aria-label': label,
  ...rest
}: SlidingModalProps) {
  const [isShown, setIsShown] = useState(isVisible);
  if (isVisible && !isShown) setIsShown(true);

  // Behind a page that covered it, the content finishes hiding only when it shows again, which may be to open anew.
  const isWanted = useRef(isVisible);
  useEffect(() => {
    isWanted.current = isVisible;
  }, [isVisible]);

  const finishHiding = () => {
    if (isWanted.current) return;
    setIsShown(false);
    onModalHide?.();
  };
  return (
    <Window
      transparent
      animationType="none"
      visible={isShown}
      onRequestClose={rest.onBackButtonPress}
      aria-label={label}
    >
      <Slide {...rest} isVisible={isVisible} onHidden={finishHiding} />
    </Window>
  );
}

const SWIPE_DISTANCE = 70;
const SWIPE_VELOCITY = 500;
/** More than a scroll view needs to claim a drag, so that lists inside come first. */
const SWIPE_START = 20;
/** When the caller does not hide the content after a swipe, it comes back. */
const RETURN_AFTER_MS = 400;

interface SlideProps extends Omit<SlidingModalProps, 'Window' | 'onModalHide' | 'aria-label'> {
  onHidden: () => void;
}

/** Mounted with its window, so that the movement starts when there is something to see. */
function Slide({
  isVisible,
  edge = 'bottom',
  backdropOpacity = 0.5,
  animationInTiming = 300,
  animationOutTiming = 300,
  onBackdropPress,
  onBackButtonPress,
  onSwipeComplete,
  swipeDirection = 'down',
  swipeArea,
  hasClose = false,
  onHidden,
  style,
  children,
}: SlideProps) {
  const { height } = useWindowDimensions();
  const openness = useSharedValue(0);
  const drag = useSharedValue(0);
  const distance = useSharedValue(height);
  const direction = edge === 'bottom' ? 1 : -1;

  useEffect(() => {
    if (isVisible) {
      openness.set(withTiming(1, { duration: animationInTiming, easing: Easing.out(Easing.cubic) }));
      return;
    }
    openness.set(
      withTiming(0, { duration: animationOutTiming, easing: Easing.in(Easing.quad) }, (finished) => {
        if (finished) scheduleOnRN(onHidden);
      }),
    );
  }, [isVisible]);

  const canGoUp = swipeDirection.includes('up');
  const canGoDown = swipeDirection.includes('down');
  const swipe = usePanGesture({
    enabled: !!onSwipeComplete,
    activeOffsetY: [canGoUp ? -SWIPE_START : -height, canGoDown ? SWIPE_START : height],
    hitSlop: swipeArea === undefined ? undefined : { top: 0, height: swipeArea },
    onUpdate: ({ translationY }) => {
      drag.set(translationY);
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      const isFarEnough = Math.abs(translationY) > SWIPE_DISTANCE || Math.abs(velocityY) > SWIPE_VELOCITY;
      const swipingDirection = translationY < 0 ? 'up' : 'down';
      const isAllowed = swipingDirection === 'up' ? canGoUp : canGoDown;
      if (!canceled && isFarEnough && isAllowed && onSwipeComplete) {
        drag.set(withDelay(RETURN_AFTER_MS, withTiming(0)));
        scheduleOnRN(onSwipeComplete, { swipingDirection });
      } else {
        drag.set(withTiming(0));
      }
    },
  });

  const backdrop = useAnimatedStyle(() => ({ opacity: openness.get() * backdropOpacity }));
  const slide = useAnimatedStyle(() => {
    const dragged = Math.max(canGoUp ? -height : 0, Math.min(canGoDown ? height : 0, drag.get()));
    return { transform: [{ translateY: dragged + direction * (1 - openness.get()) * distance.get() }] };
  });
  const leave = onBackButtonPress ?? onBackdropPress;

  return (
    <GestureHandlerRootView style={styles.fill}>
      <TapArea testID="backdrop" onTap={onBackdropPress} style={StyleSheet.absoluteFill}>
        <Animated.View style={[styles.fill, styles.backdrop, backdrop]} />
      </TapArea>
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.fill, edge === 'bottom' && styles.atBottom, styles.passTouches]}
      >
        <GestureDetector gesture={swipe}>
          <Animated.View
            accessibilityViewIsModal
            onAccessibilityEscape={leave}
            onLayout={({ nativeEvent }) => distance.set(nativeEvent.layout.height)}
            style={[slide, style, !isVisible && styles.closing]}
          >
            {children}
            {!hasClose && <HiddenButton onPress={leave} />}
          </Animated.View>
        </GestureDetector>
      </KeyboardAvoidingView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  passTouches: { pointerEvents: 'box-none' },
  // A second tap would do once more what closed it.
  closing: { pointerEvents: 'none' },
  atBottom: { justifyContent: 'flex-end' },
  backdrop: { backgroundColor: colors.quarla.functional.pure_black },
});
