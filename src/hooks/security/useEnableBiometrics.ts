import { useState } from 'react';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { tellCouldNot } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { setBioAuthPermissionCheckCompleted } from '@/store/memberActions';
import { store } from '@/store/store';
import { askSensor, BioAuthTypeMapping } from './sensors';
import { switchBiometrics, useBioAuth } from './useBioAuth';

/** The button of an offer to pay with the phone's sensor. A cancel or a failure leaves the offer open. */
export function useEnableBiometrics() {
  const { biometryType } = useBioAuth();
  const [isSwitching, setIsSwitching] = useState(false);

  async function askAndSwitch(type: keyof typeof BioAuthTypeMapping): Promise<boolean> {
    if (!(await askSensor(type))) return false;
    await switchBiometrics(true);
    const message = `${BioAuthTypeMapping[type]} has been enabled`;
    showAlert({ level: ZeltoNotificationLevel.SUCCESS, message });
    store.dispatch(setBioAuthPermissionCheckCompleted(true));
    return true;
  }

  /** Answers whether biometrics are on now. */
  async function enable(): Promise<boolean> {
    if (!biometryType || biometryType === 'NONE' || isSwitching) return false;
    setIsSwitching(true);
    try {
      return await askAndSwitch(biometryType);
    } catch (error) {
      logError(error, { fileName: 'useEnableBiometrics', functionName: 'enable' });
      tellCouldNot(error, `switch on ${BioAuthTypeMapping[biometryType]}`);
      return false;
    } finally {
      setIsSwitching(false);
    }
  }

  return { biometryType, isSwitching, enable };
}
