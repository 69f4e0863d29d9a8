import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useMonthlyTransactions } from '@/hooks/wallet/useMonthlyTransactions';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { TransactionHistoryList, type TransactionHistoryListProps } from './TransactionHistoryList';
import type { HistoryFilter } from './WalletFilter';

type PageProps = Omit<
  TransactionHistoryListProps,
  'transactionList' | 'isLoading' | 'isFiltered' | 'filterDate' | 'listType'
>;

interface WalletRecentHistoryProps extends HistoryFilter, PageProps {
  /** The page above the history. What it lacks, and how it loads it, are `failed` and `refetchData`: both ask as one. */
  top?: ReactNode;
}

/**
 * The history on the wallet's page, month by month. It is the page's one scrolling list: give what stands above it as
 * `top`, and the layers over it by their names.
 */
export function WalletRecentHistory({
  date,
  transactionType,
  status,
  top,
  failed,
  refetchData,
  ...page
}: WalletRecentHistoryProps) {
  const { navigate } = useNavigation();
  const { monthlyTransactionsList, ...pages } = useMonthlyTransactions({
    date,
    types: transactionType,
    status,
  });
  const isWaiting = monthlyTransactionsList.length === 0 && (pages.isLoading || pages.isLoadingMore);
  const isFiltered = !!(date || transactionType || status);

  function onFilter(): void {
    const [year = '', month = ''] = date.split('-');
    navigate('WalletFilter', { year, month, type: transactionType, status });
  }

  return (
    <TransactionHistoryList
      {...page}
      {...pages}
      // One notice for both, in the place where it stays.
      failed={pages.failed ?? (isWaiting ? undefined : failed)}
      refetchData={() => {
        pages.refetchData();
        refetchData?.();
      }}
      transactionList={monthlyTransactionsList}
      // A month takes longer than another list's page. Whoever scrolls quickly should not meet its end.
      onEndReachedThreshold={1.5}
      isFiltered={isFiltered}
      filterDate={date}
      top={
        <>
          {top}
          <View style={styles.header}>
            <View style={styles.titles}>
              <Text accessibilityRole="header" style={typo.h7}>
                {transactionType || 'All transactions'}
              </Text>
              <Text style={styles.status}>{status || 'Any status'}</Text>
            </View>
            <View>
              <CircleButton size="mid" hasBackground accessibilityLabel="Filter" onPress={onFilter}>
                <Icon type="Feather" name="sliders" size={16} color={colors.quarla.functional.black_100} />
              </CircleButton>
              {isFiltered ? <View testID="filterDot" style={styles.dot} /> : null}
            </View>
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    padding: size.fixed.regular,
    paddingBottom: size.fixed.extraSmall,
  },
  titles: { gap: 3 },
  status: { ...typo.p4, color: colors.secondaryText },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.quarla.functional.yellow,
  },
});
