/*
 * Reads and saves the member's limit for new cards and puts the result into the store. Both ways
 * go through the shared change machinery under the same choice, which lets a read put the value it
 * is handed for that choice in place of the limit it found. A save shows the new limit first and
 * replaces it with the backend's settings once the change holds. Neither operation uses React
 * state, so they can be called outside components as well.
 */
import { parseError } from '@/api/parseError';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import type { UserVirtualCardSettings } from '@/store/records/virtualCards';
import { setUserVirtualCardSettings } from '@/store/slices/userVirtualCardSettings';
import { store } from '@/store/store';
import { change, loadBesideChanges } from '../generic/change';
import { fetchQuery } from '../generic/fetchQuery';
import { limitNotUpdated } from './changeCard';
import { UPDATE_USER_VIRTUAL_CARD_SETTINGS_MUTATION } from './mutationDocuments';
import { GET_USER_VIRTUAL_CARD_SETTINGS } from './queryDocuments';

type Settings = UserVirtualCardSettings | null | undefined;

/**
 * Read and save must use this same text: the read compares it with `of` and leaves its answer as
 * found when they differ.
 */
const choice = 'limit of new cards';

/**
 * Looked up at each call, so that a request names the member who is in the store at that moment.
 */
const currentUser = () => ({ userId: String(store.getState().user.user.userId) });

/** What the member has set for new cards. After a failure the held settings stay. */
export async function getUserVirtualCardSettings(): Promise<Settings> {
  const answer = await loadBesideChanges(
    () => fetchQuery(GET_USER_VIRTUAL_CARD_SETTINGS, { input: currentUser() }, 'no-cache'),
    (found, of, value) =>
      found && of === choice
        ? { getUserVirtualCardSettings: { userVirtualCardSettings: { defaultCardBalance: Number(value) } } }
        : found,
  );
  // Leaving before the dispatch is what keeps the held settings. An answer that has come but holds
  // no settings does reach the store.
  if (!answer) return undefined;
  const settings = answer.getUserVirtualCardSettings?.userVirtualCardSettings;
  store.dispatch(setUserVirtualCardSettings(settings));
  return settings;
}

/** Nothing comes back when they could not be saved, and the member has been told. */
export async function updateUserVirtualCardSettings(userVirtualCardSettings: {
  default_card_balance: number;
}): Promise<Settings> {
  // Filled by `send` or by `ask`, whichever answered last, and read once `change` has ended.
  let saved: Settings;
  const { ending } = await change({
    of: choice,
    to: userVirtualCardSettings.default_card_balance,
    async send({ mutate }) {
      const data = await mutate(UPDATE_USER_VIRTUAL_CARD_SETTINGS_MUTATION, {
        input: { ...currentUser(), userVirtualCardSettings },
      });
      saved = data?.updateUserVirtualCardSettings?.userVirtualCardSettings;
      // A limit of 50 confirms the save; a missing one, or 0, leaves the outcome open.
      return Number(saved?.defaultCardBalance) ? true : undefined;
    },
    async ask({ query }) {
      const data = await query(GET_USER_VIRTUAL_CARD_SETTINGS, { input: currentUser() });
      const answer = data?.getUserVirtualCardSettings ?? undefined;
      saved = answer?.userVirtualCardSettings;
      // No answer gives undefined, while an answer without settings counts as a limit of 0.
      return answer && Number(saved?.defaultCardBalance ?? 0);
    },
    show: (defaultCardBalance) => store.dispatch(setUserVirtualCardSettings({ defaultCardBalance })),
    tell(cause) {
      const functionName = 'updateUserVirtualCardSettings';
      parseError(cause, { loggerDetails: { fileName: 'useUserVirtualCardSettings', functionName } });
      tellFailureUnlessTold(cause, limitNotUpdated);
    },
  });
  if (ending !== 'holds') return undefined;
  store.dispatch(setUserVirtualCardSettings(saved));
  return saved;
}

/**
 * Made once, so that the hook returns the same functions on each render and effects may depend on
 * them.
 */
const operations = { getUserVirtualCardSettings, updateUserVirtualCardSettings };

export const useUserVirtualCardSettings = () => operations;
