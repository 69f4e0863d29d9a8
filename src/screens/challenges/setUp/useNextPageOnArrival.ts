import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * For a list whose next page comes in above its end. Whoever stands at the end stays there, so it would be reached anew
 * with each page, until all of them are loaded: only arriving there counts.
 */
export function useNextPageOnArrival(onNextPage: (() => void) | undefined) {
  const hasAsked = useRef(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (left > layoutMeasurement.height) hasAsked.current = false;
  }

  const askOnce =
    onNextPage &&
    (() => {
      if (hasAsked.current) return;
      hasAsked.current = true;
      onNextPage();
    });

  return { onNextPage: askOnce, onScroll };
}
