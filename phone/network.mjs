/** React Native's network module and its blobs, on Node's own http. */
import { Buffer } from 'node:buffer';
import http from 'node:http';
import * as timers from 'node:timers';

/** Every picture is the same one. */
const PICTURE = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0, 0, 0, 0, 0, 0, 0, 0]);

/**
 * Writes a multipart body: each part opens with the boundary, and two more dashes close the last.
 * A part without a string, such as a file, gets the picture's bytes.
 */
function formOf(parts, boundary) {
  const written = parts.flatMap(({ headers, string }) => {
    // Each header ends its own line, so the line break added after them makes the blank line
    // before the content.
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}\r\n`);
    const content = string === undefined ? PICTURE : Buffer.from(string);
    return [Buffer.from(`--${boundary}\r\n${lines.join('')}\r\n`), content, Buffer.from('\r\n')];
  });
  return Buffer.concat([...written, Buffer.from(`--${boundary}--\r\n`)]);
}

/** `route` tells where a request goes, and while `line.isCut` none arrives. */
export function createNetwork({ platform, tell, route, line }) {
  // Requests under way by id. Being in here also means that the app has still to hear how a
  // request ended.
  const running = new Map();
  const blobs = new Map();
  let last = 0;

  // A view of the stored bytes, not a copy.
  const part = ({ blobId, offset, size }) => blobs.get(blobId).subarray(offset, offset + size);

  // Comparing with undefined lets an empty string still count as a body.
  const bodyOf = (data, boundary) => {
    if (data?.formData) return formOf(data.formData, boundary);
    if (data?.string !== undefined) return Buffer.from(data.string);
    if (data?.base64 !== undefined) return Buffer.from(data.base64, 'base64');
    return data?.blob && part(data.blob);
  };

  const start = (id, { method, url, headers, data, responseType, timeout }) => {
    // Taken out first, so that an error coming later is not told as a second end.
    const end = (...rest) => {
      running.delete(id);
      tell('didCompleteNetworkResponse', [id, ...rest]);
    };
    // The app hears status, data and end in this order. An empty blob is still told, with size 0,
    // while empty text is left out.
    const answer = (status, answered, bytes) => {
      tell('didReceiveNetworkResponse', [id, status, answered, url]);
      if (responseType === 'blob') {
        const blobId = `answer-${id}`;
        blobs.set(blobId, bytes);
        const type = answered['content-type'] ?? '';
        tell('didReceiveNetworkData', [id, { blobId, offset: 0, size: bytes.length, type }]);
      } else if (bytes.length > 0) {
        const text = bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
        tell('didReceiveNetworkData', [id, text]);
      }
      end(null);
    };
    // Looked at only as a request starts: one already running goes on.
    if (line.isCut) return end('The Internet connection appears to be offline.', false);
    const address = route(url);
    // Nothing leaves this computer.
    if (address.startsWith('https:')) return answer(200, {}, Buffer.from('{"results":[]}'));

    const boundary = `part${id}`;
    const body = bodyOf(data, boundary);
    const all = { ...headers };
    if (data?.formData) all['content-type'] = `multipart/form-data; boundary=${boundary}`;
    // The body is a Buffer by now, so this counts bytes: "é" counts as 2.
    if (body) all['content-length'] = body.length;
    const request = http.request(address, { method, headers: all, timeout: timeout || undefined });
    running.set(id, request);
    request.on('response', (response) => {
      // Node gives repeated cookies as an array, which becomes one text: ['a=1', 'b=2'] turns into
      // 'a=1,b=2'.
      const answered = Object.entries(response.headers).map(([name, value]) => [name, String(value)]);
      const chunks = [];
      response.on('data', (chunk) => chunks.push(chunk));
      // Joined before decoding, since a letter of several bytes may be split between chunks.
      response.on('end', () =>
        answer(response.statusCode, Object.fromEntries(answered), Buffer.concat(chunks)),
      );
    });
    // Node only reports the timeout. Destroying the request ends it, and the message tells the
    // error handler why.
    request.on('timeout', () => request.destroy(new Error('timeout')));
    // An aborted request has left `running`, so its error stays untold.
    request.on('error', ({ message }) => running.has(id) && end(message, message === 'timeout'));
    request.end(body);
  };

  return {
    Networking: {
      // On iOS the id is made here and handed over before the start is queued, so the app knows it
      // before any event. Android brings its own id, and headers as pairs.
      sendRequest(...args) {
        if (platform === 'ios') {
          const [request, answer] = args;
          const id = ++last;
          answer(id);
          timers.setImmediate(start, id, request);
        } else {
          const [method, url, id, headers, data, responseType, , timeout] = args;
          const request = { method, url, headers: Object.fromEntries(headers), data, responseType, timeout };
          timers.setImmediate(start, id, request);
        }
      },
      // Removed before it is destroyed, or the error handler would report the abort as a failure.
      abortRequest(id) {
        const request = running.get(id);
        running.delete(id);
        request?.destroy();
      },
      clearCookies: (done) => done(true),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
      createFromParts(parts, id) {
        // Pieces are texts or ranges of earlier blobs, and are copied into one new blob, which
        // outlasts the release of its sources.
        const bytes = parts.map((one) => (one.type === 'string' ? Buffer.from(one.data) : part(one.data)));
        blobs.set(id, Buffer.concat(bytes));
      },
      release: (id) => void blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: async (blob) => part(blob).toString('utf8'),
      readAsDataURL: async (blob) => `data:${blob.type};base64,${part(blob).toString('base64')}`,
    },
  };
}
