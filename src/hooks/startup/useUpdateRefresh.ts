/*
 * On mount, looks for a stored note that an update has restarted the app. If it is there and a
 * member with an account is signed in, three refreshes start side by side; the note is then
 * removed.
 */
import { useLayoutEffect } from 'react';
import { logError } from '@/api/logger';
import { asyncStore } from '@/platform/asyncStore';
import { RESTART_NOTE } from '@/platform/updates/restarted';
import { store } from '@/store/store';
import { getAndUpdateUserToRedux } from '../session/loadMember';
import { getAndUpdateAccountToRedux } from '../session/useAccountSeats';
import { updateSoftwareVersion } from '../session/useDevice';

/** After an update has restarted the app, the member's records are loaded afresh and the new version is reported. */
export function useUpdateRefresh(): void {
  useLayoutEffect(() => {
    async function refresh() {
      // A missing note reads as 'false', so an ordinary start ends here.
      if (JSON.parse((await asyncStore.get(RESTART_NOTE)) ?? 'false') !== true) return;
      const { user, accountSeats } = store.getState();
      if (user.user.userId && accountSeats.account.accountId) {
        void getAndUpdateUserToRedux();
        void getAndUpdateAccountToRedux();
        void updateSoftwareVersion();
      }
      // Removed even when nobody is signed in, so the next start doesn't refresh again. The
      // refreshes aren't awaited: their failure doesn't keep the note.
      await asyncStore.remove(RESTART_NOTE);
    }
    refresh().catch((error) =>
      logError(error, { fileName: 'appProvider', functionName: 'useUpdateRefresh' }),
    );
  }, []);
}
