/**
 * Mends packages whose makers have not, after each installation. A change that finds no place stops the installation: the
 * package has a new version then, which needs another one or none.
 */
import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const linksModule =
  '@segment/analytics-react-native/android/src/main/java/com/segmentanalyticsreactnative/AnalyticsReactNativeModule.kt';

const patches = [
  {
    // React Native's code generation takes no list among the types of a value, and both phone builds stop at it.
    file: '@iterable/react-native-sdk/src/api/NativeRNIterableAPI.ts',
    from: 'config: { [key: string]: string | number | boolean | undefined | string[] }',
    to: 'config: { [key: string]: string | number | boolean }',
  },
  {
    // A script that comes later has no name, so that a developer's slip in a screen would be told without its file and line.
    file: 'expo/build/async-require/fetchThenEvalJs.js',
    from: 'return eval(body);',
    to: "return eval(body + '\\n//# sourceURL=' + url);",
  },
  // The address that ends a sign-in brings the member's tokens. They would stand in the phone's log, without this service too.
  ...[
    [`store: uri=\${uri}, referrer=\${referrer}"`, 'store"'],
    [`"onNewIntent = \${intent}"`, '"onNewIntent"'],
    [`"onHostResume = \${reactApplicationContext.currentActivity!!.intent}"`, '"onHostResume"'],
  ].map(([from, to]) => ({ file: linksModule, from, to })),
  {
    // So would the token with which a link lets a member change their phone number.
    file: 'react-native-branch/android/src/main/java/io/branch/rnbranch/RNBranchModule.java',
    from: '"onInitFinished referringParams " + referringParams',
    to: '"onInitFinished referringParams"',
  },
];

for (const { file, from, to } of patches) {
  const path = fileURLToPath(new URL(`../node_modules/${file}`, import.meta.url));
  const source = readFileSync(path, 'utf8');
  if (!source.includes(from)) {
    if (source.includes(to)) continue;
    throw new Error(`${file} no longer contains "${from}".`);
  }
  // A new file instead of a change in the old one, which may be linked to a cache.
  writeFileSync(`${path}.new`, source.replaceAll(from, to));
  renameSync(`${path}.new`, path);
}
