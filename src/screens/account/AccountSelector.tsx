import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { ZeltoWebView } from '@/components/web/ZeltoWebView';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { settings } from '@/constants/settings';
import { useAuth } from '@/hooks';
import type { SelectableAccount } from '@/store/records/member';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { joinNames } from '@/utils/names';
import { AccountSelectorRow } from './AccountSelectorRow';
import { ReferralOrRatingControls } from './ReferralOrRatingControls';
import { SiteLink } from './SiteLink';
import { getChangeSessionContextActionParams } from './sessionContext';

const tellFailure = () =>
  showAlert({
    level: ZeltoNotificationLevel.DANGER,
    title: 'We couldn’t switch accounts.',
    message: 'You are still in the account you had open. Please try again.',
  });

/** The accounts that the member may act as, and the way out of the session. */
export function AccountSelector() {
  const { changeSessionContext, logoutUser } = useAuth();
  const { userId, firstName, lastName, selectableAccounts } = useSelector(({ user }: RootState) => user.user);
  const profile = useSelector(({ socialNetwork }: RootState) => socialNetwork.user);
  const selectedAccountId = useSelector(
    ({ selectedAccount }: RootState) => selectedAccount.selectedAccountId,
  );
  const [startedAccountId, setStartedAccountId] = useState('');
  const [page, setPage] = useState('');

  const [personal] = selectableAccounts?.customerAccounts ?? [];
  const businesses = selectableAccounts?.businessAccounts ?? [];

  /** One switch at a time: two would race for the tokens. */
  async function switchTo(account: SelectableAccount) {
    const { accountId } = account;
    if (accountId === selectedAccountId || startedAccountId || !userId) return;
    try {
      const change = getChangeSessionContextActionParams(account, userId);
      setStartedAccountId(change.sessionContextId);
      await changeSessionContext(change);
    } catch (error) {
      logError(error, { fileName: 'AccountSelector', functionName: 'switchTo' });
      // Whoever logged out meanwhile has no use for it.
      if (store.getState().user.user.userId === userId) tellFailure();
    }
    setStartedAccountId('');
  }

  const stateOf = (account: SelectableAccount) => ({
    // The choice shows at once, and goes back when it fails.
    isSelected: account.accountId === (startedAccountId || selectedAccountId),
    isLoading: !!startedAccountId && account.accountId === startedAccountId,
    onPress: () => void switchTo(account),
  });

  return (
    <PageSafeArea style={plainPage.page}>
      <NavBarTop title="Accounts" alignment="center" />
      <ScrollView contentContainerStyle={styles.content}>
        <View accessibilityRole="radiogroup" style={styles.rows}>
          {personal && (
            <AccountSelectorRow
              type="Personal"
              displayName={profile?.displayName ?? joinNames(firstName, lastName)}
              userId={personal.accountId}
              avatarUrl={profile?.avatarUrl}
              {...stateOf(personal)}
            />
          )}
          {businesses.map((account) => (
            <AccountSelectorRow
              key={account.accountId}
              type="Business"
              displayName={account.business?.businessName}
              userId={account.accountId}
              {...stateOf(account)}
            />
          ))}
        </View>
        <Divider reset />
        <SiteLink
          picture={require('../../../assets/images/account/business.png')}
          text="Apply for a business account"
          onPress={() => setPage('kyb-application')}
        />
        <SiteLink
          picture={require('../../../assets/images/account/company.png')}
          text="Incorporate a business"
          onPress={() => setPage('us/form-a-company')}
        />
        <Divider reset />
        <View style={layout.center}>
          <RoundedButton
            presentation="dynamic"
            theme="simple1"
            size="button3"
            backgroundColor={colors.quarla.functional.yellow}
            buttonText="Log out"
            onPress={() => void logoutUser()}
          />
        </View>
        <View style={styles.footer}>
          <ReferralOrRatingControls />
        </View>
      </ScrollView>
      <ZeltoWebView url={page && `${settings.siteHost}/${page}`} visible={!!page} close={() => setPage('')} />
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular, paddingBottom: size.fixed.large },
  rows: { gap: 12 },
  footer: { marginTop: 50 - size.fixed.regular, ...layout.center },
});
