/*
 * Starts one-time codes for several purposes and carries out what a right code allows. The routes
 * that ask for a code hand a purpose, a user and a destination to askForCode, and the verify route
 * spends the proof and lets open() act on its purpose. A forgotten password takes two proofs in a
 * row: 'password' is proved by code, and open() then starts a 'new-password' proof whose token
 * changePassword demands. Proofs, members and confirmed phones live in the shared world.
 */
import { Hono } from 'hono';
import { bearerOf, type Env, fieldsOf, requireApp, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { type Proof, requireProof, sendCode, spendProof, startProof } from '../world/codes.ts';
import { findByPhone, type Member, normalPhone, requirePassword } from '../world/members.ts';
import { endAllSessions, requirePhoneChange } from '../world/sessions.ts';
import type { World } from '../world/world.ts';
import { askForCode, enter } from './signIn.ts';

/** One-time codes: what asks for one, and what a right one opens. */
export function codes() {
  const routes = new Hono<Env>();

  /** The answer is the same for a number that nobody has, so that it tells nothing about who is a member. */
  routes.post('/user/forgot-password', async (c) => {
    requireApp(c);
    const world = worldOf(c);
    const phoneNumber = String((await fieldsOf(c)).phoneNumber ?? '');
    const userId = findByPhone(world, phoneNumber)?.userId ?? null;
    // A number that cannot be normalised is used as it was typed, so that it gets an answer like
    // the others and not a refusal.
    const to = normalPhone(phoneNumber) ?? phoneNumber;
    return c.json(askForCode(world, { purpose: 'password', userId, channel: 'sms', to }));
  });

  routes.post('/user/change-password', async (c) => {
    changePassword(worldOf(c), bearerOf(c), (await fieldsOf(c)).password);
    return c.json({ success: true });
  });

  routes.post('/user/confirm/phone', async (c) => {
    requireApp(c);
    const world = worldOf(c);
    const { phoneNumber, cca2 } = await fieldsOf(c);
    const to = normalPhone(String(phoneNumber), cca2);
    if (!to) throw refuse('US-0010');
    // Who has the number decides the purpose: 'pin' if it belongs to a member, 'phone' with a null
    // userId if it is free.
    const owner = findByPhone(world, to);
    return c.json(
      askForCode(world, {
        purpose: owner ? 'pin' : 'phone',
        userId: owner?.userId ?? null,
        channel: 'sms',
        to,
      }),
    );
  });

  routes.post('/user/confirm/email', async (c) => {
    const { member } = await requireMember(c);
    if (!member.emailAddress) throw refuse('US-0005');
    return c.json(
      askForCode(worldOf(c), {
        purpose: 'email',
        userId: member.userId,
        channel: 'email',
        to: member.emailAddress,
      }),
    );
  });

  // The new number comes from the phone change behind the token, not from the fields of the
  // request.
  routes.post('/user/confirm/update-phone', async (c) => {
    const { member, phoneNumber } = await requirePhoneChange(worldOf(c), bearerOf(c));
    return c.json(
      askForCode(worldOf(c), {
        purpose: 'new-phone',
        userId: member.userId,
        channel: 'sms',
        to: phoneNumber,
      }),
    );
  });

  routes.post('/two-factor-auth/re-send', (c) => {
    sendCode(worldOf(c), requireProof(worldOf(c), bearerOf(c)));
    return c.json({});
  });

  routes.post('/two-factor-auth/verify', async (c) => {
    const world = worldOf(c);
    const proof = requireProof(world, bearerOf(c));
    // Nothing looks at a result here, so a wrong code has to stop the request by throwing. open()
    // runs only after this and still reads the proof object.
    spendProof(world, proof, (await fieldsOf(c)).twoFactorAuthCode);
    return c.json(await open(world, proof));
  });

  return routes;
}

/**
 * Sets a new password for the owner of a 'new-password' proof. The password and the member are
 * checked before the proof is deleted, so a refused password leaves the token in place for another
 * try. Sessions end last, once the new password is stored.
 */
export function changePassword(world: World, token: string | undefined, value: unknown): Member {
  const proof = requireProof(world, token, 'new-password');
  const password = requirePassword(value);
  const member = world.members.get(proof.userId ?? '');
  if (!member) throw refuse('ARG-0001');
  world.proofs.delete(proof.token);
  member.password = password;
  member.mustChangePassword = false;
  endAllSessions(member);
  return member;
}

/**
 * Does what the proof's purpose calls for. A purpose without a case of its own, such as 'pin',
 * ends in the plain success at the bottom.
 */
async function open(world: World, proof: Proof) {
  const member = world.members.get(proof.userId ?? '');
  // This must come before the check for a member, because a 'phone' proof is started with a null
  // userId and would otherwise leave without its number being confirmed.
  if (proof.purpose === 'phone') world.confirmedPhones.add(proof.to);
  if (!member) return { success: true };

  switch (proof.purpose) {
    case 'device':
      return enter(world, member, proof.device);
    case 'password': {
      // The first proof is spent by now, so a second one is started for the same user and
      // destination. Its token is what change-password asks for.
      const { userId, channel, to } = proof;
      const { token } = startProof(world, { purpose: 'new-password', userId, channel, to });
      return { success: true, msg: 'change-password', token };
    }
    case 'email':
      // The address may have changed again since the code was sent.
      if (member.emailAddress !== proof.to) throw refuse('AUTH-0031');
      member.emailAddressVerified = true;
      break;
    case 'new-phone': {
      const owner = findByPhone(world, proof.to);
      // Another member may have taken the number since the code was sent. A number that is already
      // this member's own passes.
      if (owner && owner !== member) throw refuse('AUTH-0026');
      member.phoneNumber = proof.to;
      member.phoneNumberVerified = true;
      break;
    }
  }
  return { success: true };
}
