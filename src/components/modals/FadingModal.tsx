import type { ReactNode } from 'react';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { backdrops } from '@/theme/shades';
import { HiddenButton } from './HiddenButton';
import { ModalWindow } from './ModalWindow';
import { TapArea } from './TapArea';

export interface FadingModalProps extends Omit<ModalProps, 'style'> {
  /** Runs for a tap anywhere that no pressable element of the content takes, the content itself included. */
  onTap?: () => void;
  /** The content shows a close button of its own. */
  hasClose?: boolean;
  /** Where the content stands. */
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Content that fades in over a darkened screen. */
export function FadingModal({ onTap, hasClose, style, pressedStyle, children, ...rest }: FadingModalProps) {
  return (
    <ModalWindow transparent animationType="fade" onRequestClose={onTap} {...rest}>
      <TapArea
        accessibilityViewIsModal
        onAccessibilityEscape={onTap}
        onTap={onTap}
        style={[styles.backdrop, style]}
        pressedStyle={pressedStyle}
      >
        {children}
        {!hasClose && (
          <View style={styles.leave}>
            <HiddenButton onPress={onTap} />
          </View>
        )}
      </TapArea>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', backgroundColor: backdrops.modal },
  leave: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
