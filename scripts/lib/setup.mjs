/** What every command needs first. Runs on any Node.js from 20 on, without a single installed package. */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(dirname(fileURLToPath(import.meta.url))));
const bin = join(root, 'node_modules', '.bin');

/** The project's own Node.js comes first on the path, so that every tool runs on it. */
export const environment = {
  ...process.env,
  PATH: `${bin}${delimiter}${process.env.PATH ?? ''}`,
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
};

export function installPackages() {
  const installed = join(root, 'node_modules', '.package-lock.json');
  const lock = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lock).mtimeMs) return;
  console.log('Installing packages. The first time takes a few minutes.');
  // Engine warnings of the older Node.js would fill pages.
  const { status } = spawnSync('npm', ['ci', '--loglevel=error', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}

export function run(command, args, options = {}) {
  return spawn(command, args, {
    cwd: root,
    env: environment,
    shell: process.platform === 'win32',
    ...options,
  });
}

/** The wanted port, or the next one that is free. */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 100; port++) {
    const isFree = await new Promise((resolve) => {
      const probe = createServer()
        .once('error', () => resolve(false))
        .once('listening', () => probe.close(() => resolve(true)))
        .listen(port);
    });
    if (isFree) return port;
  }
  throw new Error(`No free port from ${wanted} on`);
}

/** Chromium from the setting or the path; as root on Debian it is installed when missing. */
export function findChromium() {
  const named = process.env.CHROMIUM_PATH;
  if (named) return named;
  const lookUp = () => {
    for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
      for (const folder of (process.env.PATH ?? '').split(delimiter)) {
        if (existsSync(join(folder, name))) return join(folder, name);
      }
    }
  };
  const found = lookUp();
  if (found) return found;
  const isDebian = existsSync('/etc/os-release') && /debian/i.test(readFileSync('/etc/os-release', 'utf8'));
  if (isDebian && process.getuid?.() === 0) {
    console.log('Installing Chromium for the browser tests.');
    spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'ignore' });
    const installed = lookUp();
    if (installed) return installed;
  }
  throw new Error('The browser tests need Chromium: install it, or name it in CHROMIUM_PATH.');
}
