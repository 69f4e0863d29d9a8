import { useRef, useState } from 'react';
import { type LayoutChangeEvent, Platform } from 'react-native';

/**
 * A browser gives a page that lies behind others no size. A list view would find room for every row then, and stand at its
 * top afterwards. This tells of it, and brings the list back to its place.
 */
export function useKeptPlace(goTo: (offset: number) => void) {
  const [isCovered, setIsCovered] = useState(false);
  const [life, setLife] = useState<'first' | 'second'>('first');
  const wasSeen = useRef(false);
  const place = useRef({ y: 0, isLost: false });
  const heights = useRef({ frame: 0, content: 0 });

  function notePlace(y: number): void {
    const { frame, content } = heights.current;
    // A browser itself goes back as far as the first rows reach.
    const isStopped = place.current.isLost && (y === 0 || y + frame >= content - 1);
    if (!isStopped) place.current = { y, isLost: false };
  }

  /** Once there are so many rows again that the place is among them: before that the list would stop short of it. */
  function findPlace(): void {
    const { y, isLost } = place.current;
    const { frame, content } = heights.current;
    if (!isLost || frame === 0 || content < y + frame) return;
    place.current.isLost = false;
    goTo(y);
  }

  function noteCover({ nativeEvent }: LayoutChangeEvent): void {
    const { height } = nativeEvent.layout;
    heights.current.frame = height;
    if (height === 0) {
      heights.current.content = 0;
      place.current.isLost = true;
    } else {
      // What was measured before is worth nothing: a month's title would stick in the middle of the page.
      if (!wasSeen.current && isCovered) setLife('second');
      wasSeen.current = true;
    }
    setIsCovered(height === 0);
    findPlace();
  }

  function noteContent(_width: number, height: number): void {
    heights.current.content = height;
    findPlace();
  }

  return {
    isCovered,
    /** The key of the list view: one that was made without a size starts anew when it gets one. */
    life,
    onLayout: Platform.OS === 'web' ? noteCover : undefined,
    notePlace,
    onContentSizeChange: noteContent,
  };
}
