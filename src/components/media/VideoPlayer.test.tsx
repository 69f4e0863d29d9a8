/*
 * Runs the video screen, and two smaller users of the player, against a fake `expo-video` and a
 * fake clock. The fake player does nothing by itself: a test sends its events with `emit` and its
 * dismissal through `mockView`, then looks at which page is open and which calls were recorded.
 * The clock has to pass the screen's start delay before a video can be presented.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { AndroidVideoFullscreen } from './AndroidVideoFullscreen';
import { Story } from './Story';
import { VideoPlayer } from './VideoPlayer';

type Listener = (event?: object) => void;
/**
 * Keyed by event name, so the last listener for a name is the one that `emit` reaches. The mock
 * factory below is hoisted above the imports, and Jest lets it use outer variables only when their
 * names start with "mock".
 */
const mockListeners = new Map<string, Listener>();
const mockView: { onFullscreenExit?: () => void } = {};
const mockEnterFullscreen = jest.fn(async () => {});
const mockPlayer = { isPlaying: false };

/** The phone's player, as far as the screen sees it. */
jest.mock('expo-video', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react');
  return {
    // State keeps one player object for all renders. A new one each time would run the effects
    // that depend on the player again. It has no `status`, so a video counts as ready only once a
    // test emits it.
    useVideoPlayer: () =>
      useState({
        // What a phone's function answers that has no result.
        play() {
          mockPlayer.isPlaying = true;
          return null;
        },
        pause: () => null,
        addListener(name: string, listener: Listener) {
          mockListeners.set(name, listener);
          return { remove: () => mockListeners.delete(name) };
        },
      })[0],
    VideoView: ({ ref, onFullscreenExit }: { ref: never; onFullscreenExit: () => void }) => {
      // Taken anew on each render, so a test calls the handler that belongs to the latest one.
      mockView.onFullscreenExit = onFullscreenExit;
      useImperativeHandle(ref, () => ({
        enterFullscreen: mockEnterFullscreen,
        // Closing from code reports a dismissal too, just as a dismissal by the member does.
        exitFullscreen: async () => onFullscreenExit(),
      }));
      return null;
    },
  };
});

const Stack = createStackNavigator();

/**
 * Opens the player as the third page of a stack. One pop shows "Second" and two would show
 * "First", which is how the tests notice a page too many being left.
 */
async function play(videoUrl: string, vertical?: boolean) {
  const routes = [
    { name: 'First' },
    { name: 'Second' },
    { name: 'VideoPlayer', params: { videoUrl, vertical } },
  ];
  await render(
    <Provider store={store}>
      <NavigationContainer initialState={{ index: 2, routes }}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="First">{() => <Text>First</Text>}</Stack.Screen>
          <Stack.Screen name="Second">{() => <Text>Second</Text>}</Stack.Screen>
          <Stack.Screen name="VideoPlayer" component={VideoPlayer} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
/**
 * Does nothing when nobody listens to that event.
 */
const emit = (name: string, event?: object) => act(async () => mockListeners.get(name)?.(event));
const isPlayerOpen = () => screen.queryByRole('button', { name: 'Back' }) !== null;
const isSecondOpen = () => screen.queryByText('Second') !== null;
const dialogs = () => standIns.calls('system').filter(({ call }) => call === 'dialog');

beforeEach(() => {
  jest.useFakeTimers();
  standIns.reset();
  mockEnterFullscreen.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a video plays over the whole screen and leaves once, when it is over', async () => {
  await play('https://media.zelto.example/how-to.mp4');
  // Exactly the screen's start delay. The wish to open is there now, but the video is not ready,
  // and both are needed.
  await wait(300);
  expect(mockEnterFullscreen).not.toHaveBeenCalled();
  await emit('statusChange', { status: 'readyToPlay' });
  expect(mockEnterFullscreen).toHaveBeenCalledTimes(1);
  await emit('playToEnd');
  // `playToEnd` has already closed the player and so reported one dismissal. This second one must
  // not pop "Second" as well.
  await act(async () => mockView.onFullscreenExit?.());
  expect([isPlayerOpen(), isSecondOpen(), dialogs()]).toEqual([false, true, []]);
});

test('a landscape video turns with the phone, and the app does not', async () => {
  // Keeps just the calls about locking or turning; an empty array makes `flatMap` drop the others.
  const turns = () => standIns.calls('screen').flatMap(({ call }) => (/lock|Turn/.test(call) ? call : []));
  await play('https://media.zelto.example/how-to.mp4', false);
  await wait(300);
  await emit('statusChange', { status: 'readyToPlay' });
  expect(turns()).toEqual(['allowTurning']);
  // Leaving the page runs the effect's cleanup, which locks the app upright again.
  await act(async () => mockView.onFullscreenExit?.());
  expect(turns()).toEqual(['allowTurning', 'lockPortrait']);
});

test('a failure that is reported twice, and then dismissed, asks once and leaves one page', async () => {
  // Replaced so that the dialog's buttons can be taken from the call and pressed below.
  const dialog = jest.spyOn(system, 'dialog').mockImplementation(() => {});
  await play('https://media.zelto.example/missing.mp4');
  await wait(300);
  // The phone's player cannot be closed before it is up.
  expect(mockEnterFullscreen).not.toHaveBeenCalled();
  await emit('statusChange', { status: 'error', error: { message: 'gone' } });
  await emit('statusChange', { status: 'error', error: { message: 'gone' } });
  // After a failure a dismissal leaves the page alone, since the dialog's button is what leaves
  // it.
  await act(async () => mockView.onFullscreenExit?.());
  expect([dialog.mock.calls.length, isPlayerOpen()]).toEqual([1, true]);

  const [, , buttons, options] = dialog.mock.calls[0] ?? [];
  expect(options?.cancelable).toBe(false);
  await act(async () => buttons?.[0]?.onPress?.());
  // The second press finds that the page has been left and pops nothing.
  await act(async () => buttons?.[0]?.onPress?.());
  expect([isPlayerOpen(), isSecondOpen()]).toEqual([false, true]);
  dialog.mockRestore();
});

test.each(['http://media.zelto.example/a.mp4', 'see https://media.zelto.example/a.mp4', ''])(
  'the address "%s" is refused',
  async (address) => {
    await play(address);
    // Well past the start delay, so a video that was going to open would have done so.
    await wait(1000);
    expect([dialogs().length, mockEnterFullscreen.mock.calls.length]).toEqual([1, 0]);
  },
);

test.each([
  [
    'a story',
    <Story
      key=""
      story={{ type: 'VIDEO', url: 'https://media.zelto.example/a.mp4', durationMs: 1, order: 0 }}
      onLoaded={() => {}}
    />,
  ],
  ['a small preview', <AndroidVideoFullscreen key="" thumb source="https://media.zelto.example/a.mp4" />],
])('%s plays by itself, goes on when the member is back, and can be left', async (_, video) => {
  const { unmount } = await render(video);
  expect(mockPlayer.isPlaying).toBe(true);
  // The phone has stopped it.
  mockPlayer.isPlaying = false;
  // Coming back to the app is what starts the video again.
  await act(async () => standIns.send({ type: 'appState', state: 'active' }));
  expect(mockPlayer.isPlaying).toBe(true);
  // Fails if the effect that plays had returned the player's null, because React would call it as
  // a cleanup.
  await unmount();
});
