import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { permissions } from '@/platform/permissions';
import { system } from '@/platform/system';
import { useOnAppReturn } from '../app/useOnAppReturn';
import { usePermissions } from '../permissions/usePermissions';

/**
 * Whether the phone shows the app's push messages. Looks again whenever the member comes back to the app. `openSettings`
 * opens the page on which a refusal is taken back: the app's own in the phone's settings, unless another is given.
 */
export function usePushGranted(openSettings: () => Promise<void> = system.openSettings) {
  const { requestPushPermission, RESULTS } = usePermissions();
  const [isGranted, setIsGranted] = useState(false);

  async function guarded(functionName: string, work: () => Promise<unknown>) {
    try {
      await work();
    } catch (error) {
      logError(error, { fileName: 'NotificationAdvancedSettings', functionName });
    }
  }

  const check = () =>
    guarded('checkNotifications', async () =>
      setIsGranted((await permissions.checkNotifications()) === RESULTS.GRANTED),
    );

  useEffect(() => void check(), []);
  useOnAppReturn(check);

  /** The phone asks only once; after that its settings page has the switch. */
  const enableNotifications = () =>
    guarded('enableNotifications', async () => {
      if ((await permissions.checkNotifications()) === RESULTS.DENIED) {
        setIsGranted((await requestPushPermission()) === RESULTS.GRANTED);
      } else await openSettings();
    });

  return { isGranted, enableNotifications };
}
