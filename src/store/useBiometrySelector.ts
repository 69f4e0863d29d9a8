import { useSelector } from 'react-redux';
import { isBiometryEnabledFor } from './slices/biometry';
import type { RootState } from './store';

/** Whether the signed-in member pays with biometrics on this phone. */
export const useBiometrySelector = () =>
  useSelector((state: RootState) => isBiometryEnabledFor(state.biometry, state.user.user.userId));
