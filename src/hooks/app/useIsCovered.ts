import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

const nothing = () => {};

/** Whether another page lies over the one in which this stands. What stands in none is never covered. */
export function useIsCovered(): boolean {
  const page = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      if (!page) return nothing;
      const stops = [page.addListener('focus', onChange), page.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    () => page?.isFocused() === false,
  );
}
