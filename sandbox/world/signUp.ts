/*
 * Turns the fields of a sign-up form into a new member. checkSignUp tests the fields and resolves
 * the referral without changing the world; signUp runs it first, then uses up the phone's
 * confirmation, adds the member and rewards the invitation for the seats of the new account.
 * Refusals are thrown, so the first failing check decides which code the app sees.
 */
import { Refusal, refuse } from '../refusal.ts';
import { findReferral, seatsOf } from './accounts.ts';
import type { Domain } from './domain.ts';
import { rewardInvitation } from './inviteBonuses.ts';
import { addMember } from './joining.ts';
import {
  findByPhone,
  type Member,
  normalPhone,
  requireFreeEmail,
  requireName,
  requirePassword,
} from './members.ts';
import type { World } from './world.ts';

type Fields = Record<string, unknown>;

interface SignUpsState {
  /** Sign-ups in the portal that wait for their code, by its token. */
  signUps: Map<string, { details: Fields; referral: Fields; linkParams: Fields }>;
}

declare module './world.ts' {
  interface World extends SignUpsState {}
}

export const domain: Domain<SignUpsState> = {
  empty: () => ({ signUps: new Map() }),
};

const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);

/**
 * Builds the refusal without throwing it; the caller has to throw.
 */
export const invitationExpired = () =>
  new Refusal(400, 'This referral link has expired. Please enter your inviter’s new refer code to join.');

/** What a sign-up says, checked; refuses with the code that leads the app back to the step in question. */
export function checkSignUp(world: World, details: Fields, referral: Fields) {
  const phoneNumber = normalPhone(String(details.phoneNumber), details.cca2);
  if (!phoneNumber) throw refuse('US-0010');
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
  // A provider's id counts only along with an authToken. Otherwise a password is required and the
  // ids are left out of the member.
  const isSocial = Boolean(details.authToken && Object.values(provider).some(Boolean));
  const password = isSocial ? null : requirePassword(details.password);

  const link = findReferral(world, { ...referral, code: referral.referralCode });
  // No referral at all is fine and leaves referrerSeatId undefined; one that was given but leads
  // nowhere stops the sign-up.
  if ((referral.referralCode || referral.referralLinkId) && !link) throw invitationExpired();
  return {
    member: {
      phoneNumber,
      emailAddress,
      firstName,
      lastName,
      dateOfBirth,
      password,
      ...(isSocial ? provider : {}),
    },
    referrerSeatId: link?.seatId,
  };
}

/** Only for a phone number that was confirmed with a code; the confirmation counts once. */
export function signUp(world: World, details: Fields, referral: Fields): Member {
  const { member, referrerSeatId } = checkSignUp(world, details, referral);
  // `delete` tells whether the confirmation was there, so test and use are one step. It comes
  // after checkSignUp, so a refused field doesn't cost the confirmation.
  if (!world.confirmedPhones.delete(member.phoneNumber)) throw refuse('US-0010');
  const newcomer = addMember(world, member, referrerSeatId);
  for (const seat of seatsOf(world, newcomer.accountId)) rewardInvitation(world, seat);
  return newcomer;
}

function requireAdult(value: unknown): string {
  const born = new Date(`${value} UTC`);
  if (Number.isNaN(born.getTime())) throw refuse('ARG-0001');
  // Whoever turns 18 today passes. Someone born on 29 February 2000 comes of age on 1 March 2018,
  // as setUTCFullYear rolls the missing day over.
  const grownUp = new Date(born);
  grownUp.setUTCFullYear(born.getUTCFullYear() + 18);
  if (grownUp.getTime() > Date.now()) throw refuse('AUTH-0022');
  return born.toISOString();
}
