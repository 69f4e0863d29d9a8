import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { removePages } from '@/hooks/app/closePages';
import { Blank, container, history, withoutScreens } from '../../sandbox/appRoutes';
import MainStack from './MainStackNavigator';
import { NavigationService } from './NavigationService';
import type { Route } from './routes';

/**
 * A plain stack serves as the drawer here. AccountsAndCards is in it and in the root table too, so
 * the name alone does not settle where it opens.
 */
const Drawer = createStackNavigator();
const DrawerPages = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="BottomTabNavigator" component={Blank} />
    <Drawer.Screen name="AccountsAndCards" component={Blank} />
  </Drawer.Navigator>
);

const Wallet = createStackNavigator();
const WalletPages = () => (
  <Wallet.Navigator>
    <Wallet.Screen name="Wallet" component={Blank} />
    <Wallet.Screen name="WithdrawLanding" component={Blank} />
  </Wallet.Navigator>
);

/**
 * Only AccountsAndCards is marked as the drawer's. WithdrawLanding is doubled as well, by the
 * wallet's stack, but carries no such mark.
 */
const routes: Route[] = [
  { name: 'DrawerNav', getComponent: () => DrawerPages, fromLinks: [] },
  { name: 'Wallet', getComponent: () => WalletPages, fromLinks: [] },
  { name: 'WithdrawLanding', getComponent: () => Blank, pageOf: () => undefined, fromLinks: [] },
  { name: 'Invite', getComponent: () => Blank, pageOf: ({ seatId }) => seatId, fromLinks: [] },
  { name: 'AccountsAndCards', getComponent: () => Blank, fromLinks: [], isOfDrawer: true },
];

afterEach(withoutScreens);

/**
 * The cast only satisfies the types; the name goes through as given.
 */
const open = (name: string) => act(() => container.navigate(name as 'Invite'));

beforeEach(() =>
  render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <MainStack routes={routes} firstRoute="DrawerNav" />
    </NavigationContainer>,
  ),
);

// With Invite on top, AccountsAndCards opens in the root stack. Once DrawerNav is in front again
// it opens inside the drawer, so the last call returns to that one and Invite, which lay over it,
// is gone.
test('above the drawer its pages open above, and one that is open in there is gone back to', async () => {
  await open('Invite');
  await open('AccountsAndCards');
  expect(history()).toEqual(['BottomTabNavigator', 'Invite', 'AccountsAndCards']);
  await open('DrawerNav');
  await open('AccountsAndCards');
  await open('Invite');
  await open('AccountsAndCards');
  expect(history()).toEqual(['BottomTabNavigator', 'AccountsAndCards']);
});

test('what comes from outside opens above a flow, also when the drawer or the wallet holds such a page', async () => {
  // With `pop: false` an open page of the same name is not gone back to.
  // `NavigationService.openOver` sends these names with the same setting.
  const openOver = (name: string) =>
    act(() => container.dispatch(CommonActions.navigate(name, undefined, { pop: false })));
  await open('AccountsAndCards');
  await open('Wallet');
  await open('WithdrawLanding');
  await open('Invite');
  const before = history();
  await openOver('AccountsAndCards');
  await openOver('WithdrawLanding');
  expect(history()).toEqual([...before, 'AccountsAndCards', 'WithdrawLanding']);
});

// Without a Wallet in the history, WithdrawLanding lands in the root stack above Invite. With one
// open it lands inside, and asking for it again from Invite goes back there instead of adding a
// second.
test('a flow that began in the wallet’s own stack ends there', async () => {
  await open('Invite');
  await open('WithdrawLanding');
  expect(history()).toEqual(['BottomTabNavigator', 'Invite', 'WithdrawLanding']);
  await open('DrawerNav');
  await open('Wallet');
  await open('WithdrawLanding');
  await open('Invite');
  await open('WithdrawLanding');
  expect(history()).toEqual(['BottomTabNavigator', 'Wallet', 'WithdrawLanding']);
});

test('a page is taken out of the history also where nothing below it has been touched yet', async () => {
  // `removePages` works through the service, which does nothing to the history until it holds a
  // container.
  NavigationService.setTopLevelNavigator(container);
  await open('Invite');
  await act(() => removePages(NavigationService, ['Invite']));
  expect(history()).toEqual(['BottomTabNavigator']);
});
