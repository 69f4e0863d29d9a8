import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { askAgainLater } from '@/api/askAgain';
import type { ResultOf } from '@/api/graphql/graphql';
import { ofSession } from '@/api/sessionState';
import { type RootState, store } from '@/store/store';
import { formatCurrency, truncateDecimals } from '@/utils/money';
import { askQuery } from '../generic/fetchQuery';
import { useQuery } from '../generic/useQuery';
import { AccountBalance, type BalanceFigures, balanceFigures, mapFigures } from './balance';
import { areRewardsUnlocked, earningStats, GET_LIFETIME_EARNINGS } from './earningStats';

type Figures<Value> = Record<keyof BalanceFigures, Value> & {
  isLoading: boolean;
  refreshBalance: () => Promise<void>;
};

const variables = { input: {} };

const latest = ofSession((): { load?: Promise<void> } => ({}));

function load(isShown: boolean): Promise<void> {
  const own = latest();
  const loading = askBalance(isShown).finally(() => {
    if (own.load === loading) own.load = undefined;
  });
  own.load = loading;
  return loading;
}

/** Loads the balances of whoever is signed in. Settles either way. Always asks anew: money may just have moved. */
export const loadBalance = (): Promise<void> => load(true);

/**
 * For every moment at which the balance may have changed without the app: a page about it or the menu opens, the member comes
 * back to the app. The known figures show until then. Whoever comes while it is loading waits for the same answer.
 */
export const renewBalance = (): Promise<void> => latest().load ?? load(!store.getState().wallet.isKnown);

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
  store.dispatch({ type: 'SET_BALANCE_IS_KNOWN', isKnown: !!answer?.getAccountBalance });
}

async function askFigures(): Promise<void> {
  const { data } = await askQuery(AccountBalance, variables);
  if (!data?.getAccountBalance) throw new Error('There is no balance in the answer.');
  storeBalance(data);
}

/** Whether rewards are locked, for every page that offers them. Earnings only grow: what is unlocked stays so. */
async function askLock(): Promise<void> {
  const { accountSeats, payment, wallet } = store.getState();
  const { accountId } = accountSeats.account;
  if (!accountId || (wallet.isLockKnown && payment.canUseRewardsBalance)) return;
  const { data } = await askQuery(GET_LIFETIME_EARNINGS, { input: { accountId } });
  if (!data?.getLifetimeTransactionalStats) return;
  const canUseRewardsBalance = areRewardsUnlocked(earningStats(data.getLifetimeTransactionalStats));
  store.dispatch({ type: 'ALLOW_BALANCE', canUseRewardsBalance });
  store.dispatch({ type: 'SET_REWARDS_LOCK_IS_KNOWN', isLockKnown: true });
}

const hasCome = (load: Promise<void>) =>
  load.then(
    () => true,
    // The client has reported it, and what is known stays.
    () => false,
  );

async function askBalance(isShown: boolean): Promise<void> {
  if (isShown) store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: true });
  const lock = hasCome(askLock());
  const figures = await hasCome(askFigures());
  if (isShown) store.dispatch({ type: 'SET_BALANCE_IS_LOADING', isLoading: false });
  if (!(await lock) || !figures) askAgainLater(renewBalance);
}

/** A sign-in loads the figures before it knows whose earnings to ask for. */
async function loadMissing(): Promise<void> {
  const { isKnown, isLockKnown } = store.getState().wallet;
  if (!isKnown) await renewBalance();
  else if (!isLockKnown) await askLock().catch(() => askAgainLater(renewBalance));
}

/**
 * The member's balances, which the `wallet` slice holds too. They are loaded when the account becomes known.
 * Figures come as "$12.34", or unformatted as texts cut to two decimals, where 0 stays a number: convert them before
 * adding up.
 */
export function useBalance(formatted?: true): Figures<string> & { getAccountBalanceDataLoading: boolean };
export function useBalance(formatted: boolean): Figures<string | number>;
export function useBalance(formatted = true) {
  const accountId = useSelector((state: RootState) => state.accountSeats.account.accountId);
  const isLoading = useSelector((state: RootState) => state.wallet.isLoading);
  // Reading from the cache only: a screen that opens shows the known balance, never 0 while it loads anew.
  const { data } = useQuery(AccountBalance, { variables, skip: !accountId, fetchPolicy: 'cache-only' });
  const answer = accountId ? data : undefined;

  async function refreshBalance(): Promise<void> {
    if (accountId) await loadBalance();
  }

  // Other pages ask for the balance too, and each answer counts for the whole app.
  useEffect(() => storeBalance(answer), [accountId, answer]);
  useEffect(() => {
    if (accountId) void loadMissing();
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
