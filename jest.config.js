const [libraries, ...others] = require('jest-expo/jest-preset').transformIgnorePatterns;

/**
 * The tests run against the platform layer's browser adapters: they are real, small, and a test can script
 * them. Everything else resolves as it does on a phone.
 */
module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/scripts/lib/testEnvironment.mjs',
  // A file's first press loads half of the toolkit, which takes seconds on a busy machine.
  testTimeout: 60_000,
  // A worker ends within milliseconds, but giving back its memory can take the system longer than Jest's half second,
  // after which it would report a leak.
  workerGracefulExitTimeout: 10_000,
  // Animations run on the script thread in tests.
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: [
    'react-native-gesture-handler/jestSetup.js',
    // Gives long lists a window 900 points high and rows of 100: what lies further down is drawn after a scroll.
    '@shopify/flash-list/jestSetup.js',
    '<rootDir>/sandbox/realFetch.ts',
  ],
  // The list view and the layout engine come as ES modules, which tests cannot load as they are.
  transformIgnorePatterns: [
    libraries.replace('react-native|', 'react-native|@shopify/flash-list|yoga-layout|'),
    ...others,
  ],
  // The preset lets a misspelt path pass.
  passWithNoTests: false,
  reporters: ['<rootDir>/scripts/lib/shortTrees.mjs', 'default'],
  testMatch: ['<rootDir>/(src|packages|sandbox)/**/*.test.(ts|tsx)'],
  moduleNameMapper: {
    '^@/platform/([^/]+)$': ['<rootDir>/src/platform/$1/index.ts', '<rootDir>/src/platform/$1/index.tsx'],
    '^@/(.*)$': '<rootDir>/src/$1',
    // Gestures look for a second script thread, which tests do not have.
    '/installUIRuntimeBindings$':
      '<rootDir>/node_modules/react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings.web.ts',
    // Draws one line of text in place of the page.
    '^react-native-webview$': '<rootDir>/node_modules/react-native-webview/lib/WebView.js',
    // What it offers to apps is no CommonJS.
    '^bwip-js/generic$': '<rootDir>/node_modules/bwip-js/dist/bwip-js-node.js',
    // What it offers to phones is no CommonJS.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^@zelto/backend-constants$': '<rootDir>/packages/backend-constants/src/index.ts',
    '^@zelto/backend-constants/(.*)$': '<rootDir>/packages/backend-constants/src/$1',
  },
};
