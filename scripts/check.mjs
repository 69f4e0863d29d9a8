/**
 * Everything that must hold before a change lands. Steps run side by side as far as the machine carries them. Of
 * those that pass nothing is printed but their time.
 */
import { cpSync, existsSync, mkdirSync, readFileSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { bundleIn, bundling, forSandbox } from '../phone/build.mjs';
import { everyService } from './lib/services.mjs';
import {
  environment,
  findChromium,
  installPackages,
  root,
  run,
  temporaryFolder,
  temporaryIn,
} from './lib/setup.mjs';

// Whoever lacks it should not hear of it after minutes of building.
const chromium = findChromium();
installPackages();
// Some may be newer than the installation.
await import('./patchPackages.mjs');

const work = temporaryFolder('check');
// Caches lie in the system's own temporary folder, where the next run finds them. All else that is left there goes.
const scraps = join(work, 'scraps');
mkdirSync(scraps);
const results = [];
const failedTests = [];
let passedTests = 0;

const cores = availableParallelism();
/** Each needs two cores or so. Tests on a machine that does more at a time wait in vain for what is only slow. */
let free = Math.max(1, Math.floor(cores / 2));
const waiting = [];
const takeRoom = () => (free > 0 ? free-- : new Promise((resolve) => waiting.push(resolve)));
const leaveRoom = () => (waiting.length > 0 ? waiting.shift()() : free++);

/** The output is printed when the step has failed, or as it comes if it `tellsFailures` alone. */
async function step(name, command, args, { tellsFailures, ...options } = {}) {
  await takeRoom();
  const started = Date.now();
  return new Promise((resolve) => {
    let output = '';
    const child = run(command, args, {
      stdio: ['ignore', 'pipe', 'pipe'],
      ...options,
      env: { ...environment, CI: '1', EXPO_NO_DOTENV: '1', ...options.env },
    });
    const keep = (chunk) => {
      output += chunk;
      if (tellsFailures) process.stdout.write(chunk);
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.once('close', (code) => {
      leaveRoom();
      const seconds = ((Date.now() - started) / 1000).toFixed(0);
      results.push({ name, passed: code === 0 });
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
      if (code !== 0 && !tellsFailures) console.log(output);
      resolve({ passed: code === 0, output });
    });
  });
}

/** Both kinds of tests tell each failure as "✗ file:line name". */
function countTests({ output }, passed) {
  passedTests += passed;
  failedTests.push(...output.split('\n').filter((line) => /^✗ \S+:\d+ /.test(line)));
}

async function unitTests() {
  const report = join(work, 'unit.json');
  const reporters = ['shortTrees', 'failedTests'].map((name) => `--reporters=./scripts/lib/${name}.mjs`);
  const args = [
    // One alone would run all files in a single process, which forgets nothing.
    `--maxWorkers=${Math.max(2, Math.floor(cores / 2))}`,
    '--testLocationInResults',
    ...reporters,
    '--json',
    `--outputFile=${report}`,
  ];
  const result = await step('unit tests', 'jest', args, { tellsFailures: true });
  // Jest writes none when it does not even start.
  countTests(result, existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')).numPassedTests : 0);
}

/** What phones show of the app before it runs. Where Expo finds no picture, it writes a plain white one or none. */
function appFace(projects) {
  const pictures = [
    'ios/Zelto/Images.xcassets/AppIcon.appiconset/App-Icon-1024x1024@1x.png',
    'ios/Zelto/Images.xcassets/SplashScreenLogo.imageset/image@3x.png',
    'android/app/src/main/res/mipmap-xxxhdpi/ic_launcher_foreground.webp',
    'android/app/src/main/res/mipmap-xxxhdpi/ic_launcher_monochrome.webp',
  ];
  const missing = pictures.filter((path) => {
    const picture = statSync(join(projects, path), { throwIfNoEntry: false });
    return !picture || picture.size < 6000;
  });
  results.push({ name: 'app icon and start picture', passed: missing.length === 0 });
  for (const path of missing) console.log(`✗ The native projects have no picture of ours as ${path}`);
}

/**
 * What a build would link, and React Native's code generation for it, at which a build stops for one package. The native part
 * of a service that is off would stop it as well.
 */
async function linkedPackages(cwd, env, expected) {
  for (const platform of ['ios', 'android']) {
    const kind = `${platform}, ${expected ? 'with every service' : 'without services'}`;
    const args = ['react-native-config', '--json', '--platform', platform];
    const name = `packages for ${kind}`;
    const { passed, output } = await step(name, 'expo-modules-autolinking', args, { cwd, env });
    if (!passed) continue;
    const { dependencies } = JSON.parse(output);
    const phases = dependencies['@react-native-firebase/crashlytics'].platforms.ios?.scriptPhases ?? [];
    const isLinked = {
      'session replay': '@fullstory/react-native' in dependencies,
      'in-app messaging': '@iterable/react-native-sdk' in dependencies,
      ...(platform === 'ios' && { "the crash reporter's build phase": phases.length > 0 }),
    };
    for (const [part, isThere] of Object.entries(isLinked)) {
      if (isThere === expected) continue;
      results.push({ name, passed: false });
      console.log(`✗ ${name}: ${part} is ${isThere ? '' : 'not '}there`);
    }
    const generator = join(root, 'node_modules/react-native/scripts/generate-codegen-artifacts.js');
    const target = ['-p', cwd, '-t', platform, '-o', join(work, 'generated', platform)];
    await step(`generated code for ${kind}`, 'node', [generator, ...target], { cwd, env });
  }
}

/**
 * The native projects are written from a copy, so that the tree stays as it is: once as they are without settings,
 * and once with every service, whose plugins stop when they no longer find their place in Expo's templates.
 */
async function nativeProjects() {
  const copy = join(work, 'prebuild');
  cpSync(root, copy, {
    recursive: true,
    filter: (path) => !/[\\/](node_modules|\.git|ios|android|\.expo)$/.test(path),
  });
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');
  const write = (name, env) =>
    step(name, 'expo', ['prebuild', '--no-install', '--platform', 'all'], { cwd: copy, env });
  const { passed } = await write('native projects');
  if (passed) appFace(copy);
  await linkedPackages(copy, {}, false);
  writeFileSync(join(copy, everyService.FIREBASE_IOS_FILE), '<plist version="1.0"><dict/></plist>');
  writeFileSync(join(copy, everyService.FIREBASE_ANDROID_FILE), '{}');
  await write('native projects with every service', everyService);
  await linkedPackages(copy, everyService, true);
}

const compiler = { darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

/** The script that phones of one kind get: their engine's compiler takes it, and it runs. */
async function phone(system) {
  const folder = join(work, system);
  const { passed } = await step(`bundle for ${system}`, 'expo', bundling(system, folder), {
    env: forSandbox,
  });
  if (!passed) return [];
  const bundle = bundleIn(folder);
  const hermesc = join(
    root,
    'node_modules/hermes-compiler/hermesc',
    compiler[process.platform] ?? 'linux64-bin/hermesc',
  );
  const bytecode = ['-emit-binary', '-O0', '-w', '-out', join(work, `${system}.hbc`), bundle];
  return [
    step(`bytecode for ${system}`, hermesc, bytecode),
    step(`the app on ${system}`, 'node', ['phone/run.mjs', system, bundle]),
  ];
}

/**
 * The same as while it is developed, when React and the libraries check for themselves what they are given, and on a larger
 * phone.
 */
async function phoneInDevelopment() {
  const folder = join(work, 'development');
  const args = bundling('ios', folder, '--dev');
  const { passed } = await step('bundle for development', 'expo', args, { env: forSandbox });
  if (!passed) return [];
  const env = { PHONE_MODEL: 'large' };
  return [step('the app in development', 'node', ['phone/run.mjs', 'ios', bundleIn(folder)], { env })];
}

async function journeys() {
  const built = await step(
    'bundle for web',
    'expo',
    ['export', '-p', 'web', '--output-dir', join(work, 'web')],
    {
      env: { EXPO_PUBLIC_API_HOST: 'same-origin' },
    },
  );
  if (!built.passed) return;
  const args = [
    '--test',
    `--test-concurrency=${Math.ceil((cores * 3) / 8)}`,
    '--test-reporter=./scripts/lib/failedJourneys.mjs',
  ];
  const result = await step(
    'journeys in the browser',
    'node',
    [...args, 'e2e/*.test.ts', 'phone/*.test.mjs'],
    {
      env: { ZELTO_WEB_BUILD: join(work, 'web'), CHROMIUM_PATH: chromium, ...temporaryIn(scraps) },
      tellsFailures: true,
    },
  );
  countTests(result, Number(result.output.match(/^(\d+) passed/m)?.[1] ?? 0));
}

await Promise.all([
  step('format and lint', 'biome', ['check']),
  step('types', 'tsc', ['-p', '.']),
  step('import rules', 'depcruise', ['src', 'packages', 'sandbox', 'phone']),
  step('compiled components', 'node', ['scripts/compiled.mjs']),
]);
await Promise.all([
  unitTests(),
  journeys().then(async () => {
    // The next bundle is built while a phone runs, which mostly waits.
    const phones = [...(await phoneInDevelopment()), ...(await phone('ios')), ...(await phone('android'))];
    await Promise.all([...phones, nativeProjects()]);
  }),
]);

const failedSteps = results.filter(({ passed }) => !passed);
if (failedSteps.length > 0) console.log(`\nFailed: ${failedSteps.map(({ name }) => name).join(', ')}`);
for (const test of failedTests) console.log(test);
console.log(`\n${passedTests} passed, ${failedTests.length} failed`);
process.exit(failedSteps.length > 0 ? 1 : 0);
