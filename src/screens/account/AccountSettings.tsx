/*
 * Leads to the account details and the notification settings, shows a banner when push permission
 * is denied or blocked, and lets the member ask for deletion. askToDelete opens a dialog that says
 * what is lost, and its second button starts confirmedDelete. While the request runs, the page is
 * only a loader and the step back does nothing. Success leads to AccountDeletionConfirmed; a
 * failure is logged and told, and the page comes back.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useInsteadOfBack } from '@/hooks/app/useInsteadOfBack';
import { useRunning } from '@/hooks/generic/useRunning';
import { deleteAccount } from '@/hooks/members/useAccount';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { system } from '@/platform/system';
import type { User } from '@/store/records/member';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { joinNames } from '@/utils/names';
import { EnablePushNotificationsBanner } from './EnablePushNotificationsBanner';

/**
 * The const assertion keeps each routeName a literal type rather than any string, so that navigate
 * can check it.
 */
const rows = [
  { title: 'Account Info', subtitle: 'Update account info', routeName: 'AccountInfo' },
  {
    title: 'Email & Push Notifications',
    subtitle: 'Manage notification settings',
    routeName: 'NotificationSettingsStack',
  },
] as const;

const warning =
  'Once your account has been deleted, this action is not reversible. Please save a copy of your gift card IDs and withdraw all cashback before you request account deletion.';

/** Who has businesses deletes them with everything else, from whichever account they ask. */
function warningFor({ selectableAccounts, firstName, lastName }: User): string {
  const businesses = selectableAccounts?.businessAccounts ?? [];
  if (businesses.length === 0) return warning;
  // A missing name gets a general wording, so the list has one line for each account.
  const names = [
    joinNames(firstName, lastName) || 'Your personal account',
    ...businesses.map(({ business }) => business?.businessName || 'Your business'),
  ];
  // If joinNames gives nothing and the one business is called Bakery, the lines are "Your personal
  // account" and "Bakery", then a blank line and the general warning.
  return `This deletes all your accounts, with their balances and gift cards:\n${names.join('\n')}\n\n${warning}`;
}
const notDeleted = {
  level: ZeltoNotificationLevel.DANGER,
  message: 'Unable to delete your account. Please try again.',
  duration: 3000,
};

export function AccountSettings() {
  const navigation = useNavigation();
  const { RESULTS } = usePermissions();
  const pushPermission = useSelector(({ privacy }: RootState) => privacy.pushPermission);
  // isLoading follows the request given to run, and sets both the loader and the blocked step
  // back.
  const [isLoading, run] = useRunning();

  // Whoever has asked for it must learn whether it was taken.
  useInsteadOfBack(isLoading ? () => {} : undefined);

  // Failures are handled in here, because the dialog's button does not wait for the promise.
  async function confirmedDelete() {
    try {
      const answer = await run(deleteAccount);
      // A missing answer or one without success takes the same path as a failed request. Without
      // this check the next page would say that the request was received when it was not.
      if (answer?.success !== true) throw new Error('The request was not taken.');
      navigation.navigate('AccountDeletionConfirmed');
    } catch (error) {
      logError(error, { fileName: 'AccountSettings', functionName: 'confirmedDelete' });
      tellFailure(error, notDeleted);
    }
  }

  // Reads the user when the button is pressed, so the warning names the businesses stored at that
  // moment and the page need not follow the user record.
  const askToDelete = () =>
    system.dialog('Are you sure?', warningFor(store.getState().user.user), [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => void confirmedDelete() },
    ]);

  // Has to stay below the hooks, which must run in the same order at each render. It also takes
  // the delete button away, so no second request can be started from it during the first.
  if (isLoading) return <Loader />;
  return (
    <PlainPage title="Account Settings" alignment="center">
      <View style={styles.content}>
        {rows.map(({ title, subtitle, routeName }) => (
          <MenuButtonItem
            key={title}
            borderBottom
            title={title}
            subtitle={subtitle}
            onPress={() => navigation.navigate(routeName)}
          />
        ))}
        {(pushPermission === RESULTS.DENIED || pushPermission === RESULTS.BLOCKED) && (
          <EnablePushNotificationsBanner />
        )}
      </View>
      <PageFooter containerStyle={styles.footer}>
        <RoundedButton
          presentation="dynamic"
          size="button2"
          backgroundColor={colors.red_100}
          textColor={colors.white}
          buttonText="Delete account"
          onPress={askToDelete}
        />
      </PageFooter>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: size.fixed.regular },
  footer: { ...layout.center, paddingBottom: size.fixed.large },
});
