/**
 * The app as phones get it, run without a phone, for both systems:
 *
 *     node phone/check.mjs [ios] [android] [--dev] [--services] [--built] [part …]
 *
 * Builds the bundles first, unless `--built` takes those of last time, and tells every error that a phone would have met.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';
import { everyService } from '../scripts/lib/services.mjs';
import { commandLine, environment, root } from '../scripts/lib/setup.mjs';
import { bundleIn, bundling, forSandbox } from './build.mjs';

const words = process.argv.slice(2);
const has = (word) => words.includes(word);
const systems = ['ios', 'android'].filter((system) => has(system) || (!has('ios') && !has('android')));
const parts = words.filter((word) => !systems.includes(word) && !word.startsWith('--'));
const kind = ['--services', '--dev'].filter(has).join('');
const folderOf = (name) => join(root, '.expo', 'phone', name);
const env = { ...environment, ...forSandbox, CI: '1', EXPO_NO_DOTENV: '1' };
if (has('--services')) {
  const file = folderOf('firebase');
  mkdirSync(folderOf(''), { recursive: true });
  writeFileSync(file, '');
  Object.assign(env, everyService, { FIREBASE_IOS_FILE: file, FIREBASE_ANDROID_FILE: file });
}

/** Whether the command went well. */
const run = (command, args, output) =>
  spawnSync(...commandLine(command, args, { env, stdio: ['ignore', output, 'inherit'] })).status === 0;

for (const system of systems) {
  const folder = folderOf(`${system}${kind}`);
  if (!has('--built')) {
    rmSync(folder, { recursive: true, force: true });
    const args = bundling(system, folder, ...(has('--dev') ? ['--dev'] : []));
    if (!run('expo', args, 'ignore')) process.exit(1);
  }
  console.log(`${system}:`);
  if (!run('node', ['phone/run.mjs', system, bundleIn(folder), ...parts], 'inherit')) process.exitCode = 1;
}
