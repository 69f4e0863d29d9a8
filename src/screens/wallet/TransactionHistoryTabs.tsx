/*
 * Draws the history's tabs in a row that scrolls sideways when they do not fit. It holds no state:
 * the parent passes the active tab and is told of presses.
 */
import { ScrollView } from 'react-native';
import { TabNavbar } from '@/components/widgets/TabNavbar';

/**
 * `as const` keeps the keys as literals, from which `HistoryTab` is derived. A tab added here also
 * needs its list in `TransactionHistory`.
 */
export const TRANSACTION_HISTORY_TABS = [
  { key: 'PURCHASE', title: 'Purchases' },
  { key: 'NETWORK', title: 'Network' },
  { key: 'TRANSFER', title: 'Transfers' },
  { key: 'BONUS', title: 'Bonuses' },
] as const;

/** Refunds have no tab: other pages lead to them. */
export type HistoryTab = (typeof TRANSACTION_HISTORY_TABS)[number]['key'] | 'REFUND';

interface TransactionHistoryTabsProps {
  activeTab: HistoryTab;
  tabChange: (tab: HistoryTab) => void;
}

export const TransactionHistoryTabs = ({ activeTab, tabChange }: TransactionHistoryTabsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} bounces={false}>
    <TabNavbar<HistoryTab>
      routes={TRANSACTION_HISTORY_TABS}
      activeTab={activeTab}
      onPress={tabChange}
      activeLabelTheme="grayDark"
      inactiveLabelTheme="grayLight"
      hasShadow={false}
      size="small"
    />
  </ScrollView>
);
