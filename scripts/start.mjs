import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { hostProblems } from '../plugins/hosts.cjs';
import { startSandbox } from './lib/sandbox.mjs';
import { endTogether, environment, freePort, installPackages, root, run } from './lib/setup.mjs';

function settingsIn(file) {
  const path = join(root, file);
  if (!existsSync(path)) return {};
  const lines = readFileSync(path, 'utf8').matchAll(/^\s*(?:export\s+)?(\w+) *= *["']?([^\s"'#]*)/gm);
  return Object.fromEntries([...lines].map(([, name, value]) => [name, value]));
}

/** From the files that Expo reads, the last of which wins here. */
const written = Object.assign(
  {},
  ...['.env', '.env.development', '.env.local', '.env.development.local'].map(settingsIn),
);
const settings = { ...written, ...process.env };

const known = settingsIn('.env.example');
const unknown = Object.keys(written).filter((name) => !(name in known));
if (unknown.length > 0)
  console.warn(`\n  Nothing reads ${unknown.join(', ')}: .env.example lists every setting.\n`);

const problems = hostProblems(settings);
if (problems.length > 0) {
  console.error(`\n  ${problems.join('\n  ')}\n`);
  process.exit(1);
}
installPackages();

const appPort = await freePort(8081);
const appUrl = `http://localhost:${appPort}`;
const host = settings.EXPO_PUBLIC_API_HOST;
const sandbox = await startSandbox(['--app', appUrl], { stdio: ['ignore', 'pipe', 'pipe'] });
const app = run('expo', ['start', '--port', String(appPort)], {
  stdio: 'inherit',
  env: {
    ...environment,
    // The code is for Expo Go, which lacks this app's native modules.
    EXPO_NO_QR_CODE: '1',
    // A slip is told by its place. The compiler's own way there would fill the terminal.
    NODE_OPTIONS: `${environment.NODE_OPTIONS ?? ''} --stack-trace-limit=0`,
    ...(!host && { EXPO_PUBLIC_API_HOST: sandbox.url }),
  },
});

const programs = [app, sandbox.child];
endTogether(...programs);

/** What the sandbox has said since its last start. */
let complaint = '';
let starts = 0;
let reminder;

/** Said again and again: what the app has to say of a backend that is gone soon covers it. */
function tellWhyItStopped() {
  const reason = /^\w*Error\b.*$/m.exec(complaint)?.[0] ?? 'it was ended';
  const place = /sandbox\/[\w/.]+:\d+/.exec(complaint)?.[0];
  const where = place ? ` in ${place}` : '';
  console.error(`\n  The sandbox has stopped: ${reason}${where}. It starts again when you save.\n`);
}

sandbox.child.stderr.setEncoding('utf8').on('data', (text) => {
  complaint += text;
  process.stderr.write(text);
});
sandbox.child.stdout.setEncoding('utf8').on('data', (text) => {
  if (text.includes('Failed running')) {
    setTimeout(tellWhyItStopped, 200);
    reminder ??= setInterval(tellWhyItStopped, 10_000);
  }
  if (text.includes('Restarting')) {
    complaint = '';
    clearInterval(reminder);
    reminder = undefined;
  }
  if (text.includes('"url"') && starts++ > 0)
    console.log('\n  The sandbox has started over with your change: what was done in the app is undone.\n');
});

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
