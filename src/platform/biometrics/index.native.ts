import * as LocalAuthentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { Biometrics, Sensor } from './types';

const { AuthenticationType } = LocalAuthentication;

/** The member's own doing, as opposed to a sensor that does not work. */
const refusals: string[] = [
  'user_cancel',
  'app_cancel',
  'system_cancel',
  'user_fallback',
  'authentication_failed',
  'timeout',
  'lockout',
] satisfies LocalAuthentication.LocalAuthenticationError[];

export const biometrics: Biometrics = {
  async sensor(): Promise<Sensor | null> {
    if (!(await LocalAuthentication.isEnrolledAsync())) return null;
    const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
    if (types.length === 0) return null;
    if (Platform.OS !== 'ios') return 'Biometrics';
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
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
