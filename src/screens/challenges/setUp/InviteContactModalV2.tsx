/*
 * Shows a sheet with one row for each way to reach the chosen contact, and sends the invitation
 * through the row that is pressed. The contact, the visibility and the closing all come from
 * useInviteSheet, so the sheet takes no props and only has to be mounted. A press hands the
 * contact's recordID and the formatted value to inviteContact.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { inviteContact } from '@/hooks/contacts/useInviteContact';
import { useInviteSheet } from '@/hooks/contacts/useInviteSheet';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { raiseInitials } from '@/utils/text';

/** By which of their numbers and addresses to invite a contact. It stays open: they may look at one of them only. */
export function InviteContactModalV2() {
  const { isVisible, inviteTarget, close } = useInviteSheet();
  // Takes the first word of the name: "Dentist Office" gives "Invite Dentist". With no contact or
  // no name only "Invite" is left. The sheet's accessibility label uses it too.
  const title = `Invite ${inviteTarget?.name?.split(' ')[0] ?? ''}`;
  // The formatted value is the row's key as well as what inviteContact receives, so it should
  // differ between a contact's rows. The name and the numbers sit inside the replayPrivate view,
  // while Cancel, which tells nothing about anybody, stays outside.
  return (
    <BottomSheet withHandle={false} aria-label={title} isVisible={isVisible} onClose={close}>
      <View {...replayPrivate}>
        <Text accessibilityRole="header" numberOfLines={1} style={[typo.h7, styles.title]}>
          {title}
        </Text>
        {inviteTarget?.contactMethods?.map(({ label, number, email, formatted = '' }) => (
          <Touchable
            key={formatted}
            onPress={() => void inviteContact(inviteTarget.recordID, formatted)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={typo.title5}>{label && raiseInitials(label)}</Text>
              <Text numberOfLines={1} textColor={colors.secondaryText} style={typo.cardBody2}>
                {number ?? email}
              </Text>
            </View>
            <Icon type="Zelto" name="ChevronRight" size={14} />
          </Touchable>
        ))}
      </View>
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="subtle"
        buttonText="Cancel"
        onPress={close}
        style={styles.cancel}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: size.fixed.extraSmall },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: colors.quarla.functional.black_500,
  },
  texts: { flex: 1 },
  cancel: { marginTop: size.fixed.regular },
});
