/*
 * Puts the phone's own question first, then the switch on the server, and marks the permission
 * check as completed only after both have succeeded. The other ways out of `enable` answer false
 * instead of rejecting, and `finally` frees the button after each attempt that began.
 */
import { useState } from 'react';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { setBioAuthPermissionCheckCompleted } from '@/store/memberActions';
import { store } from '@/store/store';
import { askSensorOrTell, BioAuthTypeMapping } from './sensors';
import { switchBiometrics, useBioAuth } from './useBioAuth';

/** The button of an offer to pay with the phone's sensor. A cancel or a failure leaves the offer open. */
export function useEnableBiometrics() {
  const { biometryType } = useBioAuth();
  const [isSwitching, setIsSwitching] = useState(false);

  /** Answers whether biometrics are on now. */
  async function enable(): Promise<boolean> {
    if (isSwitching) return false;
    const name = BioAuthTypeMapping[biometryType && biometryType !== 'NONE' ? biometryType : 'BIOMETRICS'];
    setIsSwitching(true);
    try {
      // False is a cancel, and undefined a failure that the member has already been told of, so
      // neither needs a message here.
      if (!(await askSensorOrTell(biometryType))) return false;
      await switchBiometrics(true);
      showAlert({ level: ZeltoNotificationLevel.SUCCESS, message: `${name} has been enabled` });
      store.dispatch(setBioAuthPermissionCheckCompleted(true));
      return true;
    } catch (error) {
      logError(error, { fileName: 'useEnableBiometrics', functionName: 'enable' });
      tellCouldNot(error, `switch on ${name}`);
      return false;
    } finally {
      setIsSwitching(false);
    }
  }

  return { biometryType, isSwitching, enable };
}
