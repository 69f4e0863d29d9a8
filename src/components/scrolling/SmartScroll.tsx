import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { logError } from '@/api/logger';
import { deviceInfo } from '@/platform/deviceInfo';
import { IS_IOS } from '@/utils/device';
import { ScrollLayer } from './ScrollLayer';
import { type ScrollIntoView, ScrollIntoViewContext } from './scrollIntoView';
import { createThrottle, followerSlide, headerSlide, isNearBottom, type ScrollPosition } from './scrollRules';

export interface ScrollTarget {
  x?: number;
  y?: number;
  animated?: boolean;
}

export interface SmartScrollHandle {
  scroll(target?: ScrollTarget): void;
  scrollTo(target?: ScrollTarget): void;
  scrollToEnd(): void;
}

/** What a screen reads of a scroll event. */
export interface SmartScrollEvent {
  nativeEvent: ScrollPosition;
}

/** Settings of a scroll view that are not named here replace the component's own. */
export interface SmartScrollProps extends ScrollViewProps {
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
  onEndReached?: () => void;
  onEndReachedHeightCoefficient?: number;
  returnEventInfo?: (event: SmartScrollEvent) => void;
  /** Lets what stands inside use `useScrollIntoView`. */
  isScrollIntoView?: boolean;
  ref?: Ref<SmartScrollHandle>;
}

const top: ScrollTarget = { y: 0, animated: true };

/** The scrolling body of a long page: layers that fade in over it, and a call for more near its end. */
export function SmartScroll({
  children,
  header,
  showHeaderAfter = 200,
  secondaryHeader,
  showSecondaryHeaderAfter = 150,
  stickyFooter,
  showStickyFooterAfter = 250,
  stickyFooterOffset = 0,
  setStickyVisible,
  onEndReached,
  onEndReachedHeightCoefficient = 1,
  returnEventInfo,
  isScrollIntoView = false,
  style,
  ref,
  ...scrollViewProps
}: SmartScrollProps) {
  const scrollView = useRef<Animated.ScrollView>(null);
  const content = useRef<ComponentRef<typeof View>>(null);
  const headerHeight = useRef(0);
  const offset = useSharedValue(0);
  const [throttle] = useState(() => createThrottle(300));
  const [isHeaderOn, setIsHeaderOn] = useState(false);
  const [isSecondaryOn, setIsSecondaryOn] = useState(false);
  const hearsEveryEvent = useHearsEveryEvent();

  useStickyReport(isHeaderOn, setStickyVisible);

  useImperativeHandle(ref, () => {
    const scroll = (target = top) => scrollView.current?.scrollTo(target);
    return {
      scroll,
      scrollTo: scroll,
      scrollToEnd: () => scrollView.current?.scrollToEnd({ animated: true }),
    };
  }, []);

  function handle(position: ScrollPosition) {
    returnEventInfo?.({ nativeEvent: position });
    if (onEndReached && isNearBottom(position, onEndReachedHeightCoefficient)) throttle(onEndReached);
    setIsHeaderOn(position.contentOffset.y > showHeaderAfter);
    setIsSecondaryOn(position.contentOffset.y > showSecondaryHeaderAfter);
  }

  const onScroll = useAnimatedScrollHandler({
    onScroll: (event) => {
      offset.set(event.contentOffset.y);
      if (hearsEveryEvent) scheduleOnRN(handle, event);
    },
    onEndDrag: (event) => {
      if (!hearsEveryEvent) scheduleOnRN(handle, event);
    },
    onMomentumEnd: (event) => {
      if (!hearsEveryEvent) scheduleOnRN(handle, event);
    },
  });

  const scrollIntoView: ScrollIntoView = (element) => {
    if (!content.current) return;
    element.current?.measureLayout(content.current, (_x, y) => {
      const covered = y > showHeaderAfter ? headerHeight.current : 0;
      scrollView.current?.scrollTo({ y: y - covered, animated: true });
    });
  };

  return (
    <View style={styles.frame}>
      <Animated.ScrollView
        ref={scrollView}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={style}
        contentContainerStyle={[styles.content, style]}
        scrollIndicatorInsets={{ right: 1 }}
        keyboardDismissMode="on-drag"
        {...scrollViewProps}
      >
        {isScrollIntoView ? (
          <ScrollIntoViewContext value={scrollIntoView}>
            <View ref={content} style={styles.content}>
              {children}
            </View>
          </ScrollIntoViewContext>
        ) : (
          children
        )}
      </Animated.ScrollView>
      {header ? (
        <ScrollLayer
          offset={offset}
          showAfter={showHeaderAfter}
          slide={headerSlide(showHeaderAfter)}
          takesTouches={isHeaderOn}
          place={{ top: 0 }}
          onLayout={({ nativeEvent }) => {
            headerHeight.current = nativeEvent.layout.height;
          }}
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
          takesTouches={isHeaderOn}
          place={{ bottom: stickyFooterOffset }}
        >
          {stickyFooter}
        </ScrollLayer>
      ) : null}
    </View>
  );
}

/** A real iPhone tells the script only when a drag or a fling ends; every other phone at every event. */
function useHearsEveryEvent() {
  const [hearsEveryEvent, setHearsEveryEvent] = useState(!IS_IOS);
  useEffect(() => {
    if (!IS_IOS) return;
    deviceInfo
      .isEmulator()
      .then(setHearsEveryEvent)
      .catch((error) => logError(error, { fileName: 'SmartScroll', functionName: 'checkIfAndroid' }));
  }, []);
  return hearsEveryEvent;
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

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1 },
});
