import { createContext, type ReactNode, useContext } from 'react';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const OfWindow = createContext<EdgeInsets | null>(null);

/** Remembers how the edges stand where the app's window begins. */
export function KeepWindowEdges({ children }: { children: ReactNode }) {
  return <OfWindow.Provider value={useContext(SafeAreaInsetsContext)}>{children}</OfWindow.Provider>;
}

/** What a window has to leave free that covers the whole phone, whatever keeps the screen beneath it away from an edge. */
export function useWindowEdges(): EdgeInsets | null {
  const nearest = useContext(SafeAreaInsetsContext);
  return useContext(OfWindow) ?? nearest;
}

/** Tells what stands in such a window how its edges stand. */
export function WindowEdges({ children }: { children: ReactNode }) {
  const edges = useWindowEdges();
  return <SafeAreaInsetsContext.Provider value={edges}>{children}</SafeAreaInsetsContext.Provider>;
}
