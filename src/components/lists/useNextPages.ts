import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** So many pages may come, one after another, without a row to show. Then only the member goes on. */
const MOST_IN_VAIN = 5;
const NEVER = -1;

interface Options {
  /** How many rows show. Missing while nothing is known yet. */
  length: number | undefined;
  mayLoad: boolean;
  /** Nothing follows by itself then. */
  hasFailed: boolean;
  onNextPage?: () => void;
}

/**
 * When a list asks for its next page. The list view reports its end once for each length, but rows may be filtered, or made of
 * several records: then a page leaves the length as it was, and the next one has to follow by itself. A list without any row
 * goes on until it has one.
 */
export function useNextPages({ length, mayLoad, hasFailed, onNextPage }: Options) {
  const asked = useRef({ at: 0, inVain: 0 });
  const [isResting, setIsResting] = useState(false);

  function ask(inVain = 0) {
    asked.current = { at: length ?? 0, inVain };
    setIsResting(false);
    onNextPage?.();
  }

  const goOn = useEffectEvent(() => {
    if (length === undefined || !mayLoad || hasFailed) return;
    const { at, inVain } = asked.current;
    if (length > 0 && length !== at) {
      // A list that starts anew comes to a length at which it has asked before.
      asked.current = { at: NEVER, inVain: 0 };
      setIsResting(false);
    } else if (length === 0 || inVain < MOST_IN_VAIN) ask(inVain + 1);
    else setIsResting(true);
  });
  useEffect(() => goOn(), [mayLoad, hasFailed, length]);

  return {
    /** The list view also reports its end for a page that has come in vain: that one is followed already. */
    reachEnd: () => {
      if (mayLoad && asked.current.at !== length) ask();
    },
    ask: () => ask(),
    isResting: isResting && mayLoad && !!onNextPage,
  };
}
