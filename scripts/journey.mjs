/**
 * Runs the named journeys, or all: `npm run journey -- e2e/shop.test.ts`. The web app is built when its code is newer than the
 * last build.
 */
import { existsSync, readdirSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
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

const named = process.argv.slice(2);
const missing = named.find((name) => !/^-|\*/.test(name) && !existsSync(join(root, name)));
if (missing) {
  console.error(`There is no ${missing}.`);
  process.exit(1);
}

const chromium = findChromium();
installPackages();
const work = temporaryFolder('journey');

const web = join(root, 'node_modules/.cache/zelto/web');
/** As old as the code of the last build, and missing when that was not finished. */
const finished = `${web}.finished`;
const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const newest = Math.max(
  ...['src', 'packages', 'plugins', 'assets', 'public'].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true }).map((path) => changedAt(join(root, folder, path))),
  ),
  ...['package-lock.json', 'app.config.ts', 'babel.config.js', 'metro.config.js'].map((file) =>
    changedAt(join(root, file)),
  ),
);

function ended(command, args, env, output = 'inherit') {
  const child = run(command, args, {
    stdio: ['inherit', output, 'inherit'],
    env: { ...environment, ...env },
  });
  return new Promise((resolve) => child.once('close', resolve));
}

if (changedAt(finished) <= newest) {
  rmSync(finished, { force: true });
  const started = new Date();
  const env = { CI: '1', EXPO_NO_DOTENV: '1', EXPO_PUBLIC_API_HOST: 'same-origin' };
  console.log('Building the web app.');
  // Expo lists every picture.
  const code = await ended('expo', ['export', '-p', 'web', '--output-dir', web], env, 'ignore');
  if (code !== 0) process.exit(code ?? 1);
  writeFileSync(finished, '');
  // What was written while it was built is newer than the build.
  utimesSync(finished, started, started);
}

const files = named.length > 0 ? named : ['e2e/*.test.ts'];
// As many browsers at once as eight cores carry.
const code = await ended('node', ['--test', '--test-concurrency=3', ...files], {
  ZELTO_WEB_BUILD: web,
  CHROMIUM_PATH: chromium,
  ...temporaryIn(work),
});
process.exit(code ?? 1);
