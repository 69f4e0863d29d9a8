import type { PermissionState } from './types';

/** The shape in which the Expo modules answer. */
export interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: string;
}

export function stateOf({ granted, canAskAgain, accessPrivileges }: Answer): PermissionState {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
