import { type ConfigPlugin, withGradleProperties, withProjectBuildGradle } from 'expo/config-plugins';
import { replaceOnce } from './edit.ts';

/** Android 7.1, below which the bank-link SDK does not go. */
const MINIMUM = { type: 'property', key: 'android.minSdkVersion', value: '25' } as const;

/** Some libraries write constants of their own without switching that on, which Android's build tools no longer do by themselves. */
const CONSTANTS = `subprojects { library ->
  library.plugins.withId('com.android.library') { library.android.buildFeatures.buildConfig = true }
}`;

/** What the libraries need of the Android build before they are read. */
export const withAndroidLibraries: ConfigPlugin = (config) => {
  const lowest = withGradleProperties(config, (mod) => {
    mod.modResults = [
      ...mod.modResults.filter((each) => !('key' in each && each.key === MINIMUM.key)),
      MINIMUM,
    ];
    return mod;
  });
  return withProjectBuildGradle(lowest, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(CONSTANTS)) {
      const anchor = 'apply plugin: "expo-root-project"';
      mod.modResults.contents = replaceOnce(contents, anchor, `${CONSTANTS}\n\n${anchor}`, 'build.gradle');
    }
    return mod;
  });
};
