import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type DimensionValue,
  type HostInstance,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { backdrops } from '@/theme/shades';
import { HiddenButton } from '../modals/HiddenButton';
import { ModalWindow } from '../modals/ModalWindow';
import { TapArea } from '../modals/TapArea';

export interface PopoverHandle {
  /** Opens the popover when it is closed, and closes it when it is open. */
  toggle(): void;
}

export interface PopoverProps {
  ref?: Ref<PopoverHandle>;
  popover: ReactNode;
  /** Which side of the anchored element it opens on. Without one, that with more room. */
  position?: 'top' | 'bottom';
  /** Between the anchored element and the note. The pointer takes up the last of it. */
  offset?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  overlayColor?: string;
  backgroundColor?: string;
  pointerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The member has closed it: by a tap outside, the back button or a screen reader. */
  onDismiss?: () => void;
  /** What it is anchored to and points at. */
  children?: ReactNode;
}

const HALF_POINTER = 15;
const POINTER_HEIGHT = 20;

/** A note over the dimmed screen that points at an element. Pressing the element does not open it. */
export function Popover({
  ref,
  popover,
  position,
  offset = POINTER_HEIGHT,
  width = '90%',
  height = 'auto',
  overlayColor = backdrops.tooltip,
  backgroundColor,
  pointerStyle,
  containerStyle,
  onDismiss,
  children,
}: PopoverProps) {
  const screen = useWindowDimensions();
  const anchor = useRef<HostInstance>(null);
  const [place, setPlace] = useState<LayoutRectangle | null>(null);
  const isOpen = useRef(false);

  const toggle = () => {
    isOpen.current = !isOpen.current;
    if (!isOpen.current) return setPlace(null);
    anchor.current?.measureInWindow((x, y, anchorWidth, anchorHeight) => {
      if (isOpen.current) setPlace({ x, y, width: anchorWidth, height: anchorHeight });
    });
  };
  useImperativeHandle(ref, () => ({ toggle }));
  const dismiss = () => {
    toggle();
    onDismiss?.();
  };

  const isBelow = position ? position === 'bottom' : !place || place.y + place.height / 2 < screen.height / 2;
  const gap = Math.max(0, offset - POINTER_HEIGHT);
  const pointer = place && (
    <View
      style={[
        styles.pointer,
        { left: place.x + place.width / 2, borderBottomColor: backgroundColor },
        !isBelow && styles.pointingDown,
        pointerStyle,
      ]}
    />
  );
  return (
    <>
      <View ref={anchor} collapsable={false}>
        {children}
      </View>
      <ModalWindow
        transparent
        animationType="fade"
        visible={!!place}
        onRequestClose={dismiss}
        aria-label="Tip"
      >
        {place && (
          <View style={[styles.fill, { backgroundColor: overlayColor }]}>
            <TapArea testID="backdrop" onTap={dismiss} style={StyleSheet.absoluteFill} />
            <View
              accessibilityViewIsModal
              onAccessibilityEscape={dismiss}
              style={[
                styles.column,
                isBelow ? { top: place.y + place.height + gap } : { bottom: screen.height - place.y + gap },
              ]}
            >
              {isBelow && pointer}
              <View style={[styles.container, { width, height, backgroundColor }, containerStyle]}>
                {popover}
              </View>
              {!isBelow && pointer}
              <HiddenButton onPress={dismiss} />
            </View>
          </View>
        )}
      </ModalWindow>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
  container: { alignSelf: 'center', borderRadius: 10 },
  pointer: {
    width: 0,
    height: 0,
    marginLeft: -HALF_POINTER,
    borderLeftWidth: HALF_POINTER,
    borderRightWidth: HALF_POINTER,
    borderBottomWidth: POINTER_HEIGHT,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  pointingDown: { transform: [{ rotate: '180deg' }] },
});
