import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { ADDITIONAL_BOTTOM_SPACE } from './purchaseLayout';

/** Scrolled further than this, the page shows its amount small. */
const SCROLLED_FROM = 8;

/** Follows how a page scrolls, and gives it room to do so when it is only a little too high for its window. */
export function useSmallAmount() {
  const ref = useRef<ScrollViewInstance>(null);
  const [isSmall, setIsSmall] = useState(false);
  const [spacer, setSpacer] = useState(0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const hidden = contentSize.height - layoutMeasurement.height;
    if (spacer === 0 && hidden > 0 && hidden < ADDITIONAL_BOTTOM_SPACE) setSpacer(ADDITIONAL_BOTTOM_SPACE);
    setIsSmall(contentOffset.y > SCROLLED_FROM);
  }

  return {
    isSmall,
    spacer,
    scrollToTop: () => ref.current?.scrollTo({ y: 0, animated: true }),
    scroll: { ref, onScroll, scrollEventThrottle: 16 },
  };
}
