import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insertAfter } from './edit.ts';

const START = 'FirebaseApp.configure()';

/** Firebase's own plugin does not find its place in this SDK's template and goes on without starting it. */
export const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    if (!mod.modResults.contents.includes(START)) {
      const anchor = '    let delegate = ReactNativeDelegate()';
      mod.modResults.contents = insertAfter(mod.modResults.contents, anchor, `    ${START}`, 'AppDelegate');
    }
    return mod;
  });
