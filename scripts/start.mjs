import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { startSandbox } from './lib/sandbox.mjs';
import { endTogether, environment, freePort, installPackages, root, run } from './lib/setup.mjs';

/** A host of one's own, from the environment or from the files that Expo reads, the first of which wins. */
function ownHost() {
  const files = ['.env.development.local', '.env.local', '.env.development', '.env'].map((name) =>
    join(root, name),
  );
  const named = files
    .filter((file) => existsSync(file))
    .map(
      (file) =>
        /^\s*(?:export\s+)?EXPO_PUBLIC_API_HOST *= *["']?([^\s"'#]*)/m.exec(readFileSync(file, 'utf8'))?.[1],
    );
  return process.env.EXPO_PUBLIC_API_HOST ?? named.find((host) => host !== undefined);
}

installPackages();

const appPort = await freePort(8081);
const appUrl = `http://localhost:${appPort}`;
const host = ownHost();
const sandbox = await startSandbox(['--app', appUrl], { stdio: ['ignore', 'ignore', 'inherit'] });
const app = run('expo', ['start', '--port', String(appPort)], {
  stdio: 'inherit',
  env: {
    ...environment,
    // The code is for Expo Go, which lacks this app's native modules.
    EXPO_NO_QR_CODE: '1',
    ...(!host && { EXPO_PUBLIC_API_HOST: sandbox.url }),
  },
});

const programs = [app, sandbox.child];
endTogether(...programs);

async function answers(url) {
  for (;;) {
    if (programs.some(({ exitCode }) => exitCode !== null)) return false;
    const isUp = await fetch(url).then(
      () => true,
      () => false,
    );
    if (isUp) return true;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

if ((await answers(sandbox.url)) && (await answers(appUrl))) {
  const backend = host
    ? `Its backend  ${host}   by your settings. The sandbox stands by at ${sandbox.url}`
    : `The sandbox  ${sandbox.url}   members to sign in as, codes, e-mails, push messages and links`;
  console.log(`\n  Zelto        ${appUrl}\n  ${backend}\n`);
}
