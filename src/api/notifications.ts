import { deviceInfo } from '@/platform/deviceInfo';
import { fileCache } from '@/platform/fileCache';
import { localNotifications } from '@/platform/localNotifications';
import { pushMessaging } from '@/platform/pushMessaging';
import type { PushMessage } from '@/platform/pushMessaging/types';
import { logError } from './logger';

type Data = Record<string, unknown>;

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The in-app messaging service shows its own messages. */
export const isBackgroundNotification = (data?: Data): boolean => data !== undefined && 'itbl' in data;

function pictureOf({ data = {}, notification }: PushMessage): string | undefined {
  const options = data.fcm_options as { image?: unknown } | undefined;
  return text(notification?.android?.imageUrl) || text(options?.image) || text(data.image);
}

/** The phone shows files best; a picture that did not come is left to the phone to load. */
async function localCopy(picture: string | undefined): Promise<string | undefined> {
  if (!picture) return undefined;
  try {
    return await fileCache.downloadPicture(picture);
  } catch (error) {
    logError(error, { fileName: 'notifications', functionName: 'localCopy' });
    return picture.startsWith('https://') ? picture : undefined;
  }
}

/** Shows a push message as a notification of the phone. */
export async function onMessageReceived(message: PushMessage): Promise<void> {
  const { data = {}, notification } = message;
  if (isBackgroundNotification(data)) return;
  const channelId = await localNotifications.ensureChannel('zelto-notifications', 'Zelto Notification');
  const own = notification?.title ? notification : { title: text(data.title), body: text(data.body) };
  const texts = Object.entries(data).filter(
    (entry): entry is [string, string] => typeof entry[1] === 'string',
  );
  await localNotifications.display({
    channelId,
    title: own.title,
    body: own.body,
    picture: await localCopy(pictureOf(message)),
    smallIcon: '@drawable/ic_notification',
    pressActionId: 'default',
    data: Object.fromEntries(texts),
  });
}

export function initNotificationListener(): () => void {
  return pushMessaging.onForegroundMessage((message) => {
    onMessageReceived(message).catch((error) =>
      logError(error, { fileName: 'notifications', functionName: 'onMessageReceived' }),
    );
  });
}

export interface DeviceTokenRegistration {
  userId?: string | null;
  deviceId: string;
  deviceToken: string;
}

/** Null when the push service has no token for this phone, nothing when it could not be asked. */
export async function generateNotificationToken({
  userId,
}: {
  userId?: string | null;
}): Promise<DeviceTokenRegistration | null | undefined> {
  try {
    const deviceToken = await pushMessaging.getToken();
    return deviceToken ? { userId, deviceId: await deviceInfo.uniqueId(), deviceToken } : null;
  } catch {
    // A phone without push services: the member is told nothing, and the next start asks again.
    return undefined;
  }
}
