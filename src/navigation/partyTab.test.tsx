/*
 * Renders the drawer with its bottom tabs for a signed-in member and checks what the Parties tab
 * requests and draws before and after it is pressed. It then presses through the tabs and waits
 * for NavigationService.whenOnTab on the first page of each.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { drawerWith, leaveApp, renderRoutes } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import BottomTabNavigator from './BottomTabNavigator';
import { NavigationService } from './NavigationService';

const sandbox = sandboxForApp();
afterEach(leaveApp);

test('the tab has its parties before it is opened, draws them only then, and shares its load', async () => {
  await signInOnPhone(sandbox, 'ada');
  const DrawerNav = drawerWith({ BottomTabNavigator });
  await renderRoutes({ DrawerNav });
  await waitFor(async () => expect(await sandbox.requests('getInitialPartiesData')).toHaveLength(1));
  // Hidden elements are searched too, so a tab that is already mounted off screen would fail here.
  expect(screen.queryByText('Upcoming parties', { includeHiddenElements: true })).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Parties' }));
  await screen.findByText('Upcoming parties');
  // The count is still one: a tab that loaded again on opening would make it two.
  expect(await sandbox.requests('getInitialPartiesData')).toHaveLength(1);
});

test('what had to wait can open over the first page of each tab', async () => {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ DrawerNav: drawerWith({ BottomTabNavigator }) });
  for (const name of [/^Discover/, /^Parties/, /^Maximize/, /^Home/]) {
    await userEvent.press(screen.getByRole('button', { name }));
    await act(() => NavigationService.whenOnTab());
  }
});
