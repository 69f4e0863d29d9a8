/*
 * Reads the phone's contacts through expo-contacts and turns them into the app's own address book
 * entries.
 */
import { Contact, ContactField } from 'expo-contacts';
import type { DeviceContacts } from './types';

const fields = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
  ContactField.EMAILS,
] as const;

export const deviceContacts: DeviceContacts = {
  async readAll() {
    const contacts = await Contact.getAllDetails(fields);
    // Missing names become undefined and missing lists become empty ones. A phone entry without a
    // number stays in the list with an empty text, so callers must expect one.
    return contacts.map(({ id, givenName, familyName, phones, emails }) => ({
      recordID: id,
      givenName: givenName ?? undefined,
      familyName: familyName ?? undefined,
      // An empty entry is null on Android, which the library's types leave out.
      phoneNumbers: (phones ?? []).map(({ label, number }) => ({ label, number: number ?? '' })),
      emailAddresses: (emails ?? []).map(({ label, address }) => ({ label, email: address ?? '' })),
    }));
  },
};
