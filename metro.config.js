const { getDefaultConfig } = require('expo/metro-config');

// Expo's own fetch would go past the monitoring service, which takes the tracing headers out of React Native's.
process.env.EXPO_PUBLIC_USE_RN_FETCH ??= '1';

const config = getDefaultConfig(__dirname);

// A screen's modules run when the screen first opens, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
});

module.exports = config;
