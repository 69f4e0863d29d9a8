import { tellFailure } from '@/api/alerts';
import { logError } from '@/api/logger';
import { useRunning } from '@/hooks/generic/useRunning';
import { heldPinToken } from '@/hooks/security/heldToken';
import { askSensor } from '@/hooks/security/sensors';
import { useBioAuth } from '@/hooks/security/useBioAuth';
import { setBioAuthPermissionCheckCompleted, setBiometryStatus } from '@/store/memberActions';
import { store } from '@/store/store';

interface PinCheck {
  open: () => void;
  close: () => void;
}

const markOfferAnswered = () => store.dispatch(setBioAuthPermissionCheckCompleted(true));

/** The settings page's switch for paying with face or finger. It asks for the PIN unless that was just typed. */
export function useBiometricsSwitch(pinCheck: PinCheck) {
  const { biometryType, isBiometryEnabled, updateBiometricAuthStatus } = useBioAuth();
  const isWanted = !isBiometryEnabled;
  const [isSaving, run] = useRunning();

  /** Switching off needs no face. */
  async function isConfirmed(): Promise<boolean> {
    if (!isWanted) return true;
    try {
      return await askSensor(biometryType);
    } catch (error) {
      logError(error, { fileName: 'PrivacyAndSecurity', functionName: 'confirmBiometrics' });
      tellFailure();
      return false;
    }
  }

  /** The switch moves at once, and back when the server refuses. */
  async function save() {
    const { userId } = store.getState().user.user;
    store.dispatch(setBiometryStatus(isWanted));
    const isAccepted = await run(() => updateBiometricAuthStatus(isWanted));
    if (isAccepted || userId !== store.getState().user.user.userId) return;
    store.dispatch(setBiometryStatus(!isWanted));
    tellFailure();
  }

  async function toggle() {
    if (!heldPinToken()) {
      pinCheck.open();
    } else {
      if (!(await isConfirmed())) return;
      void save();
    }
    markOfferAnswered();
  }

  async function onPinProven() {
    if (!(await isConfirmed())) return;
    void save();
    pinCheck.close();
    markOfferAnswered();
  }

  return { biometryType, isBiometryEnabled, isSaving, toggle, onPinProven };
}
