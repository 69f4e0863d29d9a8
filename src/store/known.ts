import { shallowEqual, useSelector } from 'react-redux';
import type { RootState as StoreState } from './rootReducer';

/**
 * What says nothing before it has been loaded: until then the slices hold 0 and empty lists. Nobody can select
 * it from `RootState`: the hooks below give it, as `undefined` until it is known.
 */
interface Loaded {
  wallet: Exclude<keyof StoreState['wallet'], 'isLoading'>;
  payment:
    | 'achAccounts'
    | 'bankCards'
    | 'paypalAccounts'
    | 'venmoAccounts'
    | 'naiveVenmo'
    | 'plaidLinked'
    | 'hasAchBackup'
    | 'blockedPaymentTypes'
    | 'preferredPaymentMethods'
    | 'preferredBankCardMcc';
  earn:
    | 'cbVouchers'
    | 'pendingVouchers'
    | 'expiredVouchers'
    | 'usedVouchers'
    | 'totalVoucherCount'
    | 'expiredCount'
    | 'watchedMerchants';
  merchants: 'merchantCategories';
}

/** What may be selected from the store as it stands. */
export type RootState = Omit<StoreState, keyof Loaded> & {
  [Slice in keyof Loaded]: Omit<StoreState[Slice], Loaded[Slice] | 'canUseRewardsBalance'>;
};

type Part<Slice extends keyof Loaded> = Pick<StoreState[Slice], Loaded[Slice] & keyof StoreState[Slice]>;

export type KnownSources = Part<'payment'>;

/** One of the member's balances, in dollars. */
export const useKnownBalance = (
  figure: Exclude<Loaded['wallet'], 'isKnown' | 'isLockKnown'>,
): number | undefined =>
  useSelector(({ wallet }: StoreState) => (wallet.isKnown ? Number(wallet[figure]) : undefined));

/** Whether the member may not use their rewards yet. Before that is known nobody is shown a lock. */
export const useAreRewardsLocked = (): boolean =>
  useSelector(({ payment, wallet }: StoreState) => wallet.isLockKnown && !payment.canUseRewardsBalance);

/** The member's bank accounts and cards, what they prefer, and whatever else comes with them. */
export const useKnownSources = <Value>(select: (sources: KnownSources) => Value): Value | undefined =>
  useSelector(
    ({ payment }: StoreState) => (payment.walletLoaded ? select(payment) : undefined),
    shallowEqual,
  );

/** The shops that the member follows. */
export const useKnownWatched = () =>
  useSelector(({ earn }: StoreState) => (earn.areWatchedKnown ? earn.watchedMerchants : undefined));

/** Whether the member follows a shop, also while nobody knows which others. */
export const useIsFollowing = (merchantId: string | null | undefined): boolean =>
  useSelector(({ earn }: StoreState) => earn.watchedMerchants.some((each) => each.merchantId === merchantId));

/** The collections of shops. There always are some. */
export const useKnownCategories = () =>
  useSelector(({ merchants }: StoreState) =>
    merchants.merchantCategories.length > 0 ? merchants.merchantCategories : undefined,
  );

/** The boosts that run out with time, which only `useBoosts` knows. */
type Passing = 'cbVouchers' | 'expiredVouchers';

/** What stands fast of the member's boosts. */
export const useKnownBoosts = <Value>(
  select: (boosts: Omit<Part<'earn'>, Passing>) => Value,
): Value | undefined =>
  useSelector(({ earn }: StoreState) => (earn.isKnown ? select(earn) : undefined), shallowEqual);
