import { type ReactNode, useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { syncStore } from '@/platform/syncStore';
import { persistor } from '@/store/store';
import { within } from '@/utils/within';

/** A keychain that has not answered by then keeps nobody out of the app. */
const PATIENCE_MS = 5000;

/** Draws nothing until the stored state is back and the token store can be read. */
export function PersistGate({ children }: { children: ReactNode }) {
  const [restored, setRestored] = useState(false);

  useEffect(() => {
    persistor.onFailure(({ slice, step, error }) =>
      logError(error, { fileName: 'persistor', functionName: step, loggerMsg: `Slice ${slice}.` }),
    );
    const tokens = within(PATIENCE_MS, syncStore.ready()).catch((error) =>
      logError(error, { fileName: 'PersistGate' }),
    );
    void Promise.all([persistor.restored, tokens]).then(() => setRestored(true));
  }, []);

  return restored ? children : null;
}
