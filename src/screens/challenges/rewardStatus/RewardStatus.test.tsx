import { screen } from '@testing-library/react-native';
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
