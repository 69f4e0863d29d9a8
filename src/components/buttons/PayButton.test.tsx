/*
 * Drives the button with a fake clock to check that a tap during the waiting time starts that time
 * again from zero.
 */
import { act, render, screen } from '@testing-library/react-native';
import { saveAccessToken } from '@/api/tokens';
import { setPIN } from '@/store/actions';
import { store } from '@/store/store';
import { PayButton } from './PayButton';

test('taps that go on where “Review” was pay nothing: the second to read begins with the last of them', async () => {
  jest.useFakeTimers();
  // The expiry lies an hour ahead. With neither a held PIN token nor a session token the button
  // would be enabled at once, and there would be no wait to measure.
  const expiry = Math.floor(Date.now() / 1000) + 3600;
  saveAccessToken(`.${btoa(JSON.stringify({ exp: expiry }))}.`);
  store.dispatch(setPIN('typed a moment ago'));
  await render(<PayButton buttonText="Confirm" onPress={jest.fn()} />);
  const button = () => screen.getByRole('button', { name: 'Confirm' });
  const wait = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));

  await wait(1000);
  expect(button()).toBeDisabled();
  // A disabled button hears of no tap; what lies around it does.
  await act(async () => void button().parent?.props.onStartShouldSetResponderCapture());
  // By now 2000 ms have passed since mounting but only 1000 since the tap. A timer left from the
  // mount would have fired at 1250, so a disabled button proves the restart.
  await wait(1000);
  expect(button()).toBeDisabled();
  await wait(250);
  expect(button()).toBeEnabled();
});
