import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCovered } from '@/hooks/app/useIsCovered';
import { useSteady } from '@/hooks/generic/useSteady';
import { system } from '@/platform/system';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { Shield } from '../modals/Shield';
import { TapArea } from '../modals/TapArea';
import { Cover } from '../overlays/Cover';
import { onTop } from '../primitives/platformShadow';

interface GiftCardBottomSheetProps {
  isVisible: boolean;
  onClose: () => void;
  'aria-label': string;
  children?: ReactNode;
}

/**
 * A sheet that is part of its page: it covers nothing else, stays where it is under the pages that it leads to, and needs
 * no window that another one would have to wait for. So it has to see to Android's back button by itself.
 */
export function GiftCardBottomSheet({
  isVisible,
  onClose,
  'aria-label': label,
  children,
}: GiftCardBottomSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const isInFront = !useIsCovered(isVisible) && isVisible;
  const close = useSteady(onClose);
  useEffect(() => {
    if (!isInFront) return;
    return system.onHardwareBack(() => {
      close();
      return true;
    });
  }, [isInFront, close]);
  return (
    <Cover isUp={isVisible}>
      {/* The layer stays, or nothing would be left in which the sheet can slide away. */}
      <View style={styles.layer}>
        {isVisible && (
          <Animated.View
            key="backdrop"
            entering={FadeIn.duration(200)}
            exiting={FadeOut.duration(150)}
            style={layout.absolute}
          >
            <TapArea testID="backdrop" onTap={onClose} style={[layout.absolute, styles.backdrop]} />
          </Animated.View>
        )}
        {isVisible && (
          <Animated.View
            key="panel"
            entering={SlideInDown.duration(250).easing(easeOut)}
            exiting={SlideOutDown.duration(150)}
            role="dialog"
            aria-modal
            aria-label={label}
            accessibilityViewIsModal
            onAccessibilityEscape={onClose}
            style={[styles.panel, { paddingBottom: Math.max(size.fixed.medium, bottom) }]}
          >
            {/* White, also over a party. */}
            <Ground name="light">{children}</Ground>
          </Animated.View>
        )}
        {isVisible && <Shield />}
      </View>
    </Cover>
  );
}

/** Ends gently. Browsers know only curves of this kind here. */
const easeOut = Easing.bezier(0.33, 1, 0.68, 1);

const styles = StyleSheet.create({
  layer: { ...layout.absolute, ...onTop(1), justifyContent: 'flex-end', pointerEvents: 'box-none' },
  backdrop: { backgroundColor: colors.quarla.functional.pure_black_half_transparent },
  panel: {
    padding: size.fixed.medium,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
});
