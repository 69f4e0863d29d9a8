import 'expo';
// Before anything is sent or fails: the app's fetch, and the log that the error tables write to.
import '@/api/rest';
import '@/api/logger';
import { AppRegistry, Platform, type RootTag } from 'react-native';
import { App } from './App';
import { appName } from './appName';

/** The kit's gallery opens at /gallery in development builds; a release build does not hold it. */
function root() {
  if (__DEV__ && Platform.OS === 'web' && window.location.pathname === '/gallery') {
    return require('@/screens/gallery/Gallery').Gallery;
  }
  return App;
}

AppRegistry.registerComponent(appName.name, root);

if (Platform.OS === 'web') {
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication(appName.name, { rootTag, initialProps: {} });
}
