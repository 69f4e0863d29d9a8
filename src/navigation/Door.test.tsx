/*
 * Tests how guarded pages treat a member whose record has changed on the server while the phone
 * still holds the old one. Each test signs in, changes the record, mounts the real stack with a
 * few small routes, and opens pages through `NavigationService`. The outcome is read from the
 * navigation history, since both guarded pages draw the same text.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startNewSession } from '@/api/sessionState';
import { store } from '@/store/store';
import { Blank, container, history, leaveApp } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import MainStack from './MainStackNavigator';
import { NavigationService } from './NavigationService';
import type { Route } from './routes';

const sandbox = sandboxForApp();
const login = 'ada@zelto.test';

const Steps = () => <Text>Steps</Text>;
const routes: Route[] = [
  { name: 'DrawerNav', getComponent: () => Blank, fromLinks: [] },
  {
    name: 'WithdrawLanding',
    getComponent: () => Steps,
    pageOf: () => undefined,
    fromLinks: [],
    opensFor: 'approvedOrPaused',
  },
  { name: 'ReviewAndVerifications', getComponent: () => Steps, fromLinks: [], opensFor: 'unapproved' },
  { name: 'LimitsAndVerifications', getComponent: () => Blank, fromLinks: [] },
  { name: 'AccountsAndCards', getComponent: () => Blank, fromLinks: [] },
];

afterEach(leaveApp);

/** The phone still holds what the last run knew. */
async function startAfter(change: { trustStatus: 'REVIEW' | 'PENDING_DOCUMENTS' }) {
  // Signing in must come before the change: it fills the store with the old standing, which the
  // page's door judges by at first.
  await signInOnPhone(sandbox, 'ada');
  const { user } = store.getState().user;
  startNewSession();
  await sandbox.changeMember(login, change);
  // `user` was read before the change, so this proves that the phone started out from 'PASS'.
  expect(user.trustStatus).toBe('PASS');
  await render(
    <NavigationContainer
      ref={(handle) => {
        // The door leads on through `NavigationService`, so the service needs this container as
        // well as the tests do.
        container.current = handle;
        NavigationService.setTopLevelNavigator(handle);
      }}
    >
      <MainStack routes={routes} firstRoute="DrawerNav" />
    </NavigationContainer>,
  );
}

const open = (name: 'WithdrawLanding' | 'ReviewAndVerifications') =>
  act(() => NavigationService.navigate(name));

test('a page opens for a member who belongs to it only since the last run', async () => {
  await startAfter({ trustStatus: 'PENDING_DOCUMENTS' });
  // By the old 'PASS' this page is closed at first. The text appears only after the fresh record
  // has let the member in.
  await open('ReviewAndVerifications');
  expect(await screen.findByText('Steps')).toBeOnTheScreen();
  expect(history()).toEqual(['DrawerNav', 'ReviewAndVerifications']);
});

test('a page closes again for a member for whom it has not been since the last run', async () => {
  await startAfter({ trustStatus: 'REVIEW' });
  // Here the old record lets the member in, and the fresh one takes the page away and puts the
  // other in its place.
  await open('WithdrawLanding');
  await waitFor(() => expect(history()).toEqual(['DrawerNav', 'ReviewAndVerifications']));
});

test('whoever is led elsewhere keeps what they had open, also where the other page lies beneath it', async () => {
  await startAfter({ trustStatus: 'PENDING_DOCUMENTS' });
  await open('ReviewAndVerifications');
  await screen.findByText('Steps');
  await act(() => NavigationService.openOver('AccountsAndCards'));
  await act(() => NavigationService.openOver('WithdrawLanding'));
  // The second 'ReviewAndVerifications' goes on top. Returning to the first would have closed
  // 'AccountsAndCards'.
  const kept = ['DrawerNav', 'ReviewAndVerifications', 'AccountsAndCards'];
  await waitFor(() => expect(history()).toEqual([...kept, 'ReviewAndVerifications']));
});

test('a page that closes again leaves alone what the member has opened over it meanwhile', async () => {
  await startAfter({ trustStatus: 'REVIEW' });
  await sandbox.fault({ on: 'userByUserId', held: true });
  await open('WithdrawLanding');
  // Waits until the door's request is really held, so that the next page opens while the door is
  // still undecided.
  await sandbox.heldRequest();
  await act(() => NavigationService.navigate('LimitsAndVerifications'));
  await act(() => sandbox.release());
  // The page under the new one goes without leading anywhere, as it is no longer in front. The
  // exact check after this shows that nothing was added.
  await waitFor(() => expect(history()).not.toContain('WithdrawLanding'));
  expect(history()).toEqual(['DrawerNav', 'LimitsAndVerifications']);
});
