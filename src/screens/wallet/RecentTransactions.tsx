import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { useQuery } from '@/hooks/generic/useQuery';
import { rowsBy } from '@/hooks/wallet/historyRows';
import { mapPurchases } from '@/hooks/wallet/mapPurchases';
import { GET_MERCHANT_TRANSACTION_ACTIVITIES } from '@/hooks/wallet/purchaseHistoryDocuments';
import {
  dataFetchLimit,
  getSortedUniqArray,
  joinPages,
  type TransactionHistoryItem,
} from '@/hooks/wallet/transactionHistory';
import { useNetworkTransactions, useWithdrawalTransactions } from '@/hooks/wallet/transactionHooks';
import type { HistoryPages } from '@/hooks/wallet/useHistoryPages';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { recentLine } from './detailTexts';
import { TransactionHistoryList } from './TransactionHistoryList';

interface RecentProps {
  transaction: TransactionHistoryItem;
  /** The page above: it scrolls with the rows. */
  top: ReactNode;
}

/** A transaction's page, and below it what else happened at the same place or with the same member. */
export function RecentTransactions({ transaction, top }: RecentProps) {
  const { transactionType, merchant } = transaction;
  const isPurchase = transactionType === 'PURCHASE' || transactionType === 'REFUND';
  if (transactionType === 'WITHDRAW') return <RecentWithdrawals transaction={transaction} top={top} />;
  if (transactionType === 'ROYALTY' || transactionType === 'NETWORK')
    return <RecentEarnings transaction={transaction} top={top} />;
  const merchantId = merchant?.merchantId;
  if (isPurchase && merchantId)
    return <RecentPurchases transaction={transaction} top={top} merchantId={merchantId} />;
  // A bonus, or a shop that nobody knows, has no like.
  return <Rows isLoading={false} top={top} rows={[]} />;
}

function RecentWithdrawals({ transaction, top }: RecentProps) {
  const { withdrawalTransactionList, fetchWithdrawalTransactions, ...pages } =
    useWithdrawalTransactions(dataFetchLimit);
  useEffect(fetchWithdrawalTransactions, []);
  const isLike = ({ storeName, withdrawMethod }: TransactionHistoryItem) =>
    storeName === transaction.storeName && withdrawMethod === transaction.withdrawMethod;
  const known = joinPages({ rows: withdrawalTransactionList, goesOn: !!pages.loadMoreData });
  return <LikeRows {...pages} transaction={transaction} top={top} rows={known.filter(isLike)} />;
}

function RecentEarnings({ transaction, top }: RecentProps) {
  const { networkTransactionList, fetchNetworkTransactions, ...pages } =
    useNetworkTransactions(dataFetchLimit);
  useEffect(fetchNetworkTransactions, []);
  const { userId } =
    (transaction.transactionType === 'ROYALTY' ? transaction.purchaser : transaction.owner) ?? {};
  const rows = networkTransactionList.filter(({ owner }) => userId && owner?.userId === userId);
  return <LikeRows {...pages} transaction={transaction} top={top} rows={rows} />;
}

/**
 * Rows that are picked from a whole history. It may go back for years before it comes to the first one, so until then the
 * transaction stands there itself: a list with a row goes no further than its member wants.
 */
function LikeRows({ rows, transaction, ...rest }: RowsProps & { transaction: TransactionHistoryItem }) {
  const shown = rows.length > 0 || rest.isLoading ? rows : [transaction];
  return <Rows {...rest} transaction={transaction} rows={shown} />;
}

const STEP = 5;
const purchaseRows = rowsBy(mapPurchases);

function RecentPurchases({ transaction, top, merchantId }: RecentProps & { merchantId: string }) {
  const [{ limit, before }, setAsked] = useState({ limit: STEP, before: 0 });
  const { data, previousData, error, loading, refetch } = useQuery(GET_MERCHANT_TRANSACTION_ACTIVITIES, {
    variables: { input: { merchantId, limit } },
  });
  // More rows are asked for together with those that are shown.
  const purchases = (data ?? previousData)?.getMerchantTransactionActivities?.merchantTransactionActivities;
  const count = purchases?.length ?? 0;
  // The backend may leave some out: the list ends once more of it brings no more.
  const hasMore = !loading && count > before;
  const rows = getSortedUniqArray(purchaseRows(purchases));
  return (
    <LikeRows
      transaction={transaction}
      top={top}
      rows={rows.filter(({ storeName }) => storeName === transaction.storeName)}
      isLoading={loading && !purchases}
      isLoadingMore={loading && !!purchases && limit > purchases.length}
      failed={error && !loading ? 'rows' : undefined}
      refetchData={() => {
        if (limit === STEP)
          refetch().catch(() => {}); // The list shows it.
        else setAsked({ limit: STEP, before: 0 });
      }}
      loadMoreData={hasMore ? () => setAsked({ limit: limit + STEP, before: count }) : undefined}
    />
  );
}

interface RowsProps extends HistoryPages {
  /** Missing when there is nothing like it. */
  transaction?: TransactionHistoryItem;
  top: ReactNode;
  rows: TransactionHistoryItem[];
}

function Rows({ transaction, top, rows, ...pages }: RowsProps) {
  const heading =
    transaction?.transactionType === 'WITHDRAW' ? 'Previous withdrawals' : 'Recent transactions';
  return (
    <TransactionHistoryList
      {...pages}
      transactionList={[{ title: '', data: rows }]}
      empty={null}
      top={
        <>
          {top}
          {transaction && (rows.length > 0 || pages.isLoading || pages.failed) ? (
            <View style={styles.heading}>
              <Text accessibilityRole="header" style={typo.h7}>
                {heading}
              </Text>
              <Text style={styles.line}>{recentLine(transaction)}</Text>
            </View>
          ) : null}
        </>
      }
    />
  );
}

const { black_150, black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({
  heading: {
    gap: 3,
    padding: size.fixed.regular,
    paddingBottom: size.fixed.extraSmall,
    borderTopWidth: 6,
    borderTopColor: black_500,
  },
  line: { ...typo.p4, color: black_150 },
});
