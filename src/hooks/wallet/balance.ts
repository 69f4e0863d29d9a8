/*
 * Asks for an account's balances and turns the answer into plain numbers that pages can show. The
 * backend's amounts are made numbers first, then summed, and rewards join the withdrawable sum
 * only after lifetime rewards have reached the minimum. `mapFigures` then writes all figures in
 * one go, for example as text.
 */
import { graphql, type ResultOf } from '@/api/graphql/graphql';
import { MINIMUM_BALANCE_FOR_WITHDRAWAL } from '@/constants/appConstants';
import { addAmounts } from '@/utils/money';

/**
 * Plain text rather than a fragment, so it can be put into any query that selects the same
 * balance.
 */
export const balanceFields = `
  availableRewardsBalance
  totalRewardsBalance
  lifetimeRewardsBalance
  availableCashBalance
  totalCashBalance
  pendingCashBalance
  lifetimeCashBalance
  availableGiftCardBalance
  totalGiftCardBalance
  pendingGiftCardBalance
  lifetimeGiftCardBalance
`;

export const AccountBalance = graphql(`
  query getAccountBalance($input: GetAccountBalanceInput!) {
    getAccountBalance(input: $input) { ${balanceFields} }
  }
`);

/**
 * Partial, because an answer may carry just some of the fields; a missing one counts as 0 below.
 */
type Balance = Partial<NonNullable<ResultOf<typeof AccountBalance>['getAccountBalance']>>;

/** Rewards can be withdrawn once enough of them have been earned. */
const canWithdrawRewards = (balance?: Balance | null): boolean =>
  Number(balance?.lifetimeRewardsBalance ?? 0) >= MINIMUM_BALANCE_FOR_WITHDRAWAL;

/** One amount that is no number leaves no sum to be told. */
const sumOf = (...amounts: number[]) => addAmounts(...amounts) || 0;

/** What a member has, in dollars. Without an answer everything is 0. */
export function balanceFigures(answer?: { getAccountBalance?: Balance | null }) {
  const balance = answer?.getAccountBalance;
  const rewards = Number(balance?.availableRewardsBalance ?? 0);
  const cash = Number(balance?.availableCashBalance ?? 0);
  const giftCard = Number(balance?.availableGiftCardBalance ?? 0);
  // With cash 20, rewards 10 and gift cards 5, unlocked rewards give 30 to withdraw and 35
  // available; locked ones give 20 and 25. The total balance is 35 either way.
  const withdrawable = canWithdrawRewards(balance) ? sumOf(cash, rewards) : sumOf(cash);

  return {
    availableRewardsBalance: rewards,
    availableCashBalance: cash,
    /** Gift-card balance, and what may be withdrawn. */
    totalAvailableBalance: sumOf(giftCard, withdrawable),
    totalAvailableWithdrawBalance: withdrawable,
    totalBalance: sumOf(cash, giftCard, rewards),
    availableGiftCardBalance: giftCard,
    pendingCashBalance: Number(balance?.pendingCashBalance ?? 0),
    pendingGiftCardBalance: Number(balance?.pendingGiftCardBalance ?? 0),
  };
}
export type BalanceFigures = ReturnType<typeof balanceFigures>;

/**
 * `Object.fromEntries` loses the names of the keys, so the cast restores them; it holds because
 * each entry keeps its name.
 */
export function mapFigures<Value>(figures: BalanceFigures, write: (figure: number) => Value) {
  const entries = Object.entries(figures).map(([name, figure]) => [name, write(figure)]);
  return Object.fromEntries(entries) as Record<keyof BalanceFigures, Value>;
}
