const { readdirSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { getDatadogExpoConfig } = require('@datadog/mobile-react-native/metro');
const { hasSessionReplay } = require('./plugins/services.cjs');

// Expo's own fetch would go past the monitoring service, which takes the tracing headers out of React Native's.
process.env.EXPO_PUBLIC_USE_RN_FETCH ??= '1';

// Expo's own configuration, and a mark in each bundle by which monitoring finds the source map that a crash report needs.
const config = getDatadogExpoConfig(__dirname);

// The developer's error window takes along the styles that are there when it is set up.
const errorWindow = join(dirname(require.resolve('@expo/log-box/package.json')), 'build');
const atOnce = readdirSync(errorWindow, { recursive: true }).map((path) => [join(errorWindow, path), true]);

// A screen's modules run when the screen first opens, not when the app starts. It also keeps services unread that are
// off: session replay's script would fail in a build without its native part.
config.transformer.getTransformOptions = async () => ({
  transform: {
    inlineRequires: { blockList: Object.fromEntries(atOnce) },
    experimentalImportSupport: false,
  },
});

// The terminal names the app's own lines of a stack, of which the packages would make pages.
const { customizeFrame } = config.symbolicator;
config.symbolicator.customizeFrame = (frame) =>
  frame.file?.includes('node_modules') ? { collapse: true } : customizeFrame(frame);

// Babel's plugins depend on it, and what was transformed without them must not be taken again.
config.cacheVersion = `${config.cacheVersion ?? ''}${hasSessionReplay() ? 'recorded' : ''}`;

module.exports = config;
