import { logError } from '@/api/logger';
import { loadAttributionInfo } from '@/api/marketingAttribution';
import { appAnalytics } from '@/platform/appAnalytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { productAnalytics } from '@/platform/productAnalytics';
import { screen } from '@/platform/screen';
import { within } from '@/utils/within';

const PATIENCE_MS = 5000;

/** No step may keep the app from starting: what fails is logged, and the next one runs. */
export async function attempt<T>(functionName: string, step: () => Promise<T>): Promise<T | undefined> {
  try {
    return await step();
  } catch (error) {
    logError(error, { fileName: 'App', functionName });
    return undefined;
  }
}

/** What runs between the first drawing and the first screen, in this order. */
export async function runMountSteps(): Promise<void> {
  screen.hideStatusBar();
  if (deviceInfo.os === 'ios') void attempt('requestTracking', () => screen.requestTracking());
  const deviceId = await attempt('uniqueId', () => deviceInfo.uniqueId());
  await attempt('lockPortrait', () => screen.lockPortrait());
  if (deviceId) void attempt('setUserProperty', () => appAnalytics.setUserProperty('device_id', deviceId));
  void attempt('logEvent', () => appAnalytics.logEvent('app_open'));
  void attempt('startAnalytics', async () => productAnalytics.start());
  // Its store is encrypted, and a keychain that does not answer keeps nobody out of the app.
  await attempt('loadAttributionInfo', () => within(PATIENCE_MS, loadAttributionInfo()));
}
