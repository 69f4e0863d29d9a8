import { useEffect, useState } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { whenIdle } from '@/utils/whenIdle';
import { useIsFocused } from './navigationHooks';

/**
 * For a page that is made behind another one at the start, such as a tab: whether it may load and draw what it shows. It
 * leaves a member's first moments to the page in front, unless they come to it sooner.
 */
export function useMayFill(): boolean {
  const isFocused = useIsFocused();
  const [isTimeLeft, setIsTimeLeft] = useState(false);
  const mayFill = isFocused || isTimeLeft;

  useEffect(() => {
    if (mayFill) return;
    let callOff = () => {};
    let isGone = false;
    void NavigationService.attached().then(() => {
      if (!isGone) callOff = whenIdle(() => setIsTimeLeft(true));
    });
    return () => {
      isGone = true;
      callOff();
    };
  }, [mayFill]);

  // What has been filled once stays when the member leaves.
  if (isFocused && !isTimeLeft) setIsTimeLeft(true);
  return mayFill;
}
