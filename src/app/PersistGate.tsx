import { type ReactNode, useEffect, useState } from 'react';
import { logError } from '@/api/logger';
import { type FirstRoute, storedFirstRoute } from '@/hooks/session/resumeSession';
import { loadAllRoutes } from '@/navigation/loadRoutes';
import { syncStore } from '@/platform/syncStore';
import { persistor } from '@/store/store';
import { within } from '@/utils/within';

/** A keychain that has not answered by then keeps nobody out of the app. */
const PATIENCE_MS = 5000;

const SOON_MS = 500;

interface Props {
  children: (firstRoute?: FirstRoute) => ReactNode;
}

/** Draws nothing until the stored state is back and the token store can be read. What they tell is where the app begins. */
export function PersistGate({ children }: Props) {
  const [restored, setRestored] = useState<{ firstRoute?: FirstRoute }>();

  useEffect(() => {
    persistor.onFailure(({ slice, step, error }) =>
      logError(error, { fileName: 'persistor', functionName: step, loggerMsg: `Slice ${slice}.` }),
    );
    const tokens = within(PATIENCE_MS, syncStore.ready()).catch((error) =>
      logError(error, { fileName: 'PersistGate' }),
    );
    void Promise.all([persistor.restored, tokens]).then(async () => {
      const firstRoute = await storedFirstRoute();
      // A browser has only the walkthrough at hand. What comes soon spares a member the page that has them wait.
      if (firstRoute !== 'Entry') await within(SOON_MS, loadAllRoutes()).catch(() => {});
      setRestored({ firstRoute });
    });
  }, []);

  return restored ? children(restored.firstRoute) : null;
}
