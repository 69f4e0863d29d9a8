import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import type { BioAuthType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { deviceInfo } from '@/platform/deviceInfo';
import { setBiometryStatus } from '@/store/memberActions';
import { setBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { useBiometrySelector } from '@/store/useBiometrySelector';
import { biometricOfferState } from './biometricOffer';
import { forgetHeldTokens, sessionToken } from './heldToken';
import { securityRequest } from './securityRequest';
import { sensorPictures } from './sensorPictures';
import { askSensor, BioAuthTypeMapping, findSensor } from './sensors';
import { type PinRequest, usePinAuth } from './usePinAuth';

interface BioAuthResult {
  success: boolean;
  /** What money-moving requests carry. Held exactly when `success` is true. */
  token: string | null;
}

/** Undefined while the phone is still being asked, and on a phone without a usable sensor. */
function useSensorType(): BioAuthType | undefined {
  const [type, setType] = useState<BioAuthType>();
  useEffect(() => {
    findSensor()
      .then(setType)
      .catch((error) => logError(error, { fileName: 'useBioAuth', functionName: 'initializeBioType' }));
  }, []);
  return type;
}

async function prove(
  biometryType: BioAuthType | undefined,
  pinAuth: (request: PinRequest) => Promise<string | undefined>,
): Promise<string | null> {
  if (!(await askSensor(biometryType))) return null;
  const deviceId = await deviceInfo.uniqueId();
  // `pinAuth` has told the member what went wrong.
  return (await pinAuth({ deviceId }).catch(() => null)) || null;
}

const loggerDetails = (functionName: string) => ({ fileName: 'BiometricPrompt', functionName });

/** Switches biometrics for this member on this phone. Rejects unless the server agreed. */
export async function switchBiometrics(isBiometricAuthEnabled: boolean): Promise<void> {
  try {
    const body = { deviceId: await deviceInfo.uniqueId(), isBiometricAuthEnabled };
    const answer = await securityRequest<{ success?: boolean }>('biometric-auth', 'PATCH', body);
    if (answer.success !== true) throw new Error('The server did not switch biometrics.');
    store.dispatch(setBiometryStatus(isBiometricAuthEnabled));
  } catch (error) {
    logError(error, loggerDetails('updateBiometricAuthStatus'));
    throw error;
  }
}

/** The same for whoever tells nobody of a failure. True once the server agreed. */
export const updateBiometricAuthStatus = (isBiometricAuthEnabled: boolean): Promise<boolean> =>
  switchBiometrics(isBiometricAuthEnabled).then(
    () => true,
    () => false,
  );

/**
 * Whether the server has biometrics on for this phone. Nothing when it did not say: whoever switches them on
 * again for a phone that the server forgot must not do so then.
 */
async function getBiometricAuthStatus(): Promise<boolean | undefined> {
  try {
    const deviceId = encodeURIComponent(await deviceInfo.uniqueId());
    const answer = await securityRequest<{ status?: boolean }>(`biometric-auth?deviceId=${deviceId}`, 'GET');
    return answer.status;
  } catch (error) {
    logError(error, loggerDetails('getBiometricAuthStatus'));
    return undefined;
  }
}

/** Face or finger in place of the PIN. */
export function useBioAuth() {
  const biometryType = useSensorType();
  const isBiometryEnabled = useBiometrySelector();
  const { pinAuth } = usePinAuth();

  /**
   * The gate before a request that moves money or reveals a card. On anything but success, also when it rejects,
   * the caller opens the PIN check, which then really asks.
   */
  async function showCheckBioAuthPrompt(): Promise<BioAuthResult> {
    const held = sessionToken();
    if (held) return { success: true, token: held };
    let token: string | null = null;
    try {
      token = await prove(biometryType, pinAuth);
    } finally {
      if (token) store.dispatch(setBiometrySession(token));
      else forgetHeldTokens();
    }
    return { success: token !== null, token };
  }

  /** Opens the offer to switch biometrics on, if it is due. Answers whether it did. */
  function navigateToBiometricPrompt(onFinish: () => void, outsideDrawer = false): boolean {
    if (!biometryType || biometryType === 'NONE' || biometricOfferState().isAnswered) return false;
    void NavigationService.navigate(outsideDrawer ? 'BiometricPromptOutsideDrawer' : 'BiometricPrompt', {
      onFinish,
      titleName: BioAuthTypeMapping[biometryType],
      image: sensorPictures[biometryType],
    });
    return true;
  }

  return {
    biometryType,
    isBiometryEnabled,
    navigateToBiometricPrompt,
    showCheckBioAuthPrompt,
    updateBiometricAuthStatus,
    getBiometricAuthStatus,
  };
}
