import { useEffect } from 'react';
import { biometryChoiceOf } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { getBiometricAuthStatus, updateBiometricAuthStatus } from './useBioAuth';

function heldChoice(): boolean | undefined {
  const { biometry, user } = store.getState();
  return biometryChoiceOf(biometry, user.user.userId);
}

/**
 * Tells a server that has forgotten this phone's face or finger, or has never heard that they were switched off because the app
 * ended right after the tap. Silence says nothing.
 */
async function restore(): Promise<void> {
  if (heldChoice() === undefined) return;
  const status = await getBiometricAuthStatus();
  // The member may have chosen anew meanwhile.
  const choice = heldChoice();
  if (status !== undefined && choice !== undefined && status !== choice)
    await updateBiometricAuthStatus(choice);
}

export function useRestoredBiometrics(): void {
  useEffect(() => void restore(), []);
}
