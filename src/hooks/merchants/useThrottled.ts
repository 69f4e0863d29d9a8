import { useRef } from 'react';
import { NavigationService, type RouteName } from '@/navigation/NavigationService';
import { openSale } from '../giftCards/openSale';

const WINDOW_MS = 3000;

interface Call<Result> {
  at: number;
  result: Result;
  /** The page that it has opened. */
  opened?: string;
}

/**
 * Runs at most once in three seconds: a double tap opens one page. A call that comes too early does nothing and gets
 * the result of the one before. Whoever is back from the page already has not tapped twice, and a call that is to open no page
 * is no tap at all: `isTap` tells. A tap leads to a shop, and so asks whoever has begun another purchase.
 */
export function useThrottled<Args extends unknown[], Result>(
  run: (...args: Args) => Result,
  page: RouteName,
  isTap: (...args: NoInfer<Args>) => boolean,
) {
  const last = useRef<Call<Result>>(undefined);

  function runOnce(args: Args): Result {
    const before = last.current;
    const isBack = !!before?.opened && NavigationService.keyInFront() !== before.opened;
    if (before && !isBack && Date.now() - before.at < WINDOW_MS) return before.result;
    const at = Date.now();
    const result = run(...args);
    last.current = {
      at,
      result,
      opened: NavigationService.isInFront(page) ? NavigationService.keyInFront() : undefined,
    };
    return result;
  }

  return (...args: Args) => (isTap(...args) ? openSale(() => runOnce(args)) : run(...args));
}
