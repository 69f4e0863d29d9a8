/*
 * Lists the device's contacts with a search field above them. The contacts, the query and its
 * matches live in the Redux store: a submitted search dispatches a query, and the list shows
 * either the matches or everybody. The contact permission decides whether the page loads contacts
 * by itself and what stands in for an empty list. The two modals are mounted here as well and take
 * no props from this page.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SearchInput } from '@/components/inputs/SearchInput';
import { PagedList } from '@/components/lists/PagedList';
import { PlainPage } from '@/components/page/PlainPage';
import { replayPrivate } from '@/components/replayPrivacy';
import { getContactsFromDevice } from '@/hooks/contacts/useDeviceContact';
import type { DeviceContact } from '@/store/records/contacts';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { size } from '@/theme/size';
import { lettersAndDigits } from '@/utils/text';
import {
  ContactsFailed,
  ContactsListLoader,
  InviteContactsPermissionBlocked,
  NoResults,
} from './contactStates';
import { InviteContactModal } from './InviteContactModal';
import { InviteContactsListItem } from './InviteContactsListItem';
import { InviteContactsPermissionModal } from './InviteContactsPermissionModal';

const keyOf = ({ recordID }: DeviceContact): string => recordID;
const renderRow = (contact: DeviceContact): ReactNode => <InviteContactsListItem item={contact} />;

/** Finds friends in the address book by name, number or e-mail address. */
export function InviteContactsSearchList() {
  const dispatch = useDispatch();
  const { searchQuery, searchContacts, allContacts, contactsLoading, error } = useSelector(
    ({ contacts }: RootState) => contacts,
  );
  // If `lettersAndDigits` leaves nothing of the text, the query is cleared rather than set to an
  // empty one.
  const search = (text: string) => {
    const query = lettersAndDigits(text);
    dispatch(
      query
        ? { type: 'SET_CONTACT_SEARCH_QUERY', searchQuery: query }
        : { type: 'CLEAR_CONTACT_SEARCH_QUERY' },
    );
  };
  // `load` depends on this too, so `contactsLoading` has to be true before the first fetch starts,
  // or the page would not begin one.
  const isFirstLoad = contactsLoading && allContacts.length === 0;
  const permission = useSelector(({ privacy }: RootState) => privacy.contactReadPermission);
  // As an effect event it reads the latest `isFirstLoad` without making it a dependency. The
  // effect therefore runs on mounting and when the permission changes, for instance from 'denied'
  // to 'granted', but not when loading ends.
  const load = useEffectEvent(() => {
    if (permission === 'granted' && isFirstLoad) void getContactsFromDevice();
  });
  // Whoever comes by a link has not seen the page that loads them.
  useEffect(() => load(), [permission]);

  function emptyState(): ReactNode {
    if (permission === 'blocked') return <InviteContactsPermissionBlocked />;
    // Nothing is on its way. Whoever has just refused is left alone.
    if (permission !== 'granted') return null;
    // The order matters: a missing permission outranks an old error, and an error outranks the
    // loader.
    if (error) return <ContactsFailed />;
    if (isFirstLoad) return <ContactsListLoader />;
    // More may be on their way.
    return contactsLoading ? null : <NoResults />;
  }

  // An error empties the rows even if contacts are held, so that the failure message can take
  // their place.
  return (
    <PlainPage title="Invite contacts" alignment="center">
      <View {...replayPrivate} style={styles.search}>
        <SearchInput
          placeholder="Search a name, number or email."
          keyboardType="email-address"
          onSubmit={search}
        />
      </View>
      <PagedList
        rows={error ? [] : searchQuery ? searchContacts : allContacts}
        keyOf={keyOf}
        renderRow={renderRow}
        empty={emptyState()}
      />
      <InviteContactsPermissionModal />
      <InviteContactModal />
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.extraSmall },
});
