/**
 * A phone without a phone: runs the bundle that phones get, with all that their native side gives faked around it. Takes
 * over the whole process, which has to be its own.
 */
import { readFileSync } from 'node:fs';
import * as timers from 'node:timers';
import { runInThisContext } from 'node:vm';
import { coreAnswers, expoAnswers, screen } from './answers.mjs';
import { installExpo } from './expo.mjs';
import { installFabric } from './fabric.mjs';
import { readNativeParts } from './nativeParts.mjs';
import { createNetwork } from './network.mjs';
import { installRuntime } from './runtime.mjs';
import { createStorage } from './storage.mjs';
import { installTurboModules } from './turboModules.mjs';
import { installWorklets } from './worklets.mjs';

const ROOT = 1;

/** Views that come without a generated description: the native side tells their properties when asked. */
function installOlderViews(views) {
  const describe = (props) => ({
    NativeProps: Object.fromEntries(props.map((name) => [name, 'object'])),
    baseModuleName: 'RCTView',
    bubblingEventTypes: {},
    directEventTypes: {},
    Commands: {},
    Constants: {},
  });
  const known = new Map([...views].map(([name, props]) => [name, describe(props)]));
  const base = {
    ...describe(['accessible', 'accessibilityLabel', 'testID', 'nativeID', 'pointerEvents', 'onLayout']),
    baseModuleName: null,
  };
  known.set('RCTView', base);
  globalThis.RN$LegacyInterop_UIManager_getConstants = () => Object.fromEntries(known);
  globalThis.RN$LegacyInterop_UIManager_getConstantsForViewManager = (name) => known.get(name) ?? null;
  globalThis.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({
    bubblingEventTypes: {},
    directEventTypes: {},
  });
}

const FRAME_MS = 16;

export function startPhone({
  platform,
  bundle,
  appConfig,
  log,
  fail,
  answers = {},
  changes = {},
  control = {},
  memory = { disk: new Map(), keychain: new Map() },
  hasFirebase = false,
  onView,
  route = (url) => url,
  portal = () => undefined,
}) {
  const code = readFileSync(bundle, 'utf8');
  const parts = readNativeParts(platform);
  /** What the app has asked the native side for, and what no phone of this kind could have answered. */
  const asked = new Set();
  const missing = new Set();
  const opened = [];
  const alerts = [];
  const requests = [];

  const { guard, callScript } = installRuntime({ log, fail });
  const fabric = installFabric({ ...screen, guard, onView });
  const worklets = installWorklets({ log, fail, asked });
  const animations = new Map();
  const animate = {
    startAnimatingNode(id, _, { frames = [], toValue, iterations = 1 }, done) {
      if (iterations === -1) return;
      animations.set(id, done);
      timers.setTimeout(() => {
        if (animations.delete(id)) guard(() => done({ finished: true, value: toValue }));
      }, frames.length * FRAME_MS);
    },
    stopAnimation(id) {
      const done = animations.get(id);
      animations.delete(id);
      if (done) guard(() => done({ finished: false }));
    },
    // Android takes many orders at once.
    queueAndExecuteBatchedOperations: undefined,
  };
  const core = {
    ...coreAnswers(platform, {
      animate,
      hasFirebase,
      onAlert: (alert, answer) => alerts.push({ alert, answer }),
      onOpened: (url) => opened.push(url),
    }),
    ...createNetwork({
      platform,
      callScript,
      route,
      onRequest: (method, url) => requests.push(`${method} ${url}`),
      isOffline: () => control.offline,
    }),
    ...createStorage(memory.disk),
    ...worklets.modules,
    NativeDOMCxx: fabric.dom,
    ExceptionsManager: {
      reportException: ({ message, isFatal, stack }) =>
        fail(
          Object.assign(new Error(message), {
            stack: stack
              ?.slice(0, 12)
              .map(({ methodName, lineNumber, column }) => `    at ${methodName} (${lineNumber}:${column})`)
              .join('\n'),
          }),
          isFatal,
        ),
    },
    ...answers.core,
  };
  for (const [name, own] of Object.entries(changes.core ?? {}))
    core[name] = core[name] === null ? null : { ...core[name], ...own };
  installTurboModules({ parts, answers: core, asked, missing });
  const expo = {
    ...expoAnswers(platform, { appConfig, keychain: memory.keychain, fonts: [], portal, callScript }),
    ...answers.expo,
  };
  for (const [name, own] of Object.entries(changes.expo ?? {})) expo[name] = { ...expo[name], ...own };
  installExpo({ parts, answers: expo, asked, missing });

  installOlderViews(parts.older.views);

  guard(() => runInThisContext(code, { filename: 'main.jsbundle' }));
  return {
    ...fabric,
    swipe: worklets.swipe,
    asked,
    missing,
    opened,
    alerts,
    requests,
    callScript,
    apps: () => globalThis.RN$AppRegistry?.getAppKeys() ?? [],
    /** The native side has its window, and asks for the app's first view. */
    open: (name) =>
      guard(() =>
        globalThis.RN$AppRegistry.runApplication(name, { rootTag: ROOT, initialProps: {}, fabric: true }),
      ),
    wait: (milliseconds) => new Promise((done) => timers.setTimeout(done, milliseconds)),
  };
}
