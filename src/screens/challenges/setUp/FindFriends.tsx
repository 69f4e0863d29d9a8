/*
 * Lists the members found in the network and, below a heading, the phone's contacts to invite.
 * useMayReadContacts decides whether contacts belong on the page and starts reading them, while
 * the rows themselves come from the store. Members, heading and contacts are joined into one array
 * of entries, so a single list scrolls them all. Without permission ContactsOff appears at the top
 * and the contacts and the closing button are left out. The invite sheet is mounted beside the
 * list and gets no props from here.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { SetUpStepLabel } from '@/components/challenges/SetUpStepLabel';
import { Icon } from '@/components/icons/Icon';
import { challengeImages } from '@/components/images/challenges';
import { PagedList } from '@/components/lists/PagedList';
import { useInsets } from '@/components/modals/insets';
import { NobodyYet } from '@/components/network/NobodyYet';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { closePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { getContactsFromDevice } from '@/hooks/contacts/useDeviceContact';
import { type DescendantUser, useInMyNetworkList } from '@/hooks/network/useInMyNetworkList';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import type { DeviceContact } from '@/store/records/contacts';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { pluralize } from '@/utils/text';
import { ContactToInvite, FoundMember } from './friendRows';
import { InviteContactModalV2 } from './InviteContactModalV2';
import { useNextPageOnArrival } from './useNextPageOnArrival';

export interface FindFriendsParams {
  /**
   * Left out, it counts as false, and the permission in the store decides alone.
   */
  areContactsEnabled?: boolean;
}

/**
 * The property's name tells the kinds apart. The list's item type is the entry's first key, so
 * member, contact or title has to stay in front of isLast wherever an entry is built.
 */
type Entry =
  | { member: DescendantUser; isLast: boolean }
  | { contact: DeviceContact; isLast: boolean }
  | { title: string };

/**
 * The prefixes keep a member and a contact with the same id apart: 12 gives "member 12" and
 * "contact 12". A heading is its own key, so two headings need different texts.
 */
function keyOf(entry: Entry): string {
  if ('title' in entry) return entry.title;
  return 'member' in entry ? `member ${entry.member.userId}` : `contact ${entry.contact.recordID}`;
}

/**
 * Member and contact entries are spread into their row, so their property names are also that
 * component's props. Renaming one here means renaming it there.
 */
function renderRow(entry: Entry): ReactNode {
  if ('member' in entry) return <FoundMember {...entry} />;
  if ('contact' in entry) return <ContactToInvite {...entry} />;
  return (
    <Text accessibilityRole="header" style={[typo.h7, styles.heading]}>
      {entry.title}
    </Text>
  );
}

/** Who of the member's friends is here already, and whom they can still invite. */
export function FindFriends() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const areContactsEnabled = useMayReadContacts();
  const { total, list, isBeingMade } = useInMyNetworkList(false, 'LIFETIME_SPENT_DESC');
  const ownId = useSelector(({ user }: RootState) => user.user.userId);
  const { recommendedContacts, otherContacts } = useSelector(({ contacts }: RootState) => contacts.contacts);

  // Takes the member's own row out. It stays undefined until there are rows, which isLoading needs
  // to tell from an empty list.
  const members = list.rows?.filter(({ userId }) => userId !== ownId);
  // Recommended contacts come first. Without permission, contacts that the store may still hold
  // are not shown.
  const contacts = areContactsEnabled ? [...recommendedContacts, ...otherContacts] : [];
  // A failed list, or one that is still being made, does not count as loading. The page then goes
  // on without members, and the contacts can still be invited instead of waiting behind the
  // loader.
  const isLoading = !members && !list.failed && !isBeingMade;
  // isLast is counted for each group by itself. Two members and three contacts give six rows with
  // the heading between them, and isLast is true at index 1 and index 5. With no contacts the
  // heading goes too.
  const rows: Entry[] = [
    ...(members ?? []).map((member, index) => ({ member, isLast: index + 1 === members?.length })),
    ...(contacts.length > 0 ? [{ title: 'Friends to invite' }] : []),
    ...contacts.map((contact, index) => ({ contact, isLast: index + 1 === contacts.length })),
  ];
  // With contacts underneath, the end of the list is no longer the end of the members. These props
  // therefore replace the list's own paging while contacts are shown, which works only because
  // they are spread after it. The hook itself runs on every render, as hooks must.
  const paging = useNextPageOnArrival(list.onNextPage);

  return (
    <PlainPage accessoryRight={<SetUpStepLabel step={3} />}>
      <PagedList
        {...list}
        {...(areContactsEnabled && { ...paging, isLoadingMore: false })}
        rows={isLoading ? undefined : rows}
        keyOf={keyOf}
        renderRow={renderRow}
        getItemType={(entry) => Object.keys(entry)[0]}
        contentContainerStyle={{ paddingBottom: bottom }}
        top={
          <View style={styles.top}>
            <Text accessibilityRole="header" style={typo.h5}>
              Find friends on Zelto
            </Text>
            {!isLoading && !areContactsEnabled && <ContactsOff />}
            {!!members && !list.failed && !!total && (
              <Text style={typo.title4}>{`${total} ${pluralize('friend', total)} found so far`}</Text>
            )}
            {!isLoading && total === 0 && <NobodyYet />}
          </View>
        }
        placeholder={<Loader size={40} type="ArcAlt" applyDefaultStyle={false} style={styles.loader} />}
        empty={null}
        bottom={
          areContactsEnabled &&
          !isLoading && (
            <View style={styles.bottom}>
              <RoundedButton
                size="button2"
                presentation="heavy"
                buttonText="Back to challenge"
                onPress={() => closePages(navigation, ['FindFriends', 'ContactAccountSetup'])}
              />
            </View>
          )
        }
      />
      <InviteContactModalV2 />
    </PlainPage>
  );
}

/** The member may allow it later, in the phone's settings. The address book is read each time it can be. */
function useMayReadContacts(): boolean {
  const { areContactsEnabled = false } = useRoute<'FindFriends'>().params ?? {};
  const isAllowedNow = useSelector(({ privacy }: RootState) => privacy.contactReadPermission === 'granted');
  // Either one is enough. The parameter keeps the answer given before the page opened, while the
  // store's value can change as long as the page stays open.
  const mayRead = areContactsEnabled || isAllowedNow;
  const read = useEffectEvent(() => void getContactsFromDevice());
  // Runs when the page opens and again when mayRead changes, so a permission that reaches the
  // store later brings the contacts in without reopening the page.
  useEffect(() => read(), [mayRead]);
  return mayRead;
}

/**
 * Leads to the phone's settings rather than asking again, since a phone may stop showing its own
 * prompt after a refusal. Nothing here waits for the outcome: a change arrives through the store,
 * and useMayReadContacts then takes this box away.
 */
function ContactsOff() {
  const { openSettings } = usePermissions();
  return (
    <Touchable accessibilityLabel="Sync your contacts" onPress={() => void openSettings()} style={styles.box}>
      <Image aria-hidden source={challengeImages.Coins} resizeMode="contain" style={styles.coins} />
      <View style={styles.words}>
        <Text style={typo.title4}>Sync your contacts</Text>
        <Text textColor={colors.secondaryText} style={typo.cardBody2}>
          Sync contacts to complete this step, securely pay friends, and get a tailored experience.
        </Text>
      </View>
      <View style={styles.chevron}>
        <Icon type="Zelto" name="ChevronRight" size={12} />
      </View>
    </Touchable>
  );
}

const { black_400, black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({
  top: { gap: size.fixed.regular, paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.small },
  loader: { ...layout.center, padding: size.fixed.large },
  heading: {
    paddingHorizontal: size.fixed.regular,
    paddingTop: size.fixed.large,
    paddingBottom: size.fixed.extraSmall,
  },
  bottom: { ...layout.center, padding: size.fixed.large },
  box: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  coins: { width: 60, height: 60 },
  words: { flex: 1, gap: 4 },
  chevron: { ...layout.center, width: 30, height: 30, borderRadius: 15, backgroundColor: black_400 },
});
