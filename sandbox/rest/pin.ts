/*
 * Checks, creates, changes and resets a member's PIN, and switches biometrics on or off for each
 * phone. A successful check yields a token, which a transfer demands before money moves. A reset
 * takes two calls: the first proves who asks, by password or by code, and the second brings the
 * new PIN.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { Refusal, refuse } from '../refusal.ts';
import { findDevice } from '../world/devices.ts';
import { limitTries } from '../world/limits.ts';
import {
  acceptProof,
  checkBiometrics,
  checkPin,
  checkResetCode,
  createPin,
  issuePinToken,
  setPin,
} from '../world/pins.ts';

/**
 * Goes out with status 200, so the app has to look at success and not at the status.
 */
const wrong = (msg: string) => ({ success: false, msg });

export function pin() {
  const routes = new Hono<Env>();

  routes.post('/user/pin-code/check', async (c) => {
    const { member } = await requireMember(c);
    const { pin: digits, deviceId } = await fieldsOf(c);
    // Without a pin in the body the phone's biometrics are tried. A pin that is sent, even an
    // empty one, is checked as a PIN.
    const right =
      digits === undefined ? checkBiometrics(worldOf(c), member, deviceId) : checkPin(member, digits);
    if (right) return c.json({ token: issuePinToken(worldOf(c), member) });
    return c.json(
      wrong(
        digits === undefined ? 'Biometrics are not switched on for this phone.' : 'This PIN is not right.',
      ),
    );
  });

  routes.post('/user/pin-code/create', async (c) => {
    const { member } = await requireMember(c);
    createPin(member, (await fieldsOf(c)).pin);
    return c.json({ success: true, msg: 'Your passcode has been created.' });
  });

  routes.post('/user/pin-code/update', async (c) => {
    const { member } = await requireMember(c);
    const { pin: digits, newPin } = await fieldsOf(c);
    // The old PIN has to match before setPin runs.
    if (!checkPin(member, digits)) return c.json(wrong('This PIN is not right.'));
    setPin(member, newPin);
    return c.json({ success: true, msg: 'Your passcode has been changed.' });
  });

  routes.post('/user/pin-code/reset', async (c) => {
    const { member } = await requireMember(c);
    const { pin: digits, password, authCode, mfaToken } = await fieldsOf(c);
    // A body with a pin is the second call and wins over a password sent along with it. The first
    // call brings a password or, failing that, a code with its mfaToken.
    if (digits !== undefined) {
      createPin(member, digits);
      return c.json({ success: true, msg: 'Your passcode has been created.' });
    }
    if (password !== undefined) {
      // Counted before the password is compared, so right and wrong tries alike use up the ten.
      limitTries(worldOf(c), `PIN reset of ${member.userId}`, 10, 15);
      if (!member.password || password !== member.password)
        return c.json(wrong('This password is not right.'));
    } else {
      try {
        checkResetCode(worldOf(c), member, mfaToken, authCode);
      } catch (error) {
        // The member is signed in; only the proof is no good.
        if (error instanceof Refusal && error.status === 401) throw refuse('AUTH-0034');
        // Refusals with another status and unexpected errors pass through unchanged.
        throw error;
      }
    }
    // Reached only when the password or the code has held. No PIN is set in this call.
    acceptProof(member);
    return c.json({ success: true, msg: 'Please choose a new passcode.' });
  });

  routes.get('/user/biometric-auth', async (c) => {
    const { member } = await requireMember(c);
    const device = findDevice(worldOf(c), member.userId, c.req.query('deviceId'));
    // A phone that is not found reads as switched off.
    return c.json({ status: device?.biometrics ?? false });
  });

  routes.patch('/user/biometric-auth', async (c) => {
    const { member } = await requireMember(c);
    const { deviceId, isBiometricAuthEnabled } = await fieldsOf(c);
    const device = findDevice(worldOf(c), member.userId, deviceId);
    if (!device?.active) return c.json(wrong('Please sign in on this phone first.'));
    // Only a literal true switches it on; the text "true" or a missing field switches it off.
    device.biometrics = isBiometricAuthEnabled === true;
    return c.json({ success: true });
  });

  return routes;
}
