/*
 * Checks how a PIN is locked, reset and created anew, and when biometrics may replace it.
 * Everything goes through the user's HTTP addresses with the token of a signed-in member. Within
 * each test the steps build on one another, since every call changes what the next may do.
 */
import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

/**
 * Pairs the token from the answer with the last code sent to that number; a reset needs both.
 */
const sendCodeTo = async (phoneNumber: string) => {
  const { body } = await client.post('/user/confirm/phone', { phoneNumber, cca2: 'US' });
  return { mfaToken: body.token, authCode: await sandbox.lastCode(phoneNumber) };
};

test('five wrong PINs lock it, and only a code to the own number unlocks it', async () => {
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const pin = (command: string, body: unknown) => client.post(`/user/pin-code/${command}`, body, accessToken);
  // Shows that 1234 is the right PIN, so its refusal further down can only come from the lock.
  expect((await pin('check', { pin: '1234' })).body.token).toBeTruthy();

  // Four wrong attempts are merely answered with no success; the fifth, below, is the one that
  // locks.
  for (let attempt = 0; attempt < 4; attempt += 1) {
    expect((await pin('check', { pin: '0000' })).body.success).toBe(false);
  }
  const locked = { status: 400, body: { errorRecord: { name: 'PinLocked', user_friendly: true } } };
  expect(await pin('check', { pin: '0000' })).toMatchObject(locked);
  expect(await pin('check', { pin: '1234' })).toMatchObject(locked);
  expect(await pin('update', { pin: '1234', newPin: '1111' })).toMatchObject(locked);
  expect((await pin('create', { pin: '1111' })).status).toBe(400);

  // The same app asks for codes to any number: someone else's and a stranger's must not help.
  for (const number of ['+12135550102', '+14155550123']) {
    expect((await pin('reset', await sendCodeTo(number))).status).toBe(400);
  }
  const proof = await sendCodeTo('+12135550101');
  expect((await pin('reset', proof)).body.success).toBe(true);
  // The same proof does not work a second time.
  expect((await pin('reset', proof)).status).toBe(400);

  // The reset left no PIN, so one can be created, but a second creation is refused.
  expect((await pin('create', { pin: '1111' })).body.success).toBe(true);
  expect((await pin('create', { pin: '2222' })).status).toBe(400);
  expect((await pin('check', { pin: '1111' })).body.token).toBeTruthy();
});

test('biometrics stand in for the PIN only on a phone where the member switched them on', async () => {
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const check = async (deviceId: string) =>
    Boolean((await client.post('/user/pin-code/check', { deviceId }, accessToken)).body.token);
  const switchOn = async (deviceId: string) =>
    (await client.patch('/user/biometric-auth', { deviceId, isBiometricAuthEnabled: true }, accessToken)).body
      .success;

  // The phone is not known yet, so switching on fails until a login has named it. Even then a
  // check fails until the member has switched biometrics on.
  expect(await switchOn('phone-1')).toBe(false);
  await client.post('/user/login/traditional', {
    credentials: { userLogin: 'ada@zelto.test', password: 'sandbox1' },
    deviceDetails: { deviceId: 'phone-1' },
  });
  expect(await check('phone-1')).toBe(false);
  expect(await switchOn('phone-1')).toBe(true);
  expect([await check('phone-1'), await check('phone-2')]).toEqual([true, false]);
});
