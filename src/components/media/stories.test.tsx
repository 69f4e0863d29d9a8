/*
 * Plays a sequence of two pictures on a fake clock. A picture counts as loaded only when `load`
 * says so, and the tests read from its file name which story is on show.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { InfoVideosContainer } from './InfoVideosContainer';

// Both stories are pictures, so nothing of the video library is needed.
jest.mock('expo-video', () => ({}));

const stories = ['one', 'two'].map((name) => ({
  type: 'IMAGE',
  url: `https://zelto.example/${name}.png`,
  durationMs: 5000,
  // Also two stories of one place are two stories.
  order: 1,
}));
const { width } = Dimensions.get('window');

const onClose = jest.fn();
beforeEach(async () => {
  jest.useFakeTimers();
  onClose.mockClear();
  await render(<InfoVideosContainer videos={stories} onClose={onClose} />);
});
afterEach(() => jest.useRealTimers());

const picture = () => screen.container.queryAll((node) => !!node.props.source)[0];
/**
 * The rendered source may be a single object or a list, so both forms are tried.
 */
const shown = () =>
  picture()?.props.source.uri?.match(/(\w+)\.png/)?.[1] ??
  picture()?.props.source[0]?.uri.match(/(\w+)\.png/)[1];
const load = () => fireEvent(picture() as never, 'loadEnd');
const tap = (pageX: number, locationX = pageX) =>
  fireEvent(screen.getByTestId('stories'), 'responderRelease', { nativeEvent: { pageX, locationX } });
const wait = async (ms: number) => {
  // Small steps let React commit what one timer caused before later timers run.
  for (let passed = 0; passed < ms; passed += 100) await act(async () => jest.advanceTimersByTime(100));
};

test('stories follow each other, each from when it has loaded, and the last one closes', async () => {
  await wait(10_000);
  expect(shown()).toBe('one');
  await load();
  await wait(4900);
  expect(shown()).toBe('one');
  // The bar starts 100 ms after loading and runs for 5000, so the change falls at about 5100:
  // after 4900, before 5300.
  await wait(400);
  expect(shown()).toBe('two');
  await wait(10_000);
  expect(onClose).not.toHaveBeenCalled();
  await load();
  await wait(5300);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a tap skips or goes back by where it is in the window, and the skipped run moves nothing', async () => {
  await load();
  await wait(3000);
  // The touch is at the left of the element it hit but at the right of the window, and the window
  // decides.
  await tap(width - 10, 5);
  expect(shown()).toBe('two');
  // The second story has not loaded, so its bar stands still.
  await wait(10_000);
  expect([shown(), onClose.mock.calls.length]).toEqual(['two', 0]);
  await tap(10);
  expect(shown()).toBe('one');
  // There is nothing before the first story, so going back closes the sequence.
  await tap(10);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('screen readers can turn the stories too', async () => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: 'Next story' }));
  expect(shown()).toBe('two');
});
