import { Hono } from 'hono';
import { type Call, type Env, fieldsOf, recordOf, requireApp, worldOf } from '../http/env.ts';
import { Refusal, refuse } from '../refusal.ts';
import { findReferral } from '../world/accounts.ts';
import { addMember } from '../world/joining.ts';
import { limitTries } from '../world/limits.ts';
import {
  findByEmail,
  findByPhone,
  type Member,
  normalPhone,
  requireFreeEmail,
  requireName,
  requirePassword,
} from '../world/members.ts';
import type { World } from '../world/world.ts';
import { enter } from './signIn.ts';

export function registration() {
  const routes = new Hono<Env>();

  routes.post('/user/register', async (c) => {
    requireApp(c);
    const { userDetails, referralDetails, deviceDetails } = await fieldsOf(c);
    const member = register(worldOf(c), recordOf(userDetails), recordOf(referralDetails));
    const { deviceId = '', brand = '', model = '' } = recordOf(deviceDetails);
    return c.json(await enter(worldOf(c), member, String(deviceId), `${brand} ${model}`.trim()));
  });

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

type Details = Record<string, unknown>;

const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);

export function register(world: World, details: Details, referral: Details): Member {
  const phoneNumber = normalPhone(String(details.phoneNumber), details.cca2);
  if (!phoneNumber || !world.confirmedPhones.has(phoneNumber)) throw refuse('US-0010');
  if (findByPhone(world, phoneNumber)) throw refuse('AUTH-0026');
  const emailAddress = requireFreeEmail(world, details.emailAddress);
  const firstName = requireName(details.firstName);
  const lastName = requireName(details.lastName);
  const dateOfBirth = requireAdult(details.dateOfBirth);

  const provider = {
    appleId: textOrNull(details.appleId),
    googleId: textOrNull(details.googleId),
    facebookId: textOrNull(details.facebookId),
  };
  const isSocial = details.authToken && Object.values(provider).some(Boolean);
  const password = isSocial ? null : requirePassword(details.password);

  const wantsReferral = referral.referralCode || referral.referralLinkId;
  const link = findReferral(world, { ...referral, code: referral.referralCode });
  if (wantsReferral && !link) {
    throw new Refusal(
      400,
      'This referral link has expired. Please enter your inviter’s new refer code to join.',
    );
  }

  world.confirmedPhones.delete(phoneNumber);
  return addMember(
    world,
    {
      phoneNumber,
      emailAddress,
      firstName,
      lastName,
      dateOfBirth,
      password,
      ...(isSocial ? provider : {}),
    },
    link?.seatId,
  );
}

function requireAdult(value: unknown): string {
  const born = new Date(`${value} UTC`);
  if (Number.isNaN(born.getTime())) throw refuse('ARG-0001');
  const grownUp = new Date(born);
  grownUp.setUTCFullYear(born.getUTCFullYear() + 18);
  if (grownUp.getTime() > Date.now()) throw refuse('AUTH-0022');
  return born.toISOString();
}
