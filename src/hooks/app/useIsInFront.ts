import { useIsAppActive } from './useIsAppActive';
import { useRestsBeneath } from './useIsCovered';

/** Whether the member can see the page: no other one lies over it, and they are in the app. Until then what moves or ticks rests. */
export function useIsInFront(): boolean {
  const isAppActive = useIsAppActive();
  return !useRestsBeneath() && isAppActive;
}
