import type { ApolloClient } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { askAgainLater } from '@/api/askAgain';
import type { ResultOf } from '@/api/graphql/graphql';
import { ofSession } from '@/api/sessionState';
import { type RootState, store } from '@/store/store';
import { formatCurrency, truncateDecimals } from '@/utils/money';
import { AccountBalance, type BalanceFigures, balanceFigures, canUseRewards, mapFigures } from './balance';

type Figures<Value> = Record<keyof BalanceFigures, Value> & {
  isLoading: boolean;
  refreshBalance: () => Promise<void>;
};

const variables = { input: {} };

const latest = ofSession((): { load?: Promise<void> } => ({}));

/** Loads the balances of whoever is signed in. Settles either way. Always asks anew: money may just have moved. */
export function loadBalance(client: ApolloClient): Promise<void> {
  const own = latest();
  const load = askBalance(client).finally(() => {
    if (own.load === load) own.load = undefined;
  });
  own.load = load;
  return load;
}

/**
 * For every moment at which a balance that is not known yet may be had: the account is known, the app or the network
 * comes back, the menu opens. Whoever comes while it is loading waits for the same answer.
 */
export async function loadMissingBalance(client: ApolloClient): Promise<void> {
  if (!store.getState().wallet.isKnown) await joinLoad(client);
}

const joinLoad = (client: ApolloClient): Promise<void> => latest().load ?? loadBalance(client);

function storeBalance(answer: ResultOf<typeof AccountBalance> | undefined): void {
  const cut = mapFigures(balanceFigures(answer), (figure) => truncateDecimals(figure));
  store.dispatch({
    type: 'SET_AVAILABLE_REWARDS_BALANCE',
    availableRewardsBalance: cut.availableRewardsBalance,
  });
  store.dispatch({ type: 'SET_AVAILABLE_CASH_BALANCE', availableCashBalance: cut.availableCashBalance });
  store.dispatch({ type: 'SET_TOTAL_AVAILABLE_BALANCE', totalAvailableBalance: cut.totalAvailableBalance });
  store.dispatch({
    type: 'SET_TOTAL_AVAILABLE_WITHDRAW_BALANCE',
    totalAvailableWithdrawBalance: cut.totalAvailableWithdrawBalance,
  });
  store.dispatch({ type: 'SET_TOTAL_BALANCE', totalBalance: cut.totalBalance });
  store.dispatch({
    type: 'SET_AVAILABLE_GIFT_CARD_BALANCE',
    availableGiftCardBalance: cut.availableGiftCardBalance,
  });
  // Every page that offers the money must go by the same lock.
  if (answer) {
    const canUseRewardsBalance = canUseRewards(answer.getAccountBalance);
    store.dispatch({ type: 'ALLOW_BALANCE', canUseRewardsBalance });
  }
  store.dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: !!answer });
}

async function askBalance(client: ApolloClient): Promise<void> {
  store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: true });
  try {
    const { data } = await client.query({ query: AccountBalance, variables, fetchPolicy: 'network-only' });
    storeBalance(data);
  } catch {
    // The client has reported it, and the last known figures stay.
    askAgainLater(() => joinLoad(client));
  }
  store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: false });
}

/**
 * The member's balances, which the `wallet` slice holds too. They are loaded when the account becomes known.
 * Figures come as "$12.34", or unformatted as texts cut to two decimals, where 0 stays a number: convert them before
 * adding up.
 */
export function useBalance(formatted?: true): Figures<string> & { getAccountBalanceDataLoading: boolean };
export function useBalance(formatted: boolean): Figures<string | number>;
export function useBalance(formatted = true) {
  const client = useApolloClient();
  const accountId = useSelector((state: RootState) => state.accountSeats.account.accountId);
  const isLoading = useSelector((state: RootState) => state.wallet.isLoading);
  // Reading from the cache only: a screen that opens shows the known balance, never 0 while it loads anew.
  const { data } = useQuery(AccountBalance, { variables, skip: !accountId, fetchPolicy: 'cache-only' });
  const answer = accountId ? data : undefined;

  async function refreshBalance(): Promise<void> {
    if (accountId) await loadBalance(client);
  }

  useEffect(() => {
    // A sign-in has loaded it with the account's records.
    storeBalance(answer);
    if (accountId) void loadMissingBalance(client);
  }, [accountId]);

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
