import { act, waitFor } from '@testing-library/react-native';
import { FetchError } from '@/errors';
import { deviceInfo } from '@/platform/deviceInfo';
import { standIns } from '@/platform/standIns';
import { setBiometryStatus } from '@/store/memberActions';
import { setPIN } from '@/store/slices/auth';
import { setBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { heldPinToken, sessionToken } from './heldToken';
import { useBioAuth } from './useBioAuth';
import { usePinAuth } from './usePinAuth';
import { useRestoredBiometrics } from './useRestoredBiometrics';

const sandbox = sandboxForApp();
const CHECK = '/api/v2/user/pin-code/check';

// Runs before the beforeEach of the nested describe, so the hooks there are rendered for a member
// who is already signed in.
beforeEach(() => signInOnPhone(sandbox, 'ada'));
// Gives back the real fetch and both clocks; a clock left shifted would change the age of tokens
// in the next test.
afterEach(() => jest.restoreAllMocks());

async function bioAuth() {
  const { result } = await renderAppHook(useBioAuth);
  // The type arrives after the first render. Reading result.current only once it is there gives
  // the tests functions from a render that knows the sensor.
  await waitFor(() => expect(result.current.biometryType).toBe('FACE_ID'));
  return result.current;
}

const alert = () => store.getState().alerts.alert;
/**
 * A negative number gives a time to come: -5 is five seconds ahead of the clock.
 */
const secondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000);

describe('a PIN command', () => {
  let pinAuth: ReturnType<typeof usePinAuth>['pinAuth'];
  beforeEach(async () => {
    ({ pinAuth } = (await renderAppHook(usePinAuth)).result.current);
  });

  test('a right PIN gives a token, and the request asks not to be logged', async () => {
    const token = await pinAuth({ pin: '1234' });
    expect(token).toBeTruthy();
    expect(store.getState().pay.pinAuthToken).toBe(token);
    const [request] = await sandbox.requests(CHECK);
    expect(request).toMatchObject({ body: { pin: '1234' }, headers: { 'omit-logging': 'true' } });
  });

  test('a wrong PIN rejects with what the server says, and so does a locked one', async () => {
    await expect(pinAuth({ pin: '0000' })).rejects.toThrow('This PIN is not right.');
    expect(alert()).toMatchObject({ level: 'danger', message: 'This PIN is not right.' });
    // With the attempt above this makes five wrong PINs, after which even the right one is
    // refused. Each call rejects, so the rejection is swallowed to let the loop go on.
    for (let attempt = 0; attempt < 4; attempt += 1) await pinAuth({ pin: '0000' }).catch(() => {});
    await expect(pinAuth({ pin: '1234' })).rejects.toThrow();
    expect(alert()?.message).not.toBe('This PIN is not right.');
    expect(store.getState().pay.pinAuthToken).toBeUndefined();
  });

  const left = 'Invalid passcode. 2 tries left.';
  // Each row holds the server's words, the record's message and what the member reads. Words from
  // the server are shown as they are; with only PIN_MISMATCH, which the record marks as not for
  // the member, a general sentence takes their place.
  test.each([
    [left, 'PIN_MISMATCH', left],
    [left, left, left],
    [undefined, 'PIN_MISMATCH', 'Sorry, we cannot verify your PIN'],
  ])(
    'a refusal with the words %p and a record "%s" that is not for the member reads "%s"',
    async (msg, message, shown) => {
      const record = { code: 'US-0001', message, user_friendly: false };
      jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new FetchError(400, msg ?? message, record, msg));
      await expect(pinAuth({ pin: '1234' })).rejects.toThrow(shown);
      expect(alert()?.message).toContain(shown);
    },
  );

  test('an answer that was cut off is not read out', async () => {
    // The response counts as a success by its status, but its JSON breaks off. The parser's own
    // complaint must not become the message.
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{"token": "cut of'));
    await expect(pinAuth({ pin: '1234' })).rejects.toThrow('Sorry, we cannot verify your PIN');
  });

  test('a changed PIN is confirmed in the member’s words', async () => {
    await pinAuth({ command: 'update', pin: '1234', newPin: '4321' });
    expect(alert()).toMatchObject({ level: 'success', message: 'Your PIN has been changed.' });
  });
});

describe('the biometric gate', () => {
  // The limit is exclusive: 299 seconds are 299,000 ms and below 300,000, while 300 seconds are
  // not. A start in the future gives a negative age, which isYoung refuses.
  test.each([
    [299, true],
    [300, false],
    [-5, false],
  ])('a session %p seconds old is used again: %p', async (age, isUsed) => {
    const { showCheckBioAuthPrompt } = await bioAuth();
    store.dispatch(setBiometrySession('earlier', secondsAgo(age)));
    // Tells the two paths apart: a session that still counts succeeds without the prompt, any
    // other runs into this cancellation.
    standIns.next('biometrics', 'cancel');
    expect(await showCheckBioAuthPrompt()).toEqual(
      isUsed ? { success: true, token: 'earlier' } : { success: false, token: null },
    );
    expect(await sandbox.requests(CHECK)).toEqual([]);
  });

  test('the phone stands in for the PIN once the server knows it', async () => {
    const { showCheckBioAuthPrompt, updateBiometricAuthStatus } = await bioAuth();
    standIns.next('biometrics', 'succeed');
    // The sensor said yes, but biometrics have not been turned on with the server yet, so there is
    // no token to hand out.
    expect(await showCheckBioAuthPrompt()).toEqual({ success: false, token: null });

    await act(async () => {
      expect(await updateBiometricAuthStatus(true)).toBe(true);
    });
    // Clears what was sent so far, so that the first request found below belongs to the next
    // prompt.
    await sandbox.forgetRequests();
    standIns.next('biometrics', 'succeed');
    const first = await showCheckBioAuthPrompt();
    expect(first).toEqual({ success: true, token: expect.any(String) });
    const [request] = await sandbox.requests(CHECK);
    expect(request?.body).toEqual({ deviceId: await deviceInfo.uniqueId() });

    standIns.next('biometrics', 'fail');
    // The prompt would fail now, so getting the same token back shows that the running session was
    // used.
    expect(await showCheckBioAuthPrompt()).toEqual(first);
  });

  test.each(['cancel', 'fail'])('after "%s" no PIN typed earlier counts any more', async (outcome) => {
    const { showCheckBioAuthPrompt } = await bioAuth();
    store.dispatch(setPIN('typed earlier'));
    expect(heldPinToken()).toBe('typed earlier');
    standIns.next('biometrics', outcome);
    // A prompt may reject instead of resolving; both count as no success here, since the test is
    // about the PIN token that has to be gone afterwards.
    const result = await showCheckBioAuthPrompt().catch(() => ({ success: false }));
    expect(result.success).toBe(false);
    expect(heldPinToken()).toBeNull();
  });

  test('a token that comes without its time counts from now', () => {
    // Dispatched by hand instead of through setPIN, to leave out the time.
    store.dispatch({ type: 'auth/SET_PIN', pin: 'typed now' });
    expect(heldPinToken()).toBe('typed now');
  });

  test('a PIN that has run out does not count again once the phone’s clock is set back', () => {
    store.dispatch(setPIN('typed once'));
    expect(heldPinToken()).toBe('typed once');
    const [time, lasting] = [Date.now(), performance.now()];
    const clock = jest.spyOn(Date, 'now').mockReturnValue(time + 360_000);
    jest.spyOn(performance, 'now').mockReturnValue(lasting + 360_000);
    expect(heldPinToken()).toBeNull();
    // By the date the PIN is now only 60 seconds old, but performance.now() still says 360.
    // isYoung takes the larger of the two, so the token stays void.
    clock.mockReturnValue(time + 60_000);
    expect(heldPinToken()).toBeNull();
  });

  test('nor does a face that nobody has been asked for since', async () => {
    const { showCheckBioAuthPrompt, updateBiometricAuthStatus } = await bioAuth();
    await act(() => updateBiometricAuthStatus(true));
    standIns.next('biometrics', 'succeed');
    expect(await showCheckBioAuthPrompt()).toMatchObject({ success: true });
    const [time, lasting] = [Date.now(), performance.now()];
    // No read happens between the prompt and this jump. Were the session first tied to
    // performance.now() at the check below, it would pass for 60 seconds old; startBiometrySession
    // avoids that by reading it as soon as it is stored.
    jest.spyOn(Date, 'now').mockReturnValue(time + 60_000);
    jest.spyOn(performance, 'now').mockReturnValue(lasting + 360_000);
    expect(sessionToken()).toBeNull();
  });

  test.each([true, false])('a start tells the server again that they are on: %s', async (isOn) => {
    const { updateBiometricAuthStatus, getBiometricAuthStatus } = await bioAuth();
    await act(() => updateBiometricAuthStatus(!isOn));
    // Comes after the server was told the opposite, so that the two disagree when
    // useRestoredBiometrics starts. The server has to end up with the store's value.
    store.dispatch(setBiometryStatus(isOn));
    await renderAppHook(useRestoredBiometrics);
    await waitFor(async () => expect(await getBiometricAuthStatus()).toBe(isOn));
  });

  test('a status that could not be read is not "off"', async () => {
    const { getBiometricAuthStatus } = await bioAuth();
    expect(await getBiometricAuthStatus()).toBe(false);
    await sandbox.fault({ on: '/api/v2/user/biometric-auth', status: 400 });
    // Callers can tell undefined, for not known, from the false that the server gave above.
    expect(await getBiometricAuthStatus()).toBeUndefined();
  });
});
