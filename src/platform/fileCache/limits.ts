import { apiHost } from '../settings';

/** Addresses come from push messages: whoever sends one must not be able to fill the phone or hold it up. */
export const MAX_BYTES = 5 * 1024 * 1024;
export const TIMEOUT_MS = 10000;

/** Beside https, the app's own backend: a sandbox on the developer's machine has no certificate. */
function isAllowed(url: string) {
  const { protocol, origin } = new URL(url);
  return protocol === 'https:' || origin === new URL(apiHost).origin;
}

/** Runs one download and gives up when it gets too big or takes too long. */
export async function withLimits<T>(
  url: string,
  download: (signal: AbortSignal, onBytes: (soFar: number) => void) => Promise<T>,
): Promise<T> {
  if (!isAllowed(url)) throw new Error('Only https addresses are downloaded.');
  const stop = new AbortController();
  let giveUp: (reason: Error) => void = () => {};
  const gaveUp = new Promise<never>((_, reject) => {
    giveUp = (reason) => {
      reject(reason);
      stop.abort(reason);
    };
  });
  const timer = setTimeout(() => giveUp(new Error('The download took too long.')), TIMEOUT_MS);
  try {
    const bytes = (soFar: number) => {
      if (soFar > MAX_BYTES) giveUp(new Error('The file is too big.'));
    };
    return await Promise.race([download(stop.signal, bytes), gaveUp]);
  } finally {
    clearTimeout(timer);
  }
}
