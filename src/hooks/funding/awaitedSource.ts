import { useSyncExternalStore } from 'react';
import { within } from '@/utils/within';
import { ANSWERS_BEHIND_MS } from '../generic/savedLately';

let awaited = 0;
const listeners = new Set<() => void>();

function add(change: 1 | -1): void {
  awaited += change;
  for (const tell of listeners) tell();
}

/** The member has added a source that no wallet names yet: until then another one would pay. */
export function whileAwaited(load: () => Promise<void>): Promise<void> {
  add(1);
  const loading = load();
  // A wallet that does not come keeps nobody from what they have: its retries take minutes.
  void within(ANSWERS_BEHIND_MS, loading).then(
    () => add(-1),
    () => add(-1),
  );
  return loading;
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsSourceAwaited = (): boolean => useSyncExternalStore(subscribe, () => awaited > 0);
