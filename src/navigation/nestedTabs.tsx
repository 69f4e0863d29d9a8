import { type ComponentType, createContext, useContext } from 'react';

/**
 * The Maximize stack can show the bottom tabs, and the bottom tabs show the Maximize stack. The tabs hand
 * themselves down here, so that the two modules do not import each other.
 */
export const TabsContext = createContext<ComponentType | null>(null);

export function NestedTabs() {
  const Tabs = useContext(TabsContext);
  return Tabs && <Tabs />;
}
