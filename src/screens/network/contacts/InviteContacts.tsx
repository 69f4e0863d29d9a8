/*
 * Shows the phone's contacts in titled sections once reading them is permitted, and otherwise just
 * the page head, with a notice if permission is blocked. The list component is what starts the
 * reading, so no contacts are fetched from here before permission is granted. Groups from the
 * store are flattened into one array of titles and people, which a single paged list renders. The
 * permission and invite sheets are mounted beside it in either case.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PageHeader } from '@/components/headers/PageHeader';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { getContactsFromDevice } from '@/hooks/contacts/useDeviceContact';
import { getAndUpdateSeatsToRedux } from '@/hooks/session/useAccountSeats';
import type { DeviceContact } from '@/store/records/contacts';
import type { ContactGroups } from '@/store/slices/contacts';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ContactsFailed, ContactsListLoader, InviteContactsPermissionBlocked } from './contactStates';
import { InviteContactModal } from './InviteContactModal';
import { InviteContactsListItem } from './InviteContactsListItem';
import { InviteContactsPermissionModal } from './InviteContactsPermissionModal';

/** A section's title, or somebody in it. */
type Entry = string | { contact: DeviceContact; isRecommended: boolean };

/**
 * Flattens the groups in display order. Two recommended contacts, no others and one user already
 * on Zelto give five entries: a title, two people, a title, one person. The middle section is
 * called "More Contacts" when recommendations stand above it, and "Your Contacts" when they do
 * not.
 */
function sectionsOf({ recommendedContacts, otherContacts, zeltoUsers }: ContactGroups): Entry[] {
  // An empty group yields no title either, so three empty groups give an empty array and the list
  // shows its empty state.
  const section = (title: string, members: DeviceContact[], isRecommended = false): Entry[] =>
    members.length > 0 ? [title, ...members.map((contact) => ({ contact, isRecommended }))] : [];
  return [
    ...section('Recommended', recommendedContacts, true),
    ...section(`${recommendedContacts.length > 0 ? 'More' : 'Your'} Contacts`, otherContacts),
    ...section('Already On Zelto', zeltoUsers),
  ];
}

/**
 * Titles are their own keys. They share one key space with the record ids, so a contact must not
 * appear in two groups.
 */
const keyOf = (entry: Entry): string => (typeof entry === 'string' ? entry : entry.contact.recordID);

const renderRow = (entry: Entry): ReactNode =>
  typeof entry === 'string' ? (
    <Text accessibilityRole="header" style={styles.title}>
      {entry}
    </Text>
  ) : (
    <InviteContactsListItem item={entry.contact} isRecommended={entry.isRecommended} />
  );

/** Friends from the phone's address book, to be invited or reminded. */
export function InviteContacts() {
  // Each value other than "granted" keeps the list unmounted; "blocked" additionally brings up the
  // notice.
  const permission = useSelector(({ privacy }: RootState) => privacy.contactReadPermission);
  // The code may have been changed on another phone.
  useEffect(() => void getAndUpdateSeatsToRedux(), []);
  return (
    <Page>
      {permission === 'granted' ? (
        <InviteContactsList />
      ) : (
        <>
          <Head />
          <View style={styles.rest}>
            {permission === 'blocked' ? <InviteContactsPermissionBlocked /> : null}
          </View>
        </>
      )}
      <InviteContactsPermissionModal />
      <InviteContactModal />
    </Page>
  );
}

function InviteContactsList() {
  // Nothing else of the slice: a search in thousands of contacts would make this list anew behind its page.
  const groups = useSelector(({ contacts }: RootState) => contacts.contacts);
  // An error hides contacts that were loaded earlier: the rows become empty, and so the failure
  // message can take their place.
  const error = useSelector(({ contacts }: RootState) => contacts.error);
  // Reads the address book on mount, which also happens when permission is granted while this page
  // is open.
  useEffect(() => void getContactsFromDevice(), []);
  useKeepFresh(getContactsFromDevice);
  // Pulling to refresh passes true to getContactsFromDevice, unlike the read on mount. With no
  // error, empty rows show the loader. Titles and contacts are declared as different item types
  // because their layouts have nothing in common.
  return (
    <PagedList
      rows={error ? [] : sectionsOf(groups)}
      keyOf={keyOf}
      renderRow={renderRow}
      getItemType={(entry) => (typeof entry === 'string' ? 'title' : 'contact')}
      onRefresh={() => void getContactsFromDevice(true)}
      top={<Head />}
      header={<InviteContactsStickyHeader />}
      showHeaderAfter={140}
      empty={error ? <ContactsFailed /> : <ContactsListLoader />}
    />
  );
}

/**
 * Scrolls away as the top of the list, and also stands alone when there is no permission. The
 * empty view fills the header's right side.
 */
const Head = () => (
  <View>
    <PageHeader isGoBack rightElement={<View />} title="Invite contacts" />
    <InviteContactsSearchButton />
  </View>
);

/**
 * Takes over from Head after 140 of scrolling. It uses the navigation title instead of the page
 * title, and a white ground so that rows passing beneath do not show through.
 */
const InviteContactsStickyHeader = () => (
  <View style={styles.sticky}>
    <PageHeader isGoBack rightElement={<View />} navigationTitle="Invite contacts" />
    <InviteContactsSearchButton />
  </View>
);

/**
 * Looks like a search field but is a button: typing happens on the page it opens.
 */
function InviteContactsSearchButton() {
  const { navigate } = useNavigation();
  return (
    <Touchable onPress={() => navigate('InviteContactsSearchList')} style={styles.search}>
      <Text textColor={colors.secondaryText} style={typo.p3}>
        Search a name, number or email.
      </Text>
      <Icon type="Feather" name="search" size={20} />
    </Touchable>
  );
}

/**
 * The search button's radius is half its height of 48, which gives it fully round ends.
 */
const styles = StyleSheet.create({
  rest: { flex: 1, justifyContent: 'flex-end' },
  title: {
    ...typo.h8,
    paddingHorizontal: size.fixed.regular,
    paddingTop: size.fixed.regular,
    paddingBottom: size.fixed.extraSmall,
  },
  sticky: { backgroundColor: colors.white },
  search: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    height: 48,
    marginHorizontal: size.fixed.small,
    marginBottom: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    borderRadius: 24,
    backgroundColor: colors.quarla.functional.black_500,
  },
});
