import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/** Only other phones need a place in each window. */
export const BannerPlace = () => null;

/** Draws its content above everything the app shows, open sheets included, and leaves the touches beside it alone. */
export function BannerLayer({ children }: { children: ReactNode }) {
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <View style={styles.layer}>{children}</View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, pointerEvents: 'box-none' } });
