import { Iterable, IterableConfig, IterableLogLevel } from '@iterable/react-native-sdk';
import { isOn } from '../services/off';
import type { InAppMessaging } from './types';

let started = false;

export const inAppMessaging: InAppMessaging = {
  async initialize(apiKey, app) {
    if (!isOn('In-app messaging', apiKey, 'EXPO_PUBLIC_IN_APP_MESSAGING_KEY')) return;
    const config = new IterableConfig();
    // By itself Android's half writes the member's e-mail address into the phone's log.
    config.logLevel = IterableLogLevel.error;
    config.customActionHandler = app.customActionHandler;
    config.urlHandler = app.urlHandler;
    config.authHandler = app.authHandler;
    config.inAppDisplayInterval = app.inAppDisplayInterval;
    config.allowedProtocols = app.allowedProtocols;
    config.useInMemoryStorageForInApps = app.useInMemoryStorageForInApps;
    config.expiringAuthTokenRefreshPeriod =
      app.expiringAuthTokenRefreshPeriod ?? config.expiringAuthTokenRefreshPeriod;
    config.logReactNativeSdkCalls = app.logApiCalls ?? config.logReactNativeSdkCalls;
    // The answer tells whether the first messages came, which takes a member and a network. It runs all the same.
    await Iterable.initialize(apiKey, config);
    started = true;
  },
  setEmail(email) {
    if (started) Iterable.setEmail(email);
  },
  track(event, properties) {
    if (started) Iterable.trackEvent(event, properties);
  },
};
