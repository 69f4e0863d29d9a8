/**
 * The script engine as React Native's native start leaves it (ReactInstance, TimerManager, RuntimeScheduler): only the
 * language itself, and what React Native adds to it before the app's script runs.
 */
import { atob, btoa } from 'node:buffer';
import { performance } from 'node:perf_hooks';
import * as timers from 'node:timers';
import { TextDecoder, TextEncoder } from 'node:util';
import { runInNewContext } from 'node:vm';

const levels = ['debug', 'info', 'warn', 'error'];

/** Hermes speaks the language without these. */
const missingInHermes = ['WebAssembly', 'SharedArrayBuffer', 'Atomics'];
const missingInHermesIntl = [
  'PluralRules',
  'RelativeTimeFormat',
  'ListFormat',
  'Locale',
  'DisplayNames',
  'Segmenter',
  'DurationFormat',
];

/**
 * Parts of the language that the Hermes of this React Native lacks, as it said when it was built and asked. `engine.grit` keeps
 * the app from using them.
 */
const newest = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [Object.getPrototypeOf(Uint8Array.prototype), ['toReversed', 'toSorted', 'with']],
  [ArrayBuffer.prototype, ['maxByteLength', 'resizable', 'resize', 'transfer', 'transferToFixedLength']],
  [DataView.prototype, ['getFloat16', 'setFloat16']],
  [JSON, ['isRawJSON', 'rawJSON']],
  [Math, ['f16round']],
  [RegExp, ['escape']],
  [RegExp.prototype, ['unicodeSets']],
];

/** Hermes reads dates of these forms alone; "01/02/2027" and "Jan 1, 2027" are none to it. */
const READABLE_DATE =
  /^(\d{4}|[+-]\d{6})(-\d\d?(-\d\d?)?)?([T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$|^\w{3},? /;

function limitDates() {
  const { parse } = Date;
  const readable = (value) => (typeof value === 'string' && !READABLE_DATE.test(value) ? Number.NaN : value);
  Date.parse = (text) => parse(readable(text));
  const Own = Date;
  globalThis.Date = new Proxy(Own, {
    construct: (_, values, target) =>
      Reflect.construct(Own, values.length === 1 ? [readable(values[0])] : values, target),
  });
  Own.prototype.constructor = globalThis.Date;
}

/** Takes away what Node has besides the language. */
function clearGlobals() {
  const language = new Set(runInNewContext('Object.getOwnPropertyNames(globalThis)'));
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (language.has(name) && !missingInHermes.includes(name)) continue;
    if (!delete globalThis[name]) globalThis[name] = undefined;
  }
  for (const name of missingInHermesIntl) delete Intl[name];
  for (const [owner, names] of newest) for (const name of names) delete owner[name];
  limitDates();
  delete globalThis.console;
}

/** Timers answer numbers on a phone. */
function installTimers(guard) {
  const running = new Map();
  let last = 0;
  const start =
    (begin, isOnce) =>
    (callback, delay, ...args) => {
      if (typeof callback !== 'function') return undefined;
      const id = ++last;
      const run = () => {
        if (isOnce) running.delete(id);
        guard(() => callback(...args));
      };
      running.set(id, begin(run, delay ?? 0));
      return id;
    };
  const stop = (id) => {
    timers.clearTimeout(running.get(id));
    running.delete(id);
  };
  globalThis.setTimeout = start(timers.setTimeout, true);
  globalThis.setInterval = start(timers.setInterval, false);
  globalThis.clearTimeout = globalThis.clearInterval = stop;
  globalThis.requestAnimationFrame = (callback) =>
    globalThis.setTimeout(() => callback(performance.now()), 16);
  globalThis.cancelAnimationFrame = stop;
}

/** React's work, by priority; a task that answers a function goes on with it later. */
function createScheduler(guard) {
  const timeouts = { 1: -1, 2: 250, 3: 5000, 4: 10_000, 5: 300_000 };
  const tasks = [];
  let current = 3;
  let isWaiting = false;
  const work = () => {
    isWaiting = false;
    tasks.sort((a, b) => a.expires - b.expires);
    const task = tasks.shift();
    if (tasks.length > 0) wait();
    if (!task?.callback) return;
    const { callback, priority } = task;
    const before = current;
    current = priority;
    guard(() => {
      const more = callback(task.expires <= performance.now());
      if (typeof more === 'function') {
        tasks.push(Object.assign(task, { callback: more }));
        wait();
      }
    });
    current = before;
  };
  const wait = () => {
    if (!isWaiting) timers.setImmediate(work);
    isWaiting = true;
  };
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_now: () => performance.now(),
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_getCurrentPriorityLevel: () => current,
    unstable_scheduleCallback(priority, callback) {
      const task = { priority, callback, expires: performance.now() + timeouts[priority] };
      tasks.push(task);
      wait();
      return task;
    },
    unstable_cancelCallback(task) {
      task.callback = null;
    },
  };
}

/** `log` takes what the app writes, `fail` the errors that nothing in the app has caught. */
export function installRuntime({ log, fail }) {
  /** On a phone an error that leaves a task ends the app, unless React Native's own handler takes it. */
  const guard = (work) => {
    try {
      return work();
    } catch (error) {
      const handle = globalThis.ErrorUtils?.reportFatalError;
      if (handle) handle(error);
      else fail(error, true);
    }
  };
  const callable = new Map();

  clearGlobals();
  installTimers(guard);
  Object.assign(globalThis, {
    global: globalThis,
    // These come with Hermes.
    TextEncoder,
    TextDecoder,
    atob,
    btoa,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({ 'OSS Release Version': 'for RN' }),
      getInstrumentedStats: () => ({}),
      enqueueJob: (job) => void Promise.resolve().then(() => guard(job)),
    },
    nativeLoggingHook: (text, level) => log(levels[level] ?? 'info', text),
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: createScheduler(guard),
    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: false,
    RN$isRuntimeReady: () => true,
    RN$hasHandledFatalException: () => false,
    RN$notifyOfFatalException() {},
    RN$inExceptionHandler: () => false,
    RN$handleException: () => false,
    RN$registerExceptionListener() {},
    RN$registerCallableModule: (name, load) => callable.set(name, load),
    RN$stopSurface() {},
    __nativeComponentRegistry__hasComponent: () => true,
  });
  return {
    guard,
    /** The native side calls a function of one of the app's registered modules. */
    callScript: (module, method, ...args) =>
      guard(() =>
        callable
          .get(module)()
          [method](...args),
      ),
  };
}
