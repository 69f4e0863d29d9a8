/*
 * Turns sections of months into one flat list of titles and rows and hands it to `PagedList`. A
 * title is a plain string and a row is an object, and `typeof` tells them apart wherever an entry
 * is keyed, typed or drawn. Loading, refreshing and paging come from the caller as props; nothing
 * is fetched here. A press on a row opens the page that fits its kind.
 */
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { PagedList, type PagedListProps } from '@/components/lists/PagedList';
import { ListNotKnown, RowNotKnown } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import type { SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import {
  TransactionHistoryEmpty,
  type TransactionHistoryEmptyProps,
} from '@/components/wallet/TransactionHistoryEmpty';
import { TransactionListItem } from '@/components/wallet/TransactionListItem';
import type { TransactionListType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { TransactionHistoryItem, TransactionMonthSection } from '@/hooks/wallet/transactionHistory';
import type { HistoryPages } from '@/hooks/wallet/useHistoryPages';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { upperCase } from '@/utils/text';

/** A month's title, or one of its rows. */
type Entry = string | TransactionHistoryItem;

/**
 * Takes away the props that this list sets itself. The rest arrives in `page`, which is spread
 * after `stickyHeaderIndices` and before the others, so a caller could replace the sticky titles
 * but not the rows or the paging.
 */
type PageProps = Omit<
  PagedListProps<Entry>,
  | 'rows'
  | 'keyOf'
  | 'renderRow'
  | 'isRefreshing'
  | 'isLoadingMore'
  | 'failed'
  | 'onRefresh'
  | 'onNextPage'
  | 'placeholder'
>;

/**
 * Leaving `empty` undefined gives the usual empty message, while null is passed on and shows
 * nothing in its place.
 */
export interface TransactionHistoryListProps extends HistoryPages, TransactionHistoryEmptyProps, PageProps {
  transactionList: readonly TransactionMonthSection[];
  /** The balance that the list is about. */
  listType?: TransactionListType;
  /**
   * Not picked out by the function, so it travels on to `PagedList` inside `page`.
   */
  ref?: Ref<SmartScrollHandle>;
}

/** The history by months. What else belongs to the page scrolls with it as `top` and `bottom`. */
export function TransactionHistoryList({
  transactionList,
  isLoading,
  isRefreshing,
  isLoadingMore,
  failed,
  refetchData,
  loadMoreData,
  isFiltered,
  filterDate,
  listType,
  empty,
  ...page
}: TransactionHistoryListProps) {
  const user = useSelector((state: RootState) => state.user.user);
  const { navigate } = useNavigation();

  function open(transaction: TransactionHistoryItem): void {
    // A P2P row without this id has no page to open, and pressing it does nothing.
    const p2pTransactionId = transaction.p2p_transaction_id;
    if (transaction.transactionType !== 'P2P') navigate('TransactionDetail', { transaction });
    else if (p2pTransactionId) navigate('P2PTransactionDetails', { p2pTransactionId });
  }

  // A section 'May' with rows a and b and a section 'April' with row c become ['May', a, b,
  // 'April', c]. A section without a title adds just its rows. Titles also serve as keys, so two
  // sections must not share one.
  const entries = transactionList.flatMap(({ title, data }): Entry[] => (title ? [title, ...data] : data));
  // While loading with nothing to show, `rows` is undefined; once loading has ended it is an empty
  // array. This keeps "not known yet" apart from "there is nothing". A reload with entries present
  // keeps them on screen.
  const isEmpty = entries.length === 0;
  // Positions of the titles in the flat list, [0, 3] in the example above. They are counted over
  // `entries`, so they have to be derived from the same array that is passed as `rows`.
  const months = entries.flatMap((entry, index) => (typeof entry === 'string' ? [index] : []));
  return (
    <PagedList
      // A month that already sticks would not make room for the notice that comes above it.
      stickyHeaderIndices={failed === 'rows' ? [] : months}
      {...page}
      rows={isEmpty && isLoading ? undefined : entries}
      keyOf={(entry) => (typeof entry === 'string' ? entry : entry.transactionId)}
      getItemType={(entry) => (typeof entry === 'string' ? 'month' : 'row')}
      renderRow={(entry, index) =>
        typeof entry === 'string' ? (
          <Text accessibilityRole="header" style={[styles.month, index > 0 && styles.nextMonth]}>
            {upperCase(entry)}
          </Text>
        ) : (
          <TransactionListItem
            user={user}
            transaction={entry}
            goToTransactionDetail={open}
            listType={listType}
          />
        )
      }
      isRefreshing={isRefreshing}
      isLoadingMore={isLoadingMore}
      moreColor={colors.green_100}
      failed={failed}
      onRefresh={refetchData}
      onNextPage={loadMoreData}
      placeholder={<LoadingComponent />}
      empty={
        empty === undefined ? (
          <TransactionHistoryEmpty isFiltered={isFiltered} filterDate={filterDate} />
        ) : (
          empty
        )
      }
    />
  );
}

export const TransactionItemPlaceholder = RowNotKnown;
/**
 * Used by the list further up, which works because rendering starts after the whole module has
 * been evaluated.
 */
export const LoadingComponent = () => <ListNotKnown title />;

const { black_400, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  month: {
    ...typo.label4,
    color: colors.secondaryText,
    paddingHorizontal: size.fixed.regular,
    paddingTop: size.fixed.regular,
    paddingBottom: 5,
    backgroundColor: white,
  },
  nextMonth: { borderTopWidth: 1, borderTopColor: black_400 },
});
