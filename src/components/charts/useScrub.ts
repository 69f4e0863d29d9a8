import { useEffect } from 'react';
import { useCompetingGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Scrub {
  /** From 0 to `last`. */
  place: number;
  last: number;
  onMove?: (place: number) => void;
  /** The way that the finger can go, within what it touches. */
  from: number;
  length: number;
}

/** A finger that moves along a row of places. `share` follows it, and comes to rest on the nearest place. */
export function useScrub({ place, last, onMove, from, length }: Scrub) {
  const restingShare = last > 0 ? place / last : 0;
  const share = useSharedValue(restingShare);
  const told = useSharedValue(place);
  const isHeld = useSharedValue(false);

  useEffect(() => {
    told.set(place);
    if (!isHeld.get()) share.set(withTiming(restingShare, { duration: SETTLE_MS }));
  }, [place, restingShare]);

  const follow = (x: number) => {
    'worklet';
    const at = Math.min(Math.max((x - from) / length, 0), 1);
    const reached = Math.round(at * last);
    if (reached !== told.get()) {
      told.set(reached);
      if (onMove) scheduleOnRN(onMove, reached);
    }
    return at;
  };
  const settle = () => {
    'worklet';
    isHeld.set(false);
    share.set(withTiming(last > 0 ? told.get() / last : 0, { duration: SETTLE_MS }));
  };

  const enabled = !!onMove && length > 0 && last > 0;
  const drag = usePanGesture({
    enabled,
    // The page around it still scrolls.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onUpdate: ({ x }) => {
      isHeld.set(true);
      share.set(follow(x));
    },
    onDeactivate: settle,
  });
  const tap = useTapGesture({
    enabled,
    onActivate: ({ x }) => {
      follow(x);
      settle();
    },
  });
  return { share, gesture: useCompetingGestures(drag, tap) };
}

const SETTLE_MS = 150;
