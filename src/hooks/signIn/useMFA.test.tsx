/*
 * Calls the functions of useMFA in turn against the sandbox and compares what each request
 * carried. The calls share the stored tokens, so their order is part of the test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { getAccessToken, saveToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { getMFAToken } from '../session/twoFactorToken';
import { useMFA } from './useMFA';

const sandbox = sandboxForApp();

test('each request carries its own authorisation and body, whatever went before it', async () => {
  NavigationService.setTopLevelNavigator({ dispatch: () => {} });
  const { result } = await renderHook(useMFA, { wrapper: NavigationContainer });
  const { confirmPhone, verifyCode, resendCode, confirmEmail, confirmNewPhone } = result.current;
  const member = await sandbox.signIn('ada@zelto.test');
  // confirmEmail takes its bearer from the stored tokens, so they must be there before it runs.
  await saveToken(member.refreshToken, member.accessToken);
  const phone = { phoneNumber: '+1-415-555-0123', cca2: 'US' };

  await act(async () => {
    await confirmPhone(phone);
    // Read straight after the first confirmPhone, because the second one further down may replace
    // it.
    const twoFactor = `Bearer ${await getMFAToken()}`;
    // A status of 400 passes through unchanged; only 401 would send the member back a screen.
    await expect(verifyCode('wrong')).rejects.toMatchObject({ status_code: 400 });
    await resendCode();
    await confirmPhone(phone);
    await confirmEmail();
    await expect(confirmNewPhone('a link')).rejects.toMatchObject({ status_code: 401 });
    await expect(confirmNewPhone()).rejects.toMatchObject({ status_code: 401 });

    const app = expect.stringMatching(/^Basic /);
    // Other traffic is left out, and the order of sending is kept.
    const sent = (await sandbox.requests()).filter(({ path }) => /confirm|two-factor/.test(path));
    const facts = sent.map(({ path, headers, body }) => [
      path.split('/').pop(),
      headers.authorization,
      body,
      headers['omit-logging'],
    ]);
    // The empty object for the e-mail is the default parameter of confirmEmail. A missing link
    // goes out as 'Bearer null', so no other token takes its place.
    expect(facts).toEqual([
      ['phone', app, phone, undefined],
      ['verify', twoFactor, { twoFactorAuthCode: 'wrong' }, 'true'],
      ['re-send', twoFactor, undefined, undefined],
      ['phone', app, phone, undefined],
      ['email', `Bearer ${getAccessToken()}`, {}, undefined],
      ['update-phone', 'Bearer a link', undefined, undefined],
      ['update-phone', 'Bearer null', undefined, undefined],
    ]);
  });
});
