import type { Fingerprint } from './types';

/** No fingerprint service is set: sign-in requests go without this record. */
export const fingerprint: Fingerprint = {
  collect: async () => undefined,
};
