import { createReducer, replacer } from '../createReducer';
import type { CashbackVoucher, WatchedMerchant } from '../records/merchants';

/** The member's boosts by status, and the merchants they follow. */
export interface EarnState {
  index: number;
  /** Apply an available boost to the next purchase. */
  cbvEnabled: boolean;
  cbVouchers: CashbackVoucher[];
  pendingVouchers: CashbackVoucher[];
  expiredVouchers: CashbackVoucher[];
  usedVouchers: CashbackVoucher[];
  /** Went into a purchase, or were refused as used. The backend may call them available for a while. */
  spentVoucherIds: string[];
  /** Boosts of every status. */
  totalVoucherCount: number;
  expiredCount: number;
  watchedMerchants: WatchedMerchant[];
  /** The list has come: an empty one now says that there are none. */
  areWatchedKnown: boolean;
  isLoading: boolean;
  /** The boosts have come: a count of 0 now says that there are none. */
  isKnown: boolean;
}

const initialState = (): EarnState => ({
  index: 0,
  cbvEnabled: true,
  cbVouchers: [],
  pendingVouchers: [],
  expiredVouchers: [],
  usedVouchers: [],
  spentVoucherIds: [],
  totalVoucherCount: 0,
  expiredCount: 0,
  watchedMerchants: [],
  areWatchedKnown: false,
  isLoading: true,
  isKnown: false,
});

type Vouchers = Pick<
  EarnState,
  'cbVouchers' | 'pendingVouchers' | 'totalVoucherCount' | 'expiredVouchers' | 'usedVouchers'
>;

const replace = replacer<EarnState>();

const unspent = (boosts: CashbackVoucher[], spentIds: string[]) =>
  boosts.filter(({ cashbackVoucherId }) => !spentIds.includes(String(cashbackVoucherId)));

export default createReducer(initialState, {
  SET_ROTATING_IMAGE_INDEX: replace('index'),
  SET_VOUCHERS_LOADING: replace('isLoading', 'setIsLoading'),
  SET_VOUCHERS: (
    state,
    { cbVouchers, pendingVouchers, totalVoucherCount, expiredVouchers, usedVouchers }: Vouchers,
  ) => ({
    ...state,
    cbVouchers: unspent(cbVouchers, state.spentVoucherIds),
    // One that is listed otherwise by now may become available again.
    spentVoucherIds: state.spentVoucherIds.filter((id) =>
      cbVouchers.some(({ cashbackVoucherId }) => cashbackVoucherId === id),
    ),
    pendingVouchers,
    totalVoucherCount,
    expiredVouchers,
    usedVouchers,
    isKnown: true,
  }),
  SPEND_VOUCHER: (state, { cashbackVoucherId }: { cashbackVoucherId: string }) => ({
    ...state,
    cbVouchers: unspent(state.cbVouchers, [cashbackVoucherId]),
    spentVoucherIds: [...state.spentVoucherIds, cashbackVoucherId],
  }),
  SET_APPLY_VOUCHERS: replace('cbvEnabled', 'isVoucherApplied'),
  SET_WATCHED_MERCHANTS: (
    state,
    { watchedMerchants, areAll = false }: Pick<EarnState, 'watchedMerchants'> & { areAll?: boolean },
  ) => ({ ...state, watchedMerchants, areWatchedKnown: state.areWatchedKnown || areAll }),
});
