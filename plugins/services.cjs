/**
 * Services that need more in a build than their script: the app config, autolinking, Babel and Metro ask here, so that
 * none of them takes in half of one.
 */
const { env } = process;

exports.hasFirebase = () => Boolean(env.FIREBASE_IOS_FILE && env.FIREBASE_ANDROID_FILE);

exports.hasInAppMessaging = () => Boolean(env.EXPO_PUBLIC_IN_APP_MESSAGING_KEY);

exports.hasSessionReplay = () => Boolean(env.EXPO_PUBLIC_SESSION_REPLAY_ORG && env.SESSION_REPLAY_VERSION);
