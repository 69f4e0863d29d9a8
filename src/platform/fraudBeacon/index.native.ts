import { NativeModules } from 'react-native';
import type { FraudBeacon } from './types';

/** The service hands its beacon to its customers only: a build that holds it registers it under this name. */
const beacon = NativeModules.ZeltoFraudBeacon as Omit<FraudBeacon, 'isAvailable'> | undefined;

export const fraudBeacon: FraudBeacon = {
  isAvailable: () => beacon !== undefined && beacon !== null,
  start: (shop, session, debug) => beacon?.start(shop, session, debug),
  getCookie: (onCookie, onFailure) => beacon?.getCookie(onCookie, onFailure),
  logRequest: (path) => beacon?.logRequest(path),
};
