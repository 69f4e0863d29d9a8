import { startTransition, useEffect, useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { whenIdle } from '@/utils/whenIdle';
import { useIsFocused } from './navigationHooks';

const waiting = new Set<() => void>();

/** All that waits begins at one moment: what several of them ask for is then asked for once. */
function atFirstPause(begin: () => void): () => void {
  if (waiting.size === 0) {
    whenIdle(() => {
      const all = [...waiting];
      waiting.clear();
      for (const each of all) each();
    });
  }
  waiting.add(begin);
  return () => void waiting.delete(begin);
}

const atOnce = (change: () => void) => change();

/**
 * Whether something may begin that nobody looks at yet. It leaves the first moments of a start to the page in front, unless
 * it is wanted sooner, and once begun it stays.
 */
export function useMayBegin(isWanted = false, apply: (change: () => void) => void = atOnce): boolean {
  const [isTimeLeft, setIsTimeLeft] = useState(false);
  const mayBegin = isWanted || isTimeLeft;

  useEffect(() => {
    if (mayBegin) return;
    let callOff = () => {};
    let isGone = false;
    void NavigationService.attached().then(() => {
      if (!isGone) callOff = atFirstPause(() => apply(() => setIsTimeLeft(true)));
    });
    return () => {
      isGone = true;
      callOff();
    };
  }, [mayBegin, apply]);

  if (isWanted && !isTimeLeft) setIsTimeLeft(true);
  return mayBegin;
}

/**
 * The same for what is drawn out of sight, such as the menu. A tap on the page in front comes first, and so does what links
 * and notifications wait for.
 */
export const useMayDraw = (isWanted: boolean) => useMayBegin(isWanted, startTransition);

/** For a page that is made behind another one at the start, such as a tab: whether it may load and draw what it shows. */
export const useMayFill = () => useMayDraw(useIsFocused());
