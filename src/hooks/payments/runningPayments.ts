import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { byItself } from '@/api/byItself';
import type { AvailableTransactionType } from '@/store/records/funding';

let running = 0;
/** How often all payments on their way have ended, or have come to show in the answers. */
let settled = 0;
const listeners = new Set<() => void>();

function add(change: 1 | -1 | 0): void {
  running += change;
  if (running === 0) settled += 1;
  for (const tell of listeners) tell();
}

/** By now the backend tells of what was paid: an answer from right after it may not have. */
export const tellPaymentsShow = (): void => add(0);

/** Money is on its way until the answer is called, which is done once. */
export function beginPayment(): () => void {
  add(1);
  return () => add(-1);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The earlier payment, in dollars, of which the member has read last that it was made. */
interface ToldMade {
  amount: number;
  transactionType?: AvailableTransactionType;
  /** The shop as it was named to them, or the account's id. */
  payee?: string | null;
}

let lastTold: ToldMade | undefined;

export function noteToldMade(told: ToldMade): void {
  lastTold = told;
  for (const tell of listeners) tell();
}

export const useLastTold = () => useSyncExternalStore(subscribe, () => lastTold);

export const isPaying = (): boolean => running > 0;

/** For what would take the account away under a payment. */
export const paymentsOver = (): Promise<void> =>
  new Promise((resolve) => {
    const check = () => {
      if (isPaying()) return;
      listeners.delete(check);
      resolve();
    };
    listeners.add(check);
    check();
  });

/** For what must not open over a payment. */
export const useIsPaying = () => useSyncExternalStore(subscribe, isPaying);

/** For a page that stays open while money moves elsewhere. Loads once it may: what is on its way may be from before. */
export function useAfterPayments(load: () => void, mayLoad = true): void {
  const count = useSyncExternalStore(subscribe, () => settled);
  const known = useRef(count);
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!mayLoad || known.current === count) return;
    known.current = count;
    byItself(() => loadNow());
  }, [count, mayLoad]);
}
