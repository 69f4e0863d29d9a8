import { type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { Loader } from '@/components/panels/Loader';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { colors } from '@/theme/colors';

export interface OverlayLoaderHandle {
  /** Every `start` needs its own `stop`: the layer stays until the last request has ended. */
  start(): void;
  stop(): void;
  isLoading(): boolean;
}

/** A translucent layer with a spinner over the whole app. It takes every touch while a request is open. */
export function OverlayLoader({
  ref,
  Window,
}: {
  ref?: Ref<OverlayLoaderHandle>;
  /** Without one the layer covers its parent, but not the sheets that lie above it. */
  Window?: ComponentType<ModalProps>;
}) {
  // The count is read in the same tick in which it changes, before anything is drawn.
  const openRequests = useRef(0);
  const [isShown, setIsShown] = useState(false);

  useImperativeHandle(ref, () => {
    const add = (change: 1 | -1) => {
      openRequests.current = Math.max(0, openRequests.current + change);
      setIsShown(openRequests.current > 0);
    };
    return {
      start: () => add(1),
      stop: () => add(-1),
      isLoading: () => openRequests.current > 0,
    };
  }, []);

  if (!isShown) return null;
  const layer = (
    <LiveRegion says="Loading" accessibilityViewIsModal style={styles.layer}>
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <Loader />
    </LiveRegion>
  );
  if (!Window) return layer;
  return (
    <Window visible transparent animationType="none" onRequestClose={() => {}}>
      {layer}
    </Window>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  veil: { backgroundColor: colors.white, opacity: 0.5 },
});
