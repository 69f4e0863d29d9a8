/*
 * Records `start` and `logRequest` instead of sending anything, and hands out a fixed cookie
 * within the call, so `getCookie` never fails.
 */
import { record } from '../standIns/script';
import type { FraudBeacon } from './types';

export const fraudBeacon: FraudBeacon = {
  isAvailable: () => true,
  start: (shop, session, debug) => record('fraudBeacon', 'start', shop, session, debug),
  getCookie: (onCookie) => onCookie('browser-beacon'),
  logRequest: (path) => record('fraudBeacon', 'logRequest', path),
};
