import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import {
  dataFetchLimit,
  groupTransactionsIntoMonths,
  joinPages,
  type TransactionHistoryItem,
} from '@/hooks/wallet/transactionHistory';
import {
  useCashDepositTransactions,
  useDepositTransactions,
  useNetworkTransactions,
  usePurchaseTransactions,
  useRefundTransactions,
  useWithdrawalTransactions,
} from '@/hooks/wallet/transactionHooks';
import { getTransactionsByUserId } from '@/hooks/wallet/transferRequests';
import type { RootState } from '@/store/store';
import { TransactionHistoryList } from './TransactionHistoryList';

/** One kind of history loads as soon as its tab shows. */
function useOnce(fetch: () => void): void {
  useEffect(() => {
    fetch();
  }, []);
}

export function TransactionHistoryPurchases() {
  const { purchaseTransactionList, fetchPurchaseTransactions, ...pages } = usePurchaseTransactions(
    dataFetchLimit,
    true,
  );
  useOnce(fetchPurchaseTransactions);
  return <TransactionHistoryList {...pages} transactionList={purchaseTransactionList} />;
}

export function TransactionHistoryNetwork() {
  const { networkTransactionList, fetchNetworkTransactions, ...pages } = useNetworkTransactions(
    dataFetchLimit,
    true,
  );
  useOnce(fetchNetworkTransactions);
  return <TransactionHistoryList {...pages} transactionList={networkTransactionList} />;
}

export function TransactionHistoryBonuses() {
  const { depositTransactionList, fetchDepositTransactions, ...pages } = useDepositTransactions(
    dataFetchLimit,
    true,
  );
  useOnce(fetchDepositTransactions);
  return <TransactionHistoryList {...pages} transactionList={depositTransactionList} />;
}

export function TransactionHistoryRefunds() {
  const { refundTransactionList, fetchRefundTransactions, ...pages } = useRefundTransactions(
    dataFetchLimit,
    true,
  );
  useOnce(fetchRefundTransactions);
  return <TransactionHistoryList {...pages} transactionList={refundTransactionList} />;
}

/** Deposits, withdrawals and payments between members in one list. A source that fails keeps none of the others. */
export function TransactionHistoryTransfers() {
  // Members pay each other as themselves: a business account has no such payments.
  const userId = useSelector(({ user }: RootState) =>
    user.user.selectedAccount?.isBusiness ? null : user.user.userId,
  );
  const { cashDepositTransactionList, fetchCashDepositTransactions, ...deposits } =
    useCashDepositTransactions(dataFetchLimit);
  const { withdrawalTransactionList, fetchWithdrawalTransactions, ...withdrawals } =
    useWithdrawalTransactions(dataFetchLimit);
  const [transfers, setTransfers] = useState<TransactionHistoryItem[]>();
  const [areTransfersMissing, setAreTransfersMissing] = useState(false);

  useOnce(() => {
    fetchCashDepositTransactions();
    fetchWithdrawalTransactions();
  });

  async function loadTransfers(isAwaited = () => true): Promise<void> {
    const rows = userId ? await getTransactionsByUserId(userId).catch(() => undefined) : [];
    if (!isAwaited()) return;
    setAreTransfersMissing(!rows);
    setTransfers((held) => rows ?? held ?? []);
  }
  useEffect(() => {
    let isShown = true;
    void loadTransfers(() => isShown);
    return () => {
      isShown = false;
    };
  }, [userId]);
  useKeepFresh(() => loadTransfers());

  const isLoading = deposits.isLoading || withdrawals.isLoading || !transfers;
  const rows = isLoading
    ? []
    : joinPages(
        { rows: cashDepositTransactionList, goesOn: !!deposits.loadMoreData },
        { rows: withdrawalTransactionList, goesOn: !!withdrawals.loadMoreData },
        { rows: transfers, goesOn: false },
      );
  const loadMore = [deposits.loadMoreData, withdrawals.loadMoreData].filter((load) => !!load);
  return (
    <TransactionHistoryList
      isLoading={isLoading}
      isRefreshing={deposits.isRefreshing || withdrawals.isRefreshing}
      isLoadingMore={deposits.isLoadingMore || withdrawals.isLoadingMore}
      failed={deposits.failed ?? withdrawals.failed ?? (areTransfersMissing ? 'rows' : undefined)}
      transactionList={groupTransactionsIntoMonths(rows)}
      refetchData={() => {
        deposits.refetchData?.();
        withdrawals.refetchData?.();
        void loadTransfers();
      }}
      loadMoreData={
        loadMore.length > 0
          ? () => {
              for (const load of loadMore) load();
            }
          : undefined
      }
    />
  );
}
