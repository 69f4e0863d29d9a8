import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';

/** A phone with a home button has only a status bar; a taller one keeps room for its notch and home line. */
const TALL = 750;
const homeButton = { top: 20, bottom: 0, left: 0, right: 0 };
const notch = { top: 47, bottom: 34, left: 0, right: 0 };

/** A browser window has no edges to spare, so pages get those of a phone of its size. */
export function SafeArea({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <SafeAreaProvider>
      <SafeAreaInsetsContext.Provider value={height > TALL ? notch : homeButton}>
        {children}
      </SafeAreaInsetsContext.Provider>
    </SafeAreaProvider>
  );
}
