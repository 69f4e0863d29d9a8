import type { PublicIp } from './types';

/** The page talks to a sandbox on the same machine, which sees the loopback address. */
export const publicIp: PublicIp = { v4: async () => '127.0.0.1' };
