import { act, screen } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { Blank, goBack, leaveApp, open, renderRoutes } from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { RewardStatus } from './RewardStatus';

const sandbox = sandboxForApp();
afterEach(leaveApp);

test('a status that was earned last year shows while this year has no challenge yet', async () => {
  await signInOnPhone(sandbox, 'xenia');
  await renderRoutes({ Home: Blank, RewardStatus });
  await open('RewardStatus');
  await screen.findByText('Current status: Gold');
  expect(screen.queryByText(/status through/)).toBeNull();
});

test('a status that came as null is asked for again', async () => {
  await signInOnPhone(sandbox, 'xenia');
  // The client warns of the groups, which this answer lacks.
  const quiet = ['error', 'warn'].map((name) => jest.spyOn(console, name as 'error').mockImplementation());
  await sandbox.fault({ on: 'getRewardStatusUserChallenge', empty: true });
  await renderRoutes({ RewardStatus });
  await screen.findByText('This is taking longer than usual.');
  for (const spy of quiet) spy.mockRestore();
  standIns.set('online', false);
  await act(() => standIns.set('online', true));
  await screen.findByText('Current status: Gold');
});

test('the page counts what was bought since it was last open', async () => {
  await signInOnPhone(sandbox, 'max');
  await renderRoutes({ Home: Blank, RewardStatus });
  await open('RewardStatus');
  await screen.findByText('$0.00 spent this year');
  await goBack();
  await sandbox.buy('max@zelto.test', 'Harbor Coffee', 20.5);
  await open('RewardStatus');
  await screen.findByText('$20.50 spent this year');
});
