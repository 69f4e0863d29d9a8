import { useCallback, useRef } from 'react';
import { useFocusEffect, useNavigation } from './navigationHooks';

/**
 * Shows how a longer piece of work has ended to a member who is on the page, or as soon as they come back to it from
 * another one. Whoever has closed the page meanwhile is shown nothing.
 */
export function useWhenSeen(): (show: () => void) => void {
  const navigation = useNavigation();
  const unseen = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      const show = unseen.current;
      unseen.current = undefined;
      show?.();
    }, []),
  );

  return (show) => {
    if (navigation.isFocused()) show();
    else unseen.current = show;
  };
}
