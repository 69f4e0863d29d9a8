import { deviceInfo } from '@/platform/deviceInfo';
import { fileCache } from '@/platform/fileCache';
import { localNotifications } from '@/platform/localNotifications';
import { pushMessaging } from '@/platform/pushMessaging';
import type { PushMessage } from '@/platform/pushMessaging/types';
import { syncStore } from '@/platform/syncStore';
import { system } from '@/platform/system';
import { logError } from './logger';
import { isLoggingOut } from './sessionState';
import { holdsSession } from './tokens';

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

/** Stands in storage until the push token of a member who has left is deleted. The next one's is registered only then. */
const LEFT_TOKEN_KEY = 'zeltoLeftPushToken';

const hasLeftToken = () => syncStore.get(LEFT_TOKEN_KEY) !== null;

/** While a locked phone hides who is signed in, a message counts as the member's: its token would be gone otherwise. */
async function isForMember(): Promise<boolean> {
  const isReadable = await syncStore.ready().then(
    () => true,
    () => false,
  );
  return !isLoggingOut() && (!isReadable || (holdsSession() && !hasLeftToken()));
}

/** Shows a push message as a notification of the phone. */
export async function onMessageReceived(message: PushMessage): Promise<void> {
  const { data = {}, notification } = message;
  if (isBackgroundNotification(data) || !(await isForMember())) return;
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

let deletion: Promise<boolean> | undefined;

async function deleteToken(): Promise<boolean> {
  try {
    await pushMessaging.deleteToken();
    syncStore.remove(LEFT_TOKEN_KEY);
    // What has come since the member left.
    await localNotifications.dismissAll();
    return true;
  } catch {
    // Without a network, or on a phone without push services. Whoever asks next tries again.
    return false;
  }
}

/**
 * The backend may never have heard of a logout, and goes on sending that member's messages to the phone's token. Deleting it
 * needs no member. Answers whether there is none left of somebody else.
 */
export async function deleteLeftToken(): Promise<boolean> {
  if (!hasLeftToken()) return true;
  deletion ??= deleteToken().finally(() => {
    deletion = undefined;
  });
  return deletion;
}

/** A member leaves: what they were sent goes, and their token has to. */
export async function leaveMessages(): Promise<void> {
  syncStore.set(LEFT_TOKEN_KEY, 'true');
  await localNotifications.dismissAll();
}

export function initNotificationListener(): () => void {
  void deleteLeftToken();
  const ends = [
    system.onAppState((state) => {
      if (state === 'active') void deleteLeftToken();
    }),
    pushMessaging.onForegroundMessage((message) => {
      onMessageReceived(message).catch((error) =>
        logError(error, { fileName: 'notifications', functionName: 'onMessageReceived' }),
      );
    }),
  ];
  return () => {
    for (const end of ends) end();
  };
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
    if (!(await deleteLeftToken())) return undefined;
    const deviceToken = await pushMessaging.getToken();
    return deviceToken ? { userId, deviceId: await deviceInfo.uniqueId(), deviceToken } : null;
  } catch {
    // A phone without push services: the member is told nothing, and whenever they come back it is asked again.
    return undefined;
  }
}
