import type { ApolloClient } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { type RootState, store } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { formatCurrency, truncateDecimals } from '@/utils/money';
import { AccountBalance, type BalanceFigures, balanceFigures, mapFigures } from './balance';

type Figures<Value> = Record<keyof BalanceFigures, Value> & {
  isLoading: boolean;
  refreshBalance: () => Promise<void>;
};

const variables = { input: {} };

/** Loads the balances of whoever is signed in. Settles either way. */
export async function loadBalance(client: ApolloClient): Promise<void> {
  store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: true });
  try {
    await client.query({ query: AccountBalance, variables, fetchPolicy: 'network-only' });
  } catch {
    // The client has reported it, and the last known figures stay.
  }
  store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: false });
}

/**
 * Loads the member's balances when the account becomes known, and keeps the `wallet` slice up to date with them.
 * Figures come as "$12.34", or unformatted as texts cut to two decimals, where 0 stays a number: convert them before
 * adding up.
 */
export function useBalance(formatted?: true): Figures<string> & { getAccountBalanceDataLoading: boolean };
export function useBalance(formatted: boolean): Figures<string | number>;
export function useBalance(formatted = true) {
  const client = useApolloClient();
  const dispatch = useDispatch();
  const accountId = useSelector((state: RootState) => state.accountSeats.account.accountId);
  const isLoading = useSelector((state: RootState) => state.wallet.isLoading);
  // Reading from the cache only: a screen that opens shows the known balance, never 0 while it loads anew.
  const { data } = useQuery(AccountBalance, { variables, skip: !accountId, fetchPolicy: 'cache-only' });
  const answer = accountId ? data : undefined;

  async function refreshBalance(): Promise<void> {
    if (accountId) await loadBalance(client);
  }

  useEffect(() => {
    refreshBalance();
  }, [accountId]);

  useEffect(() => {
    const cut = mapFigures(balanceFigures(answer), (figure) => truncateDecimals(figure));
    dispatch({ type: 'SET_AVAILABLE_REWARDS_BALANCE', availableRewardsBalance: cut.availableRewardsBalance });
    dispatch({ type: 'SET_AVAILABLE_CASH_BALANCE', availableCashBalance: cut.availableCashBalance });
    dispatch({ type: 'SET_TOTAL_AVAILABLE_BALANCE', totalAvailableBalance: cut.totalAvailableBalance });
    dispatch({
      type: 'SET_TOTAL_AVAILABLE_WITHDRAW_BALANCE',
      totalAvailableWithdrawBalance: cut.totalAvailableWithdrawBalance,
    });
    dispatch({ type: 'SET_TOTAL_BALANCE', totalBalance: cut.totalBalance });
    dispatch({
      type: 'SET_AVAILABLE_GIFT_CARD_BALANCE',
      availableGiftCardBalance: cut.availableGiftCardBalance,
    });
  }, [answer]);

  const figures = balanceFigures(answer);
  if (!formatted)
    return { ...mapFigures(figures, (figure) => truncateDecimals(figure)), isLoading, refreshBalance };
  return {
    ...mapFigures(figures, (figure) => formatCurrency(figure)),
    isLoading,
    getAccountBalanceDataLoading: isLoading,
    refreshBalance,
  };
}
