/*
 * Fetches a picture chunk by chunk into memory and returns an object URL for it, typed as the
 * server declared.
 */
import { withLimits } from './limits';
import type { FileCache } from './types';

/** A page has no files: an address in memory takes their place. */
export const fileCache: FileCache = {
  downloadPicture: (url) =>
    withLimits(url, async (signal, onBytes) => {
      const response = await fetch(url, { signal });
      // `fetch` also resolves for answers such as 404, whose error page would otherwise pass for a
      // picture.
      if (!response.ok || !response.body) throw new Error(`The server answered ${response.status}.`);
      const parts: Uint8Array<ArrayBuffer>[] = [];
      let size = 0;
      // Reading in chunks lets the limit strike midway: once the sum passes it, the signal aborts
      // and the next read rejects.
      for (const reader = response.body.getReader(); ; ) {
        const { done, value } = await reader.read();
        if (done) break;
        parts.push(value);
        size += value.length;
        onBytes(size);
      }
      return URL.createObjectURL(new Blob(parts, { type: response.headers.get('content-type') ?? '' }));
    }),
};
