/**
 * How the app starts, beside an empty app of the same stack measured in the same run: time to the first usable
 * screen, modules run before it, script size; and the size of the phone bundles.
 */
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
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

const RUNS = 15;
const work = mkdtempSync(join(tmpdir(), 'zelto-bench-'));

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

async function start(browser, url, text) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript(watchStart, text);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => window.zeltoStart.isShown);
  const result = await page.evaluate(() => window.zeltoStart);
  await context.close();
  return result;
}

/** The fastest start of each app: whatever else the computer does only adds time. They take turns all the same. */
async function firstScreens(apps) {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-quic', '--disable-background-networking'],
  });
  const servers = await Promise.all(apps.map(({ web }) => serve(web)));
  const starts = apps.map(() => []);
  for (let round = 0; round < RUNS; round++) {
    for (const [index, { text }] of apps.entries()) {
      starts[index].push(await start(browser, servers[index].url, text));
    }
  }
  for (const server of servers) server.stop();
  await browser.close();
  return starts.map((results) => results.sort((a, b) => a.ms - b.ms)[0]);
}

try {
  const apps = [
    { name: 'empty app', cwd: emptyApp(), text: 'Ready' },
    { name: 'Zelto', cwd: root, text: 'Your money on max' },
  ];
  for (const app of apps) app.web = await bundle(app.cwd, 'web', app.name);
  const starts = await firstScreens(apps);
  const rows = {};
  for (const [index, { name, cwd, web }] of apps.entries()) {
    rows[name] = {
      'first screen (ms)': Math.round(starts[index].ms),
      'modules run': starts[index].modules,
      'script before it (KB)': firstScriptKilobytes(web),
      'whole web script (KB)': scriptKilobytes(web),
      'iOS bytecode (KB)': scriptKilobytes(await bundle(cwd, 'ios', name)),
      'Android bytecode (KB)': scriptKilobytes(await bundle(cwd, 'android', name)),
    };
  }
  console.table(rows);
  const [empty, ours] = starts;
  console.log(`First screen: ${(ours.ms / empty.ms).toFixed(2)} times the empty app (at most 1.35)`);
} finally {
  rmSync(work, { recursive: true, force: true });
}
