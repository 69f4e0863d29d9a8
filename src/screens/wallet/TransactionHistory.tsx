/*
 * Shows one list of past transactions at a time, with the tabs in a footer below it. The tab lives
 * in state, starts from the route params and is changed by the footer. New params reset it, even
 * when the page is already open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlainPage } from '@/components/page/PlainPage';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { openReturnRoute, type ReturnRoute } from '@/hooks/app/returnRoute';
import { colors } from '@/theme/colors';
import {
  TransactionHistoryBonuses,
  TransactionHistoryNetwork,
  TransactionHistoryPurchases,
  TransactionHistoryRefunds,
  TransactionHistoryTransfers,
} from './historyTabs';
import { type HistoryTab, TransactionHistoryTabs } from './TransactionHistoryTabs';

export interface TransactionHistoryParams {
  initialTab?: HistoryTab;
  /** Where the back button leads. */
  returnRoute?: ReturnRoute;
}

/**
 * REFUND has a list but no tab, so it is reached through `initialTab`. The keys have to match
 * `HistoryTab`.
 */
const lists = {
  PURCHASE: TransactionHistoryPurchases,
  NETWORK: TransactionHistoryNetwork,
  TRANSFER: TransactionHistoryTransfers,
  BONUS: TransactionHistoryBonuses,
  REFUND: TransactionHistoryRefunds,
};

/** Everything that ever happened, one kind at a time. */
export function TransactionHistory() {
  const { params } = useRoute<'TransactionHistory'>();
  const { initialTab = 'PURCHASE', returnRoute } = params ?? {};
  const navigation = useNavigation();
  // Tab and params are kept together so that new params are noticed by identity. Setting state
  // while rendering makes React render again at once, and as `openedWith` then equals `params`, it
  // does not loop. A press on a tab keeps `openedWith`, so the choice survives later renders.
  const [{ tab, openedWith }, setShown] = useState({ tab: initialTab, openedWith: params });
  // Whoever opens it once more, by a link, finds what they have opened it for.
  if (openedWith !== params) setShown({ tab: initialTab, openedWith: params });
  // A link can name a tab that does not exist.
  const List = Object.hasOwn(lists, tab) ? lists[tab] : undefined;

  // Goes back first, then opens the return route if one was given; without it, this is a plain
  // step back.
  function navigateBack(): void {
    navigation.goBack();
    if (returnRoute) openReturnRoute(returnRoute, {});
  }

  return (
    <PlainPage title="All transactions" alignment="center" goBackAction={navigateBack}>
      <View style={styles.list}>{List ? <List /> : null}</View>
      <View style={styles.footer}>
        <TransactionHistoryTabs activeTab={tab} tabChange={(tab) => setShown({ tab, openedWith })} />
      </View>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: { borderTopWidth: 1, borderTopColor: colors.quarla.functional.black_400 },
});
