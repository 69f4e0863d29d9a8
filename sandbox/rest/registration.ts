/*
 * Signs up new members and answers beforehand whether an email address, a phone number or a
 * referral is known. The routes call requireApp and not requireMember, since nobody is signed in
 * yet. A new member goes straight to enter, and so gets a session without the code that greet asks
 * for on an unknown phone.
 */
import { Hono } from 'hono';
import { type Call, type Env, fieldsOf, recordOf, requireApp, worldOf } from '../http/env.ts';
import { findReferral } from '../world/accounts.ts';
import { readDevice } from '../world/devices.ts';
import { limitTries } from '../world/limits.ts';
import { findByEmail, findByPhone } from '../world/members.ts';
import { signUp } from '../world/signUp.ts';
import type { World } from '../world/world.ts';
import { enter } from './signIn.ts';

export function registration() {
  const routes = new Hono<Env>();

  routes.post('/user/register', async (c) => {
    requireApp(c);
    const { userDetails, referralDetails, deviceDetails } = await fieldsOf(c);
    const member = signUp(worldOf(c), recordOf(userDetails), recordOf(referralDetails));
    return c.json(await enter(worldOf(c), member, readDevice(deviceDetails)));
  });

  // The count is kept per remote address and shared by the three routes: with a setting of 2, the
  // third question is refused whichever route it takes.
  const exists = async (c: Call, test: (world: World, fields: Record<string, unknown>) => unknown) => {
    requireApp(c);
    const world = worldOf(c);
    const sender = c.env.incoming.socket.remoteAddress;
    limitTries(world, `existence checks from ${sender}`, world.settings.existenceChecksPerMinute);
    return c.json({ exists: Boolean(test(world, await fieldsOf(c))) });
  };

  routes.post('/check-existence/email', (c) =>
    exists(c, (world, { email }) => findByEmail(world, String(email))),
  );
  routes.post('/check-existence/phone-number', (c) =>
    exists(c, (world, { phone }) => findByPhone(world, String(phone))),
  );
  routes.post('/check-existence/referral', (c) => exists(c, findReferral));

  return routes;
}
