/*
 * Drives the shared NavigationService with fake container handles and a fake clock, and reads the
 * outcome from the actions it dispatches. The service keeps its container and its reset window in
 * module variables that outlive a test, so the container is taken away after each one. Tests that
 * need it there attach it themselves, some only after the first calls have been made.
 */
import { NavigationService } from './NavigationService';

const dispatch = jest.fn();
/**
 * A reset carries its target in `routes`, a navigate in `name`; both are listed in the order of
 * dispatch.
 */
const routesAsked = () =>
  dispatch.mock.calls.map(([action]) => action.payload.routes?.[0].name ?? action.payload.name);

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  dispatch.mockClear();
});

afterEach(() => {
  NavigationService.setTopLevelNavigator(null);
  jest.useRealTimers();
});

test('acts within the call once the container is there', () => {
  NavigationService.setTopLevelNavigator({ dispatch });

  // Not awaited on purpose: with a container present the async function reaches `dispatch` before
  // its first pause, so the action is there on the next line.
  void NavigationService.navigate('TabPay');
  expect(dispatch).toHaveBeenLastCalledWith(
    expect.objectContaining({ payload: { name: 'TabPay', params: null, pop: true } }),
  );

  void NavigationService.reset();
  expect(dispatch.mock.lastCall?.[0].payload).toEqual({
    index: 0,
    routes: [{ name: 'Entry', params: null }],
  });
});

// Each call looks again every 500 ms from its own start. Wallet looks at 500 and 1000, Invite at
// 900; the container comes at 700, so Invite goes first although it was asked for second.
test('calls made before the container exists keep their own beat', async () => {
  void NavigationService.navigate('Wallet');
  await jest.advanceTimersByTimeAsync(400);
  void NavigationService.navigate('Invite');
  await jest.advanceTimersByTimeAsync(300);
  NavigationService.setTopLevelNavigator({ dispatch });

  await jest.advanceTimersByTimeAsync(200);
  expect(routesAsked()).toEqual(['Invite']);
  await jest.advanceTimersByTimeAsync(100);
  expect(routesAsked()).toEqual(['Invite', 'Wallet']);
});

// The call at 0 opens a window until 5000, which swallows those at 1000 and 4900, so Entry never
// appears. At 5100 it has run out and a new one lasts until 10100. Back at 50, 10050 ms would be
// left, more than a whole window, so that call resets too.
test('any number of forced logouts within five seconds reset the app once', async () => {
  NavigationService.setTopLevelNavigator({ dispatch });

  for (const [at, name] of [
    [0, 'AuthCheck'],
    [1000, 'AuthCheck'],
    [4900, 'Entry'],
    [5100, 'AuthCheck'],
    // The clock is set back.
    [50, 'AuthCheck'],
  ] as const) {
    // Moves `Date.now()` only; no timer runs because of it.
    jest.setSystemTime(at);
    void NavigationService.throttledReset(name, { logout: true });
  }
  await jest.runAllTimersAsync();

  expect(routesAsked()).toEqual(['AuthCheck', 'AuthCheck', 'AuthCheck']);
});

test('screens that leave after a logout find nothing to close', () => {
  expect(() => {
    NavigationService.goBack();
    NavigationService.pop();
    NavigationService.popToTop();
  }).not.toThrow();
});

// `pages` plays a flat root history whose last entry is in front, and `move` reports each change
// as the container's state event would. Maximize is the first page of a tab, so its arrival lets
// the first waiter open Party; the second must wait until Party is popped.
test('what had to wait opens one after the other, each when the member has come back to a tab', async () => {
  const pages = ['Invite'];
  let noteMove = () => {};
  const move = (change: () => void) => {
    change();
    noteMove();
  };
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }) => move(() => pages.push((payload as { name: string }).name)),
    getRootState: () => ({ routes: pages.map((name) => ({ name })), index: pages.length - 1 }),
    addListener: (_event, onMove) => {
      noteMove = onMove;
      return () => undefined;
    },
  });
  for (const name of ['Party', 'ChallengeDetailPage'] as const) {
    void NavigationService.whenOnTab().then(() => NavigationService.navigate(name as 'Invite'));
  }
  move(() => pages.push('Maximize'));
  // The service frees the turn in a timer. Until that has run, a later move would not wake the
  // next waiter.
  await jest.runAllTimersAsync();
  expect(pages).toEqual(['Invite', 'Maximize', 'Party']);
  move(() => pages.pop());
  await jest.runAllTimersAsync();
  expect(pages).toEqual(['Invite', 'Maximize', 'ChallengeDetailPage']);
});
