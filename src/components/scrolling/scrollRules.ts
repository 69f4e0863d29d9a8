export interface ScrollPosition {
  contentOffset: { x: number; y: number };
  contentSize: { width: number; height: number };
  layoutMeasurement: { width: number; height: number };
}

/** `share` is the part of the content's height that counts as the bottom. Content that fits never ends. */
export function isNearBottom(
  { contentOffset, contentSize, layoutMeasurement }: ScrollPosition,
  share: number,
) {
  const seen = layoutMeasurement.height + contentOffset.y;
  return seen >= share * (contentSize.height - 20) && contentSize.height > layoutMeasurement.height;
}

/** How far a layer is moved from its place: from `start` at one scroll offset to `end` at another. */
export interface Slide {
  offsets: [number, number];
  shift: [start: number, end: number];
}

/** A layer whose thresholds run backwards stands still: there is no way from the later offset to the earlier. */
const slide = (offsets: Slide['offsets'], shift: Slide['shift']): Slide | null =>
  offsets[0] < offsets[1] ? { offsets, shift } : null;

export const headerSlide = (showAfter: number) => slide([0, showAfter], [showAfter, 0]);

/** The secondary header and the sticky footer come to rest `headerAfter` below their place. */
export const followerSlide = (headerAfter: number, showAfter: number) =>
  slide([headerAfter, showAfter], [showAfter, headerAfter]);
