import { useEffect } from 'react';
import { byItself } from '@/api/byItself';
import { system } from '@/platform/system';
import { useSteady } from '../generic/useSteady';
import { useFocusEffect, useNavigation } from './navigationHooks';

/** Does something whenever the member comes to the page, or back to the app while the page is in front. */
export function useOnReturn(work: () => unknown): void {
  const navigation = useNavigation();
  const run = useSteady(() => void work());

  useFocusEffect(run);

  useEffect(() => {
    let wasAway = false;
    return system.onAppState((state) => {
      if (state === 'active' && wasAway && navigation.isFocused()) byItself(run);
      wasAway = state !== 'active';
    });
  }, [run]);
}
