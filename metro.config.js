const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A screen's modules run when the screen first opens, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
});

module.exports = config;
