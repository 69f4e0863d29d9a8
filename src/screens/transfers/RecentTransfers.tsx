/*
 * Merges the newest deposits and withdrawals into one short list. Two hooks hold the two
 * histories, each with its own loading and failure state; an effect starts both, and each render
 * joins, sorts and cuts what they have so far. Those states decide what appears: a loader while
 * there is nothing to show, the rows, a notice when either history failed, or the empty picture
 * when both ended with nothing.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { TransactionHistoryEmpty } from '@/components/wallet/TransactionHistoryEmpty';
import { TransactionListItem } from '@/components/wallet/TransactionListItem';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { dataFetchLimit } from '@/hooks/wallet/transactionHistory';
import { useCashDepositTransactions, useWithdrawalTransactions } from '@/hooks/wallet/transactionHooks';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * It also decides about the link to the full history: 3 records may have more behind them, while 2
 * or fewer leave the link out.
 */
const SHOWN = 3;

/** The latest deposits and withdrawals. */
export function RecentTransfers() {
  const navigation = useNavigation();
  const user = useSelector((state: RootState) => state.user.user);
  // Several records can make one withdrawal: of fewer, the last one shown could lack a part of its amount.
  const withdrawals = useWithdrawalTransactions(dataFetchLimit);
  // No more are asked for than can be shown, even when no withdrawal is among the latest.
  const deposits = useCashDepositTransactions(SHOWN);

  // Neither call waits for the other, so the rows of one history can appear while the other is
  // still loading.
  useEffect(() => {
    withdrawals.fetchWithdrawalTransactions();
    deposits.fetchCashDepositTransactions();
  }, []);

  // One failure is enough for the notice; rows from the other history stay above it.
  const hasFailed = !!(withdrawals.failed || deposits.failed);
  // The loader calls this too, so a history that is still loading is asked for again as well as
  // one that failed. One that has loaded is left alone.
  function retry() {
    if (withdrawals.failed || withdrawals.isLoading) withdrawals.refetchData?.();
    if (deposits.failed || deposits.isLoading) deposits.refetchData?.();
  }

  // The spread makes a new array, so the sort leaves the hooks' own lists in their order. Newest
  // comes first: deposits of 1 and 3 May with withdrawals of 2 and 4 May give 4, 3 and 2 May.
  const latest = [...deposits.cashDepositTransactionList, ...withdrawals.withdrawalTransactionList]
    .sort((one, other) => Date.parse(other.dateTime ?? '') - Date.parse(one.dateTime ?? ''))
    .slice(0, SHOWN);

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h7}>
        Completed Transfers
      </Text>
      {latest.length === 0 && (withdrawals.isLoading || deposits.isLoading) ? (
        <Loader
          onRetry={retry}
          color={colors.primary.color2}
          applyDefaultStyle={false}
          style={styles.empty}
        />
      ) : (
        <View style={styles.rows}>
          {latest.map((transaction) => (
            <TransactionListItem
              key={transaction.transactionId}
              user={user}
              transaction={transaction}
              // A deposit can have several parts, each with a row of its own.
              goToTransactionDetail={(row) => navigation.navigate('TransactionDetail', { transaction: row })}
            />
          ))}
        </View>
      )}
      {hasFailed && <NotLoaded onRetry={retry} />}
      {latest.length === 0 && !hasFailed && !(withdrawals.isLoading || deposits.isLoading) && (
        <View style={styles.empty}>
          <TransactionHistoryEmpty />
        </View>
      )}
      {latest.length === SHOWN && (
        <Touchable
          accessibilityRole="link"
          onPress={() => navigation.navigate('TransactionHistory', { initialTab: 'TRANSFER' })}
        >
          <Text center style={typo.p3Bold}>
            See all
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The loader and the empty picture share one height, so nothing below moves when the one replaces
 * the other.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  // The rows keep their own distance from the edge.
  rows: { marginHorizontal: -size.fixed.regular },
  empty: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
