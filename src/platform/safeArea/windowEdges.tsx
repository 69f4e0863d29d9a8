import { createContext, type ReactNode, useContext } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const OfWindow = createContext<EdgeInsets | null>(null);

/** Remembers how the edges stand where the app's window begins. */
export function KeepWindowEdges({ children }: { children: ReactNode }) {
  return <OfWindow.Provider value={useContext(SafeAreaInsetsContext)}>{children}</OfWindow.Provider>;
}

/** For a window that covers the whole phone, whatever keeps the screen beneath it away from an edge. */
export function WindowEdges({ children }: { children: ReactNode }) {
  const nearest = useContext(SafeAreaInsetsContext);
  const edges = useContext(OfWindow) ?? nearest;
  return <SafeAreaInsetsContext.Provider value={edges}>{children}</SafeAreaInsetsContext.Provider>;
}
