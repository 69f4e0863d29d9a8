import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { Spinner } from '@/components/panels/Spinner';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useInviteContact } from '@/hooks/contacts/useInviteContact';
import type { DeviceContact } from '@/store/records/contacts';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface InviteContactsListItemProps {
  item: DeviceContact;
  /** Where friends count, they are told in place of the number. */
  isRecommended?: boolean;
}

function subtitleOf({ item, isRecommended }: InviteContactsListItemProps): string | undefined {
  const { userExists, sharedByCount, contactMethods } = item;
  if (userExists) return 'Already on Zelto';
  if (isRecommended) return `${sharedByCount === 1 ? '1 Friend' : `${sharedByCount} Friends`} on Zelto`;
  const [first] = contactMethods ?? [];
  return first?.number ?? first?.email;
}

/** Somebody in the address book, with the button that invites them. */
export function InviteContactsListItem({ item, isRecommended = false }: InviteContactsListItemProps) {
  const isAsking = useSelector(({ contacts }: RootState) => contacts.contactsQueryLoading);
  const { inviteOrChoose } = useInviteContact();
  const { name, userExists, contactInvited } = item;

  return (
    <View {...replayPrivate} style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.name}>
          <Text numberOfLines={1} style={[typo.title5, styles.shrinks]}>
            {name}
          </Text>
          {isAsking ? <Spinner size={12} type="Arc" /> : null}
        </View>
        <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody3}>
          {subtitleOf({ item, isRecommended })}
        </Text>
      </View>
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
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    minHeight: 64,
    paddingHorizontal: size.fixed.regular,
    borderBottomWidth: 1,
    borderBottomColor: colors.quarla.functional.black_500,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  shrinks: { flexShrink: 1 },
  member: {
    ...layout.center,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.quarla.functional.green,
  },
});
