import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';
import { serve } from '@hono/node-server';
import { createApp } from './app.ts';
import { createSandbox } from './sandbox.ts';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4600' },
    web: { type: 'string' },
    /** Ends with the program that started it, however that one ends. */
    attached: { type: 'boolean', default: false },
  },
});

const sandbox = createSandbox('http://localhost:8081');
const server = serve(
  { fetch: createApp(sandbox).fetch, port: Number(values.port) },
  ({ port }: AddressInfo) => console.log(JSON.stringify({ url: `http://localhost:${port}` })),
);

if (values.attached) process.stdin.on('end', () => process.exit(0)).resume();

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    server.close();
    process.exit(0);
  });
}
