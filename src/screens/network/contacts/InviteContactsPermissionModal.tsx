/*
 * A bottom sheet that explains why contacts are wanted before the system's own prompt appears. The
 * permission in the Redux store decides the opening state. After that the sheet lives on its local
 * state alone: refusing closes it and leaves the page, agreeing closes it and passes on to
 * `requestContactReadPermission`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const nothing = () => {};

/** Asks for the address book before the phone does. It is decided once whether it opens: as soon as the answer is known. */
export function InviteContactsPermissionModal() {
  const navigation = useNavigation();
  const permission = useSelector(({ privacy }: RootState) => privacy.contactReadPermission);
  const { requestContactReadPermission } = usePermissions();
  const [isOpen, setIsOpen] = useState<boolean>();
  // Setting state while rendering makes React render again at once, without an effect. `undefined`
  // means undecided, so after 'denied' gives true, or 'granted' or 'blocked' gives false, the
  // condition cannot hold again. That prevents a loop, and a later 'denied' does not reopen the
  // sheet.
  if (isOpen === undefined && permission) setIsOpen(permission === 'denied');

  const dismiss = () => {
    // A close event that arrives after "Okay" finds the sheet closed and must not take the page
    // away as a refusal would.
    if (!isOpen) return;
    setIsOpen(false);
    // If another page has the focus by now, closing the sheet leaves the navigation alone.
    if (navigation.isFocused()) navigation.goBack();
  };
  const agree = () => {
    setIsOpen(false);
    // Not awaited: the outcome is left to whoever reads the permission from the store.
    void requestContactReadPermission();
  };
  return (
    <BottomSheet
      aria-label="Connect Address Book"
      isVisible={!!isOpen}
      onClose={dismiss}
      // Hiding after "Okay" is no refusal.
      onModalHide={nothing}
    >
      <View style={styles.head}>
        <Text accessibilityRole="header" style={typo.h7}>
          Connect Address Book
        </Text>
        <CircleButton size={ButtonSize.md} hasBackground accessibilityLabel="Close" onPress={dismiss} />
      </View>
      <Text textColor={colors.secondaryText} style={typo.cardBody1}>
        Share your contacts, so you can search and select who to invite. Your contact info stays private and
        encrypted.
      </Text>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <RoundedButton
            presentation="subtle"
            size="button1"
            isFullWidth
            buttonText="Not now"
            onPress={dismiss}
          />
        </View>
        <View style={styles.button}>
          <RoundedButton theme="multi2" size="button1" isFullWidth buttonText="Okay" onPress={agree} />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    marginBottom: size.fixed.small,
  },
  buttons: { ...layout.row.init, gap: size.fixed.small, marginTop: size.fixed.regular },
  button: { flex: 1 },
});
