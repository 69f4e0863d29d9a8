import { renderHook } from '@testing-library/react-native';
import { removeAccessToken, resetToken, saveToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { useBTClient } from './useBTClient';

const sandbox = sandboxForApp();
const resets = jest.spyOn(NavigationService, 'throttledReset').mockResolvedValue();

test('the gateway is set up for a member; a refusal ends a session but never a visit', async () => {
  const { setupBTClientToken } = (await renderHook(useBTClient)).result.current;
  await resetToken();
  removeAccessToken();
  await setupBTClientToken();
  expect(await sandbox.requests('/api/v2/gateway/braintree/getBTClientToken')).toMatchObject([
    { status: 401 },
  ]);
  expect(resets).not.toHaveBeenCalled();

  const { refreshToken, accessToken } = await sandbox.signIn('ada@zelto.test');
  await saveToken(refreshToken, accessToken);
  await setupBTClientToken();
  expect(standIns.calls('paymentGateway')).toHaveLength(1);
  expect(resets).not.toHaveBeenCalled();

  await sandbox.fault({ on: '/api/v2/gateway/braintree/getBTClientToken', status: 401 });
  await setupBTClientToken();
  expect(resets).toHaveBeenCalledWith('AuthCheck', { logout: true });
});
