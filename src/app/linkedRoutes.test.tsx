import { act } from '@testing-library/react-native';
import BottomTabNavigator from '@/navigation/BottomTabNavigator';
import { NavigationService } from '@/navigation/NavigationService';
import { setNavigationReady } from '@/store/actions';
import { store } from '@/store/store';
import { container, drawerWith, leaveApp, renderRoutes } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import { openLinkedRoute } from './linkedRoutes';

const sandbox = sandboxForApp();
afterEach(leaveApp);

const copies = () => JSON.stringify(container.getRootState()).match(/"name":"Maximize"/g)?.length;

test('a notification that names the first page of a tab goes back to it', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ DrawerNav: drawerWith({ BottomTabNavigator }) });
  await act(async () => store.dispatch(setNavigationReady()));
  await act(() => openLinkedRoute('Maximize', null));
  await act(() => NavigationService.navigate('RoyaltiesDescription'));
  expect(container.getCurrentRoute()?.name).toBe('RoyaltiesDescription');
  await act(() => openLinkedRoute('Maximize', null));
  expect(container.getCurrentRoute()?.name).toBe('Maximize');
  expect(copies()).toBe(1);
});
