/** The script that phones get, as plain text with names and line breaks: a phone would be sent it as bytecode. */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** What a phone with a sandbox of its own is built for. */
export const forSandbox = { EXPO_PUBLIC_API_HOST: 'http://localhost:4600' };

/** What the `expo` command takes to write it. */
export const bundling = (system, folder, ...options) => [
  ...['export', '-p', system, '--output-dir', folder],
  ...['--no-bytecode', '--no-minify', ...options],
];

export function bundleIn(folder) {
  const scripts = readdirSync(folder, { recursive: true }).filter((path) => path.endsWith('.js'));
  if (scripts.length !== 1) throw new Error(`One script was to be written, not ${scripts.length}.`);
  return join(folder, scripts[0]);
}
