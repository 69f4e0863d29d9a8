/*
 * Lists the linked bank accounts, one row for each account id, and closes itself once the list is
 * known to be empty. The rows are built anew from the store, so an account that is removed there
 * leaves the page without any message from its row.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useIsSourceAwaited } from '@/hooks/funding/awaitedSource';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import { typo } from '@/theme/typo';
import { type LinkedAccount, RemoveAccountsAchItem } from './RemoveAccountsAchItem';
import { RemoveAccountsHeader } from './RemoveAccountsHeader';

/** What the page shows of an account. Records with one id are one account at the bank. */
function groupAccounts(accounts: PaymentMethod[]): LinkedAccount[][] {
  // A Map keeps the order in which ids first come up, so the rows follow the wallet's order.
  const groups = new Map<string, LinkedAccount[]>();
  for (const { bankAccountId, bank, accountName, lastFour } of accounts) {
    const accountId = bankAccountId ?? '';
    const entry = {
      accountId,
      accountName,
      bankName: bank?.name,
      bankLogo: bank?.logo,
      accountLastFour: lastFour,
    };
    // Records with the ids a, b, a give two groups. That of a has two entries, and its row says
    // "+1 more account".
    groups.set(accountId, [...(groups.get(accountId) ?? []), entry]);
  }
  return [...groups.values()];
}

/** The member's linked bank accounts, each to be removed. */
export function RemoveAccounts() {
  const achAccounts = useKnownSources((sources) => sources.achAccounts);
  // Without a list this is false, not true, so a wallet that is still unknown neither closes the
  // page nor shows the text for an empty one.
  const isEmpty = achAccounts?.length === 0;
  const isAwaited = useIsSourceAwaited();
  useCloseIf(isEmpty && !isAwaited);

  return (
    <Page hasBackground>
      <RemoveAccountsHeader />
      <ScrollView contentContainerStyle={styles.list}>
        {groupAccounts(achAccounts ?? []).map(([account, ...more]) =>
          account ? (
            <RemoveAccountsAchItem key={account.accountId} account={account} moreAccounts={more.length} />
          ) : null,
        )}
        <LoadedWallet>
          {isEmpty && (
            <Text center style={typo.p2}>
              You don't have linked accounts
            </Text>
          )}
        </LoadedWallet>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: '4%', paddingVertical: '3%' },
});
