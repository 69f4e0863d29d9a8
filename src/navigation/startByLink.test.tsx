import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { store } from '@/store/store';
import { leaveApp } from '../../sandbox/appRoutes';
import { sandboxForApp } from '../../sandbox/appTesting';
import { signInOnPhone } from '../../sandbox/signInOnPhone';
import RootNavigator from './RootNavigator';

const sandbox = sandboxForApp();

const startByLink = () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('zizavuvu://p2p_transaction?p2pTransactionId=1');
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
  await startByLink();
  await screen.findByText('We could not load this transfer.');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(await screen.findByText(/transfer any available cash balance/)).toBeOnTheScreen();
});

test('to a visitor a member’s link shows the walkthrough', async () => {
  await startByLink();
  expect(await screen.findByRole('header', { name: 'Your money on max' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});
