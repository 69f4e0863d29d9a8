import { system } from '@/platform/system';

/** Failures for which the member has words on their screen, or will have: nobody says it again in vaguer ones. */
const told = new WeakSet<object>();
/** Failures of which the words have stood in front of the member, and who waits for that. */
const seen = new WeakSet<object>();
const waiting = new WeakMap<object, (() => void)[]>();

/** What a record was copied from. */
const originals = new WeakMap<object, object>();

/** The GraphQL client makes a new error of the same answer for whoever asked. */
function originOf(failure: unknown): object {
  const first = Object((failure as { errors?: unknown[] } | null)?.errors?.[0] ?? failure);
  return originals.get(first) ?? first;
}

/** The record that is shown may be a copy of what the answer brought: what becomes of it becomes of the failure. */
export const noteCopy = (copy: object, failure: unknown) => void originals.set(copy, originOf(failure));

export const noteTold = (failure: unknown) => void told.add(originOf(failure));

export const isTold = (failure: unknown) => told.has(originOf(failure));

/** The words stand in front of somebody. An alert that waits behind another app, or beneath a page, has told nobody yet. */
export function noteSeen(failure: unknown): void {
  const origin = originOf(failure);
  seen.add(origin);
  const due = waiting.get(origin) ?? [];
  waiting.delete(origin);
  for (const work of due) work();
}

/** The same for what stays on the screen until the member is back in the app, as a dialog does. */
export function noteShown(failure: unknown): void {
  if (system.isActive()) {
    noteSeen(failure);
    return;
  }
  const stopWaiting = system.onAppState((state) => {
    if (state !== 'active') return;
    stopWaiting();
    noteSeen(failure);
  });
}

/** Does something once the member has read of the failure. The phone may end the app before. */
export function whenSeen(failure: unknown, work: () => void): void {
  const origin = originOf(failure);
  if (seen.has(origin)) work();
  else waiting.set(origin, [...(waiting.get(origin) ?? []), work]);
}
