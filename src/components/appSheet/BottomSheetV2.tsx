import BottomSheet, { type BottomSheetBackdropProps, BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { HiddenButton } from '@/components/modals/HiddenButton';
import { Shield } from '@/components/modals/Shield';
import { Cover } from '@/components/overlays/Cover';
import { type BottomSheetName, bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { system } from '@/platform/system';
import { scaleWidth } from '@/theme/scale';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { BottomSheetV2Components, sheetsWithoutWayOut } from './BottomSheetV2Components';

const KEYBOARD_MS = 200;
const EXPAND_MS = 500;
const CLEAR_MS = 500;
const CLOSED = -1;

interface Opening {
  name: BottomSheetName;
  props?: object;
  onClose?: () => void;
}

type Timer = ReturnType<typeof setTimeout>;

const close = () => bottomSheetRef.current?.close();

/** A component made anew with each drawing would be mounted anew as well. */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} closeBottomSheet={close} />
);

/**
 * Shows one of the registered sheets above every screen. Drawn once, at the root. Between two sheets nothing of it is
 * there: a closed one would still lie over the app, and takes touches when the window changes its size.
 */
export function BottomSheetV2() {
  const sheet = useRef<BottomSheet>(null);
  const [shown, setShown] = useState<{ opening: Opening; mount: number } | null>(null);
  /** The opening whose dismissal the caller has not heard of. */
  const pending = useRef<Opening>(undefined);
  const timers = useRef<{ keyboard?: Timer; expand?: Timer; clear?: Timer }>({});

  function show(opening: Opening) {
    clearTimeout(timers.current.expand);
    clearTimeout(timers.current.clear);
    setShown((last) => ({ opening, mount: (last?.mount ?? 0) + 1 }));
  }

  /** A tap outside, a drag and `close` may report one dismissal several times, and a replaced sheet its own. */
  function dismiss(opening: Opening | undefined) {
    if (!opening || opening !== pending.current) return;
    pending.current = undefined;
    clearTimeout(timers.current.expand);
    timers.current.clear = setTimeout(() => setShown(null), CLEAR_MS);
    opening.onClose?.();
  }

  useImperativeHandle(bottomSheetRef, () => ({
    open(name, props, onClose) {
      const isReplacing = shown !== null && shown.opening === pending.current;
      const opening = { name, props, onClose };
      pending.current = opening;
      clearTimeout(timers.current.keyboard);
      clearTimeout(timers.current.expand);
      timers.current.keyboard = setTimeout(() => system.dismissKeyboard(), KEYBOARD_MS);
      if (isReplacing) setShown({ ...shown, opening });
      else timers.current.expand = setTimeout(() => show(opening), EXPAND_MS);
    },
    forceOpen() {
      if (!pending.current) return;
      if (shown?.opening === pending.current) sheet.current?.expand();
      else show(pending.current);
    },
    close() {
      sheet.current?.close();
      dismiss(pending.current);
    },
  }));

  useEffect(
    () => () => {
      for (const timer of Object.values(timers.current)) clearTimeout(timer);
    },
    [],
  );

  const isShown = shown !== null;
  useEffect(() => {
    if (!isShown) return;
    return system.onHardwareBack(() => {
      if (!pending.current) return false;
      close();
      return true;
    });
  }, [isShown]);

  if (!shown) return null;
  const { opening, mount } = shown;
  const Sheet = BottomSheetV2Components[opening.name];
  return (
    <Cover>
      <BottomSheet
        key={mount}
        ref={sheet}
        animateOnMount
        enablePanDownToClose
        enableOverDrag={false}
        enableDynamicSizing
        handleComponent={null}
        // The library would make one element of the sheet, and no screen reader would find its buttons.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        backgroundComponent={null}
        style={styles.sheet}
        backdropComponent={Backdrop}
        onAnimate={(_from, to) => {
          if (to === CLOSED) dismiss(opening);
        }}
        onChange={(index) => {
          if (index !== CLOSED) system.dismissKeyboard();
        }}
        onClose={() => dismiss(opening)}
      >
        <BottomSheetView accessibilityViewIsModal onAccessibilityEscape={close}>
          {Sheet && <Sheet {...opening.props} />}
          {sheetsWithoutWayOut.includes(opening.name) && <HiddenButton onPress={close} />}
          {/* It opens by itself, and what was pressed then was on the page. */}
          <Shield />
        </BottomSheetView>
      </BottomSheet>
    </Cover>
  );
}

const RADIUS = scaleWidth(20);
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
});
