/*
 * Renders the headers with the app's store and a stack navigator, then compares the buttons they
 * offer and follows some presses. The store is shared by all tests here and keeps its state
 * between them, so the order matters: the row expecting $0 has to run before the test that sets
 * 19.99.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { HeaderNavigation, type HeaderNavigationProps } from './HeaderNavigation';
import { NavBarTop } from './NavBarTop';
import { PageHeader } from './PageHeader';

const Stack = createStackNavigator();

beforeEach(() => {
  jest.useFakeTimers();
  // Without a known balance WalletBalance would draw its placeholder, labelled just Balance, and
  // the first row of the table would fail.
  store.dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: true });
});
afterEach(() => jest.useRealTimers());
/**
 * User events wait between their steps, and under fake timers that wait ends only if the clock is
 * moved on.
 */
const press = (name: string) =>
  userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByRole('button', { name }));

/**
 * The Wallet screen prints its route params as JSON, so a test can read what a press handed over.
 */
const show = (header: ReactElement) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="Page">{() => header}</Stack.Screen>
          <Stack.Screen name="Wallet">
            {({ route }) => <Text>{`Wallet ${JSON.stringify(route.params)}`}</Text>}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

const buttons = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel ?? '');
const element = <Text>Element</Text>;

// In the third row the empty view that replaces a missing leftElement keeps the bar from adding
// Back. The fourth offers Get $5 because hasFiveDollar defaults to true, and in the last
// rightElement displaces all the actions.
test.each<[HeaderNavigationProps, string[]]>([
  [{}, ['Menu', 'Balance $0']],
  [{ isGoBack: true, hideWallet: true }, ['Back']],
  [{ hideWallet: true }, []],
  [{ isGoBack: true, hasQuestion: true, hasHelp: true }, ['Back', 'Help', 'Ask a question', 'Get $5']],
  [{ isGoBack: true, hasQuestion: true, hasFiveDollar: false }, ['Back', 'Ask a question']],
  [{ isGoBack: true, hasHelp: true, hasQuestion: true, rightElement: element }, ['Back']],
])('a header with %j offers %j', async (props, expected) => {
  await show(<HeaderNavigation {...props} />);
  // The invitation is given no label of its own, so it arrives here as an empty string.
  const texts = buttons().map((label) => label || 'Get $5');
  expect(texts).toEqual(expected);
});

test('the balance follows the store and opens the wallet with it', async () => {
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => {
      store.dispatch(action);
    });
  await show(<PageHeader />);
  await dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: true });
  // toContain compares whole entries, so Balance $0 would not pass for the placeholder's label.
  expect(buttons()).toContain('Balance');
  // A failed load leaves no figure to show.
  await dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: false });
  await dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: false });
  expect(buttons()).toContain('Balance');
  await dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: true });
  await dispatch({ type: 'SET_TOTAL_BALANCE', totalBalance: '19.99' });
  await dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: false });
  // The amount went in as the string '19.99' and is expected in the params as a number.
  await press('Balance $19.99');
  expect(screen.getByText('Wallet {"screen":"Wallet","params":{"totalBalance":19.99}}')).toBeOnTheScreen();
});

test('what a page gives the navigation row by its own names wins', async () => {
  const backAction = jest.fn();
  await show(
    <PageHeader
      isGoBack
      navigationRightElement={element}
      rightElement={<Text>Direct</Text>}
      backAction={backAction}
    />,
  );
  expect([screen.queryByText('Element'), screen.getByText('Direct') !== null]).toEqual([null, true]);
  await press('Back');
  expect(backAction).toHaveBeenCalledTimes(1);
});

// Action checks hasHelp first, so Save does not appear beside Help; a given accessoryRight
// replaces Action altogether.
test.each([
  ['help before an action', { hasHelp: true, buttonAction: { title: 'Save' } }, ['Back', 'Help']],
  ['its own element before both', { accessoryRight: element, hasHelp: true }, ['Back']],
])('a bar shows %s', async (_case, props, expected) => {
  await show(<NavBarTop title="Settings" {...props} />);
  expect(buttons()).toEqual(expected);
});
