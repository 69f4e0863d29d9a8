/*
 * Passes product analytics on to Segment through one client, created at the first call that finds
 * the service on. While `isOn` says no, `service` returns undefined and the calls resolve without
 * doing anything.
 */
import { createClient, type JsonMap } from '@segment/analytics-react-native';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import type { ProductAnalytics } from './types';

let client: ReturnType<typeof createClient> | undefined;

function service() {
  const writeKey = serviceSettings.productAnalyticsKey;
  if (!isOn('Product analytics', writeKey, 'EXPO_PUBLIC_PRODUCT_ANALYTICS_KEY')) return undefined;
  // Kept for later calls, since a second client would report the app's lifecycle again.
  client ??= createClient({ writeKey, trackAppLifecycleEvents: true });
  return client;
}

export const productAnalytics: ProductAnalytics = {
  start() {
    service();
  },
  identify: async (userId) => service()?.identify(userId),
  screen: async (name, properties) => service()?.screen(name, properties as JsonMap),
  track: async (event, properties) => service()?.track(event, properties as JsonMap),
  flush: async () => service()?.flush(),
  reset: async () => service()?.reset(),
};
