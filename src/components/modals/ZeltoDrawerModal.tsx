import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWindowEdges } from '@/platform/safeArea';
import { colors } from '@/theme/colors';
import { scaleHeight, scaleWidth } from '@/theme/scale';
import { backdrops, greys } from '@/theme/shades';
import { deviceHeight } from '@/theme/size';
import { fontScale, IS_IOS } from '@/utils/device';
import { SlidingModal, type SlidingModalProps } from './SlidingModal';

export interface ZeltoDrawerModalHandle {
  show(): void;
  hide(): void;
  onModalHide(...args: unknown[]): void;
  onButtonPress(...args: unknown[]): void;
}

export interface ZeltoDrawerModalProps {
  ref?: Ref<ZeltoDrawerModalHandle>;
  /** What a screen reader calls it. */
  'aria-label'?: string;
  height: number | `${number}%`;
  contentComponent?: ReactNode;
  /** No background and no bar at the top. */
  transparent?: boolean;
  /** How far from the drawer's top edge a swipe may start. Must be given with a height in per cent. */
  swipeArea?: number;
  modalStyle?: StyleProp<ViewStyle>;
  modalProps?: Partial<SlidingModalProps>;
  onModalHide?: (...args: unknown[]) => void;
  onButtonPress?: (...args: unknown[]) => void;
}

/** A remainder, not a difference: what is left of the screen when drawers of this height are stacked on it. */
const usualSwipeArea = (height: ZeltoDrawerModalProps['height']) =>
  typeof height === 'number' ? (deviceHeight % height) + scaleHeight(25) : undefined;

/** A drawer of a fixed height, opened and closed through its reference. */
export function ZeltoDrawerModal({
  ref,
  'aria-label': label,
  height,
  contentComponent,
  transparent = false,
  swipeArea = usualSwipeArea(height),
  modalStyle,
  modalProps,
  onModalHide,
  onButtonPress,
}: ZeltoDrawerModalProps) {
  const [isOpen, setIsOpen] = useState(false);
  const bottom = useWindowEdges()?.bottom ?? 0;
  const hide = () => setIsOpen(false);

  const handle: ZeltoDrawerModalHandle = {
    show: () => setIsOpen(true),
    hide,
    onModalHide(...args) {
      hide();
      onModalHide?.(...args);
    },
    onButtonPress: (...args) => onButtonPress?.(...args),
  };
  useImperativeHandle(ref, () => handle);

  // An iPhone's home line is part of the height that is given. Android's buttons are higher, and would take its last row.
  const fullHeight = IS_IOS || typeof height !== 'number' ? height : height + bottom;
  const background = transparent ? styles.clear : styles.white;
  return (
    <SlidingModal
      aria-label={label}
      isVisible={isOpen}
      animationInTiming={300}
      animationOutTiming={300}
      onBackdropPress={hide}
      onSwipeComplete={hide}
      swipeArea={swipeArea}
      onModalHide={handle.onModalHide}
      style={[{ height: fullHeight }, modalStyle]}
      {...modalProps}
      onBackButtonPress={hide}
    >
      <View style={[styles.drawer, background, { paddingBottom: bottom }]}>
        {!transparent && <View style={styles.bar} />}
        <View style={[styles.content, background]}>{contentComponent}</View>
      </View>
    </SlidingModal>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  white: { backgroundColor: colors.white },
  clear: { backgroundColor: backdrops.none },
  bar: {
    position: 'absolute',
    top: fontScale(7),
    zIndex: 1,
    width: scaleWidth(60),
    height: fontScale(2),
    borderRadius: 30,
    backgroundColor: greys.slideBar,
  },
  content: { flex: 1, alignSelf: 'stretch' },
});
