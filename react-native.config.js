const { existsSync } = require('node:fs');
const { join } = require('node:path');

// Xcode and Android Studio start without the settings that Expo's commands read.
for (const name of ['.env.local', '.env']) {
  const settings = join(__dirname, name);
  if (!process.env.EXPO_NO_DOTENV && existsSync(settings)) process.loadEnvFile(settings);
}

const { hasFirebase, hasInAppMessaging, hasSessionReplay } = require('./plugins/services.cjs');

const dependencies = {};
const leftOut = { platforms: { android: null, ios: null } };
// Its native part stops a build to which its config plugin has added nothing.
if (!hasSessionReplay()) dependencies['@fullstory/react-native'] = leftOut;
if (!hasInAppMessaging()) dependencies['@iterable/react-native-sdk'] = leftOut;
// Its build phase reads Firebase's file.
if (!hasFirebase()) {
  dependencies['@react-native-firebase/crashlytics'] = { platforms: { ios: { scriptPhases: [] } } };
}

module.exports = { dependencies };
