/*
 * Plays the loading page on fake timers and records what the navigator is told. Home has to wait
 * for the account when the animation ends first, and must not open once the page is gone.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { HomePageLoadingAnimation } from './HomePageLoadingAnimation';

const moves: unknown[] = [];
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  moves.length = 0;
  NavigationService.setTopLevelNavigator({ dispatch: ({ payload }) => moves.push(payload) });
});
afterEach(() => jest.useRealTimers());

const show = () =>
  render(
    <Provider store={store}>
      <HomePageLoadingAnimation />
    </Provider>,
  );
const setAccount = (accountId: string) =>
  act(() => store.dispatch({ type: 'SET_ACCOUNT', account: { accountId } }));

test('home opens with its tab bar sliding in once the animation has played and the account is there', async () => {
  await setAccount('own');
  await (await show()).unmount();
  // Longer than the 3000 ms of the animation, so an end that still counted after the unmount would
  // show up in moves.
  await pass(4000);
  expect(moves).toEqual([]);
  expect(store.getState().navigation.hasBottomNavbarAnimation).toBe(false);

  // Takes the account away again, so that this time the animation ends first and the spinner has
  // to fill the wait.
  await act(() => store.dispatch({ type: 'RESET_ACCOUNT_SEATS' }));
  await show();
  await pass(4000);
  expect(moves).toEqual([]);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  await setAccount('other');
  expect(moves).toEqual([{ index: 0, routes: [{ name: 'DrawerNav', params: null }] }]);
  expect(store.getState().navigation.hasBottomNavbarAnimation).toBe(true);
});
