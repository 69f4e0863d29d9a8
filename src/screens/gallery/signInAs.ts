/*
 * Trades a name for a sandbox session and then swaps the member the app holds: tokens, GraphQL
 * cache and store.
 */
import graphqlClient from '@/api/graphql/client';
import { resetToken, saveToken } from '@/api/tokens';
import { settings } from '@/constants/settings';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { deviceInfo } from '@/platform/deviceInfo';
import { FORGET_MEMBER } from '@/store/rootReducer';
import { store } from '@/store/store';

/** Makes this page a member of the sandbox, which opens a session without the sign-in screens. */
export async function signInAs(name: string): Promise<void> {
  const answer = await fetch(`${settings.apiHost}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      login: `${name.toLowerCase()}@zelto.test`,
      deviceId: await deviceInfo.uniqueId(),
    }),
  });
  const { userId, accountId, refreshToken, accessToken } = await answer.json();
  // The old member's tokens, cached answers and state go before the new ones come in, so the two
  // never mix. The member is loaded last, once the new tokens and ids are in place.
  await resetToken();
  await graphqlClient.clearStore();
  store.dispatch({ type: FORGET_MEMBER });
  await saveToken(refreshToken, accessToken);
  store.dispatch({ type: 'SET_USER', user: { userId } });
  store.dispatch({ type: 'SET_ACCOUNT', account: { accountId } });
  await getAndUpdateUserToRedux();
}
