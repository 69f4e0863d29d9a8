/** React Native's network module and its blobs, on Node's own http. */
import { Buffer } from 'node:buffer';
import http from 'node:http';
import * as timers from 'node:timers';

export function createNetwork({ platform, callScript, route, onRequest, isOffline = () => false }) {
  const running = new Map();
  const blobs = new Map();
  const send = (event, ...body) => callScript('RCTDeviceEventEmitter', 'emit', event, body);
  let last = 0;

  const bytesOf = (data) => {
    if (!data) return undefined;
    if (data.string !== undefined) return Buffer.from(data.string);
    if (data.base64 !== undefined) return Buffer.from(data.base64, 'base64');
    if (data.blob)
      return blobs.get(data.blob.blobId).subarray(data.blob.offset, data.blob.offset + data.blob.size);
    return undefined;
  };

  const keep = (id, bytes, type = '') => {
    const blobId = `answer-${id}`;
    blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length, type };
  };

  const start = (id, { method, url: asked, headers, data, responseType, timeout }) => {
    const url = route(asked);
    onRequest(method, url);
    if (isOffline()) {
      timers.setTimeout(
        send,
        20,
        'didCompleteNetworkResponse',
        id,
        'The Internet connection appears to be offline.',
        false,
      );
      return;
    }
    const form = data?.formData;
    const boundary = `part${id}`;
    const body = form
      ? Buffer.concat([
          ...form.flatMap((part) => [
            Buffer.from(
              `--${boundary}\r\n${Object.entries(part.headers)
                .map(([name, value]) => `${name}: ${value}\r\n`)
                .join('')}\r\n`,
            ),
            part.string !== undefined
              ? Buffer.from(part.string)
              : Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0, 0, 0, 0, 0, 0, 0, 0]),
            Buffer.from('\r\n'),
          ]),
          Buffer.from(`--${boundary}--\r\n`),
        ])
      : bytesOf(data);
    const all = { ...headers, ...(form && { 'content-type': `multipart/form-data; boundary=${boundary}` }) };
    if (body) all['content-length'] = body.length;
    // Nothing leaves this computer.
    if (url.startsWith('https:')) {
      send('didReceiveNetworkResponse', id, 200, {}, asked);
      send(
        'didReceiveNetworkData',
        id,
        responseType === 'blob' ? keep(id, Buffer.from('{"results":[]}')) : '{"results":[]}',
      );
      send('didCompleteNetworkResponse', id, null);
      return;
    }
    const request = http.request(url, { method, headers: all, timeout: timeout || undefined });
    running.set(id, request);
    const end = (...rest) => {
      running.delete(id);
      send('didCompleteNetworkResponse', id, ...rest);
    };
    request.on('response', (response) => {
      const answered = Object.fromEntries(
        Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
      );
      send('didReceiveNetworkResponse', id, response.statusCode, answered, asked);
      const chunks = [];
      response.on('data', (chunk) => chunks.push(chunk));
      response.on('end', () => {
        const bytes = Buffer.concat(chunks);
        if (responseType === 'blob') {
          send('didReceiveNetworkData', id, keep(id, bytes, answered['content-type']));
        } else if (bytes.length > 0) {
          send('didReceiveNetworkData', id, bytes.toString(responseType === 'base64' ? 'base64' : 'utf8'));
        }
        end(null);
      });
    });
    request.on('timeout', () => request.destroy(new Error('timeout')));
    request.on('error', (error) => running.has(id) && end(error.message, error.message === 'timeout'));
    request.end(body);
  };

  const part = ({ blobId, offset, size }) => blobs.get(blobId).subarray(offset, offset + size);
  return {
    Networking: {
      sendRequest(...args) {
        if (platform === 'ios') {
          const id = ++last;
          args[1](id);
          timers.setImmediate(() => start(id, args[0]));
        } else {
          const [method, url, id, headers, data, responseType, , timeout] = args;
          timers.setImmediate(start, id, {
            method,
            url,
            headers: Object.fromEntries(headers),
            data,
            responseType,
            timeout,
          });
        }
      },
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
        blobs.set(
          id,
          Buffer.concat(parts.map((one) => (one.type === 'string' ? Buffer.from(one.data) : part(one.data)))),
        );
      },
      release: (id) => void blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: async (blob) => part(blob).toString('utf8'),
      readAsDataURL: async (blob) => `data:${blob.type};base64,${part(blob).toString('base64')}`,
    },
  };
}
