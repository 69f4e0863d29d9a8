import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { KeepWindowEdges } from './windowEdges';

export { WindowEdges } from './windowEdges';

export function SafeArea({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeepWindowEdges>{children}</KeepWindowEdges>
    </SafeAreaProvider>
  );
}

/** Screens that begin further down. A provider measures what the phone still covers of its own place. */
export function SafeAreaBelow({ top, children }: { top: number; children: ReactNode }) {
  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <SafeAreaProvider>{children}</SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
