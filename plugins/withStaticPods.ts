import { type ConfigPlugin, withPodfile, withPodfileProperties } from 'expo/config-plugins';
import { insertAfter } from './edit.ts';

const FLAG = '$RNFirebaseDisableSPM = true';

/**
 * Expo builds whatever needs React Native as plain libraries again, and a Swift pod takes those only with a module. Expo asks for
 * one where its own pods need it; Firebase's analytics do, too.
 */
const MODULE = "  current_target_definition.set_use_modular_headers_for_pod('RNFBApp', true)";

/** Firebase links into an Expo app only as static frameworks, and those only through CocoaPods. */
export const withStaticPods: ConfigPlugin = (config) => {
  const linked = withPodfileProperties(config, (mod) => {
    mod.modResults['ios.useFrameworks'] = 'static';
    return mod;
  });
  return withPodfile(linked, (mod) => {
    const { contents } = mod.modResults;
    const flagged = contents.includes(FLAG) ? contents : `${FLAG}\n${contents}`;
    mod.modResults.contents = flagged.includes(MODULE)
      ? flagged
      : insertAfter(flagged, '  use_expo_modules!', MODULE, 'Podfile');
    return mod;
  });
};
