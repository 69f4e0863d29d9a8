import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { environment, freePort, installPackages, root, run } from './lib/setup.mjs';

/** Whoever names a host of their own in `.env` gets that one: Expo reads the file, but never over what is set. */
function hasOwnHost() {
  const file = join(root, '.env');
  return existsSync(file) && /^\s*EXPO_PUBLIC_API_HOST\s*=\s*[^\s#]/m.test(readFileSync(file, 'utf8'));
}

installPackages();

const sandboxPort = await freePort(4600);
const appPort = await freePort(8081);
const sandboxUrl = `http://localhost:${sandboxPort}`;

const sandbox = run(
  'node',
  ['sandbox/main.ts', '--port', String(sandboxPort), '--app', `http://localhost:${appPort}`],
  { stdio: ['ignore', 'ignore', 'inherit'] },
);
const app = run('expo', ['start', '--port', String(appPort)], {
  stdio: 'inherit',
  env: hasOwnHost() ? environment : { EXPO_PUBLIC_API_HOST: sandboxUrl, ...environment },
});

// Neither is of use without the other.
for (const [name, child, other] of [
  ['sandbox', sandbox, app],
  ['app', app, sandbox],
]) {
  child.once('exit', (code) => {
    other.kill();
    if (code) console.error(`The ${name} stopped with code ${code}.`);
    process.exitCode = code ?? 0;
  });
}
function end(signal) {
  sandbox.kill(signal);
  app.kill(signal);
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => end(signal));
// npm hands a signal to its shell alone, which leaves us behind.
if (process.env.npm_lifecycle_event) {
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && end('SIGTERM'), 500).unref();
}

async function answers(url) {
  for (;;) {
    if (app.exitCode !== null || sandbox.exitCode !== null) return false;
    const isUp = await fetch(url).then(
      () => true,
      () => false,
    );
    if (isUp) return true;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

const appUrl = `http://localhost:${appPort}`;
if ((await answers(sandboxUrl)) && (await answers(appUrl))) {
  console.log(`
  Zelto        ${appUrl}
  The sandbox  ${sandboxUrl}   members to sign in as, codes, e-mails, push messages and links
`);
}
