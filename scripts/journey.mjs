/**
 * Runs the named journeys, or all: `npm run journey -- e2e/shop.test.ts`. The web app is built when its code is newer than the
 * last build.
 */
import { mkdirSync, readdirSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import {
  environment,
  findChromium,
  installPackages,
  root,
  run,
  temporaryFolder,
  temporaryIn,
} from './lib/setup.mjs';

const chromium = findChromium();
installPackages();

const web = join(root, 'node_modules/.cache/zelto/web');
const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const newest = Math.max(
  ...['src', 'packages', 'assets', 'public'].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true }).map((path) => changedAt(join(root, folder, path))),
  ),
  ...['package-lock.json', 'app.config.ts', 'babel.config.js', 'metro.config.js'].map((file) =>
    changedAt(join(root, file)),
  ),
);

function ended(command, args, env) {
  const child = run(command, args, { stdio: 'inherit', env: { ...environment, ...env } });
  return new Promise((resolve) => child.once('close', resolve));
}

if (changedAt(web) <= newest) {
  mkdirSync(web, { recursive: true });
  const started = new Date();
  const env = { CI: '1', EXPO_NO_DOTENV: '1', EXPO_PUBLIC_API_HOST: 'same-origin' };
  const code = await ended('expo', ['export', '-p', 'web', '--output-dir', web], env);
  // What was written while it was built is newer than the build.
  utimesSync(web, started, code === 0 ? started : 0);
  if (code) process.exit(code);
}

const named = process.argv.slice(2);
const code = await ended('node', ['--test', ...(named.length > 0 ? named : ['e2e/*.test.ts'])], {
  ZELTO_WEB_BUILD: web,
  CHROMIUM_PATH: chromium,
  ...temporaryIn(temporaryFolder('journey')),
});
process.exit(code ?? 1);
