import { after, type Case, check } from './after.testing';

const phone = (formatted: string) => [{ number: formatted, formatted }];
const load = (...contacts: { recordID: string }[]) => ({ type: 'SET_DEVICE_CONTACTS', contacts }) as const;
const search = (searchQuery: string) => ({ type: 'SET_CONTACT_SEARCH_QUERY', searchQuery }) as const;

const ada = { recordID: 'ada', name: 'Ada Lovelace', contactMethods: phone('+1-(212) 555-0100') };
const bob = { recordID: 'bob', name: 'Bob', sharedByCount: 2 };
const cy = { recordID: 'cy', name: 'Cy', sharedByCount: 7 };
const dan = { recordID: 'dan', name: 'Dan', sharedByCount: 2 };
const eve = { recordID: 'eve', name: 'Eve', sharedByCount: 5, userExists: true };

const ids = (contacts: { recordID: string }[]) => contacts.map(({ recordID }) => recordID);

test('contacts fall into groups, the best known first, and all of them follow in that order', () => {
  const { contacts } = after(load(eve, dan, cy, bob, ada)).contacts;
  expect(ids(contacts.recommendedContacts)).toEqual(['cy', 'bob', 'dan']);
  expect(ids(contacts.otherContacts)).toEqual(['ada']);
  expect(ids(contacts.zeltoUsers)).toEqual(['eve']);
  expect(ids(after(load(eve, dan, cy, bob, ada)).contacts.allContacts)).toEqual([
    'cy',
    'bob',
    'dan',
    'ada',
    'eve',
  ]);
});

test.each<Case>([
  [
    "the backend's answer adds to what the phone knows",
    [
      load(ada, bob),
      load({ recordID: 'ada', contactMethods: [{ label: 'home' }], userExists: true } as never),
    ],
    (s) => s.contacts.contacts.zeltoUsers,
    [{ ...ada, userExists: true, contactMethods: [{ ...ada.contactMethods[0], label: 'home' }] }],
  ],
  [
    'by digits inside a number',
    [load(ada, bob), search('125550')],
    (s) => ids(s.contacts.searchContacts),
    ['ada'],
  ],
  ['by name', [load(ada, bob), search('love')], (s) => ids(s.contacts.searchContacts), ['ada']],
  [
    'new contacts join a running search',
    [search('b'), load(bob, cy)],
    (s) => ids(s.contacts.searchContacts),
    ['bob'],
  ],
  [
    'an invited contact is marked wherever it shows',
    [load(ada, bob), search('bob'), { type: 'SET_CONTACT_INVITED', recordId: 'bob' }],
    ({ contacts }) =>
      [contacts.searchContacts, contacts.contacts.recommendedContacts, contacts.allContacts].map(
        (list) => list[0]?.contactInvited,
      ),
    [true, true, true],
  ],
  [
    'a new read clears the last error, its end also ends the query',
    [
      { type: 'SET_DEVICE_CONTACTS_ERROR', error: 'No' },
      { type: 'SET_CONTACT_QUERY_LOADING' },
      { type: 'SET_DEVICE_CONTACTS_LOADING', loading: true },
      { type: 'SET_DEVICE_CONTACTS_LOADING', loading: false },
    ],
    ({ contacts }) => [contacts.error, contacts.contactsQueryLoading, contacts.contactsLoading],
    [null, false, false],
  ],
  [
    'closing the invite dialog forgets whom it was for',
    [
      { type: 'SET_INVITE_CONTACT_MODAL', shouldShowModal: true, inviteTarget: ada },
      { type: 'SET_INVITE_CONTACT_MODAL', shouldShowModal: false, inviteTarget: ada },
    ],
    (s) => s.contacts.inviteContactModal,
    { shouldShowModal: false, inviteTarget: null },
  ],
])('contacts: %s', check);
