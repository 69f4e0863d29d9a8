/**
 * Builds the import rules that dependency-cruiser checks this project against. The list of layers
 * yields one rule for each layer below the top, and rules written out by hand cover what that
 * order can't say. The packages named in package.json are sorted by what lies in their folders
 * under node_modules, so they must be installed when this is loaded. Paths are matched as regular
 * expressions from the project's root.
 */
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { dependencies } = require('./package.json');

/** Who may import whom: each layer sees itself and the layers listed after it. */
const layers = [
  ['app'],
  ['navigation'],
  ['screens'],
  ['components'],
  ['hooks'],
  ['api'],
  ['store', 'errors'],
  ['utils', 'constants', 'theme'],
  ['platform'],
];

/** Everyone may move between screens: the service knows only the navigation container. */
const door = '^src/navigation/NavigationService\\.ts$';

/** Stored records take their types, and nothing else, from the documents that load them. */
const records = '^src/store/records/';
/**
 * Matches src/api/graphql/graphql.ts and files below src/hooks whose name ends in Documents.ts.
 * Two rules share it: one closes the upper layers to stored records except for these files, the
 * other lets these in only as types.
 */
const documents = '^src/(api/graphql/graphql|hooks/.+Documents)\\.ts$';

/** Packages with native code that draw or move what is on the page. They do so in a browser too. */
const drawing = [
  '@react-native-masked-view/masked-view',
  '@shopify/flash-list',
  'expo',
  'expo-asset',
  'expo-font',
  'expo-image',
  'expo-linear-gradient',
  'expo-video',
  'react-native',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'react-native-webview',
  'react-native-worklets',
];

/**
 * One of the three entries in the package's folder is enough. A package that is not installed has
 * none, so it would drop out of the rule on native libraries without a word.
 */
const hasNativeCode = (name) =>
  ['ios', 'android', 'expo-module.config.json'].some((part) =>
    existsSync(join(__dirname, 'node_modules', name, part)),
  );

/** All others reach for a facility of the phone or an outside service. */
const ofThePhone = Object.keys(dependencies).filter((name) => !drawing.includes(name) && hasNativeCode(name));

/**
 * The slice drops the top layer, so index + 1 is the number of layers above the current one. For
 * store and errors it is 6, which forbids app, navigation, screens, components, hooks and api.
 * Files of one layer may import each other.
 */
const upward = layers.slice(1).map((layer, index) => ({
  name: `${layer.join('-')}-imports-only-downward`,
  severity: 'error',
  from: { path: `^src/(${layer.join('|')})/`, pathNot: [door, records] },
  to: {
    path: `^src/(${layers
      .slice(0, index + 1)
      .flat()
      .join('|')})/`,
    pathNot: door,
  },
}));

// In the rule on screens, $1 is the feature's folder caught by the from pattern: src/screens/a/
// may import from itself but not from src/screens/b/. The option tsPreCompilationDeps keeps type
// imports in the graph, where the rules see them.
module.exports = {
  forbidden: [
    ...upward,
    {
      name: 'stored-records-know-only-documents',
      severity: 'error',
      from: { path: records },
      to: { path: '^src/(app|navigation|screens|components|hooks|api)/', pathNot: documents },
    },
    {
      name: 'stored-records-take-only-types',
      severity: 'error',
      from: { path: records },
      to: { path: documents, dependencyTypesNot: ['type-only'] },
    },
    {
      name: 'the-door-knows-only-the-container',
      severity: 'error',
      from: { path: door },
      to: { path: '^src/', pathNot: '^src/(utils|platform)/' },
    },
    {
      name: 'no-circular',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'no-screen-imports-another-feature',
      comment: "A screen opens another feature's screen by its route name. The gallery shows pieces of all.",
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/', pathNot: ['^src/screens/gallery/', '\\.test\\.tsx?$'] },
      to: { path: '^src/screens/([^/]+)/', pathNot: '^src/screens/$1/' },
    },
    {
      name: 'nobody-imports-an-index',
      comment: 'Import the file that defines a thing: the index modules only keep agreed names.',
      severity: 'error',
      from: { path: '^(src|sandbox|e2e)/', pathNot: '(/index|Index|uiKit)\\.ts$' },
      to: {
        path: '^src/(hooks|theme|components/[^/]+)/index\\.ts$|^src/components/uiKit\\.ts$|^src/api/utilsIndex\\.ts$',
      },
    },
    {
      name: 'the-app-does-not-know-the-sandbox',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.(test|testing)\\.tsx?$' },
      to: { path: '^(sandbox|e2e|scripts|phone)/' },
    },
    {
      name: 'native-libraries-stay-in-the-platform-layer',
      severity: 'error',
      from: { path: '^src/', pathNot: '^src/platform/' },
      to: { path: `^node_modules/(${ofThePhone.join('|')})/` },
    },
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.native.ts', '.native.tsx', '.js', '.json'] },
  },
};
