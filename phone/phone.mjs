/**
 * A phone without a phone: runs the bundle that phones get, with all that their native side gives faked around it. Takes
 * over the whole process, which has to be its own.
 */
import { readFileSync } from 'node:fs';
import * as timers from 'node:timers';
import { runInThisContext } from 'node:vm';
import { coreAnswers, expoAnswers, modelOf } from './answers.mjs';
import { createCover } from './covers.mjs';
import { installExpo } from './expo.mjs';
import { installFabric } from './fabric.mjs';
import { readNativeParts } from './nativeParts.mjs';
import { createNetwork } from './network.mjs';
import { installRuntime } from './runtime.mjs';
import { createStorage } from './storage.mjs';
import { installTurboModules } from './turboModules.mjs';
import { installWorklets } from './worklets.mjs';

const ROOT = 1;
const KEYBOARD = 320;
const FRAME_MS = 1;
const MOMENT_MS = 10;
const STILL_MS = 50;
const LONGEST_MOVE_MS = 1000;

const wait = (milliseconds) => new Promise((done) => timers.setTimeout(done, milliseconds));

/** Views that come without a generated description: the native side tells their properties when asked. */
function installOlderViews(platform) {
  const props = ['accessible', 'accessibilityLabel', 'testID', 'nativeID', 'onLayout'];
  const propsWith = (...more) => Object.fromEntries([...props, ...more].map((name) => [name, 'object']));
  const view = {
    NativeProps: propsWith('pointerEvents'),
    baseModuleName: null,
    bubblingEventTypes: {},
    directEventTypes: {},
    Commands: {},
    Constants: {},
  };
  // On Android this one is no kind of `RCTView`, and takes presses whatever it is told.
  const masked = platform === 'ios' ? { baseModuleName: 'RCTView' } : { NativeProps: propsWith() };
  const views = { RCTView: view, RNCMaskedView: { ...view, ...masked } };
  Object.assign(globalThis, {
    RN$LegacyInterop_UIManager_getConstants: () => views,
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name) => views[name] ?? null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({ bubblingEventTypes: {}, directEventTypes: {} }),
  });
}

/** Animations that the phone runs by itself: their end is told a little later, since nobody watches them. */
function createAnimations(guard) {
  const running = new Map();
  const end = (id, result) => {
    const done = running.get(id);
    running.delete(id);
    if (done) guard(() => done(result));
  };
  return {
    startAnimatingNode(id, _, { frames = [], toValue, iterations = 1 }, done) {
      if (iterations === -1) return;
      running.set(id, done);
      timers.setTimeout(end, frames.length * FRAME_MS, id, { finished: true, value: toValue });
    },
    stopAnimation: (id) => end(id, { finished: false }),
    // Android takes many orders at once.
    queueAndExecuteBatchedOperations: undefined,
    isMoving: () => running.size > 0,
  };
}

/** What the system shows of a start. It goes with the app's first view, whatever that holds, unless the app keeps it. */
function createStartPicture(onGone) {
  let [isKept, isThere] = [false, true];
  const go = () => {
    if (isThere) onGone();
    isThere = false;
  };
  return {
    module: {
      preventAutoHideAsync() {
        isKept = true;
        return true;
      },
      hide: go,
    },
    onDrawn: () => isKept || go(),
    isThere: () => isThere,
  };
}

/** An error that React Native has taken, as one of Node's. */
const reported = ({ message, stack = [] }) => {
  const lines = stack.slice(0, 12).map(({ methodName, lineNumber, column }) => {
    return `    at ${methodName} (${lineNumber}:${column})`;
  });
  return Object.assign(new Error(message), { stack: [message, ...lines].join('\n') });
};

/**
 * `memory` is what the phone keeps between two starts, `route` where a request really goes, and `portal` what its browser
 * comes back with from an address. `log` and `fail` take what the app writes and what it does not catch, `lead` the view to
 * which it sends a screen reader's cursor, and all in which that lies.
 */
export function startPhone({
  platform,
  bundle,
  appConfig,
  memory,
  hasFirebase,
  log,
  fail,
  lead,
  route,
  portal,
}) {
  const { screen, edges } = modelOf(platform);
  const parts = readNativeParts(platform);
  const missing = new Set();
  const opened = [];
  const alerts = [];
  let barStyle = 'default';
  const line = { isCut: false };

  const { guard, callScript } = installRuntime({ log, fail });
  const tell = (event, body) => callScript('RCTDeviceEventEmitter', 'emit', event, body);
  const { isMoving, ...animations } = createAnimations(guard);
  const startPicture = createStartPicture(() => {
    const hasName = ({ props }) => !!props.accessibilityLabel;
    if (fabric.texts().length > 0 || fabric.views().some(hasName)) return;
    fail(new Error('The start picture gives way to an empty page.'), false);
  });
  const { onDrawn } = startPicture;
  const fabric = installFabric({ platform, screen, edges, guard, lead, onDrawn });
  const worklets = installWorklets({ screen, log, fail, animate: fabric.animate });
  const answers = {
    ...coreAnswers(platform, {
      animate: animations,
      hasFirebase,
      onAlert: (alert, answer) => alerts.push({ alert, answer }),
      onBarStyle: (style) => {
        barStyle = style;
      },
      onOpened: (url) => opened.push(url),
    }),
    ...createNetwork({ platform, tell, route, line }),
    ...createStorage(memory.disk),
    ...worklets.modules,
    NativeDOMCxx: fabric.dom,
    ExceptionsManager: { reportException: (error) => fail(reported(error), error.isFatal) },
    ...expoAnswers(platform, { appConfig, keychain: memory.keychain, portal, tell }),
    ExpoSplashScreen: startPicture.module,
  };
  const cover = createCover(platform, tell);
  installTurboModules({ parts, answers, missing, cover });
  installExpo({ parts, answers, missing, cover });
  installOlderViews(platform);

  guard(() => runInThisContext(readFileSync(bundle, 'utf8'), { filename: 'main.jsbundle' }));
  return {
    ...fabric,
    /** Nothing is seen below the start picture. */
    find: (name) => (startPicture.isThere() ? undefined : fabric.find(name)),
    platform,
    screen,
    edges,
    swipe: worklets.swipe,
    /** What the native side answers, by module and function. It may be changed at any time. */
    answers,
    /** Whether requests arrive anywhere. */
    line,
    /** Modules that the app has asked for, and no build links. */
    missing,
    opened,
    alerts,
    tell,
    /** Brings the keyboard up or takes it away. Answers where it begins. */
    keyboard(isUp) {
      const height = isUp ? KEYBOARD : 0;
      const endCoordinates = { screenX: 0, screenY: screen.height - height, width: screen.width, height };
      const name = isUp ? 'Show' : 'Hide';
      const event = { duration: 0, easing: 'keyboard', endCoordinates, startCoordinates: endCoordinates };
      if (platform === 'ios') tell(`keyboardWill${name}`, event);
      tell(`keyboardDid${name}`, event);
      return endCoordinates.screenY;
    },
    /** Whether clock and battery are white. Once there are navigator's screens, an iPhone asks these alone. */
    isClockWhite() {
      const screens = platform === 'ios' ? fabric.shownScreens() : [];
      if (screens.length === 0) return barStyle === 'light-content';
      return screens.findLast(({ props }) => props.statusBarStyle)?.props.statusBarStyle === 'light';
    },
    /** The native side has its window, and asks for the app's first view. */
    open: () =>
      guard(() => {
        const { getAppKeys, runApplication } = globalThis.RN$AppRegistry;
        const name = getAppKeys().findLast((one) => one !== 'LogBox');
        runApplication(name, { rootTag: ROOT, initialProps: {}, fabric: true });
      }),
    /** Whether a page is on its way in or out. */
    isMoving,
    wait,
    /** Waits until a page stands still, and no answer changes it any more. */
    async settle() {
      let [drawn, still] = [fabric.drawings(), 0];
      for (let waited = 0; still < STILL_MS && waited < LONGEST_MOVE_MS; waited += MOMENT_MS) {
        await wait(MOMENT_MS);
        still = isMoving() || fabric.drawings() !== drawn ? 0 : still + MOMENT_MS;
        drawn = fabric.drawings();
      }
    },
  };
}
