/*
 * Fills a modal with the barcode that the caller passes in, and with the PIN below it if there is
 * one. It keeps no state: closing only calls `onClose`, and the window stays until the parent sets
 * `visible` to false. The tap area is not one accessible element, so a screen reader can reach the
 * PIN inside it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ButtonClose } from '@/components/buttons/ButtonClose';
import { useInsets } from '@/components/modals/insets';
import { ModalWindow } from '@/components/modals/ModalWindow';
import { AwayCover } from '@/components/overlays/AwayCover';
import { spelled } from '@/components/primitives/spelled';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  visible: boolean;
  /**
   * Null, missing and empty all leave out the PIN row.
   */
  pin?: string | null;
  /**
   * Called by the close button, by a tap on the body and by the system's request to close, such as
   * Android's back button.
   */
  onClose: () => void;
  children: ReactNode;
}

/** The barcode alone on the whole screen, for the cashier's scanner. A tap anywhere closes it. */
export function EnlargedBarcode({ visible, pin, onClose, children }: Props) {
  // The page pads itself by the insets, which keeps the close button and the code clear of the
  // screen's edges.
  const { top, bottom } = useInsets();
  return (
    <ModalWindow animationType="slide" visible={visible} onRequestClose={onClose} aria-label="Barcode">
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <ButtonClose onPress={onClose} style={styles.close} />
        <Pressable {...replayPrivate} accessible={false} onPress={onClose} style={styles.body}>
          {children}
          {pin ? (
            <Text {...spelled(pin, 'PIN: ')} style={styles.pin}>
              {'PIN: '}
              <Text style={styles.digits}>{pin}</Text>
            </Text>
          ) : null}
        </Pressable>
        <AwayCover />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: '4%', backgroundColor: colors.white },
  close: { alignSelf: 'flex-end' },
  body: { ...layout.center, flex: 1, gap: size.fixed.large },
  pin: { ...typo.title3, fontSize: 18 },
  digits: { letterSpacing: 1.5 },
});
