import BottomSheet, { type BottomSheetBackdropProps, BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  type BottomSheetHandle,
  type BottomSheetName,
  bottomSheetRef,
} from '@/hooks/security/bottomSheetRef';
import { system } from '@/platform/system';
import { scaleWidth } from '@/theme/scale';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { BottomSheetV2Components } from './BottomSheetV2Components';

const KEYBOARD_MS = 200;
const EXPAND_MS = 500;
const CLEAR_MS = 500;
const CLOSED = -1;

interface Content {
  name: BottomSheetName;
  props?: object;
}

type Timer = ReturnType<typeof setTimeout>;

/** A component made anew with each drawing would be mounted anew as well. */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} closeBottomSheet={() => bottomSheetRef.current?.close()} />
);

/** Shows one of the registered sheets above every screen. Drawn once, at the root. */
export function BottomSheetV2() {
  const sheet = useRef<BottomSheet>(null);
  const [content, setContent] = useState<Content | null>(null);
  const onClose = useRef<(() => void) | undefined>(undefined);
  /** Whether the sheet that was asked for last has come up, and has not been dismissed since. */
  const isUp = useRef(false);
  const isWanted = useRef(false);
  const timers = useRef<{ keyboard?: Timer; expand?: Timer; clear?: Timer }>({});
  const index = useSharedValue(CLOSED);

  const cancelTimers = () => {
    for (const timer of Object.values(timers.current)) clearTimeout(timer);
    timers.current = {};
  };

  function expand() {
    if (!isWanted.current) return;
    isUp.current = true;
    sheet.current?.expand();
  }

  /** A tap outside, a drag and `close` report one closing several times: the caller hears of it once. */
  function reportClosed() {
    const callback = onClose.current;
    onClose.current = undefined;
    isUp.current = false;
    isWanted.current = false;
    callback?.();
  }

  /** The sheet may still be on its way down when the next one is asked for. */
  function reportDragged() {
    if (isUp.current) reportClosed();
  }

  const handle: BottomSheetHandle = {
    open(name, props, callback) {
      cancelTimers();
      setContent({ name, props });
      onClose.current = callback;
      isWanted.current = true;
      timers.current.keyboard = setTimeout(() => system.dismissKeyboard(), KEYBOARD_MS);
      // Also for the sheet that was shown last: it may have been dragged down since.
      timers.current.expand = setTimeout(expand, EXPAND_MS);
    },
    forceOpen: expand,
    close() {
      clearTimeout(timers.current.expand);
      clearTimeout(timers.current.clear);
      timers.current.clear = setTimeout(() => setContent(null), CLEAR_MS);
      sheet.current?.close();
      // Last: the caller may open the next sheet in it.
      reportClosed();
    },
  };

  useImperativeHandle(bottomSheetRef, () => handle);
  useEffect(() => cancelTimers, []);

  useAnimatedReaction(
    () => index.get() === CLOSED,
    (isClosed, wasClosed) => {
      if (isClosed && wasClosed === false) scheduleOnRN(reportDragged);
    },
  );

  const Sheet = content && BottomSheetV2Components[content.name];

  return (
    <BottomSheet
      ref={sheet}
      index={CLOSED}
      animatedIndex={index}
      enablePanDownToClose
      enableOverDrag={false}
      enableDynamicSizing
      handleComponent={null}
      style={styles.sheet}
      backdropComponent={Backdrop}
      onAnimate={(_from, to) => {
        if (to === CLOSED) reportDragged();
      }}
      onChange={(to) => {
        if (to !== CLOSED) system.dismissKeyboard();
      }}
    >
      <BottomSheetView style={styles.content}>{Sheet && <Sheet {...content.props} />}</BottomSheetView>
    </BottomSheet>
  );
}

const RADIUS = scaleWidth(20);
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
  // The library takes an empty sheet without any height for an open one, and its backdrop would cover the app.
  content: { minHeight: 1 },
});
