import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { standIns } from '@/platform/standIns';
import { isKeptRunning } from '@/platform/updates/holds';
import { store } from '@/store/store';
import { leaveApp } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import RootNavigator from './RootNavigator';

const sandbox = sandboxForApp();

const startByLink = (id: string) => {
  standIns.set('launchUrl', `zizavuvu://p2p_transaction?p2pTransactionId=${id}`);
  return render(
    <Provider store={store}>
      <ApolloProvider client={graphqlClient}>
        <RootNavigator />
      </ApolloProvider>
    </Provider>,
  );
};

afterEach(leaveApp);

test('a page that started the app closes onto the page that every start leads to', async () => {
  await sandbox.changeMember('ada@zelto.test', { trustStatus: 'FAIL' });
  await signInOnPhone(sandbox, 'ada');
  await startByLink('1');
  await screen.findByText('We could not load this transfer.');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(await screen.findByText(/transfer any available cash balance/)).toBeOnTheScreen();
});

test('after an error the app begins anew without the link that started it', async () => {
  await sandbox.changeMember('ada@zelto.test', { trustStatus: 'FAIL' });
  await signInOnPhone(sandbox, 'ada');
  const { unmount } = await startByLink('3');
  await screen.findByText('We could not load this transfer.');
  await unmount();
  // The same address is set once more, so the start page expected below shows that the navigator
  // did not follow it a second time.
  await startByLink('3');
  expect(await screen.findByText(/transfer any available cash balance/)).toBeOnTheScreen();
});

test('no update restarts the app just as a link brings the member back', async () => {
  await startByLink('4');
  await screen.findByRole('header', { name: 'Your money on max' });
  // The clock moves on by a minute before the link arrives. The false answer shows that no hold
  // from the start lasts that long, so the true one can only come from the address sent in
  // between.
  const later = Date.now() + 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(isKeptRunning(later)).toBe(false);
  await act(() => standIns.send({ type: 'address', url: 'zizavuvu://p2p_transaction?p2pTransactionId=5' }));
  expect(isKeptRunning(later)).toBe(true);
  clock.mockRestore();
});

test('to a visitor a member’s link shows the walkthrough', async () => {
  await startByLink('2');
  expect(await screen.findByRole('header', { name: 'Your money on max' })).toBeOnTheScreen();
  // `queryByRole` gives null where `getByRole` would throw.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});
