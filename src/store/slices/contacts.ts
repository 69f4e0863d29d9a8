import { collator } from '@/utils/collator';
import { isRecord } from '@/utils/records';
import { lettersAndDigits } from '@/utils/text';
import { createReducer, replacer } from '../createReducer';
import type { DeviceContact } from '../records/contacts';

export interface ContactGroups {
  /** Shared by more than one member. */
  recommendedContacts: DeviceContact[];
  otherContacts: DeviceContact[];
  zeltoUsers: DeviceContact[];
}

export interface ContactsState {
  /** Lower-case letters and digits only. */
  searchQuery: string;
  contacts: ContactGroups;
  /** The three groups in a row. */
  allContacts: DeviceContact[];
  contactsLoading: boolean;
  /** The backend is being asked about the contacts. */
  contactsQueryLoading: boolean;
  /** Matches of `searchQuery`. All contacts match an empty one: show them only while there is a query. */
  searchContacts: DeviceContact[];
  error: string | true | null;
  inviteContactModal: { shouldShowModal: boolean; inviteTarget: DeviceContact | null };
}

const initialState = (): ContactsState => ({
  searchQuery: '',
  contacts: { recommendedContacts: [], otherContacts: [], zeltoUsers: [] },
  allContacts: [],
  contactsLoading: true,
  contactsQueryLoading: false,
  searchContacts: [],
  error: null,
  inviteContactModal: { shouldShowModal: false, inviteTarget: null },
});

export const getMatchedContacts = (contacts: DeviceContact[] | undefined, query: string): DeviceContact[] =>
  (contacts ?? []).filter(
    ({ name, contactMethods }) =>
      (name ?? '').toLowerCase().includes(query) ||
      // A query has lost its blanks.
      lettersAndDigits(name ?? '').includes(query) ||
      contactMethods?.some(({ formatted }) => lettersAndDigits(formatted ?? '').includes(query)),
  );

/** Expects the contacts sorted by name; each group keeps that order among equals. */
export function getSortedContactGroups(contacts: DeviceContact[]): ContactGroups {
  const groups: ContactGroups = { recommendedContacts: [], otherContacts: [], zeltoUsers: [] };
  for (const contact of contacts) {
    if (contact.userExists) groups.zeltoUsers.push(contact);
    else if ((contact.sharedByCount ?? 0) > 1) groups.recommendedContacts.push(contact);
    else groups.otherContacts.push(contact);
  }
  groups.recommendedContacts.sort((a, b) => (b.sharedByCount ?? 0) - (a.sharedByCount ?? 0));
  return groups;
}

/** The newer value wins; records and lists on both sides are merged piece by piece. */
function mergeDeep(held: unknown, incoming: unknown): unknown {
  if (Array.isArray(held) && Array.isArray(incoming)) {
    return [
      ...incoming.map((item, index) => (index < held.length ? mergeDeep(held[index], item) : item)),
      ...held.slice(incoming.length),
    ];
  }
  if (!isRecord(held) || !isRecord(incoming)) return incoming;
  const merged = { ...held };
  for (const [field, value] of Object.entries(incoming)) {
    merged[field] = field in held ? mergeDeep(held[field], value) : value;
  }
  return merged;
}

function mergeContacts(held: DeviceContact[], incoming: DeviceContact[]): DeviceContact[] {
  const byId = new Map(held.map((contact) => [contact.recordID, contact]));
  for (const contact of incoming) {
    const known = byId.get(contact.recordID);
    byId.set(contact.recordID, known ? (mergeDeep(known, contact) as DeviceContact) : contact);
  }
  return [...byId.values()].sort((a, b) => collator(a.name ?? '', b.name ?? ''));
}

const replace = replacer<ContactsState>();

export default createReducer(initialState, {
  SET_CONTACT_SEARCH_QUERY: (state, { searchQuery }: { searchQuery: string }) => ({
    ...state,
    searchQuery,
    searchContacts: getMatchedContacts(state.allContacts, searchQuery),
  }),
  CLEAR_CONTACT_SEARCH_QUERY: (state) => ({ ...state, searchQuery: '', searchContacts: [] }),
  SET_DEVICE_CONTACTS: (state, { contacts }: { contacts: DeviceContact[] }) => {
    const merged = mergeContacts(state.allContacts, contacts);
    const groups = getSortedContactGroups(merged);
    return {
      ...state,
      contacts: groups,
      allContacts: [...groups.recommendedContacts, ...groups.otherContacts, ...groups.zeltoUsers],
      searchContacts: getMatchedContacts(merged, state.searchQuery),
    };
  },
  SET_DEVICE_CONTACTS_LOADING: (state, { loading }: { loading: boolean }) => ({
    ...state,
    contactsLoading: loading,
    ...(loading ? { error: null } : { contactsQueryLoading: false }),
  }),
  SET_CONTACT_QUERY_LOADING: (state) => ({ ...state, contactsQueryLoading: true }),
  SET_DEVICE_CONTACTS_ERROR: replace('error'),
  SET_CONTACT_INVITED: (state, { recordId }: { recordId: string }) => {
    const invite = (contacts: DeviceContact[]) =>
      contacts.map((contact) =>
        contact.recordID === recordId ? { ...contact, contactInvited: true } : contact,
      );
    return {
      ...state,
      contacts: {
        recommendedContacts: invite(state.contacts.recommendedContacts),
        otherContacts: invite(state.contacts.otherContacts),
        zeltoUsers: invite(state.contacts.zeltoUsers),
      },
      allContacts: invite(state.allContacts),
      searchContacts: invite(state.searchContacts),
    };
  },
  SET_INVITE_CONTACT_MODAL: (
    state,
    { shouldShowModal, inviteTarget }: { shouldShowModal: boolean; inviteTarget?: DeviceContact | null },
  ) => ({
    ...state,
    inviteContactModal: { shouldShowModal, inviteTarget: (shouldShowModal && inviteTarget) || null },
  }),
});
