import { existsSync } from 'node:fs';
import { relative } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { fonts } from './plugins/fonts.ts';
import { hostProblems } from './plugins/hosts.cjs';
import { hasFirebase, hasSessionReplay } from './plugins/services.cjs';
import { withAndroidLibraries } from './plugins/withAndroidLibraries.ts';
import { withFirebaseStart } from './plugins/withFirebaseStart.ts';
import { withGooglePay } from './plugins/withGooglePay.ts';
import { withHiddenPages } from './plugins/withHiddenPages.ts';
import { withLightTheme } from './plugins/withLightTheme.ts';
import { withLinkAttribution } from './plugins/withLinkAttribution.ts';
import { withLinksOnce } from './plugins/withLinksOnce.ts';
import { withNotificationIcon } from './plugins/withNotificationIcon.ts';
import { withOwnTask } from './plugins/withOwnTask.ts';
import { withQueriedSchemes } from './plugins/withQueriedSchemes.ts';
import { withRootComponent } from './plugins/withRootComponent.ts';
import { withStaticPods } from './plugins/withStaticPods.ts';
import { appName } from './src/app/appName.ts';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const { env } = process;

const problems = hostProblems(env);
if (problems.length > 0) throw new Error(problems.join('\n'));

/** Services whose SDK changes the native projects; each joins only when its settings are there. */
function servicePlugins(): Plugins {
  const plugins: Plugins = [];
  if (hasFirebase()) {
    plugins.push(
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      '@react-native-firebase/auth',
      '@react-native-firebase/crashlytics',
      '@react-native-firebase/perf',
    );
  }
  if (env.EXPO_PUBLIC_FACEBOOK_APP_ID && env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN) {
    plugins.push([
      'react-native-fbsdk-next',
      {
        appID: env.EXPO_PUBLIC_FACEBOOK_APP_ID,
        clientToken: env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN,
        displayName: appName.displayName,
        scheme: `fb${env.EXPO_PUBLIC_FACEBOOK_APP_ID}`,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      },
    ]);
  }
  if (env.GOOGLE_IOS_URL_SCHEME) {
    plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: env.GOOGLE_IOS_URL_SCHEME }]);
  }
  if (env.EXPO_PUBLIC_SESSION_REPLAY_ORG && !hasSessionReplay()) {
    throw new Error('EXPO_PUBLIC_SESSION_REPLAY_ORG is set, SESSION_REPLAY_VERSION is not.');
  }
  if (hasSessionReplay()) {
    plugins.push([
      '@fullstory/react-native',
      { org: env.EXPO_PUBLIC_SESSION_REPLAY_ORG, version: env.SESSION_REPLAY_VERSION },
    ]);
  }
  return plugins;
}

/** Without a certificate nothing could tell our updates from anybody's, so there are none. */
function updates(): Pick<ExpoConfig, 'updates' | 'runtimeVersion'> {
  if (!env.UPDATES_URL || !env.UPDATES_CERTIFICATE) return { updates: { enabled: false } };
  if (!existsSync(env.UPDATES_CERTIFICATE)) {
    throw new Error('UPDATES_CERTIFICATE names a file that is not there.');
  }
  return {
    runtimeVersion: { policy: 'appVersion' },
    updates: {
      url: env.UPDATES_URL,
      codeSigningCertificate: relative('.', env.UPDATES_CERTIFICATE),
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      // The app itself looks when it comes to the front.
      checkAutomatically: 'NEVER',
    },
  };
}

const location = 'Zelto looks for cashback offers near you, also while you are out shopping.';
const camera = {
  cameraPermission: 'Zelto photographs your documents and your profile picture.',
  // The help centre's messenger takes voice messages, and iOS ends an app that listens without this text.
  microphonePermission: 'Zelto records the voice messages that you send to customer service.',
};
const linkDomain = env.ATTRIBUTION_LINK_DOMAIN;
const applePayMerchant = env.EXPO_PUBLIC_APPLE_PAY_MERCHANT_ID;

/** What the phone is asked for before it is opened: partners' apps, and numbers in in-app messages. */
const queriedSchemes = ['uber', 'tel'];

const bundleIdentifier = 'com.zelto.app';

/** Both stores tell one build from the next by it alone. */
const buildNumber = env.BUILD_NUMBER || '1';
if (!/^[1-9]\d*$/.test(buildNumber)) throw new Error(`BUILD_NUMBER is no whole number: "${buildNumber}".`);

const config: ExpoConfig = {
  name: appName.displayName,
  slug: 'zelto',
  version: '1.0.0',
  orientation: 'portrait',
  scheme: ['zelto', 'zizavuvu'],
  userInterfaceStyle: 'light',
  icon: './assets/app/icon.png',
  ios: {
    bundleIdentifier,
    buildNumber,
    // Where other apps return to after a payment; the payment gateway asks for this name.
    scheme: `${bundleIdentifier}.btpayments`,
    supportsTablet: false,
    googleServicesFile: env.FIREBASE_IOS_FILE || undefined,
    usesAppleSignIn: true,
    entitlements: applePayMerchant
      ? { 'com.apple.developer.in-app-payments': [applePayMerchant] }
      : undefined,
    associatedDomains: linkDomain ? [`applinks:${linkDomain}`] : undefined,
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      // An iPhone offers it on web pages too, and ends an app without this text.
      NSPhotoLibraryAddUsageDescription: 'Zelto saves pictures that you want to keep.',
      LSApplicationQueriesSchemes: ['whatsapp', 'com.venmo.touch.v2', ...queriedSchemes],
    },
  },
  android: {
    package: 'com.zelto.app',
    versionCode: Number(buildNumber),
    adaptiveIcon: {
      foregroundImage: './assets/app/android-foreground.png',
      backgroundImage: './assets/app/android-background.png',
      monochromeImage: './assets/app/android-monochrome.png',
    },
    googleServicesFile: env.FIREBASE_ANDROID_FILE || undefined,
    // A restored copy could not be read: its key never leaves the old phone.
    allowBackup: false,
    permissions: [
      'android.permission.ACCESS_BACKGROUND_LOCATION',
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
    ],
    // Libraries ask for these; nothing in the app needs them.
    blockedPermissions: [
      'android.permission.READ_PHONE_STATE',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
    ],
    intentFilters: linkDomain
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: [{ scheme: 'https', host: linkDomain }],
          },
        ]
      : undefined,
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  // Expo takes `src/app` for the pages of its own router and says so at each start, unless the folder is named.
  extra: { router: { root: 'src/app' } },
  ...updates(),
  plugins: [
    ['expo-font', fonts],
    ['expo-splash-screen', { image: './assets/app/start.png', imageWidth: 200, backgroundColor: '#ffffff' }],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: location,
        locationAlwaysPermission: location,
        locationWhenInUsePermission: location,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-contacts',
      {
        contactsPermission:
          'Zelto shows which of your contacts are members, so that you can invite the others.',
      },
    ],
    [
      'expo-calendar',
      { calendarPermission: 'Zelto adds your parties to your calendar.', remindersPermission: false },
    ],
    ['expo-image-picker', { ...camera, photosPermission: 'Zelto uploads the pictures that you choose.' }],
    // Nothing is filmed or scanned.
    ['expo-camera', { ...camera, recordAudioAndroid: false, barcodeScannerEnabled: false }],
    ['expo-local-authentication', { faceIDPermission: 'Zelto confirms payments with Face ID.' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Zelto credits the friend or the site that brought you here.' },
    ],
    ['expo-notifications', { enableBackgroundRemoteNotifications: true }],
    ...servicePlugins(),
  ],
};

function withNativeProjects(base: ExpoConfig): ExpoConfig {
  let built = withRootComponent(withStaticPods(withNotificationIcon(base)), { name: appName.name });
  built = withAndroidLibraries(withLightTheme(withQueriedSchemes(built, queriedSchemes)));
  built = withLinksOnce(withOwnTask(withHiddenPages(built)));
  if (env.EXPO_PUBLIC_GOOGLE_PAY_MERCHANT_ID) built = withGooglePay(built);
  if (hasFirebase()) built = withFirebaseStart(built);
  const key = env.EXPO_PUBLIC_ATTRIBUTION_KEY;
  return key ? withLinkAttribution(built, { key }) : built;
}

export default withNativeProjects(config);
