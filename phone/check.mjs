/**
 * The app as phones get it, run without a phone, for both systems:
 *
 *     node phone/check.mjs [ios] [android] [--dev] [--services] [part …]
 *
 * Builds the bundles first unless `--built` is given, and tells every error that a phone would have met.
 */
import { spawnSync } from 'node:child_process';
import { globSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';

const root = join(import.meta.dirname, '..');
const folder = join(root, '.expo', 'phone');
const words = process.argv.slice(2);
const has = (word) => words.includes(word);
const systems = ['ios', 'android'].filter((system) => has(system) || (!has('ios') && !has('android')));
const parts = words.filter((word) => !systems.includes(word) && !word.startsWith('--'));

/** A key for every outside service: none is real, and nothing leaves this computer. */
const services = {
  EXPO_PUBLIC_MONITORING_APPLICATION_ID: 'application',
  EXPO_PUBLIC_MONITORING_CLIENT_TOKEN: 'token',
  EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY: 'key',
  EXPO_PUBLIC_ATTRIBUTION_KEY: 'key',
  EXPO_PUBLIC_IN_APP_MESSAGING_KEY: 'key',
  EXPO_PUBLIC_HELP_CENTRE_APP_ID: 'app',
  EXPO_PUBLIC_HELP_CENTRE_IOS_KEY: `ios_sdk-${'0'.repeat(40)}`,
  EXPO_PUBLIC_HELP_CENTRE_ANDROID_KEY: `android_sdk-${'0'.repeat(40)}`,
  EXPO_PUBLIC_SESSION_REPLAY_ORG: 'org',
  SESSION_REPLAY_VERSION: '1.14.0',
  EXPO_PUBLIC_FRAUD_BEACON_SHOP: 'shop',
  EXPO_PUBLIC_FACEBOOK_APP_ID: '1',
  EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: 'token',
  EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID: 'client',
  EXPO_PUBLIC_APP_STORE_ID: '1',
  FIREBASE_IOS_FILE: join(folder, 'firebase'),
  FIREBASE_ANDROID_FILE: join(folder, 'firebase'),
};

const env = { ...process.env, CI: '1', ...(has('--services') && { ...services, FIREBASE: '1' }) };
const run = (args, stdio) => spawnSync(process.execPath, args, { cwd: root, env, stdio });
const kind = ['--services', '--dev'].filter(has).join('');
let isWell = true;

mkdirSync(folder, { recursive: true });
writeFileSync(services.FIREBASE_IOS_FILE, '');
for (const system of systems) {
  const out = join(folder, `${system}${kind}`);
  if (!has('--built')) {
    rmSync(out, { recursive: true, force: true });
    const expo = join(root, 'node_modules/expo/bin/cli');
    const options = [
      ...(has('--dev') ? ['--dev'] : []),
      '--no-bytecode',
      '--no-minify',
      '--max-workers',
      '2',
      '--output-dir',
      out,
    ];
    const built = run([expo, 'export', '-p', system, ...options], ['ignore', 'pipe', 'pipe']);
    if (built.status !== 0) throw new Error(`The bundle for ${system} cannot be built:\n${built.stderr}`);
  }
  const [bundle] = globSync('_expo/static/js/*/*.js', { cwd: out });
  console.log(`${system}:`);
  isWell =
    run([join(import.meta.dirname, 'run.mjs'), system, join(out, bundle), ...parts], 'inherit').status ===
      0 && isWell;
}
process.exit(isWell ? 0 : 1);
