import { act, render } from '@testing-library/react-native';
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

test('home opens with its tab bar sliding in once the animation has played, and only then', async () => {
  await (await render(<HomePageLoadingAnimation />)).unmount();
  await pass(4000);
  expect(moves).toEqual([]);
  expect(store.getState().navigation.hasBottomNavbarAnimation).toBe(false);

  await render(<HomePageLoadingAnimation />);
  await pass(4000);
  expect(moves).toEqual([{ index: 0, routes: [{ name: 'DrawerNav', params: null }] }]);
  expect(store.getState().navigation.hasBottomNavbarAnimation).toBe(true);
});
