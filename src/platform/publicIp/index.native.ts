/*
 * Asks a configured web service for the phone's public IPv4 address and takes the first one found
 * in the answer's text.
 */
import { serviceSettings } from '../settings';
import type { PublicIp } from './types';

const IPV4 = /\b\d{1,3}(\.\d{1,3}){3}\b/;

export const publicIp: PublicIp = {
  async v4(timeoutMs) {
    if (!serviceSettings.publicIpUrl) throw new Error('EXPO_PUBLIC_PUBLIC_IP_URL is not set.');
    const stop = new AbortController();
    const timer = setTimeout(() => stop.abort(), timeoutMs);
    try {
      const response = await fetch(serviceSettings.publicIpUrl, { signal: stop.signal });
      // A page that tells of a failure may name addresses too.
      if (!response.ok) throw new Error(`The service answered ${response.status}.`);
      const address = IPV4.exec(await response.text())?.[0];
      if (!address) throw new Error('The answer holds no address.');
      return address;
    } finally {
      // Cleared only once the body is read, so the time limit covers the whole answer and not just
      // its headers.
      clearTimeout(timer);
    }
  },
};
