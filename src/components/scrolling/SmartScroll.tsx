import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type ColorValue, type ScrollViewProps, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { logError } from '@/api/logger';
import { deviceInfo } from '@/platform/deviceInfo';
import { IS_IOS } from '@/utils/device';
import { createThrottle } from '@/utils/throttle';
import { UnseenAtFirst } from '../page/UnseenAtFirst';
import { ClockGround } from './ClockGround';
import { type ScrollIntoView, ScrollIntoViewContext } from './scrollIntoView';
import { isNearBottom, type ScrollPosition } from './scrollRules';
import { type ScrollLayersProps, useScrollLayers } from './useScrollLayers';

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
export interface SmartScrollProps extends ScrollViewProps, ScrollLayersProps {
  onEndReached?: () => void;
  onEndReachedHeightCoefficient?: number;
  returnEventInfo?: (event: SmartScrollEvent) => void;
  /** Lets what stands inside use `useScrollIntoView`. */
  isScrollIntoView?: boolean;
  /** For a page that begins at the phone's upper edge without a bar: the colour that the clock keeps beneath it. */
  clockGround?: ColorValue;
  /** The coloured head of such a page. It passes beneath the clock, which keeps its ground from then on. */
  head?: ReactNode;
  ref?: Ref<SmartScrollHandle>;
}

const top: ScrollTarget = { y: 0, animated: true };

/** The scrolling body of a long page: layers that fade in over it, and a call for more near its end. */
export function SmartScroll({
  children,
  onEndReached,
  onEndReachedHeightCoefficient = 1,
  returnEventInfo,
  isScrollIntoView = false,
  clockGround,
  head,
  style,
  ref,
  ...props
}: SmartScrollProps) {
  const scrollView = useRef<Animated.ScrollView>(null);
  const content = useRef<ComponentRef<typeof View>>(null);
  const [headHeight, setHeadHeight] = useState(0);
  const [throttle] = useState(() => createThrottle(300));
  const hearsEveryEvent = useHearsEveryEvent();
  const { offset, coveredAt, settleAt, layers, viewProps: scrollViewProps } = useScrollLayers(props);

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
    settleAt(position.contentOffset.y);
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

  const scrollIntoView: ScrollIntoView = (element, above = 0) => {
    if (!content.current) return;
    element.current?.measureLayout(content.current, (_x, y) => {
      scrollView.current?.scrollTo({ y: y - coveredAt(y) - above, animated: true });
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
        {head && <View onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}>{head}</View>}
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
      {clockGround && <ClockGround offset={offset} headHeight={headHeight} color={clockGround} />}
      {/* What is brought into sight has to clear the header, whose height is known only once it is drawn. */}
      {isScrollIntoView ? layers : <UnseenAtFirst>{layers}</UnseenAtFirst>}
    </View>
  );
}

/** As far as is known: a page that opens with the answer isn't drawn a second time for it. */
let doesHearEveryEvent = !IS_IOS;

/** A real iPhone tells the script only when a drag or a fling ends; every other phone at every event. */
function useHearsEveryEvent() {
  const [hearsEveryEvent, setHearsEveryEvent] = useState(doesHearEveryEvent);
  useEffect(() => {
    if (!IS_IOS) return;
    deviceInfo
      .isEmulator()
      .then((isEmulator) => {
        doesHearEveryEvent = isEmulator;
        setHearsEveryEvent(isEmulator);
      })
      .catch((error) => logError(error, { fileName: 'SmartScroll', functionName: 'checkIfAndroid' }));
  }, []);
  return hearsEveryEvent;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1 },
});
