import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { sandboxForApp } from '../../sandbox/appTesting';
import RootNavigator from './RootNavigator';

sandboxForApp();

test('a page that started the app closes onto the page that every start leads to', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('zizavuvu://p2p_transaction?p2pTransactionId=1');
  await render(
    <Provider store={store}>
      <RootNavigator />
    </Provider>,
  );
  await screen.findByText('We could not load this transfer.');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(await screen.findByRole('heading', { name: 'Your money on max' })).toBeOnTheScreen();
});
