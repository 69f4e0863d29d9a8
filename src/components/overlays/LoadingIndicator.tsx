/*
 * Lets a caller show and hide a full-screen spinner through a ref, without keeping any state
 * itself. Both methods set one flag; the window follows it, and an effect on it sets the status
 * bar outside iOS and starts the time limit. A timeout clears the same flag as `hide`, so each way
 * of closing runs the same cleanup.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { screen } from '@/platform/screen';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { backdrops } from '@/theme/shades';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { ModalWindow } from '../modals/ModalWindow';
import { Spinner } from '../panels/Spinner';
import { Text } from '../primitives/Text';

export interface LoadingIndicatorHandle {
  show(): void;
  hide(): void;
}

const LONGEST_MS = 7000;
const DIM = backdrops.loading;

interface Props {
  /** Stays until it is hidden. Otherwise it gives up after a while, so that no lost answer blocks the app. */
  persist?: boolean;
  ref?: Ref<LoadingIndicatorHandle>;
}

/** Covers the screen while the app waits for an answer. */
export function LoadingIndicator({ persist = false, ref }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true), hide: () => setIsVisible(false) }), []);

  // Calling `show` while it is already visible changes no state, so the seven seconds are not
  // extended. A change of `persist` meanwhile does run the effect again, with a fresh timer or
  // none.
  useEffect(() => {
    if (!isVisible) return;
    const isDimmed = !persist;
    if (!IS_IOS) screen.showStatusBar(isDimmed ? DIM : 'white');
    const timer = persist ? undefined : setTimeout(() => setIsVisible(false), LONGEST_MS);
    // Also runs on unmount, so the status bar does not stay dimmed. Clearing an undefined timer
    // does nothing.
    return () => {
      clearTimeout(timer);
      if (!IS_IOS) screen.showStatusBar('white');
    };
  }, [isVisible, persist]);

  return (
    <ModalWindow transparent animationType="fade" visible={isVisible}>
      <LiveRegion says="Thinking" role="status" accessibilityViewIsModal style={styles.screen}>
        <Spinner type="Pulse" size={size.fixed.extraLarge} color={colors.white} />
        <Text center textColor={colors.white} style={typo.h8}>
          THINKING...
        </Text>
      </LiveRegion>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, ...layout.center, gap: size.fixed.extraSmall, backgroundColor: DIM },
});
