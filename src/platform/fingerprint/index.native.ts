import type { Fingerprint } from './types';

/** No fingerprint service is chosen yet; sign-in requests go without this record. */
export const fingerprint: Fingerprint = {
  async collect() {
    throw new Error('This build has no device fingerprint.');
  },
};
