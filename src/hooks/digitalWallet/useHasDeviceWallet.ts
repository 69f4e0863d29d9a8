import { useState } from 'react';
import { logError } from '@/api/logger';
import { deviceWallet } from '@/platform/deviceWallet';
import { useOnReturn } from '../app/useOnReturn';

/** Whether the phone's wallet takes our cards. Undefined until the phone has said so. */
export function useHasDeviceWallet(): boolean | undefined {
  const [hasWallet, setHasWallet] = useState<boolean>();
  // The member may have set it up meanwhile.
  useOnReturn(() => {
    deviceWallet.isAvailable().then(setHasWallet, (error) => {
      logError(error, { fileName: 'useHasDeviceWallet', functionName: 'isAvailable' });
    });
  });
  return hasWallet;
}
