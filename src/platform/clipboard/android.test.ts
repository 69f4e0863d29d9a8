/*
 * Checks how the native clipboard forgets a secret on Android, with a fake clock and a mocked
 * clipboard that reads as empty while the app is not in front. Each case copies a secret, puts its
 * own text in the clipboard, lets the ten minutes pass in the background and then comes back.
 */
import { AppState, Platform } from 'react-native';
import type { Clipboard } from './types';

/** To an app without the focus Android's clipboard is empty, though it may write there. */
const mockPhone = { held: '', isInFront: true };
jest.mock('expo-clipboard', () => ({
  getStringAsync: async () => (mockPhone.isInFront ? mockPhone.held : ''),
  setStringAsync: async (text: string) => {
    mockPhone.held = text;
    return true;
  },
}));

const TEN_MINUTES = 10 * 60_000;
/**
 * Not reset between cases, since the module adds its focus listener only once while it stays
 * loaded.
 */
let comeBack = () => {};

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(AppState, 'addEventListener').mockImplementation((event, handler) => {
    if (event === 'focus') comeBack = handler as () => void;
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
});

test.each([
  ['taken from the clipboard', 30, '4111', ''],
  ['left to a phone that forgets it by itself', 33, '4111', '4111'],
  ['not looked for in what was copied since', 30, 'a recipe', 'a recipe'],
])('a secret is %s', async (_, version, held, left) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  const { clipboard }: { clipboard: Clipboard } = jest.requireActual('./index.native');
  mockPhone.isInFront = true;
  await clipboard.setText('4111', { isSecret: true });
  mockPhone.held = held;
  // One second short of the end nothing may have changed. The next two seconds cross it in the
  // background, where the timer reads an empty clipboard and leaves the secret for the next focus.
  await jest.advanceTimersByTimeAsync(TEN_MINUTES - 1000);
  expect(mockPhone.held).toBe(held);

  mockPhone.isInFront = false;
  await jest.advanceTimersByTimeAsync(2000);
  expect(mockPhone.held).toBe(held);
  mockPhone.isInFront = true;
  comeBack();
  // Moves no time, but lets the promises started by the return settle.
  await jest.advanceTimersByTimeAsync(0);
  expect(mockPhone.held).toBe(left);
});
