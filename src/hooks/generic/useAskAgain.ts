import { useEffect, useEffectEvent } from 'react';
import { askAgainLater } from '@/api/askAgain';

/**
 * Loads what is missing whenever the network returns, as long as the component is there. Queries of `useQuery` and
 * `usePagedQuery` need no such care.
 */
export function useAskAgain(isMissing: boolean, load: () => unknown): void {
  const latest = useEffectEvent(load);
  useEffect(() => {
    if (!isMissing) return;
    let forget = () => {};
    const wait = () => {
      forget = askAgainLater(() => {
        wait();
        latest();
      });
    };
    wait();
    return () => forget();
  }, [isMissing]);
}
