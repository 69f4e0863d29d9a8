import { randomId } from '@/platform/randomId';
import { syncStore } from '@/platform/syncStore';

const KEY = 'signInPortal';

/** Long enough to look for a code in one's mail. */
const ANSWERED_WITHIN_MS = 15 * 60_000;

function heldState(): string | undefined {
  const { state, openedAt } = JSON.parse(syncStore.get(KEY) ?? '{}');
  const age = Date.now() - openedAt;
  return age >= 0 && age < ANSWERED_WITHIN_MS ? state : undefined;
}

/**
 * The key that an answer of the portal has to bear. Android leaves the page open when the member looks at the app meanwhile,
 * and may end the app behind it, so the key outlives both; pages that are opened until it is answered share it.
 */
export function openPortalState(): string {
  const state = heldState() ?? randomId();
  syncStore.set(KEY, JSON.stringify({ state, openedAt: Date.now() }));
  return state;
}

export const isPortalState = (state: string | undefined): boolean => !!state && state === heldState();

/** Answered, or of no use any more: somebody is signed in. */
export const forgetPortalState = (): void => syncStore.remove(KEY);
