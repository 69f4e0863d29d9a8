import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { Biometrics, Sensor } from './types';

/** The member's own doing, as opposed to a sensor that does not work. */
const refusals: string[] = [
  'user_cancel',
  'app_cancel',
  'system_cancel',
  'user_fallback',
  'authentication_failed',
  'timeout',
] satisfies LocalAuthentication.LocalAuthenticationError[];

export const biometrics: Biometrics = {
  async sensor(): Promise<Sensor | null> {
    if (Platform.OS !== 'ios') {
      // A weak sensor takes a photograph for the face: nothing to pay with.
      const level = await LocalAuthentication.getEnrolledLevelAsync();
      return level === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG ? 'Biometrics' : null;
    }
    if (!(await LocalAuthentication.isEnrolledAsync())) return null;
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return types.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async prompt(message) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      // The phone's passcode proves less than the app's own PIN, which is asked for next.
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
    });
    if (!result.success && !refusals.includes(result.error)) {
      throw new Error(`The biometric sensor failed: ${result.error}`);
    }
    return { success: result.success };
  },
};
