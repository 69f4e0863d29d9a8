import { type ReactNode, useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { IS_IOS } from '@/utils/device';
import { ScrollLayer } from './ScrollLayer';
import { followerSlide, headerSlide } from './scrollRules';

/** What fades in over a page once it has scrolled. */
export interface ScrollLayersProps {
  header?: ReactNode;
  showHeaderAfter?: number;
  secondaryHeader?: ReactNode;
  showSecondaryHeaderAfter?: number;
  stickyFooter?: ReactNode;
  showStickyFooterAfter?: number;
  /**
   * The footer comes to rest `showHeaderAfter` below its place: give the same number here to rest it on the
   * bottom edge.
   */
  stickyFooterOffset?: number;
  setStickyVisible?: (isVisible: boolean) => void;
}

/**
 * Takes what belongs to the layers out of a component's properties; `viewProps` are the others. Draw `layers` after the
 * scroll view, move `offset` with it, and say with `settleAt` where it has come to.
 */
export function useScrollLayers<Props extends ScrollLayersProps>({
  header,
  showHeaderAfter = 200,
  secondaryHeader,
  showSecondaryHeaderAfter = 150,
  stickyFooter,
  showStickyFooterAfter = 250,
  stickyFooterOffset = 0,
  setStickyVisible,
  ...viewProps
}: Props) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const offset = useSharedValue(0);
  const [isHeaderOn, setIsHeaderOn] = useState(false);
  const [isSecondaryOn, setIsSecondaryOn] = useState(false);
  const [isFooterOn, setIsFooterOn] = useState(false);

  useStickyReport(isHeaderOn, setStickyVisible);

  const layers = (
    <>
      {header ? (
        <ScrollLayer
          offset={offset}
          showAfter={showHeaderAfter}
          slide={headerSlide(showHeaderAfter)}
          takesTouches={isHeaderOn}
          place={{ top: 0 }}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        >
          {header}
        </ScrollLayer>
      ) : null}
      {secondaryHeader ? (
        <ScrollLayer
          offset={offset}
          showAfter={showSecondaryHeaderAfter}
          slide={followerSlide(showHeaderAfter, showSecondaryHeaderAfter)}
          takesTouches={isSecondaryOn}
          place={{ top: IS_IOS ? 0 : -20 }}
        >
          {secondaryHeader}
        </ScrollLayer>
      ) : null}
      {stickyFooter ? (
        <ScrollLayer
          offset={offset}
          showAfter={showStickyFooterAfter}
          slide={followerSlide(showHeaderAfter, showStickyFooterAfter)}
          takesTouches={isFooterOn}
          place={{ bottom: stickyFooterOffset }}
        >
          {stickyFooter}
        </ScrollLayer>
      ) : null}
    </>
  );

  return {
    viewProps,
    offset,
    layers,
    /** 0 without one. */
    headerHeight,
    settleAt: (y: number) => {
      setIsHeaderOn(y > showHeaderAfter);
      setIsSecondaryOn(y > showSecondaryHeaderAfter);
      setIsFooterOn(y >= showStickyFooterAfter);
    },
    /** The height that the header hides when the page stands at `y`. */
    coveredAt: (y: number) => (y > showHeaderAfter ? headerHeight : 0),
  };
}

/** Tells the page at once that its header is there, and only after a pause that it has gone. */
function useStickyReport(isHeaderOn: boolean, report?: (isVisible: boolean) => void) {
  const [isSticky, setIsSticky] = useState(false);
  useEffect(() => {
    if (isHeaderOn) return setIsSticky(true);
    const pause = setTimeout(() => setIsSticky(false), 200);
    return () => clearTimeout(pause);
  }, [isHeaderOn]);

  useEffect(() => {
    report?.(isSticky);
  }, [isSticky]);
}
