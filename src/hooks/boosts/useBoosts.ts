import { shallowEqual, useSelector } from 'react-redux';
import type { CashbackVoucher } from '@/store/records/merchants';
import type { EarnState } from '@/store/slices/earn';
import type { StoreState } from '@/store/store';
import { useByClock } from '../app/useByClock';

const idOf = ({ cashbackVoucherId }: CashbackVoucher) => String(cashbackVoucherId);
const hasRunOut = ({ expiryDate }: CashbackVoucher) => !!expiryDate && Date.parse(expiryDate) <= Date.now();

/**
 * The boosts that can be used at this moment, the next one first. The store holds them by the status that they had when they
 * were loaded, and each runs out at a time of its own.
 */
export const usableBoosts = ({ cbVouchers }: Pick<EarnState, 'cbVouchers'>) =>
  cbVouchers.filter((boost) => !hasRunOut(boost));

/** The member's boosts that can be used and those that have run out; nothing until they are known. */
export function useBoosts() {
  const held = useSelector(
    ({ earn }: StoreState) =>
      earn.isKnown ? { available: earn.cbVouchers, expired: earn.expiredVouchers } : undefined,
    shallowEqual,
  );
  const gone = useByClock(() => (held?.available ?? []).filter(hasRunOut).map(idOf).join());
  if (!held) return undefined;
  const isGone = (boost: CashbackVoucher) => gone.includes(idOf(boost));
  return {
    usable: held.available.filter((boost) => !isGone(boost)),
    expired: [...held.available.filter(isGone), ...held.expired],
  };
}

/** Whether the member has a boost to use. */
export function useHasBoost(): boolean {
  const available = useSelector(({ earn }: StoreState) => earn.cbVouchers);
  return useByClock(() => !available.every(hasRunOut));
}
