/*
 * Draws a white card with a round close button on top of a FadingModal. That button and a tap that
 * no pressable element takes both end in onClose, and the caller must then set visible to false,
 * since the dialog keeps no state. With hasClose set, FadingModal leaves out its own hidden
 * button.
 */
import type { ReactNode } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { Icon } from '../icons/Icon';
import { FadingModal } from './FadingModal';

export interface DialogProps extends Omit<ModalProps, 'style'> {
  /** Also for a tap on the dialog itself, away from any button in it. */
  onClose: () => void;
  children?: ReactNode;
}

/** A short message in the middle of the screen. */
export function Dialog({ onClose, children, ...rest }: DialogProps) {
  // What stands after the rest cannot be overridden, but a caller's onRequestClose still replaces
  // onClose for the system's back action.
  return (
    <FadingModal {...rest} onTap={onClose} hasClose style={layout.center}>
      <View style={styles.window}>
        <Icon
          type="Feather"
          name="x"
          size={17}
          color={colors.basic.white}
          containerStyle={styles.close}
          aria-label="Close"
          onPress={onClose}
        />
        {children}
      </View>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  window: {
    minWidth: '80%',
    maxWidth: '92%',
    minHeight: 200,
    paddingHorizontal: 10,
    paddingVertical: 20,
    borderRadius: 18,
    backgroundColor: colors.basic.white,
  },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    zIndex: 1,
    width: 29,
    height: 29,
    borderRadius: 29,
    backgroundColor: colors.black_100,
  },
});
