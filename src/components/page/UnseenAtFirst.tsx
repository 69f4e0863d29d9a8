import { type ReactNode, useDeferredValue } from 'react';

/**
 * What nobody sees as its page opens: what stands below the window, a closed sheet, a layer that comes with scrolling. It is drawn
 * right after what is seen, which then need not wait for it.
 */
export const UnseenAtFirst = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
