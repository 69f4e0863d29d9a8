import { type ConfigPlugin, withPodfile, withPodfileProperties } from 'expo/config-plugins';

const FLAG = '$RNFirebaseDisableSPM = true';

/** Firebase links into an Expo app only as static frameworks, and those only through CocoaPods. */
export const withStaticPods: ConfigPlugin = (config) => {
  const linked = withPodfileProperties(config, (mod) => {
    mod.modResults['ios.useFrameworks'] = 'static';
    return mod;
  });
  return withPodfile(linked, (mod) => {
    if (!mod.modResults.contents.includes(FLAG)) {
      mod.modResults.contents = `${FLAG}\n${mod.modResults.contents}`;
    }
    return mod;
  });
};
