import { useEffect, useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { whenIdle } from '@/utils/whenIdle';
import { useIsFocused } from './navigationHooks';

/**
 * Whether something may begin that nobody looks at yet. It leaves the first moments of a start to the page in front, unless
 * it is wanted sooner, and once begun it stays.
 */
export function useMayBegin(isWanted = false): boolean {
  const [isTimeLeft, setIsTimeLeft] = useState(false);
  const mayBegin = isWanted || isTimeLeft;

  useEffect(() => {
    if (mayBegin) return;
    let callOff = () => {};
    let isGone = false;
    void NavigationService.attached().then(() => {
      if (!isGone) callOff = whenIdle(() => setIsTimeLeft(true));
    });
    return () => {
      isGone = true;
      callOff();
    };
  }, [mayBegin]);

  if (isWanted && !isTimeLeft) setIsTimeLeft(true);
  return mayBegin;
}

/** For a page that is made behind another one at the start, such as a tab: whether it may load and draw what it shows. */
export const useMayFill = () => useMayBegin(useIsFocused());
