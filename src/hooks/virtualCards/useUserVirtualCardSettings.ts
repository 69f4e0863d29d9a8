import graphqlClient from '@/api/graphql/client';
import { parseError } from '@/api/parseError';
import { tellFailureUnlessTold } from '@/api/tellFailure';
import type { UserVirtualCardSettings } from '@/store/records/virtualCards';
import { setUserVirtualCardSettings } from '@/store/slices/userVirtualCardSettings';
import { store } from '@/store/store';
import { fetchQuery } from '../generic/fetchQuery';
import { limitNotUpdated } from './changeCard';
import { UPDATE_USER_VIRTUAL_CARD_SETTINGS_MUTATION } from './mutationDocuments';
import { GET_USER_VIRTUAL_CARD_SETTINGS } from './queryDocuments';

type Settings = UserVirtualCardSettings | null | undefined;

const currentUser = () => ({ userId: String(store.getState().user.user.userId) });

/** What the member has set for new cards. After a failure the held settings stay. */
async function getUserVirtualCardSettings(): Promise<Settings> {
  const answer = await fetchQuery(GET_USER_VIRTUAL_CARD_SETTINGS, { input: currentUser() }, 'no-cache');
  if (!answer) return undefined;
  const settings = answer.getUserVirtualCardSettings?.userVirtualCardSettings;
  store.dispatch(setUserVirtualCardSettings(settings));
  return settings;
}

/** Nothing comes back when they could not be saved, and the member has been told. */
async function updateUserVirtualCardSettings(userVirtualCardSettings: {
  default_card_balance: number;
}): Promise<Settings> {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: UPDATE_USER_VIRTUAL_CARD_SETTINGS_MUTATION,
      variables: { input: { ...currentUser(), userVirtualCardSettings } },
    });
    const settings = data?.updateUserVirtualCardSettings?.userVirtualCardSettings;
    if (!Number(settings?.defaultCardBalance)) throw new Error('Unable to update 1-time card limit!');
    store.dispatch(setUserVirtualCardSettings(settings));
    return settings;
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'useUserVirtualCardSettings',
        functionName: 'updateUserVirtualCardSettings',
      },
    });
    tellFailureUnlessTold(error, limitNotUpdated);
    return undefined;
  }
}

const operations = { getUserVirtualCardSettings, updateUserVirtualCardSettings };

export const useUserVirtualCardSettings = () => operations;
