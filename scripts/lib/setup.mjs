/** What every command needs first. Runs on any Node.js from 20 on, without a single installed package. */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { homedir, tmpdir } from 'node:os';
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

// npm hands a signal to its shell alone, which would leave us behind.
if (process.env.npm_lifecycle_event) {
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && process.kill(process.pid, 'SIGTERM'), 500).unref();
}

/** Whether each package of the lock is there. The files' ages say nothing: a change of branch writes the lock anew. */
function isInstalled() {
  const packagesIn = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  try {
    const installed = packagesIn('node_modules/.package-lock.json');
    return Object.entries(packagesIn('package-lock.json')).every(
      // Optional ones are for other systems.
      ([path, { version, optional }]) =>
        !path || installed[path]?.version === version || (optional && !installed[path]),
    );
  } catch {
    return false;
  }
}

/** What `spawn` takes. Windows finds npm and the installed tools by its shell alone, which takes one line and splits it at blanks. */
export function commandLine(command, args, options) {
  if (process.platform !== 'win32') return [command, args, { cwd: root, ...options }];
  const line = [command, ...args].map((word) => (word.includes(' ') ? `"${word}"` : word)).join(' ');
  return [line, [], { cwd: root, shell: true, ...options }];
}

const npm = (args, options) => spawnSync(...commandLine('npm', args, options));

/** An answer of any kind will do: not every registry knows the question. */
function doesRegistryAnswer() {
  const { status, stderr } = npm(['ping', '--fetch-retries=0'], { timeout: 10_000, encoding: 'utf8' });
  return status === 0 || /code E\d{3}/.test(stderr);
}

export function installPackages() {
  if (isInstalled()) return;
  // Engine warnings of the older Node.js would fill pages.
  const install = ['ci', '--loglevel=error', '--no-audit', '--no-fund'];
  // npm itself would try for minutes.
  if (doesRegistryAnswer()) {
    console.log('Installing packages. The first time takes a few minutes.');
  } else {
    console.log('The registry does not answer. Installing what npm has kept from earlier times.');
    install.push('--offline');
  }
  const { status } = npm(install, { stdio: 'inherit' });
  if (status === 0) return;
  console.error('The packages could not be installed.');
  process.exit(status ?? 1);
}

const running = new Set();

/** Ends with this program. */
export function run(command, args, options = {}) {
  const child = spawn(...commandLine(command, args, { env: environment, ...options }));
  running.add(child);
  child.once('close', () => running.delete(child));
  return child;
}

/** Ends this program with the first of those given, and all of them with it: none is of use without the others. */
export function endTogether(...programs) {
  const end = (signal) => {
    for (const program of programs) program.kill(signal);
  };
  for (const program of programs) {
    program.once('exit', (code) => {
      end();
      process.exitCode ??= code ?? 0;
    });
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => end(signal));
}

/** A folder that goes when this program ends, in whatever way but a hard one. */
export function temporaryFolder(name) {
  const folder = mkdtempSync(join(tmpdir(), `zelto-${name}-`));
  process.once('exit', () => {
    for (const child of running) child.kill();
    rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
  });
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));
  return folder;
}

/** For programs that leave things in the system's temporary folder. */
export const temporaryIn = (folder) => ({ TMPDIR: folder, TEMP: folder, TMP: folder });

const listening = (port, host) =>
  new Promise((resolve) => {
    const server = createServer()
      .once('error', () => resolve(undefined))
      .once('listening', () => resolve(server))
      .listen(port, host);
  });

/**
 * The wanted port, or the next one that is free. Who gets it listens only seconds later, so a door of our own marks it as taken
 * for whatever starts beside.
 */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 100; port++) {
    const mark = await listening(port + 20_000, '127.0.0.1');
    if (!mark) continue;
    const probe = await listening(port);
    if (probe) {
      await new Promise((resolve) => probe.close(resolve));
      mark.unref();
      return port;
    }
    mark.close();
  }
  throw new Error(`No free port from ${wanted} on`);
}

/** Where Chrome, Chromium and Edge are when they don't stand on the path. */
const browserPlaces = {
  darwin: [
    'Google Chrome.app/Contents/MacOS/Google Chrome',
    'Chromium.app/Contents/MacOS/Chromium',
    'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  ].flatMap((path) => [join('/Applications', path), join(homedir(), 'Applications', path)]),
  win32: [process.env.PROGRAMFILES, process.env['PROGRAMFILES(X86)'], process.env.LOCALAPPDATA].flatMap(
    (folder = '') => [
      join(folder, 'Google/Chrome/Application/chrome.exe'),
      join(folder, 'Microsoft/Edge/Application/msedge.exe'),
    ],
  ),
};

const browserNames = [
  'chromium',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'chromium-browser',
];

function lookForBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = browserNames.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...places, ...(browserPlaces[process.platform] ?? [])].find((path) => existsSync(path));
}

/** The browser for the journeys: from the setting, or installed. As root on Debian it is installed when missing. */
export function findChromium() {
  const named = process.env.CHROMIUM_PATH;
  if (named && !existsSync(named)) {
    console.error(`CHROMIUM_PATH names ${named}, which is not there.`);
    process.exit(1);
  }
  const found = named || lookForBrowser();
  if (found) return found;
  const isDebian =
    existsSync('/etc/os-release') && /^ID="?debian/m.test(readFileSync('/etc/os-release', 'utf8'));
  if (isDebian && process.getuid?.() === 0) {
    console.log('Installing Chromium for the browser tests.');
    spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'ignore' });
    const installed = lookForBrowser();
    if (installed) return installed;
  }
  console.error(
    'The browser tests need Chrome, Chromium or Edge: install one, or name its program in CHROMIUM_PATH.',
  );
  process.exit(1);
}
