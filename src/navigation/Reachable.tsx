import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Takes screens that lie behind others from a browser's keyboard. A phone does so by itself. */
export function Reachable({ when, children }: { when: boolean; children: ReactNode }) {
  return (
    <View
      ref={(view) => {
        if (view) Object.assign(view, { inert: !when });
      }}
      style={styles.screens}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
