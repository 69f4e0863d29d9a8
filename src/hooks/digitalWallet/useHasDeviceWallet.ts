import { useState } from 'react';
import { logError } from '@/api/logger';
import { deviceWallet } from '@/platform/deviceWallet';
import { useOnReturn } from '../app/useOnReturn';

/** What the phone has said last: what opens later need not wait for it, and pushes nothing away when it comes. */
let latest: boolean | undefined;

/** Whether the phone's wallet takes our cards. Undefined until the phone has said so. */
export function useHasDeviceWallet(): boolean | undefined {
  const [hasWallet, setHasWallet] = useState(() => latest);
  // The member may have set it up meanwhile.
  useOnReturn(() => {
    deviceWallet.isAvailable().then(
      (isAvailable) => {
        latest = isAvailable;
        setHasWallet(isAvailable);
      },
      (error) => logError(error, { fileName: 'useHasDeviceWallet', functionName: 'isAvailable' }),
    );
  });
  return hasWallet;
}
