import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreensTop } from './screensTop';
import { KeepWindowEdges } from './windowEdges';

export { useScreensTop } from './screensTop';
export { useWindowEdges, WindowEdges } from './windowEdges';

/** A phone with a home button has only a status bar; a taller one keeps room for its notch and home line. */
const TALL = 750;
const homeButton = { top: 20, bottom: 0, left: 0, right: 0 };
const notch = { top: 47, bottom: 34, left: 0, right: 0 };
const none = { top: 0, bottom: 0, left: 0, right: 0 };

/** A browser window has no edges to spare, so pages get those of a phone of its size. */
export function SafeArea({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    // Told of no window, it would draw nothing until it has measured one.
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width, height }, insets: none }}>
      <SafeAreaInsetsContext.Provider value={height > TALL ? notch : homeButton}>
        <KeepWindowEdges>{children}</KeepWindowEdges>
      </SafeAreaInsetsContext.Provider>
    </SafeAreaProvider>
  );
}

/** Screens that begin further down, where the phone covers less of them. */
export function SafeAreaBelow({ top, children }: { top: number; children: ReactNode }) {
  const edges = useSafeAreaInsets();
  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <SafeAreaInsetsContext.Provider value={{ ...edges, top: Math.max(0, edges.top - top) }}>
        <ScreensTop.Provider value={top}>{children}</ScreensTop.Provider>
      </SafeAreaInsetsContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
