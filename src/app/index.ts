if (process.env.EXPO_OS === 'web') {
  // The first error that is caught while the bundle's own script still runs (feature tests do that) makes the browser
  // read the whole script once more. A moment later it no longer stands on the stack.
  queueMicrotask(() => require('./start'));
} else {
  require('./start');
}
