/*
 * The views that stand in for the contact list while it loads, after a failure, without permission
 * or without a match. They hold no state and share one centred layout. Two of them offer a way on:
 * the failure loads the contacts anew, and the blocked permission leads to the system settings.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { Loader } from '@/components/panels/Loader';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { getContactsFromDevice } from '@/hooks/contacts/useDeviceContact';
import { system } from '@/platform/system';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Before the first contact is there. */
export const ContactsListLoader = () => (
  <View style={styles.state}>
    <Text style={typo.title4}>Queuing up your contacts…</Text>
    <Loader applyDefaultStyle={false} />
  </View>
);

/**
 * Kept in one constant because it is both announced and shown; the two must not drift apart.
 */
const FAILED =
  'It looks like we’re having trouble accessing your contacts right now. You can always try again later.';

export function ContactsFailed() {
  // The `true` asks for a fresh round, where a plain call may leave out what was loaded minutes
  // ago.
  return (
    <LiveRegion says={FAILED} role="alert" style={styles.state}>
      <Icon type="FontAwesome" name="ban" size={34} />
      <Text center style={typo.cardBody1}>
        {FAILED}
      </Text>
      <Button theme="purple" title="Try again" onPress={() => void getContactsFromDevice(true)} />
    </LiveRegion>
  );
}

/** The phone does not ask again: only its settings help. */
export const InviteContactsPermissionBlocked = () => (
  <View style={styles.state}>
    <Text center style={typo.cardBody1}>
      Make it easier to invite friends by turning on access to your contacts.
    </Text>
    <RoundedButton
      theme="multi2"
      size="button2"
      buttonText="Allow"
      onPress={() => void system.openSettings()}
    />
  </View>
);

/**
 * Also fits an address book that yields nobody, since the list shows it without regard to a query.
 */
export const NoResults = () => (
  <View style={styles.state}>
    <Icon type="Feather" name="frown" size={34} />
    <Text center style={typo.title4}>
      No results
    </Text>
  </View>
);

const styles = StyleSheet.create({
  state: { ...layout.center, gap: size.fixed.regular, padding: size.fixed.large },
});
