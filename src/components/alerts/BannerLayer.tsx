import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** Every open window has one such place; the root's comes first, the topmost window's last. */
let places: object[] = [];
let banner: ReactNode = null;
const listeners = new Set<() => void>();

function change(make: () => void) {
  make();
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Where the banner stands while no later window is open. A window of its own would take all touches from the app
 * beneath, and the root's view lies under every window.
 */
export function BannerPlace() {
  const [place] = useState(() => ({}));
  useLayoutEffect(() => {
    change(() => {
      places = [...places, place];
    });
    return () =>
      change(() => {
        places = places.filter((other) => other !== place);
      });
  }, [place]);

  const shown = useSyncExternalStore(subscribe, () => (places.at(-1) === place ? banner : null));
  return shown ? <View style={styles.layer}>{shown}</View> : null;
}

/** Draws its content above everything the app shows, open sheets included, and leaves the touches beside it alone. */
export function BannerLayer({ children }: { children: ReactNode }) {
  useLayoutEffect(() => {
    change(() => {
      banner = children;
    });
  }, [children]);
  useLayoutEffect(
    () => () =>
      change(() => {
        banner = null;
      }),
    [],
  );
  return null;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000, pointerEvents: 'box-none' },
});
