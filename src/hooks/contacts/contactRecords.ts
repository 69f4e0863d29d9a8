import isEmail from 'validator/lib/isEmail';
import type { ResultOf } from '@/api/graphql/graphql';
import type { AddressBookEntry } from '@/platform/deviceContacts/types';
import type { ContactMethod, DeviceContact } from '@/store/records/contacts';
import { normalizeUserEmail, readPhoneNumber } from '@/utils/contactDetails';
import { delay } from '@/utils/dates';
import { md5 } from '@/utils/md5';
import { formatPersonName } from '@/utils/names';
import type { GET_USER_DEVICE_CONTACTS } from './contactDocuments';

export type ContactEdge = NonNullable<
  ResultOf<typeof GET_USER_DEVICE_CONTACTS>['userContactEdgesByAuth']
>[number];

/** The member's own number and address: their own card is nobody to invite. */
export interface OwnContact {
  phoneNumber?: string | null;
  emailAddress?: string | null;
}

// Each method has both keys: one that has become an address would keep the number that it was before.
const phoneMethods = ({ phoneNumbers }: AddressBookEntry): ContactMethod[] =>
  phoneNumbers.flatMap(({ label, number }) => {
    const read = readPhoneNumber(number);
    return read ? [{ label, number: read.national, email: undefined, formatted: read.international }] : [];
  });

const emailMethods = ({ emailAddresses }: AddressBookEntry): ContactMethod[] =>
  emailAddresses.flatMap(({ label, email: address }) => {
    const email = isEmail(address) ? normalizeUserEmail(address) : undefined;
    return email ? [{ label, number: undefined, email, formatted: email }] : [];
  });

/** On Android a card joins the entries of several accounts, which often hold the same number. */
const withoutRepeats = (methods: ContactMethod[]) =>
  methods.filter(
    ({ formatted }, index) => methods.findIndex((other) => other.formatted === formatted) === index,
  );

const ownDetails = ({ phoneNumber, emailAddress }: OwnContact) =>
  new Set(
    [
      phoneNumber && readPhoneNumber(phoneNumber)?.international,
      emailAddress && normalizeUserEmail(emailAddress),
    ].filter(Boolean),
  );

/** An address book can hold thousands of cards. The app goes on between so many of them. */
const PORTION = 100;

export interface ReadContacts {
  contacts: DeviceContact[];
  /** Whose contact a hash is: the later card's, where two have the same. */
  owners: Map<string, string>;
}

/** Whoever can be invited, or is a member: a name, and a number or an address that can be reached. */
export async function readContacts(book: AddressBookEntry[], own: OwnContact): Promise<ReadContacts> {
  const mine = ownDetails(own);
  const contacts: DeviceContact[] = [];
  const owners = new Map<string, string>();
  for (const [index, entry] of book.entries()) {
    if (index > 0 && index % PORTION === 0) await delay(0);
    const name = formatPersonName(entry);
    const contactMethods = name ? withoutRepeats([...phoneMethods(entry), ...emailMethods(entry)]) : [];
    const formatted = contactMethods.map((method) => method.formatted ?? '');
    if (formatted.length === 0 || formatted.some((detail) => mine.has(detail))) continue;
    for (const detail of formatted) owners.set(md5(detail), entry.recordID);
    contacts.push({ recordID: entry.recordID, contactMethods, name });
  }
  return { contacts, owners };
}

/** What the backend knows of each contact. Of its several details the one counts that says the most. */
export function withEdges(
  { contacts, owners }: ReadContacts,
  edges: readonly ContactEdge[],
): DeviceContact[] {
  const known = new Map<string, Pick<DeviceContact, 'sharedByCount' | 'userExists' | 'contactInvited'>>();
  for (const { hash, sharedByCount, isRegisteredByUser, invitedAt } of edges) {
    const recordID = owners.get(hash);
    if (!recordID) continue;
    const held = known.get(recordID);
    known.set(recordID, {
      sharedByCount: Math.max(held?.sharedByCount ?? 1, sharedByCount || 1),
      userExists: !!held?.userExists || isRegisteredByUser,
      contactInvited: !!held?.contactInvited || !!invitedAt,
    });
  }
  const unknown = { sharedByCount: 1, userExists: false, contactInvited: false };
  return contacts.map((contact) => ({ ...contact, ...(known.get(contact.recordID) ?? unknown) }));
}
