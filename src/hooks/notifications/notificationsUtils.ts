import { deviceInfo } from '@/platform/deviceInfo';
import { system } from '@/platform/system';

function openSettings(channelId?: string): Promise<void> {
  if (deviceInfo.os !== 'android') return system.openNotificationSettings();
  if (channelId && typeof channelId !== 'string') {
    throw new Error(
      `NotificationsUtils.openSettings: Expected 'channelId' to be a string, got ${typeof channelId}.`,
    );
  }
  return system.openNotificationSettings(channelId || undefined);
}

/** The phone's page for the app's notifications; on Android also that of one channel. */
export const NotificationsUtils = { openSettings };
