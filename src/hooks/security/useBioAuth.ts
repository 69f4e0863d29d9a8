import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import type { BioAuthType } from '@/constants/appEnums';
import { NavigationService } from '@/navigation/NavigationService';
import { deviceInfo } from '@/platform/deviceInfo';
import { setBiometryStatus } from '@/store/memberActions';
import { store } from '@/store/store';
import { useBiometrySelector } from '@/store/useBiometrySelector';
import { type Change, change } from '../generic/change';
import { biometricOfferState } from './biometricOffer';
import { forgetHeldTokens, sessionToken, startBiometrySession } from './heldToken';
import { securityRequest } from './securityRequest';
import { sensorPictures } from './sensorPictures';
import { askSensor, BioAuthTypeMapping, findSensor } from './sensors';
import { type PinRequest, pinAuth } from './usePinAuth';

interface BioAuthResult {
  success: boolean;
  /** What money-moving requests carry. Held exactly when `success` is true. */
  token: string | null;
}

/** Undefined on a phone without a usable sensor. */
function useSensorType(untilKnown: BioAuthType | undefined): BioAuthType | undefined {
  const [type, setType] = useState(untilKnown);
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

/** What the backend says of this phone. Nothing when its answer does not say. */
async function askStatus(tries?: number): Promise<boolean | undefined> {
  const deviceId = encodeURIComponent(await deviceInfo.uniqueId());
  const path = `biometric-auth?deviceId=${deviceId}`;
  return (await securityRequest<{ status?: boolean }>(path, 'GET', undefined, tries)).status;
}

const showStatus = (isOn: boolean) => store.dispatch(setBiometryStatus(isOn));

const statusChange = (isOn: boolean): Change<boolean> => ({
  of: 'biometrics',
  to: isOn,
  async send() {
    const body = { deviceId: await deviceInfo.uniqueId(), isBiometricAuthEnabled: isOn };
    return (await securityRequest<{ success?: boolean }>('biometric-auth', 'PATCH', body, 1)).success;
  },
  ask: () => askStatus(1),
  show: showStatus,
  tell: (cause) => logError(cause, loggerDetails('updateBiometricAuthStatus')),
});

/**
 * Switches biometrics for this member on this phone. Rejects when that does not hold, and the phone then goes by what does.
 * While nobody knows, it asks for the PIN.
 */
export async function switchBiometrics(isOn: boolean): Promise<void> {
  // What was switched off never comes on again by itself.
  const { ending, cause } = await change({ ...statusChange(isOn), isSentLater: !isOn });
  if (ending === 'holds') showStatus(isOn);
  if (ending === 'unknown') showStatus(false);
  if (ending !== 'holds' && (ending !== 'unknown' || isOn)) throw cause;
}

/** The same where the member has asked for nothing now: a failure leaves the phone as it is. True once the server agreed. */
export async function updateBiometricAuthStatus(isOn: boolean): Promise<boolean> {
  const { ending } = await change({ ...statusChange(isOn), show: () => {} });
  if (ending === 'holds') showStatus(isOn);
  return ending === 'holds';
}

/**
 * Whether the server has biometrics on for this phone. Nothing when it did not say: whoever switches them on
 * again for a phone that the server forgot must not do so then.
 */
export async function getBiometricAuthStatus(): Promise<boolean | undefined> {
  try {
    return await askStatus();
  } catch (error) {
    logError(error, loggerDetails('getBiometricAuthStatus'));
    return undefined;
  }
}

/**
 * Face or finger in place of the PIN. The phone is asked for its sensor each time: until it answers there is none, or the one that
 * the page begins with.
 */
export function useBioAuth(untilKnown?: BioAuthType) {
  const biometryType = useSensorType(untilKnown);
  const isBiometryEnabled = useBiometrySelector();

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
      if (token) startBiometrySession(token);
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
