import { useEffect, useEffectEvent } from 'react';
import { byItself } from '@/api/byItself';
import { ANSWERS_BEHIND_MS } from './savedLately';

/** For what only the server can tell of something that was just done: loads it again once its answers know of that. */
export function useLookOnceMore(isBehind: boolean, load: () => unknown): void {
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!isBehind) return;
    const timer = setTimeout(() => void byItself(loadNow), ANSWERS_BEHIND_MS);
    return () => clearTimeout(timer);
  }, [isBehind]);
}
