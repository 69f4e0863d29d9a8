import { asyncStore } from '@/platform/asyncStore';

/** Stands in the store from an update's restart until the next run has loaded the member's records afresh. */
export const RESTART_NOTE = 'zeltoCodePushShouldUpdate';

export const noteRestart = () => asyncStore.set(RESTART_NOTE, 'true');
export const forgetRestart = () => asyncStore.remove(RESTART_NOTE);

let restarted: Promise<boolean> | undefined;

/**
 * Whether this run took the place of an earlier one. The libraries outlive it, and tell once more which link and which
 * notification had opened the app. Asked first when the app starts, before the note is taken away.
 */
export function hasRestarted(): Promise<boolean> {
  restarted ??= asyncStore.get(RESTART_NOTE).then(
    (note) => note === 'true',
    () => false,
  );
  return restarted;
}
