import { runInThisContext } from 'node:vm';

/**
 * The Jest preset puts a fetch in place that reaches no network. Tests that talk to the sandbox need the real one,
 * which is still there outside Jest's own context.
 */
for (const name of [
  'fetch',
  'Headers',
  'Request',
  'Response',
  'FormData',
  'AbortController',
  'AbortSignal',
]) {
  Object.defineProperty(globalThis, name, {
    value: runInThisContext(name),
    configurable: true,
    writable: true,
  });
}

/** A test without a sandbox of its own must not reach one that somebody runs here: to this port, fetch never connects. */
process.env.EXPO_PUBLIC_API_HOST = 'http://localhost:9';
