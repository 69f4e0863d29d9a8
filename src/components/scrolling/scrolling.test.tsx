/*
 * Pins the thresholds and timings of the scrolling components: first the pure rules, then
 * `SmartScroll` and `SmartContainer` drawn and driven by fired events. Fake timers let a test step
 * to either side of a pause, while `position` and `scrollTo` build the events whose offsets the
 * rules compare.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Pressable, Text } from 'react-native';
import { SmartContainer, type SmartContainerHandle } from './SmartContainer';
import { SmartScroll, type SmartScrollProps } from './SmartScroll';
import { followerSlide, headerSlide, isNearBottom } from './scrollRules';

// Scroll events reach the script in a microtask.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

const position = (y: number, contentHeight = 1000, height = 600) => ({
  contentOffset: { x: 0, y },
  contentSize: { width: 390, height: contentHeight },
  layoutMeasurement: { width: 390, height },
});

// With 1000 of content in a view of 600, the mark at share 1 is 1000 - 20 = 980: offset 379
// reaches 979, offset 380 reaches 980. At share 0.5 the mark is 490, which 600 passes unscrolled.
// The last row reaches 1500, but 500 of content is not taller than the view.
test.each([
  ['just above the bottom', position(379), 1, false],
  ['at the bottom', position(380), 1, true],
  ['within the last half', position(0), 0.5, true],
  ['content that fits', position(900, 500), 1, false],
])('%s', (_name, where, share, expected) => {
  expect(isNearBottom(where, share)).toBe(expected);
});

test('a layer whose thresholds run backwards stands still', () => {
  expect(followerSlide(200, 150)).toBeNull();
  // One unit between the offsets is enough for a slide; equal or reversed ones give null.
  expect(followerSlide(100, 101)).toEqual({ offsets: [100, 101], shift: [101, 100] });
  expect(headerSlide(200)).toEqual({ offsets: [0, 200], shift: [200, 0] });
});

const scrollView = () => screen.getByTestId('page');
const scrollTo = (y: number, event = 'scroll') =>
  fireEvent(scrollView(), event, { nativeEvent: position(y, 5000) });

async function renderPage(props: SmartScrollProps) {
  await render(<SmartScroll testID="page" header={<Text>Purchases</Text>} {...props} />);
  // The phone tells a moment later whether it hears every event.
  await act(async () => jest.advanceTimersByTimeAsync(0));
}

/** Draws itself again each time it asks for more. */
function GrowingPage({ ask }: { ask: (drawing: number) => void }) {
  // Each call changes the state and so replaces `onEndReached`, which would restart the pause if
  // the throttle were made anew at each drawing.
  const [drawing, setDrawing] = useState(0);
  return (
    <SmartScroll
      testID="page"
      onEndReached={() => {
        ask(drawing);
        setDrawing(drawing + 1);
      }}
    />
  );
}

test('more is asked for once in 300 ms, whatever is drawn in between, and by the latest handler', async () => {
  const asked: number[] = [];
  await render(<GrowingPage ask={(drawing) => asked.push(drawing)} />);
  await act(async () => jest.advanceTimersByTimeAsync(0));
  // The content is 5000 high, so the bottom begins at 4980 - 600 = 4380 and all ten events ask for
  // more.
  for (let y = 4400; y < 4410; y++) await scrollTo(y);
  expect(asked).toEqual([0]);

  await act(async () => jest.advanceTimersByTimeAsync(300));
  // The nine calls held back are dropped, not made up for when the pause ends.
  expect(asked).toEqual([0]);
  await scrollTo(4400);
  expect(asked).toEqual([0, 1]);
});

// The header needs an offset above its default of 200, hence 201; the footer already takes touches
// at exactly 500.
test.each([
  ['header', {}, 201],
  ['stickyFooter', { showHeaderAfter: 200, showStickyFooterAfter: 500 }, 500],
] as const)('the %s takes touches as soon as it shows, and no sooner', async (layer, thresholds, from) => {
  const onPress = jest.fn();
  const button = (
    <Pressable onPress={onPress}>
      <Text>Go on</Text>
    </Pressable>
  );
  await renderPage({ ...thresholds, [layer]: button });
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });
  // Below its threshold the layer is hidden from accessibility, so the query has to include hidden
  // elements to find the button at all.
  const press = () => user.press(screen.getByText('Go on', { includeHiddenElements: true }));

  await scrollTo(from - 1);
  await press();
  expect(onPress).not.toHaveBeenCalled();

  await scrollTo(from);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the page hears at once that its header is there, and after a pause that it has gone', async () => {
  const heard: boolean[] = [];
  await renderPage({ setStickyVisible: (isVisible) => heard.push(isVisible) });
  // The report runs once on mount with the initial false. The pause that ends later sets false
  // again, which is no change and is not reported.
  expect(heard).toEqual([false]);

  await scrollTo(300);
  expect(heard).toEqual([false, true]);

  // Gone and back within 200 ms is no change.
  await scrollTo(0);
  await act(async () => jest.advanceTimersByTimeAsync(199));
  // Coming back at 199 ms clears the pending pause, so the 500 ms that follow bring no report.
  await scrollTo(300);
  await act(async () => jest.advanceTimersByTimeAsync(500));
  expect(heard).toEqual([false, true]);

  await scrollTo(0);
  await act(async () => jest.advanceTimersByTimeAsync(200));
  expect(heard).toEqual([false, true, false]);
});

test('a container scrolls when its content is taller than the window less the offset', async () => {
  const container = createRef<SmartContainerHandle>();
  await render(<SmartContainer ref={container} testID="page" offset={50} />);
  const fill = (height: number) => fireEvent(scrollView(), 'contentSizeChange', 390, height);
  // The window of the tests is 1334 high.
  await fill(1284);
  // 1334 - 50 leaves 1284, and content of exactly that height still fits.
  expect(scrollView()).toHaveProp('scrollEnabled', false);
  await fill(1285);
  expect(scrollView()).toHaveProp('scrollEnabled', true);

  await fireEvent(scrollView(), 'scrollBeginDrag');
  await fill(100);
  expect(scrollView()).toHaveProp('scrollEnabled', true);
  await fireEvent(scrollView(), 'momentumScrollEnd');
  // The end of the momentum only allows measuring again; it takes another size change to switch
  // scrolling off.
  await fill(100);
  expect(scrollView()).toHaveProp('scrollEnabled', false);
});
