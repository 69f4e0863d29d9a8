import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Blank, container, history, withoutScreens } from '../../sandbox/appRoutes';
import MainStack from './MainStackNavigator';
import type { Route } from './routes';

const Drawer = createStackNavigator();
const DrawerPages = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="BottomTabNavigator" component={Blank} />
    <Drawer.Screen name="AccountsAndCards" component={Blank} />
  </Drawer.Navigator>
);

const routes: Route[] = [
  { name: 'DrawerNav', getComponent: () => DrawerPages, fromLinks: [] },
  { name: 'Invite', getComponent: () => Blank, fromLinks: [] },
  { name: 'AccountsAndCards', getComponent: () => Blank, fromLinks: [], isOfDrawer: true },
];

afterEach(withoutScreens);

test('above the drawer its pages open above, and one that is open in there is gone back to', async () => {
  await render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <MainStack routes={routes} firstRoute="DrawerNav" />
    </NavigationContainer>,
  );
  const open = (name: string) => act(() => container.navigate(name as 'Invite'));
  await open('Invite');
  await open('AccountsAndCards');
  expect(history()).toEqual(['BottomTabNavigator', 'Invite', 'AccountsAndCards']);
  await open('DrawerNav');
  await open('AccountsAndCards');
  await open('Invite');
  await open('AccountsAndCards');
  expect(history()).toEqual(['BottomTabNavigator', 'AccountsAndCards']);
});
