/*
 * Turns the shares of a payment into the details to display, through merging, sorting and dropping
 * what is zero.
 */
import { VidazavuOptions } from '@/constants/appEnums';
import { getVidazAvuDetails } from '@/hooks/funding/methodTitles';
import type { BalanceShare } from '@/hooks/wallet/transactionHistory';
import { addAmounts } from '@/utils/money';

/**
 * A source that is not listed here gets index -1 and so sorts ahead of the gift card balance.
 */
const order: readonly (string | null)[] = [
  VidazavuOptions.GIFT_CARD_BALANCE,
  VidazavuOptions.CASH_BALANCE,
  VidazavuOptions.REWARDS_BALANCE,
];

/** The balances behind a movement, in their order. What several seats gave of the rewards is one sum. */
export function groupRewardsBalances(shares: readonly BalanceShare[] | null | undefined) {
  const isReward = ({ withdrawSource }: BalanceShare) => withdrawSource === VidazavuOptions.REWARDS_BALANCE;
  const rewards = (shares ?? []).filter(isReward).map(({ purchaseAmount }) => purchaseAmount);
  // The entry for the rewards is added even when no share is a reward; the last filter removes it
  // at zero.
  const all = [
    { withdrawSource: VidazavuOptions.REWARDS_BALANCE, purchaseAmount: addAmounts(...rewards) },
    ...(shares ?? []).filter((share) => !isReward(share)),
  ];
  // `sort` works in place, but on the array built above, so the caller's shares keep their order.
  return all
    .sort((one, other) => order.indexOf(one.withdrawSource) - order.indexOf(other.withdrawSource))
    .flatMap((share) => getVidazAvuDetails(share) ?? [])
    .filter(({ amount }) => amount !== 0);
}
