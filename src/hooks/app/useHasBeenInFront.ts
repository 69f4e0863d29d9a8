import { useState } from 'react';
import { useIsFocused } from './navigationHooks';

/**
 * Whether the member has ever been on the page while this part of it was there. What a page waits for may come when another
 * one lies over it: what opens then must take nothing from the page that is being used. And a tab, which is made at the start, draws
 * its costly parts only for whoever comes to it.
 */
export function useHasBeenInFront(): boolean {
  const isFocused = useIsFocused();
  const [hasBeen, setHasBeen] = useState(isFocused);
  if (isFocused && !hasBeen) setHasBeen(true);
  return hasBeen;
}
