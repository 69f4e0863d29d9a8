/**
 * How the app starts, beside an empty app of the same stack measured in the same run: the main thread's CPU time until the
 * first usable screen, for a visitor and for a member with years behind them, modules run before it, script size; the same
 * time once the app has come to rest, which shows what was only moved past the first screen; what the backend is asked for at a
 * member's start; and the size of the phone bundles. `--web` leaves the phones out.
 */
import { cpSync, mkdirSync, readdirSync, readFileSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { environment, findChromium, installPackages, root, run, temporaryFolder } from './lib/setup.mjs';

installPackages();
const { chromium } = await import('playwright-core');

const RUNS = 15;
/** Of these so many go on until the app is at rest. */
const LONG_RUNS = 5;
const REST_MS = 4000;
const work = temporaryFolder('bench');

/** One text behind the providers that any app of this stack has: store, GraphQL client, gestures, navigation. */
const EMPTY_APP = `
import 'expo';
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, Platform, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

const store = legacy_createStore((state = {}) => state);
const client = new ApolloClient({ link: new HttpLink({ uri: '/graphql' }), cache: new InMemoryCache() });
const Stack = createStackNavigator();
const Empty = () => <Text>Ready</Text>;
const App = () => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <Provider store={store}>
        <ApolloProvider client={client}>
          <NavigationContainer>
            <Stack.Navigator><Stack.Screen name="Empty" component={Empty} /></Stack.Navigator>
          </NavigationContainer>
        </ApolloProvider>
      </Provider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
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
  // The two configurations read it.
  cpSync(join(root, 'plugins'), join(folder, 'plugins'), { recursive: true });
  writeFileSync(
    join(folder, 'package.json'),
    JSON.stringify({ name: 'empty', version: '1.0.0', main: 'src/index.ts', dependencies: { expo: '*' } }),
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
  writeFileSync(join(folder, 'src', 'start.tsx'), EMPTY_APP);
  // Else the browser may read its script twice, which ours avoids.
  cpSync(join(root, 'src', 'app', 'index.ts'), join(folder, 'src', 'index.ts'));
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
  return folder;
}

async function bundle(cwd, platform, name) {
  const out = join(work, `${name}-${platform}`.replace(' ', '-'));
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

/** What a browser has to read before the first screen: the rest of the app comes after it. */
function firstScriptKilobytes(web) {
  const page = readFileSync(join(web, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join(web, path));
  return Math.round(scripts.reduce((sum, path) => sum + statSync(path).size, 0) / 1024);
}

/**
 * Runs in the page before the app. Counts the modules that run by wrapping each factory as the bundle defines it,
 * and notes when the text has been painted: asking from outside would add the pauses between two questions.
 */
function watchStart(text) {
  let define;
  window.zeltoStart = { modules: 0 };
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
            window.zeltoStart.modules++;
            return factory.apply(this, args);
          },
          ...rest,
        ),
  });
  const observer = new MutationObserver(() => {
    if (!document.body?.textContent.includes(text)) return;
    observer.disconnect();
    const { modules } = window.zeltoStart;
    requestAnimationFrame(() =>
      setTimeout(() => {
        window.zeltoStart = { modules, ms: performance.now(), isShown: true };
      }),
    );
  });
  observer.observe(document, { childList: true, subtree: true });
}

async function serve(web) {
  const server = run('node', ['sandbox/main.ts', '--port', '0', '--web', web], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const { url } = JSON.parse(await new Promise((resolve) => server.stdout.once('data', resolve)));
  return { url, stop: () => server.kill() };
}

const phone = { viewport: { width: 390, height: 844 } };

/** CPU time counts, not what the clock says: the computer may be busy with other things. */
async function cpuOf(inspector) {
  const { metrics } = await inspector.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'TaskDuration').value;
}

async function start(browser, url, { text, storageState }, isLong) {
  const context = await browser.newContext({ ...phone, storageState });
  const page = await context.newPage();
  const inspector = await context.newCDPSession(page);
  await inspector.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.addInitScript(watchStart, text);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => window.zeltoStart.isShown);
  const result = { cpu: await cpuOf(inspector), ...(await page.evaluate(() => window.zeltoStart)) };
  if (isLong) {
    await page.waitForTimeout(REST_MS);
    result.rest = await cpuOf(inspector);
    result.moving = await page.evaluate(() => document.getAnimations().length);
  }
  await context.close();
  return result;
}

/** What a phone holds whose member has signed in once. */
async function signedIn(browser, url) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await page.goto(url);
  await page.getByRole('button', { name: 'Continue' }).click();
  const portal = page.frameLocator('iframe[title="Sign in"]');
  await portal.getByLabel('Email or phone').fill('ada@zelto.test');
  await portal.getByLabel('Password').fill('sandbox1');
  await portal.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // Its records are saved a moment later.
  await page.waitForTimeout(3000);
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}

/** Hundreds of parties and purchases, and thousands of people whom the member follows: a start must not grow with them. */
async function givePast(url) {
  const parties = Array.from({ length: 300 }, (_, place) => [
    `party ${place}`,
    { shop: 'Quickstep', from: -2 - place, to: -1 - place, isJoined: true, crowd: 20 },
  ]);
  const gifts = {
    parties: Object.fromEntries(parties),
    dailyPurchases: { days: 300, aDay: 1 },
    friends: 2000,
  };
  const answer = await fetch(`${url}/sandbox/gifts`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ login: 'ada@zelto.test', gifts }),
  });
  if (!answer.ok) throw new Error(`The member got no past: ${answer.status} ${await answer.text()}`);
}

const QUIET_MS = 5000;

/** All that a start asks the backend for, also after the first screen, until it has asked for nothing more for a while. */
async function weigh(browser, url, { storageState }) {
  const context = await browser.newContext({ ...phone, storageState });
  const page = await context.newPage();
  const sizes = [];
  let latest = Date.now();
  page.on('requestfinished', async (request) => {
    if (request.resourceType() !== 'fetch') return;
    latest = Date.now();
    const { responseBodySize } = await request.sizes();
    sizes.push(responseBodySize);
  });
  await page.goto(url);
  while (Date.now() - latest < QUIET_MS) await page.waitForTimeout(500);
  await context.close();
  return { requests: sizes.length, bytes: sizes.reduce((sum, size) => sum + size, 0) };
}

const median = (values) => values.sort((one, other) => one - other)[Math.floor(values.length / 2)];

/** The median start of each app. They take turns, so that what slows one down slows all. */
async function firstScreens(apps) {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-quic', '--disable-background-networking'],
  });
  const servers = await Promise.all(apps.map(({ web }) => serve(web)));
  for (const [index, app] of apps.entries()) {
    if (!app.isSignedIn) continue;
    const { url } = servers[index];
    await givePast(url);
    app.storageState = await signedIn(browser, url);
    app.weight = await weigh(browser, url, app);
  }
  const starts = apps.map(() => []);
  for (let round = 0; round < RUNS; round++) {
    for (const [index, app] of apps.entries()) {
      starts[index].push(await start(browser, servers[index].url, app, round < LONG_RUNS));
    }
  }
  for (const server of servers) server.stop();
  await browser.close();
  return starts.map((results) => ({
    modules: results[0].modules,
    cpu: median(results.map(({ cpu }) => cpu)),
    ms: median(results.map(({ ms }) => ms)),
    rest: median(results.slice(0, LONG_RUNS).map(({ rest }) => rest)),
    moving: results[0].moving,
  }));
}

const withPhones = !process.argv.includes('--web');

const empty = { name: 'empty app', cwd: emptyApp(), text: 'Ready' };
const ours = { name: 'Zelto', cwd: root, text: 'Your money on max' };
for (const app of [empty, ours]) app.web = await bundle(app.cwd, 'web', app.name);
const member = { ...ours, name: 'Zelto, member with a past', text: 'Discover', isSignedIn: true };
const apps = [empty, ours, member];
const starts = await firstScreens(apps);
const rows = {};
for (const [index, { name, cwd, web, isSignedIn, weight }] of apps.entries()) {
  const { cpu, ms, modules, rest, moving } = starts[index];
  rows[name] = {
    'CPU (ms)': Math.round(cpu),
    'clock (ms)': Math.round(ms),
    'modules run': modules,
    'CPU at rest (ms)': Math.round(rest),
    'still moving': moving,
  };
  if (isSignedIn) {
    rows[name].requests = weight.requests;
    rows[name]['answers (KB)'] = Math.round(weight.bytes / 1024);
    continue;
  }
  rows[name]['script before it (KB)'] = firstScriptKilobytes(web);
  rows[name]['whole web script (KB)'] = scriptKilobytes(web);
  if (!withPhones) continue;
  rows[name]['iOS bytecode (KB)'] = scriptKilobytes(await bundle(cwd, 'ios', name));
  rows[name]['Android bytecode (KB)'] = scriptKilobytes(await bundle(cwd, 'android', name));
}
console.table(rows);
const times = (index, figure) => (starts[index][figure] / starts[0][figure]).toFixed(2);
const line = (figure) => `${times(1, figure)} times the empty app, for a member ${times(2, figure)} times`;
console.log(`First screen: ${line('cpu')} (at most 1.3 and 2.3)`);
console.log(`At rest: ${line('rest')}`);
