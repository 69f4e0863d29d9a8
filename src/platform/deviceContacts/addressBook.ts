import type { AddressBookEntry } from './types';

const entry = (
  recordID: string,
  [givenName, familyName]: [given?: string, family?: string],
  numbers: string[] = [],
  addresses: string[] = [],
): AddressBookEntry => ({
  recordID,
  givenName,
  familyName,
  phoneNumbers: numbers.map((number, index) => ({ label: index ? 'work' : 'mobile', number })),
  emailAddresses: addresses.map((email) => ({ label: 'home', email })),
});

/** The address book that the browser pretends to have: friends who are members, friends who are not, and odd cards. */
export const addressBook: AddressBookEntry[] = [
  entry('c-ada', ['Ada', 'Moreno'], ['(213) 555-0101'], ['ada@zelto.test']),
  entry('c-ben', ['Ben', 'Okafor'], ['213-555-0102']),
  entry('c-cleo', ['Cleo', 'Marsh'], ['+1 213 555 0103'], ['cleo@zelto.test']),
  entry('c-mira', ['Mira', 'Stone'], ['(310) 555-0142']),
  entry('c-noah', ['Noah', 'Pell'], ['310.555.0143'], ['noah.pell@mail.test']),
  entry('c-odile', ['Odile'], [], ['odile@mail.test']),
  entry('c-wei', ['伟', '王'], ['+1 415 555 0198']),
  entry('c-lena', ['Lena', 'Vogt'], ['+49 30 901820']),
  entry('c-home', ['Mira', 'at home'], ['(310) 555-0142']),
  entry('c-help', ['Emergency'], ['911']),
  entry('c-shop', [], ['(213) 555-0177']),
];

/** Three thousand cards: what a phone may hold after some years. */
export const largeAddressBook = (): AddressBookEntry[] =>
  Array.from({ length: 3000 }, (_, index) =>
    entry(`l-${index}`, [`Friend ${index}`, 'Large'], [`(424) 555-${String(index).padStart(4, '0')}`]),
  );
