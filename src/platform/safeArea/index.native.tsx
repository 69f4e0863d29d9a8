import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreensTop } from './screensTop';
import { KeepWindowEdges } from './windowEdges';

export { useScreensTop } from './screensTop';
export { useWindowEdges, WindowEdges } from './windowEdges';

export function SafeArea({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeepWindowEdges>{children}</KeepWindowEdges>
    </SafeAreaProvider>
  );
}

/** In points. Android's navigation buttons are higher, the line that takes their place for gestures is lower. */
const HIGHEST_LINE = 40;

/**
 * Screens that begin further down, and end above Android's navigation buttons: a button of a page would lie half under
 * them. A provider measures what the phone still covers of its own place.
 */
export function SafeAreaBelow({ top, children }: { top: number; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const hasButtons = Platform.OS === 'android' && bottom > HIGHEST_LINE;
  return (
    <View style={[styles.fill, { paddingTop: top, paddingBottom: hasButtons ? bottom : 0 }]}>
      <SafeAreaProvider>
        <ScreensTop.Provider value={top}>{children}</ScreensTop.Provider>
      </SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
