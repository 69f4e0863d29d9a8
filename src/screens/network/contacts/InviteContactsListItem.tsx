/*
 * Renders one contact as a row with a line of detail and, at the end, either a check mark for
 * somebody already on Zelto or a button to invite or remind them. The press is passed to
 * inviteOrChoose with the whole contact.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { PersonRow } from '@/components/lists/PersonRow';
import { Spinner } from '@/components/panels/Spinner';
import { replayPrivate } from '@/components/replayPrivacy';
import { inviteOrChoose } from '@/hooks/contacts/useInviteContact';
import type { DeviceContact } from '@/store/records/contacts';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

interface InviteContactsListItemProps {
  item: DeviceContact;
  /** Where friends count, they are told in place of the number. */
  isRecommended?: boolean;
}

/**
 * The first match wins: membership, then friends, then contact details. A recommended contact with
 * a sharedByCount of 1 reads "1 Friend on Zelto", and with 3 "3 Friends on Zelto". A count of 0 or
 * none falls through to the first contact method, its number before its email. Without any method
 * the result is undefined.
 */
function subtitleOf({ item, isRecommended }: InviteContactsListItemProps): string | undefined {
  const { userExists, sharedByCount, contactMethods } = item;
  if (userExists) return 'Already on Zelto';
  if (isRecommended && sharedByCount)
    return `${sharedByCount === 1 ? '1 Friend' : `${sharedByCount} Friends`} on Zelto`;
  const [first] = contactMethods ?? [];
  return first?.number ?? first?.email;
}

/** Somebody in the address book, with the button that invites them. */
export function InviteContactsListItem({ item, isRecommended = false }: InviteContactsListItemProps) {
  // One flag for the whole slice, not for this contact, so all visible rows show their spinner
  // together.
  const isAsking = useSelector(({ contacts }: RootState) => contacts.contactsQueryLoading);
  const { name, userExists, contactInvited } = item;

  // The row is spread with replayPrivate because it shows a name and number. The button's
  // accessibility label includes the name, since a list full of plain "Invite" buttons could not
  // be told apart by ear.
  return (
    <PersonRow
      {...replayPrivate}
      name={name}
      mark={isAsking ? <Spinner size={12} type="Arc" /> : null}
      detail={subtitleOf({ item, isRecommended })}
      style={styles.row}
    >
      {userExists ? (
        <View style={styles.member}>
          <Icon type="Feather" name="check" size={14} color={colors.white} />
        </View>
      ) : (
        <RoundedButton
          theme="multi2"
          size="button3"
          buttonText={contactInvited ? 'Remind' : 'Invite'}
          accessibilityLabel={`${contactInvited ? 'Remind' : 'Invite'} ${name}`}
          onPress={() => inviteOrChoose(item)}
        />
      )}
    </PersonRow>
  );
}

/**
 * Half of 24 as the radius makes the member's mark a circle.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: size.fixed.regular },
  member: {
    ...layout.center,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.quarla.functional.green,
  },
});
