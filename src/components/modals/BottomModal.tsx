import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { SlidingModal, type SlidingModalProps } from './SlidingModal';

export interface BottomModalProps extends Omit<Partial<SlidingModalProps>, 'isVisible' | 'style'> {
  visible: boolean;
  /** Also for a swipe down. */
  onBackgroundPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white sheet with round upper corners. Screens know it as their `Modal`. */
export function BottomModal({ visible, onBackgroundPress, style, children, ...modal }: BottomModalProps) {
  return (
    <SlidingModal
      isVisible={visible}
      backdropOpacity={0.6}
      onBackdropPress={onBackgroundPress}
      onBackButtonPress={onBackgroundPress}
      onSwipeComplete={onBackgroundPress}
      {...modal}
    >
      <View style={[styles.sheet, style]}>{children}</View>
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
