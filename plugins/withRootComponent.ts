import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';
import { insertAfter, replaceOnce } from './edit.ts';

/** Both native projects start the root component by the name under which the script registers it. */
export const withRootComponent: ConfigPlugin<{ name: string }> = (config, { name }) => {
  const onAndroid = withMainActivity(config, (mod) => {
    mod.modResults.contents = replaceOnce(
      mod.modResults.contents,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
      'MainActivity',
    );
    return mod;
  });
  return withAppDelegate(onAndroid, (mod) => {
    mod.modResults.contents = insertAfter(
      mod.modResults.contents,
      'class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {',
      `  let reactNativeFactoryModuleName = "${name}"\n`,
      'AppDelegate',
    );
    return mod;
  });
};
