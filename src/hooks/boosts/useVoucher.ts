import { useLayoutEffect, useState } from 'react';
import { askAgainLater } from '@/api/askAgain';
import { logError } from '@/api/logger';
import type { CashbackVoucher } from '@/store/records/merchants';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';
import { GET_VOUCHER_BY_ACCOUNT } from './boostDocuments';

const withStatus = (vouchers: CashbackVoucher[], status: string) =>
  vouchers.filter(({ cashbackVoucherStatus }) => cashbackVoucherStatus === status);

let loads = 0;

/**
 * An answer counts only while nobody has asked again: one from before a purchase would bring back the boost that went
 * into it. What cannot be loaded leaves the held ones.
 */
export async function updateCashBackVouchers(): Promise<void> {
  const { accountId } = store.getState().accountSeats.account;
  if (!accountId) return;
  loads += 1;
  const load = loads;
  store.dispatch({ type: 'SET_VOUCHERS_LOADING', setIsLoading: true });
  const answer = await fetchQuery(GET_VOUCHER_BY_ACCOUNT, { input: { accountId } });
  if (load !== loads) return;
  try {
    store.dispatch({ type: 'SET_VOUCHERS_LOADING', setIsLoading: false });
    const vouchers = answer?.getVouchersByAccount?.vouchers;
    if (!vouchers) {
      askAgainLater(updateCashBackVouchers);
      return;
    }
    store.dispatch({
      type: 'SET_VOUCHERS',
      // The first one is the next to be used, so the backend's order stays.
      cbVouchers: withStatus(vouchers, 'AVAILABLE'),
      pendingVouchers: withStatus(vouchers, 'PENDING'),
      expiredVouchers: withStatus(vouchers, 'EXPIRED'),
      usedVouchers: withStatus(vouchers, 'USED'),
      totalVoucherCount: vouchers.length,
    });
  } catch (error) {
    logError(error, { fileName: 'useVoucher', functionName: 'updateCashBackVouchers' });
  }
}

/** Whether a boost goes with the next payment. Without a value it changes to the other one. */
export function toggleApplyVoucher(isVoucherApplied = !store.getState().earn.cbvEnabled): void {
  store.dispatch({ type: 'SET_APPLY_VOUCHERS', isVoucherApplied });
}

/** The member's boosts, which the store keeps by status. */
export const useVoucher = () => ({ updateCashBackVouchers, toggleApplyVoucher });

/**
 * For a page that is made behind another one and fills later. What anybody has asked for since it was made serves it too.
 */
export function useUpdatedBoosts(mayLoad: boolean): void {
  const [loadsBefore] = useState(() => loads);
  useLayoutEffect(() => {
    if (mayLoad && loads === loadsBefore) void updateCashBackVouchers();
  }, [mayLoad, loadsBefore]);
}
