import { useLayoutEffect } from 'react';
import { logError } from '@/api/logger';
import { asyncStore } from '@/platform/asyncStore';
import { store } from '@/store/store';
import { useAccountSeats } from '../session/useAccountSeats';
import { useDevice } from '../session/useDevice';
import { useUser } from '../session/useUser';

const KEY = 'zeltoCodePushShouldUpdate';

/** An update of the app may ask for the member's records to be loaded afresh, once. */
export function useUpdateRefresh(): void {
  const { getAndUpdateUserToRedux } = useUser();
  const { getAndUpdateAccountToRedux } = useAccountSeats();
  const { updateSoftwareVersion } = useDevice();

  useLayoutEffect(() => {
    async function refresh() {
      if (JSON.parse((await asyncStore.get(KEY)) ?? 'false') !== true) return;
      const { user, accountSeats } = store.getState();
      if (user.user.userId && accountSeats.account.accountId) {
        void getAndUpdateUserToRedux();
        void getAndUpdateAccountToRedux();
        void updateSoftwareVersion();
      }
      await asyncStore.remove(KEY);
    }
    refresh().catch((error) =>
      logError(error, { fileName: 'appProvider', functionName: 'useUpdateRefresh' }),
    );
  }, []);
}
