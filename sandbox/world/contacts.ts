/*
 * Matches members' address books by MD5 hash, without ever seeing the contacts behind an upload.
 * An upload replaces the member's whole book; contactEdges later joins that book with the member's
 * invites, with the other books and with hashes computed afresh from the current members. A match
 * needs both sides to hash exactly the same text.
 */
import { createHash } from 'node:crypto';
import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { refuse } from '../refusal.ts';
import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
import type { Member } from './members.ts';
import type { World } from './world.ts';

export interface ContactsState {
  /** The hashes of each member's address book. */
  addressBooks: Map<string, Set<string>>;
  /** When a member invited somebody, by member and hash. */
  contactInvites: Map<string, string>;
  /** Uploads of a day, by member: whoever tries out numbers would learn which belong to members. */
  contactUploads: Map<string, number>;
}

declare module './world.ts' {
  interface World extends ContactsState {}
}

const UPLOADS_A_DAY = 50;

export const domain: Domain<ContactsState> = {
  empty: () => ({ addressBooks: new Map(), contactInvites: new Map(), contactUploads: new Map() }),
  seed(world) {
    const friends = ['+1-310-555-0142', '+1-310-555-0143', '+1-213-555-0103'].map(contactHash);
    world.addressBooks.set(seedId('Ben'), new Set(friends));
    world.addressBooks.set(seedId('Cleo'), new Set(friends.slice(0, 1)));
  },
};

/** As phones write a contact before they hash it: "+1-213-555-0102". */
export const contactHash = (contact: string): string => createHash('md5').update(contact).digest('hex');

function hashesOf({ phoneNumber, emailAddress }: Member): string[] {
  // "+12135550102" becomes "+1 213 555 0102" and then "+1-213-555-0102", the form that gets
  // hashed. A missing or unparsable number adds no hash.
  const number = phoneNumber && parsePhoneNumberFromString(phoneNumber)?.formatInternational();
  return [number?.replaceAll(' ', '-'), emailAddress?.toLowerCase()].flatMap((contact) =>
    contact ? [contactHash(contact)] : [],
  );
}

export function uploadContacts(world: World, { userId }: Member, hashes: string[]): void {
  // The date is in UTC, so a new key, and with it a count from zero, begins at midnight UTC.
  const day = `${userId} ${new Date().toISOString().slice(0, 10)}`;
  const uploads = (world.contactUploads.get(day) ?? 0) + 1;
  // The 50th upload of a day passes. The 51st throws before anything is written, so the earlier
  // book stays.
  if (uploads > UPLOADS_A_DAY) throw refuse('ARG-0001');
  world.contactUploads.set(day, uploads);
  world.addressBooks.set(userId, new Set(hashes));
}

const inviteKey = ({ userId }: Member, hash: string) => `${userId} ${hash}`;

/**
 * Inviting the same hash again overwrites the earlier time.
 */
export const inviteContact = (world: World, member: Member, hash: string) =>
  world.contactInvites.set(inviteKey(member, hash), new Date().toISOString());

export function contactEdges(world: World, member: Member) {
  // The member's own book is among these, so sharedByCount is at least 1; a hash that one other
  // member also holds gives 2.
  const books = [...world.addressBooks.values()];
  const members = new Set([...world.members.values()].flatMap(hashesOf));
  return [...(world.addressBooks.get(member.userId) ?? [])].map((hash) => ({
    hash,
    invitedAt: world.contactInvites.get(inviteKey(member, hash)) ?? null,
    sharedByCount: books.filter((book) => book.has(hash)).length,
    isRegisteredByUser: members.has(hash),
  }));
}
