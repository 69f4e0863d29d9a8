import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWindowEdges } from '@/platform/safeArea';
import { colors } from '@/theme/colors';
import { SlidingModal, type SlidingModalProps } from './SlidingModal';

export interface BottomModalProps extends Omit<Partial<SlidingModalProps>, 'isVisible' | 'style'> {
  visible: boolean;
  /** Also for a swipe down. */
  onBackgroundPress: () => void;
  /** Changes nothing: lists inside always keep their own swipes. */
  propagateSwipe?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white sheet with round upper corners. Screens know it as their `Modal`. */
export function BottomModal({
  visible,
  onBackgroundPress,
  propagateSwipe: _always,
  style,
  children,
  ...modal
}: BottomModalProps) {
  const given: ViewStyle = { ...styles.sheet, ...StyleSheet.flatten(style) };
  const padding = given.paddingBottom ?? given.paddingVertical ?? given.padding;
  // The last button would lie under Android's own.
  const foot = Math.max(Number(padding), useWindowEdges()?.bottom ?? 0);
  return (
    <SlidingModal
      isVisible={visible}
      backdropOpacity={0.6}
      onBackdropPress={onBackgroundPress}
      onBackButtonPress={onBackgroundPress}
      onSwipeComplete={onBackgroundPress}
      {...modal}
    >
      <View style={[styles.sheet, style, { paddingBottom: foot }]}>{children}</View>
    </SlidingModal>
  );
}

export default BottomModal;

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    minHeight: 200,
    padding: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
});
