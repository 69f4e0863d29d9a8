import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { isBiometryEnabledFor } from '@/store/slices/biometry';
import { type RootState, store } from '@/store/store';
import { useBiometrySelector } from '@/store/useBiometrySelector';
import { useBioAuth } from './useBioAuth';

/** A server that says it has forgotten this phone's face or finger is told again. Silence says nothing. */
export function useRestoredBiometrics(): void {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const isOn = useBiometrySelector();
  const { getBiometricAuthStatus, updateBiometricAuthStatus } = useBioAuth();
  const restore = useEffectEvent(async () => {
    if (!userId || !isOn || (await getBiometricAuthStatus()) !== false) return;
    // The member may have switched them off meanwhile.
    if (isBiometryEnabledFor(store.getState().biometry, userId)) await updateBiometricAuthStatus(true);
  });
  useEffect(() => void restore(), []);
}
