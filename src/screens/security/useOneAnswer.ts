import { useEffect, useRef } from 'react';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { isGoingBack } from '@/hooks/app/closePages';

/**
 * Reports the answer of a page once, whichever way the member leaves it. The caller may have a payment waiting for
 * it, and closes the page itself; a second report would close the page underneath as well.
 */
export function useOneAnswer(navigation: PinNavigation, onFinish: (() => void) | undefined) {
  const isAnswered = useRef(false);

  function answer() {
    if (isAnswered.current) return;
    isAnswered.current = true;
    if (onFinish) onFinish();
    else if (navigation.isFocused()) navigation.goBack();
  }

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isAnswered.current || !isGoingBack(event) || !onFinish) return;
        event.preventDefault();
        answer();
      }),
    [navigation],
  );

  return answer;
}
