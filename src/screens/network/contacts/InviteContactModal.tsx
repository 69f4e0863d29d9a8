/*
 * Offers a contact's numbers and addresses in a bottom sheet and sends the invitation by the one
 * pressed. The sheet's visibility and its contact come from useInviteSheet, so whoever opens it
 * needs no props here.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { inviteContact } from '@/hooks/contacts/useInviteContact';
import { useInviteSheet } from '@/hooks/contacts/useInviteSheet';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { raiseInitials } from '@/utils/text';

/** For a contact with several numbers or addresses: by which one to invite them. */
export function InviteContactModal() {
  // The sheet stays mounted while hidden, so inviteTarget may be missing; the title and the list
  // below both allow for that.
  const { isVisible, inviteTarget, close } = useInviteSheet();
  const title = `Invite ${inviteTarget?.name ?? ''}`;
  // The formatted value is both the row's key and what inviteContact receives, so it should differ
  // between methods. A row's text joins label and number with a colon, prefers the number to the
  // email, and drops an absent label together with its colon. The close function is handed on to
  // inviteContact, not called by the press itself. Names and numbers sit inside the replayPrivate
  // view; the Cancel button does not.
  return (
    <BottomSheet aria-label={title} isVisible={isVisible} onClose={close}>
      <View {...replayPrivate}>
        <Text center accessibilityRole="header" numberOfLines={1} style={[typo.h8, styles.title]}>
          {title}
        </Text>
        {inviteTarget?.contactMethods?.map(({ label, number, email, formatted = '' }) => (
          <Touchable
            key={formatted}
            onPress={() => void inviteContact(inviteTarget.recordID, formatted, close)}
            style={styles.row}
          >
            <Text style={typo.title4}>
              {[label && raiseInitials(label), number ?? email].filter(Boolean).join(': ')}
            </Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.cancel}>
        <RoundedButton theme="multi2" size="button1" isFullWidth buttonText="Cancel" onPress={close} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: size.fixed.extraSmall },
  row: {
    justifyContent: 'center',
    minHeight: 54,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray.regular,
  },
  cancel: { marginTop: size.fixed.regular },
});
