import { type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

const NAME = 'AppTheme';

/**
 * The pages are light on every phone. Expo's theme follows Android's dark mode, in which all that names no colour of its
 * own turns white: what a member types into a field could not be read.
 */
export const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style?.find(({ $ }) => $.name === NAME);
    if (!theme) throw new Error(`Expo's Android project has no ${NAME} any more.`);
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    // Seen behind the phone's navigation buttons.
    theme.item.push({ $: { name: 'android:windowBackground' }, _: '@android:color/white' });
    // Some makers' phones darken light apps by themselves.
    theme.item.push({
      $: { name: 'android:forceDarkAllowed', 'tools:targetApi': '29' },
      _: 'false',
    } as never);
    return mod;
  });
