import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider, useSelector } from 'react-redux';
import { Text } from '@/components/primitives/Text';
import { startPicture } from '@/platform/startPicture';
import { type RootState, store } from '@/store/store';
import { sandboxForApp } from '../../sandbox/appTesting';
import { ErrorHandler } from './ErrorHandler';

const sandbox = sandboxForApp();
let isBroken = true;

function HomePage() {
  const name = useSelector(({ user }: RootState) => user.user.firstName);
  if (isBroken) throw new Error('A record without its merchant');
  return <Text>{`Hello ${name}`}</Text>;
}

test('a screen that breaks is reported once, and "Try again" leads back to what was there', async () => {
  // React prints the error too.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const uncover = jest.spyOn(startPicture, 'hide');
  store.dispatch({ type: 'SET_USER', user: { userId: 'u1', firstName: 'Ada' } });
  await render(
    <ErrorHandler>
      <Provider store={store}>
        <HomePage />
      </Provider>
    </ErrorHandler>,
  );
  expect(screen.getByText('Whoops!')).toBeOnTheScreen();
  // It may have been the first page.
  expect(uncover).toHaveBeenCalled();
  await waitFor(async () => {
    const reports = await sandbox.requests('/api/v2/app-client/logger');
    expect(reports).toHaveLength(1);
    expect(JSON.stringify(reports)).toContain('A record without its merchant');
  });

  const user = userEvent.setup();
  await user.press(screen.getByText('Try again'));
  expect(screen.getByText('Whoops!')).toBeOnTheScreen();
  isBroken = false;
  await user.press(screen.getByText('Try again'));
  expect(screen.getByText('Hello Ada')).toBeOnTheScreen();
});
