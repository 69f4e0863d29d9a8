/*
 * Loads the installed version and asks the store for a newer one, independently of each other and
 * once per mount. Until they answer, the version is an empty text and no update is announced.
 */
import { useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { storeVersion } from '@/platform/storeVersion';
import { getSoftwareVersion } from '../session/useDevice';

/** The installed version as a text, and whether the store has a newer one. */
export function useAppVersion() {
  const [version, setVersion] = useState('');
  const [hasUpdate, setHasUpdate] = useState(false);

  useEffect(() => {
    void getSoftwareVersion().then(setVersion);
    // A failed check is only logged, so hasUpdate stays false.
    storeVersion
      .hasNewer(LOCAL_APP_VERSION)
      .then((hasNewer) => setHasUpdate(hasNewer === true))
      .catch((error) => logError(error, { fileName: 'SupportOptions', functionName: 'checkStoreVersion' }));
  }, []);

  return { version, hasUpdate };
}
