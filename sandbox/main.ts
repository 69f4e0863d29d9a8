import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { serve } from '@hono/node-server';
import { createApp } from './app.ts';
import { createSandbox } from './sandbox.ts';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4600' },
    /** A built web app to serve beside the API. */
    web: { type: 'string' },
    /** Where the app runs otherwise: links open it there. */
    app: { type: 'string', default: 'http://localhost:8081' },
    /** Ends with the program that started it, however that one ends. */
    attached: { type: 'boolean', default: false },
  },
});

const sandbox = createSandbox(values.app);
const web = values.web && resolve(values.web);
const app = createApp(sandbox, web);
const server = serve({ fetch: app.fetch, port: Number(values.port) }, ({ port }: AddressInfo) => {
  const url = `http://localhost:${port}`;
  if (web) sandbox.appUrl = url;
  console.log(JSON.stringify({ url }));
});

if (values.attached) process.stdin.on('end', () => process.exit(0)).resume();

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    server.close();
    process.exit(0);
  });
}
