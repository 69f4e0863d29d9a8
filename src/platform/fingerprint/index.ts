/*
 * Gives the device's unique id as the visitor id, marked as a browser's.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import type { Fingerprint } from './types';

export const fingerprint: Fingerprint = {
  collect: async () => ({ visitorId: await deviceInfo.uniqueId(), source: 'browser' }),
};
