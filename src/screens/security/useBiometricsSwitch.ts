import { useState } from 'react';
import { tellFailure } from '@/api/tellFailure';
import { useRunning } from '@/hooks/generic/useRunning';
import { heldPinToken } from '@/hooks/security/heldToken';
import { askSensorOrTell, lastSensor } from '@/hooks/security/sensors';
import { switchBiometrics, useBioAuth } from '@/hooks/security/useBioAuth';
import { setBioAuthPermissionCheckCompleted, setBiometryStatus } from '@/store/memberActions';
import { store } from '@/store/store';

interface PinCheck {
  open: () => void;
  close: () => void;
}

const markOfferAnswered = () => store.dispatch(setBioAuthPermissionCheckCompleted(true));

/** The settings page's switch for paying with face or finger. It asks for the PIN unless that was just typed. */
export function useBiometricsSwitch(pinCheck: PinCheck) {
  const [last] = useState(lastSensor);
  const { biometryType, isBiometryEnabled } = useBioAuth(last);
  const isWanted = !isBiometryEnabled;
  const [isSaving, run] = useRunning();

  /** Switching off needs no face. */
  const isConfirmed = async () => !isWanted || (await askSensorOrTell(biometryType));

  /** The switch moves at once, and back when the server refuses. */
  async function save() {
    store.dispatch(setBiometryStatus(isWanted));
    await run(() => switchBiometrics(isWanted)).catch((error) => tellFailure(error));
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
    const answer = await isConfirmed();
    // Without a sensor that answers, the pad would only ask for the same PIN again.
    if (answer !== false) pinCheck.close();
    if (!answer) return;
    void save();
    markOfferAnswered();
  }

  return { biometryType, isBiometryEnabled, isSaving, toggle, onPinProven };
}
