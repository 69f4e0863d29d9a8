import { useSyncExternalStore } from 'react';

let running = 0;
const listeners = new Set<() => void>();

function add(change: 1 | -1): void {
  running += change;
  for (const tell of listeners) tell();
}

/** Money is on its way until the answer is called, which is done once. */
export function beginPayment(): () => void {
  add(1);
  return () => add(-1);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For what must not open over a payment. */
export const useIsPaying = () => useSyncExternalStore(subscribe, () => running > 0);
