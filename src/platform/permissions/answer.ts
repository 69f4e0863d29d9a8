import type { PermissionState } from './types';

/** The shape in which the Expo modules answer. */
export interface Answer {
  granted: boolean;
  canAskAgain: boolean;
}

/** An iPhone's member may share only chosen contacts. That is granted too: the address book then holds no others. */
export function stateOf({ granted, canAskAgain }: Answer): PermissionState {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
