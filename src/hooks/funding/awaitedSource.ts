import { useSyncExternalStore } from 'react';
import { endAfter } from '@/utils/endAfter';

let awaited = 0;
const listeners = new Set<() => void>();

function add(change: 1 | -1): void {
  awaited += change;
  for (const tell of listeners) tell();
}

/** The member has added a source that no wallet names yet: until then another one would pay. */
export function whileAwaited(load: () => Promise<void>): Promise<void> {
  add(1);
  return endAfter(load, () => add(-1));
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsSourceAwaited = (): boolean => useSyncExternalStore(subscribe, () => awaited > 0);
