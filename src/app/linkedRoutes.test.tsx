import { act } from '@testing-library/react-native';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import BottomTabNavigator from '@/navigation/BottomTabNavigator';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { setCampaignsWithAccessLevel, setNavigationReady } from '@/store/actions';
import { store } from '@/store/store';
import { Blank, container, drawerWith, leaveApp, renderRoutes } from '../../sandbox/appRoutes';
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

function OpenSheet() {
  useUnfinished();
  return null;
}

test('whoever is about to buy at a party is asked before another one opens, and not about their own', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({
    DrawerNav: drawerWith({ BottomTabNavigator: Blank, Party: OpenSheet }, { Party: 'partyId' }),
  });
  const campaigns = [{ campaign_name: 'PARTIES', current_phase: 'RELEASED' as const }];
  await act(async () => {
    store.dispatch(setNavigationReady());
    store.dispatch(setCampaignsWithAccessLevel(campaigns));
  });
  const asked = () => standIns.calls('system').filter(({ call }) => call === 'dialog').length;
  const openParty = (partyId: string) => act(() => openLinkedRoute('Party', { partyId }));
  await openParty('own');
  await openParty('own');
  expect(asked()).toBe(0);
  standIns.next('dialog', 'Stay');
  await openParty('other');
  expect(asked()).toBe(1);
  expect(container.getCurrentRoute()?.params).toEqual({ partyId: 'own' });
});
