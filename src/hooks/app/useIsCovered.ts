import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { whenIdle } from '@/utils/whenIdle';

const nothing = () => {};

const untold = new Set<() => void>();

function tellAll() {
  const all = [...untold];
  untold.clear();
  for (const tell of all) tell();
}

/** All at once, since each telling by itself would draw the pages anew from their root. */
function tellSoon(tell: () => void) {
  if (untold.size === 0) whenIdle(tellAll);
  untold.add(tell);
}

function useCover(isAsked: boolean, onBlur: (tell: () => void) => void): boolean {
  const page = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      if (!page) return nothing;
      const stops = [page.addListener('focus', onChange), page.addListener('blur', () => onBlur(onChange))];
      return () => {
        untold.delete(onChange);
        for (const stop of stops) stop();
      };
    },
    () => isAsked && page?.isFocused() === false,
  );
}

const tellAtOnce = (tell: () => void) => tell();

/**
 * Whether another page lies over the one in which this stands. What stands in none is never covered. For what would lie over the
 * new page or take its presses: that page shows only once this has been drawn anew, so ask while it matters.
 */
export const useIsCovered = (isAsked = true): boolean => useCover(isAsked, tellAtOnce);

/** The same for what only rests beneath another page. It hears of it once that page shows. */
export const useRestsBeneath = (): boolean => useCover(true, tellSoon);
