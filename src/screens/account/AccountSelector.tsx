/*
 * Lists the personal account and then the businesses as one radio group, and offers web pages for
 * business applications and a button to log out. The store supplies the accounts and the selected
 * one; useAccountChange carries out a choice and tells which account it is for. stateOf joins the
 * two into the marks of each row. A return to the page loads the member again, so the list may
 * change while it is shown.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { hideAlert } from '@/api/alerts';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { PlainPage } from '@/components/page/PlainPage';
import { ZeltoWebView } from '@/components/web/ZeltoWebView';
import { settings } from '@/constants/settings';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { logoutUser } from '@/hooks/session/logout';
import { useAccountChange } from '@/hooks/session/useAccountChange';
import type { SelectableAccount } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { joinNames } from '@/utils/names';
import { AccountSelectorRow } from './AccountSelectorRow';
import { ReferralOrRatingControls } from './ReferralOrRatingControls';
import { SiteLink } from './SiteLink';

/** The accounts that the member may act as, and the way out of the session. */
export function AccountSelector() {
  const { userId, firstName, lastName, selectableAccounts } = useSelector(({ user }: RootState) => user.user);
  // Its display name goes before the legal name in the personal row. Only null or undefined falls
  // back to the joined first and last name.
  const profile = useSelector(({ socialNetwork }: RootState) => socialNetwork.user);
  const selectedAccountId = useSelector(
    ({ selectedAccount }: RootState) => selectedAccount.selectedAccountId,
  );
  // startedAccountId names the account of a change under way and is empty otherwise.
  const { startedAccountId, changeTo } = useAccountChange();
  // The path of the open web page below the site's host. Empty means closed, so this one state
  // both picks the page and shows it.
  const [page, setPage] = useState('');

  // Only the first customer account gets a row. Without one, personal is undefined and the row is
  // left out.
  const [personal] = selectableAccounts?.customerAccounts ?? [];
  const businesses = selectableAccounts?.businessAccounts ?? [];

  // What the member may act as can have changed since the last look, as when a business has been approved.
  useOnReturn(getAndUpdateUserToRedux);

  // With the personal account selected and a change to a business started, the business is marked
  // and loading while the personal row loses its mark. If the change fails, startedAccountId is
  // empty again and the mark returns to the personal row.
  const stateOf = (account: SelectableAccount) => ({
    // The choice shows at once, and goes back when it fails.
    isSelected: account.accountId === (startedAccountId || selectedAccountId),
    isLoading: !!startedAccountId && account.accountId === startedAccountId,
    // The selected row can be pressed too; what comes of that is left to changeTo.
    onPress: () => void changeTo(account),
  });

  return (
    <PlainPage title="Accounts" alignment="center">
      <ScrollView contentContainerStyle={styles.content}>
        <View accessibilityRole="radiogroup" style={styles.rows}>
          {personal && (
            <AccountSelectorRow
              type="Personal"
              displayName={profile?.displayName ?? joinNames(firstName, lastName)}
              userId={userId}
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
            onPress={() => {
              // What it says is the member's, and not for whoever comes next.
              hideAlert();
              void logoutUser();
            }}
          />
        </View>
        <View style={styles.footer}>
          <ReferralOrRatingControls />
        </View>
      </ScrollView>
      <ZeltoWebView url={page && `${settings.siteHost}/${page}`} visible={!!page} close={() => setPage('')} />
    </PlainPage>
  );
}

/**
 * The gap of the content already stands above the footer. Its margin is therefore 50 less that
 * gap, which makes the whole distance 50.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular, paddingBottom: size.fixed.large },
  rows: { gap: 12 },
  footer: { marginTop: 50 - size.fixed.regular, ...layout.center },
});
