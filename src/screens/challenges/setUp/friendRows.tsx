import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useInviteContact } from '@/hooks/contacts/useInviteContact';
import type { DescendantUser } from '@/hooks/network/useInMyNetworkList';
import { useFollowUser } from '@/hooks/social/useFollowUser';
import type { DeviceContact } from '@/store/records/contacts';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { joinNames } from '@/utils/names';

interface PersonProps {
  picture: ReactNode;
  name?: string;
  detail?: string | null;
  button: ReactNode;
}

const Person = ({ picture, name, detail, button }: PersonProps) => (
  <>
    {picture}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={typo.title5}>
        {name}
      </Text>
      <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody3}>
        {detail}
      </Text>
    </View>
    {button}
  </>
);

interface RowProps {
  /** The last one of its kind has no line below it. */
  isLast: boolean;
}

/** Somebody who is a member already. */
export function FoundMember({ member, isLast }: RowProps & { member: DescendantUser }) {
  const { followUser } = useFollowUser();
  const { userId, firstName, lastName, accountByOwnedAccountId: account } = member;
  const name = joinNames(firstName, lastName);
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <Person
        picture={<PersonAvatar size={30} person={member} />}
        name={name}
        detail={account?.createdAt && `Joined ${formatDate(account.createdAt, 'MMM DD, YYYY')}`}
        button={
          <RoundedButton
            size="button3"
            presentation="subtle"
            buttonText="Follow"
            accessibilityLabel={`Follow ${name}`}
            onPress={() => void followUser({ userId })}
          />
        }
      />
    </View>
  );
}

/** Somebody in the phone's address book. */
export function ContactToInvite({ contact, isLast }: RowProps & { contact: DeviceContact }) {
  const { inviteOrChoose } = useInviteContact();
  const { name, contactMethods, contactInvited } = contact;
  const [first] = contactMethods ?? [];
  const buttonText = contactInvited ? 'Remind' : 'Invite & get $5';
  return (
    <View {...replayPrivate} style={[styles.row, !isLast && styles.line]}>
      <Person
        picture={
          <GradientBackground theme="multi2" style={styles.badge}>
            <Text aria-hidden style={typo.title5}>
              {[...(name || 'User')][0]?.toUpperCase()}
            </Text>
          </GradientBackground>
        }
        name={name}
        detail={first?.number ?? first?.email}
        button={
          <RoundedButton
            theme="multi2"
            size="button3"
            presentation={contactInvited ? 'gradient-horizontal' : 'subtle'}
            buttonText={buttonText}
            accessibilityLabel={`${buttonText}, ${name}`}
            onPress={() => inviteOrChoose(contact)}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    minHeight: 64,
    marginHorizontal: size.fixed.regular,
  },
  line: { borderBottomWidth: 1, borderBottomColor: colors.quarla.functional.black_500 },
  texts: { flex: 1, gap: 2 },
  badge: { ...layout.center, width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
});
