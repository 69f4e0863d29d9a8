/*
 * Renders the real tab navigator over the app's own store and watches the bar from outside: the
 * labels that it speaks, the offset of its ground and the calls for the icon's badge. Timers are
 * fake, so the slide moves only when a test advances the clock. No test here resets the store, so
 * what one dispatches is still there for the next.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { standIns } from '@/platform/standIns';
import { setPendingMessages } from '@/store/actions';
import { store } from '@/store/store';
import BottomTabNavigator from './BottomTabNavigator';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const showTabs = () =>
  render(
    <Provider store={store}>
      <ApolloProvider client={graphqlClient}>
        <NavigationContainer>
          <BottomTabNavigator />
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );

const become = (userId: string) =>
  act(() => {
    store.dispatch({ type: 'SET_USER', user: { userId } });
    store.dispatch({ type: 'SET_USER_STATUS', status: 'NEW_USER' });
  });

/**
 * The dot is read from the spoken label: 'Parties, new' comes back as 'Parties', and a tab without
 * that ending falls out.
 */
const newTabs = () =>
  screen
    .getAllByRole('button')
    .map((tab) => String(tab.props['aria-label'] ?? tab.props.accessibilityLabel))
    .filter((label) => label.endsWith(', new'))
    .map((label) => label.replace(', new', ''));

test('a new member finds a dot on each tab until its first press; the next member has dots again', async () => {
  await become('first');
  const view = await showTabs();
  expect(newTabs()).toEqual(['Discover', 'Parties', 'Maximize']);

  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTimeAsync })
    .press(screen.getByRole('button', { name: /Parties/ }));
  expect(newTabs()).toEqual(['Discover', 'Maximize']);

  // Presses are kept in the store under the member's id, so a bar that is mounted anew must not
  // bring the dot back.
  await view.unmount();
  await showTabs();
  expect(newTabs()).toEqual(['Discover', 'Maximize']);

  await become('second');
  expect(newTabs()).toEqual(['Discover', 'Parties', 'Maximize']);
});

test('the bar waits out of sight until a page asks for it, and then slides in', async () => {
  await showTabs();
  const offset = () => StyleSheet.flatten(screen.getByTestId('tab-bar').props.style).transform[0].translateY;
  expect(offset()).toBe(500);

  // The home page has asked by now. The slide lowers the request when it has run to its end.
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(store.getState().navigation.hasBottomNavbarAnimation).toBe(false);
});

test('the app icon counts open messages and keeps its number when none is open', async () => {
  await showTabs();
  const badges = () => standIns.calls('localNotifications').filter(({ call }) => call === 'setBadge');
  const inbox = [{ completed: false }, { completed: true }, {}, { completed: false }];

  await act(() => store.dispatch(setPendingMessages({ inboxMessage: inbox } as never)));
  // Four messages, one of them completed. A message without the flag counts as open, which makes
  // 3.
  expect(badges().at(-1)?.args).toEqual([3]);

  const before = badges().length;
  await act(() => store.dispatch(setPendingMessages({ inboxMessage: [] } as never)));
  // With none open the hook returns before setBadge, so no further call is recorded.
  expect(badges()).toHaveLength(before);
});
