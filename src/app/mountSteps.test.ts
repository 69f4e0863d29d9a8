import { deviceInfo } from '@/platform/deviceInfo';
import { screen } from '@/platform/screen';
import { standIns } from '@/platform/standIns';
import { runMountSteps } from './mountSteps';

const told = () => standIns.calls('appAnalytics').map(({ call, args }) => [call, ...args]);

afterEach(() => jest.restoreAllMocks());

test('the app starts also on a phone that does not tell its id and cannot be held upright', async () => {
  standIns.reset();
  await runMountSteps();
  const id = await deviceInfo.uniqueId();
  expect(told()).toEqual([
    ['setUserProperty', 'device_id', id],
    ['logEvent', 'app_open'],
  ]);

  standIns.reset();
  jest.spyOn(deviceInfo, 'uniqueId').mockRejectedValue(new Error('locked'));
  jest.spyOn(screen, 'lockPortrait').mockRejectedValue(new Error('no sensor'));
  await runMountSteps();
  expect(told()).toEqual([['logEvent', 'app_open']]);
});
