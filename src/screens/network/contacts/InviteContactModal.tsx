import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { useInviteContact } from '@/hooks/contacts/useInviteContact';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { raiseInitials } from '@/utils/text';

/** For a contact with several numbers or addresses: by which one to invite them. */
export function InviteContactModal() {
  const dispatch = useDispatch();
  const { shouldShowModal, inviteTarget: target } = useSelector(
    ({ contacts }: RootState) => contacts.inviteContactModal,
  );
  // The sheet keeps its content while it slides away.
  const [inviteTarget, setInviteTarget] = useState(target);
  if (target && target !== inviteTarget) setInviteTarget(target);
  const { inviteContact } = useInviteContact();
  const close = () => dispatch({ type: 'SET_INVITE_CONTACT_MODAL', shouldShowModal: false });
  // A notification can take the page away with the sheet open. The next visit starts without it.
  useEffect(() => () => void close(), []);
  const title = `Invite ${inviteTarget?.name ?? ''}`;
  return (
    <BottomSheet aria-label={title} isVisible={shouldShowModal} onClose={close}>
      <View {...replayPrivate}>
        <Text center role="heading" numberOfLines={1} style={[typo.h8, styles.title]}>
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
