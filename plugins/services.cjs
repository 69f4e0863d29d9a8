/**
 * Services that need more in a build than their script: the app config, autolinking, Babel and Metro ask here, so that
 * none of them takes in half of one.
 */
const { env } = process;

exports.hasFirebase = () => {
  const { FIREBASE_IOS_FILE: ios, FIREBASE_ANDROID_FILE: android } = env;
  // Its packages are linked into both systems: an Android app that has the file alone ends at each start.
  if (!ios !== !android) {
    throw new Error('Firebase needs both FIREBASE_IOS_FILE and FIREBASE_ANDROID_FILE, or neither.');
  }
  return Boolean(ios);
};

exports.hasInAppMessaging = () => Boolean(env.EXPO_PUBLIC_IN_APP_MESSAGING_KEY);

exports.hasSessionReplay = () => Boolean(env.EXPO_PUBLIC_SESSION_REPLAY_ORG && env.SESSION_REPLAY_VERSION);
