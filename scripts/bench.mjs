/**
 * How the app starts, beside an empty app of the same stack measured in the same run: time to the first usable
 * screen, modules run before it, script size; and the size of the phone bundles.
 */
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { environment, findChromium, installPackages, root, run } from './lib/setup.mjs';

installPackages();
const { chromium } = await import('playwright-core');

const RUNS = 7;
const work = mkdtempSync(join(tmpdir(), 'zelto-bench-'));

const EMPTY_APP = `
import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, Platform, Text } from 'react-native';

const Stack = createStackNavigator();
const Empty = () => <Text>Ready</Text>;
const App = () => (
  <NavigationContainer>
    <Stack.Navigator><Stack.Screen name="Empty" component={Empty} /></Stack.Navigator>
  </NavigationContainer>
);
AppRegistry.registerComponent('empty', () => App);
if (Platform.OS === 'web') AppRegistry.runApplication('empty', { rootTag: document.getElementById('root') });
`;

function emptyApp() {
  const folder = join(work, 'empty');
  mkdirSync(join(folder, 'src'), { recursive: true });
  for (const file of ['babel.config.js', 'metro.config.js', 'package.json', 'tsconfig.json']) {
    cpSync(join(root, file), join(folder, file));
  }
  writeFileSync(
    join(folder, 'package.json'),
    JSON.stringify({ name: 'empty', version: '1.0.0', main: 'src/index.tsx', dependencies: { expo: '*' } }),
  );
  writeFileSync(
    join(folder, 'app.json'),
    JSON.stringify({
      expo: {
        name: 'empty',
        slug: 'empty',
        web: { bundler: 'metro', output: 'single' },
        experiments: { reactCompiler: true },
      },
    }),
  );
  writeFileSync(join(folder, 'src', 'index.tsx'), EMPTY_APP);
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
  return folder;
}

async function bundle(cwd, platform, name) {
  const out = join(work, `${name}-${platform}`);
  const child = run('expo', ['export', '-p', platform, '--output-dir', out], {
    cwd,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...environment, CI: '1', EXPO_PUBLIC_API_HOST: 'same-origin' },
  });
  const code = await new Promise((resolve) => child.once('close', resolve));
  if (code !== 0) throw new Error(`The ${platform} bundle of ${name} failed`);
  return out;
}

function scriptKilobytes(folder) {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true });
  const scripts = files.filter((file) => file.isFile() && /\.(js|hbc)$/.test(file.name));
  const bytes = scripts.reduce((sum, file) => sum + statSync(join(file.parentPath, file.name)).size, 0);
  return Math.round(bytes / 1024);
}

/** Counts the modules that have run by wrapping each factory as the bundle defines it. */
function countModules() {
  let define;
  window.zeltoModulesRun = 0;
  Object.defineProperty(window, '__d', {
    configurable: true,
    set: (value) => {
      define = value;
    },
    get:
      () =>
      (factory, ...rest) =>
        define(
          function counted(...args) {
            window.zeltoModulesRun++;
            return factory.apply(this, args);
          },
          ...rest,
        ),
  });
}

async function firstScreen(browser, web, text) {
  const server = run('node', ['sandbox/main.ts', '--port', '0', '--web', web], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const { url } = JSON.parse(await new Promise((resolve) => server.stdout.once('data', resolve)));
  const times = [];
  let modules = 0;
  for (let round = 0; round < RUNS; round++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await page.addInitScript(countModules);
    const started = performance.now();
    await page.goto(url, { waitUntil: 'commit' });
    await page.getByText(text).first().waitFor();
    times.push(performance.now() - started);
    modules = await page.evaluate(() => window.zeltoModulesRun);
    await context.close();
  }
  server.kill();
  return { ms: Math.round(times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]), modules };
}

try {
  const empty = emptyApp();
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-quic', '--disable-background-networking'],
  });
  const rows = {};
  for (const [name, cwd, text] of [
    ['empty app', empty, 'Ready'],
    ['Zelto', root, 'Your money on max'],
  ]) {
    const web = await bundle(cwd, 'web', name.replace(' ', '-'));
    const { ms, modules } = await firstScreen(browser, web, text);
    rows[name] = {
      'first screen (ms)': ms,
      'modules run': modules,
      'web script (KB)': scriptKilobytes(web),
      'iOS bytecode (KB)': scriptKilobytes(await bundle(cwd, 'ios', name.replace(' ', '-'))),
      'Android bytecode (KB)': scriptKilobytes(await bundle(cwd, 'android', name.replace(' ', '-'))),
    };
  }
  await browser.close();
  console.table(rows);
  const ratio = rows.Zelto['first screen (ms)'] / rows['empty app']['first screen (ms)'];
  console.log(`First screen: ${ratio.toFixed(2)} times the empty app (at most 1.50)`);
} finally {
  rmSync(work, { recursive: true, force: true });
}
