import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { system } from '@/platform/system';
import { scaleWidth } from '@/theme/scale';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import { type BottomSheetName, BottomSheetV2Components } from './BottomSheetV2Components';
import { type BottomSheetHandle, bottomSheetRef } from './bottomSheetRef';

const KEYBOARD_MS = 200;
const EXPAND_MS = 500;
const CLEAR_MS = 500;

interface Content {
  name: BottomSheetName;
  props?: object;
}

type Timer = ReturnType<typeof setTimeout>;

/** Shows one of the registered sheets above every screen. Drawn once, at the root. */
export function BottomSheetV2() {
  const sheet = useRef<BottomSheet>(null);
  const [content, setContent] = useState<Content | null>(null);
  const onClose = useRef<(() => void) | undefined>(undefined);
  const timers = useRef<{ keyboard?: Timer; expand?: Timer; clear?: Timer }>({});

  /** A tap outside, dragging down and `close` may all report the same closing: the caller hears of it once. */
  const reportClosed = () => {
    const callback = onClose.current;
    onClose.current = undefined;
    callback?.();
  };

  const cancelTimers = () => {
    for (const timer of Object.values(timers.current)) clearTimeout(timer);
    timers.current = {};
  };

  const handle: BottomSheetHandle = {
    open(name, props, callback) {
      cancelTimers();
      setContent({ name, props });
      onClose.current = callback;
      timers.current.keyboard = setTimeout(() => system.dismissKeyboard(), KEYBOARD_MS);
      // Also for the sheet that was shown last: it may have been dragged down since.
      timers.current.expand = setTimeout(() => sheet.current?.expand(), EXPAND_MS);
    },
    forceOpen: () => sheet.current?.expand(),
    close() {
      clearTimeout(timers.current.expand);
      clearTimeout(timers.current.clear);
      sheet.current?.close();
      timers.current.clear = setTimeout(() => {
        setContent(null);
        onClose.current = undefined;
      }, CLEAR_MS);
    },
  };

  useImperativeHandle(bottomSheetRef, () => handle);
  useEffect(() => cancelTimers, []);

  const Sheet = content && BottomSheetV2Components[content.name];

  return (
    <BottomSheet
      ref={sheet}
      index={-1}
      enablePanDownToClose
      enableOverDrag={false}
      enableDynamicSizing
      handleComponent={null}
      style={styles.sheet}
      // An empty sheet has no height, so it counts as open at the bottom edge: its backdrop would take every touch.
      backdropComponent={
        content
          ? (props) => (
              <BottomSheetBackdrop
                {...props}
                closeBottomSheet={() => {
                  handle.close();
                  reportClosed();
                }}
              />
            )
          : undefined
      }
      onChange={(index) => {
        if (index === -1) reportClosed();
        else system.dismissKeyboard();
      }}
    >
      <BottomSheetView>{Sheet && <Sheet {...content.props} />}</BottomSheetView>
    </BottomSheet>
  );
}

const RADIUS = scaleWidth(20);
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
});
