const { join } = require('node:path');
const { hasSessionReplay } = require('./plugins/services.cjs');

/**
 * Session replay hears of the marks in `components/replayPrivacy.ts` only through the first plugin, which adds them to
 * React Native's own table of what a view can have. Without it PINs and codes are recorded. The second names components.
 * The navigators are left as they are: it takes the drawer for a page and reads the name of a route that it does not have.
 */
const recorded = {
  exclude: (file) => /[\\/]@react-navigation[\\/]/.test(file ?? ''),
  plugins: [
    '@fullstory/babel-plugin-react-native',
    ['@fullstory/babel-plugin-annotate-react', { native: true, setFSTagName: true, reactCompiler: true }],
  ],
};

/** Jest runs what Babel writes as plain scripts, which cannot load a module later by themselves. */
const importInTests = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const [file] = parentPath.node.arguments;
      parentPath.replaceWith(
        template.expression('Promise.resolve().then(() => require(FILE))')({ FILE: file }),
      );
    },
  },
});

/**
 * Metro asks for the React Compiler by itself, Jest does not: without this, tests would run another app than members do,
 * one in which every call is made anew each time that a component renders.
 */
const compiledInTests = {
  test: (file) => !!file?.startsWith(join(__dirname, 'src')) && !/\.test\.tsx?$/.test(file),
  plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none' }]],
};

module.exports = (api) => {
  const isForPhones = api.caller((caller) => caller?.platform !== 'web');
  const isRecorded = api.cache.using(hasSessionReplay) && isForPhones;
  return {
    presets: ['babel-preset-expo'],
    plugins: api.env('test') ? [importInTests] : [],
    overrides: [
      ...(isRecorded ? [recorded] : []),
      { test: (file) => !!file?.endsWith('bwipp.mjs'), plugins: ['./plugins/barcodeKinds.cjs'] },
      ...(api.env('test') ? [compiledInTests] : []),
    ],
  };
};
