import { loadAsync } from 'expo-font';

/**
 * On a phone the texts' faces are part of the installed app. The icons' are not: they would come a moment after the page
 * and push aside what stands next to them.
 */
export const loadFonts = () =>
  loadAsync({
    published: require('../../assets/fonts/published.ttf'),
    zeltoicons: require('../../assets/fonts/zeltoicons.ttf'),
  });
