import { useRef, useState } from 'react';
import { type LayoutChangeEvent, Platform } from 'react-native';

/**
 * A browser gives a page that lies behind others no size. A list view would find room for every row then, and stand at its
 * top afterwards. This tells of it, and brings the list back to its place.
 */
export function useKeptPlace(goTo: (offset: number) => void) {
  const [isCovered, setIsCovered] = useState(false);
  const place = useRef({ y: 0, isLost: false });

  function noteCover({ nativeEvent }: LayoutChangeEvent): void {
    const hasNoSize = nativeEvent.layout.height === 0;
    if (hasNoSize) place.current.isLost = true;
    setIsCovered(hasNoSize);
  }

  function notePlace(y: number): void {
    if (y > 0 || !place.current.isLost) place.current = { y, isLost: false };
  }

  /** Once the rows are there again. */
  function findPlace(_width: number, height: number): void {
    const { y, isLost } = place.current;
    if (!isLost || height <= y) return;
    place.current.isLost = false;
    goTo(y);
  }

  return { isCovered, onLayout: Platform.OS === 'web' ? noteCover : undefined, notePlace, findPlace };
}
