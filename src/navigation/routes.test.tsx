import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { drawerRoutes } from './drawerRoutes';
import { mainRoutes } from './mainRoutes';
import { maximizeRoutes } from './maximizeRoutes';
import { missingScreens } from './missingScreens';
import { NavigationService } from './NavigationService';
import { type Route, returnToOpenRoutes, screensOf, stackOptions } from './routes';
import { missing } from './StandInScreen';
import { shopRoutes } from './shopRoutes';
import { walletRoutes } from './walletRoutes';

const Blank = () => null;
const tables = { mainRoutes, drawerRoutes, maximizeRoutes, shopRoutes, walletRoutes };

test('the route tables are complete and name each route once', () => {
  const counts = Object.entries(tables).map(([name, routes]) => [
    name,
    new Set(routes.map((r) => r.name)).size,
  ]);
  expect(Object.fromEntries(counts)).toEqual({
    mainRoutes: 81,
    drawerRoutes: 115,
    maximizeRoutes: 15,
    shopRoutes: 3,
    walletRoutes: 7,
  });
});

test('every screen listed as missing still stands in some table', () => {
  const StandIn = missing('TabHome')();
  const standIns = Object.values(tables)
    .flat()
    .filter(({ getComponent }) => getComponent() === StandIn)
    .map(({ name }) => name);
  const tabs = ['TabHome', 'TabParty'];
  const listed = Object.values(missingScreens).flat();

  expect(listed.filter((name) => !tabs.includes(name)).sort()).toEqual([...new Set(standIns)].sort());
});

describe('moving inside a stack', () => {
  const Stack = createStackNavigator();
  const container = createNavigationContainerRef<ReactNavigation.RootParamList>();
  const detail = mainRoutes.find(({ name }) => name === 'TransactionDetail');
  const routes: Route[] = [
    { name: 'Wallet', getComponent: () => Blank },
    { name: 'Invite', getComponent: () => Blank },
    { name: 'TransactionDetail', getComponent: () => Blank, getId: detail?.getId },
  ];
  const history = () =>
    (container.getRootState()?.routes ?? []).map(({ name, params }) => {
      const { transaction } = (params ?? {}) as { transaction?: { transactionId: string } };
      return transaction ? `${name} ${transaction.transactionId}` : name;
    });
  const show = (name: 'Invite' | 'TransactionDetail', transactionId?: string) =>
    act(() =>
      NavigationService.navigate(name, transactionId ? { transaction: { transactionId } } : undefined),
    );

  beforeEach(async () => {
    await render(
      <NavigationContainer
        ref={(handle) => {
          container.current = handle;
          NavigationService.setTopLevelNavigator(handle);
        }}
      >
        <Stack.Navigator screenOptions={stackOptions} UNSTABLE_router={returnToOpenRoutes}>
          {screensOf(Stack.Screen, routes)}
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });

  test('a route that is open is gone back to, whoever asks', async () => {
    await show('Invite');
    await show('TransactionDetail', 'A');
    await act(() => container.navigate('Invite'));
    expect(history()).toEqual(['Wallet', 'Invite']);
  });

  test('two transactions are two screens, and the first is found again', async () => {
    await show('TransactionDetail', 'A');
    await show('TransactionDetail', 'B');
    expect(history()).toEqual(['Wallet', 'TransactionDetail A', 'TransactionDetail B']);
    await show('TransactionDetail', 'A');
    expect(history()).toEqual(['Wallet', 'TransactionDetail A']);
  });
});
