/*
 * Two kinds of rows for a list of friends: a member who can be followed, and a contact from the
 * phone who can be invited. Both fill the same `PersonRow` with a picture, a name, a detail and
 * one button, and leave the action to the hooks' functions. Neither keeps state, so what a button
 * says follows from the record passed in.
 */
import { StyleSheet } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { PersonRow } from '@/components/lists/PersonRow';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { inviteOrChoose } from '@/hooks/contacts/useInviteContact';
import type { DescendantUser } from '@/hooks/network/useInMyNetworkList';
import { followUser } from '@/hooks/social/useFollowUser';
import type { DeviceContact } from '@/store/records/contacts';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { joinNames } from '@/utils/names';

interface RowProps {
  /** The last one of its kind has no line below it. */
  isLast: boolean;
}

/** Somebody who is a member already. */
export function FoundMember({ member, isLast }: RowProps & { member: DescendantUser }) {
  // The account may be missing. Then the detail is undefined and the row goes without the date of
  // joining.
  const { userId, firstName, lastName, accountByOwnedAccountId: account } = member;
  const name = joinNames(firstName, lastName);
  return (
    <PersonRow
      picture={<PersonAvatar size={30} person={member} />}
      name={name}
      detail={account?.createdAt && `Joined ${formatDate(account.createdAt, 'MMM DD, YYYY')}`}
      style={[styles.row, isLast && styles.last]}
    >
      <RoundedButton
        size="button3"
        presentation="subtle"
        buttonText="Follow"
        accessibilityLabel={`Follow ${name}`}
        onPress={() => void followUser({ userId })}
      />
    </PersonRow>
  );
}

/** Somebody in the phone's address book. */
export function ContactToInvite({ contact, isLast }: RowProps & { contact: DeviceContact }) {
  const { name, contactMethods, contactInvited } = contact;
  // A contact without any methods gives undefined here and so has no detail. Otherwise the first
  // method alone is shown, its number before its e-mail address.
  const [first] = contactMethods ?? [];
  // The same text starts the accessibility label, which adds the name so that the equal buttons of
  // a list can be told apart by ear.
  const buttonText = contactInvited ? 'Remind' : 'Invite & get $5';
  // The badge shows the first character of the name. Spreading the string splits it by code
  // points, so an emoji at the start is not cut in half; an empty or missing name gives the U of
  // "User".
  return (
    <PersonRow
      {...replayPrivate}
      picture={
        <GradientBackground theme="multi2" style={styles.badge}>
          <Text aria-hidden style={typo.title5}>
            {[...(name || 'User')][0]?.toUpperCase()}
          </Text>
        </GradientBackground>
      }
      name={name}
      detail={first?.number ?? first?.email}
      style={[styles.row, isLast && styles.last]}
    >
      <RoundedButton
        theme="multi2"
        size="button3"
        presentation={contactInvited ? 'gradient-horizontal' : 'subtle'}
        buttonText={buttonText}
        accessibilityLabel={`${buttonText}, ${name}`}
        onPress={() => inviteOrChoose(contact)}
      />
    </PersonRow>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: size.fixed.regular },
  last: { borderBottomWidth: 0 },
  badge: { ...layout.center, width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
});
