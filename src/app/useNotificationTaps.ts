import { useEffect, useLayoutEffect } from 'react';
import { logError } from '@/api/logger';
import { initNotificationListener } from '@/api/notifications';
import { localNotifications } from '@/platform/localNotifications';
import { pushMessaging } from '@/platform/pushMessaging';
import { updates } from '@/platform/updates';
import { isInItsAccount, openLinkedRoute, showPausedAccount } from './linkedRoutes';

const logFailure = (error: unknown) =>
  logError(error, { fileName: 'appProvider', functionName: 'onNotificationTap' });

async function openWhatItNames(data: Record<string, unknown>): Promise<void> {
  if (data.screen && !showPausedAccount() && (await isInItsAccount(data)))
    await openLinkedRoute(data.screen, data);
}

function onTap(data: Record<string, unknown> = {}) {
  // The tap may have brought the member back, which is when an update restarts the app. What it names would be lost.
  updates.keepRunning()();
  localNotifications.setBadge(0).catch(logFailure);
  openWhatItNames(data).catch(logFailure);
}

let isListening = false;

/** The phone keeps this listener for good, so the second mounting after an error may not add another. */
export function useTapsFromBackground(): void {
  useLayoutEffect(() => {
    if (isListening) return;
    isListening = true;
    pushMessaging.onOpenedFromBackground(({ data }) => onTap(data));
  }, []);
}

/** Shows what arrives while the app is in front, and opens what the member taps there. */
export function useNotifications(): void {
  useEffect(() => {
    const ends = [initNotificationListener(), localNotifications.onPress(onTap)];
    return () => {
      for (const end of ends) end();
    };
  }, []);
}
