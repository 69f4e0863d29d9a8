/*
 * Turns a proven identity into a session. Sign-in by password and by provider both end in greet,
 * which demands a verified phone number, then a new password if one is due, then a code on an
 * unknown phone, and only after that calls enter. A member who is signed in can switch to another
 * of their accounts, which opens a further session.
 */
import { Hono } from 'hono';
import { type Call, type Env, fieldsOf, recordOf, requireApp, requireMember, worldOf } from '../http/env.ts';
import { Refusal, refuse } from '../refusal.ts';
import { type Proof, sendCode, startProof } from '../world/codes.ts';
import { type DeviceFacts, findDevice, readDevice, rememberDevice } from '../world/devices.ts';
import { forgetTries, limitTries } from '../world/limits.ts';
import { accountIdsOf, findByLogin, type Member } from '../world/members.ts';
import { openSession } from '../world/sessions.ts';
import type { World } from '../world/world.ts';

const MOST_WRONG_PASSWORDS = 10;

export function signIn() {
  const routes = new Hono<Env>();

  routes.post('/user/login/traditional', async (c) => {
    requireApp(c);
    const { credentials, deviceDetails } = await fieldsOf(c);
    // A missing password becomes an empty string, which cannot match, because checkPassword
    // refuses a member whose stored password is empty.
    const { userLogin = '', password = '' } = recordOf(credentials);
    const member = checkPassword(worldOf(c), String(userLogin), String(password));
    return c.json(await greet(worldOf(c), member, deviceDetails));
  });

  routes.post('/user/login/social-oauth', async (c) => {
    requireApp(c);
    const { credentials, deviceDetails } = await fieldsOf(c);
    const given = recordOf(credentials);
    if (!given.authToken) throw new Refusal(401, 'The provider did not confirm this account.');
    // Each id has to be present before it is compared; otherwise a member without a googleId would
    // match a request without one, undefined being equal to undefined.
    const member = [...worldOf(c).members.values()].find(
      ({ appleId, googleId, facebookId }) =>
        (appleId && appleId === given.appleId) ||
        (googleId && googleId === given.googleId) ||
        (facebookId && facebookId === given.facebookId),
    );
    return c.json(member ? await greet(worldOf(c), member, deviceDetails) : { msg: 'Register' });
  });

  routes.post('/user/change-context', changeContext);

  routes.get('/user/profile', async (c) => {
    const { member, session } = await requireMember(c);
    return c.json({
      user_profile: { session_context_id: session.accountId },
      has_account_switcher: member.businesses.length > 0,
    });
  });

  return routes;
}

/**
 * Tries are counted under the lower-case login and before the lookup, so the eleventh is refused
 * even with the right password. An unknown login gets the same refusal as a wrong password. A
 * success clears the count.
 */
export function checkPassword(world: World, userLogin: string, password: string): Member {
  const tries = `password of ${userLogin.toLowerCase()}`;
  limitTries(world, tries, MOST_WRONG_PASSWORDS, 15);
  const member = findByLogin(world, userLogin);
  if (!member?.password || member.password !== password) throw refuse('AUTH-0001');
  forgetTries(world, tries);
  return member;
}

/** Enough to know one's own address or number by: "o…@new.test", "…0102". */
export const hintAt = ({ channel, to }: Pick<Proof, 'channel' | 'to'>) =>
  channel === 'email' ? to.replace(/^(.)[^@]*/, '$1…') : `…${to.slice(-4)}`;

/** Sends a one-time code. The answer tells the app to ask for it. */
export function askForCode(world: World, details: Parameters<typeof startProof>[1]) {
  const proof = startProof(world, details);
  sendCode(world, proof);
  // The app sends this token back together with the code, which ties the code to its proof.
  return { success: true, msg: '2fa', token: proof.token, sentTo: hintAt(proof) };
}

/** What follows when it is certain who signs in: a session, or the step that has to come before it. */
export async function greet(world: World, member: Member, deviceDetails: unknown) {
  // Comes first because the proofs below may name this number as the place to reach the member.
  if (!member.phoneNumberVerified) throw refuse('AUTH-0024');
  if (member.mustChangePassword) {
    // The proof is started but sendCode is not called: the token goes straight to the app.
    const { token } = startProof(world, {
      purpose: 'new-password',
      userId: member.userId,
      channel: 'sms',
      to: member.phoneNumber,
    });
    return { msg: 'change-password', token };
  }

  const device = readDevice(deviceDetails);
  if (!member.knownEverywhere && !findDevice(world, member.userId, device.deviceId)) {
    return askForCode(world, {
      purpose: 'device',
      userId: member.userId,
      // An address that nobody has proven may be somebody else's.
      ...(member.emailAddress && member.emailAddressVerified
        ? { channel: 'email', to: member.emailAddress }
        : { channel: 'sms', to: member.phoneNumber }),
      device,
    });
  }
  return enter(world, member, device);
}

/**
 * Checks nothing about the member, so callers must have settled that before. Without a deviceId
 * the session still opens, but no phone is remembered.
 */
export async function enter(world: World, member: Member, device: DeviceFacts) {
  if (device.deviceId) rememberDevice(world, member.userId, device);
  return { success: true, ...(await openSession(world, member, device.deviceId)) };
}

async function changeContext(c: Call) {
  const { member, session } = await requireMember(c);
  const wanted = recordOf((await fieldsOf(c)).context);
  // Searching the member's own ids turns a foreign or unknown id into undefined, which is refused
  // below.
  const accountId = accountIdsOf(member).find((id) => id === wanted.sessionContextId);
  // The kind asked for has to fit the id: a business account requested as CONSUMER is refused.
  const context = accountId === member.accountId ? 'CONSUMER' : 'BUSINESS';
  if (!accountId || wanted.userId !== member.userId || wanted.sessionContext !== context) {
    return c.json({ success: false, msg: 'You cannot switch to this account.' });
  }
  // openSession is given no account, so the choice has to stand on the member before the call.
  member.actingAccountId = accountId;
  return c.json({ success: true, ...(await openSession(worldOf(c), member, session.deviceId)) });
}
