import { print } from 'graphql';
import type { ResultOf } from '@/api/graphql/graphql';
import fetchRest from '@/api/rest';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { settings } from '@/constants/settings';
import { joinNames } from '@/utils/names';
import { askInDialog } from '../generic/askInDialog';
import { GET_ACCOUNT_USER_SEATS } from './memberDocuments';

/** Asked beside the app's own client: nothing of an account that nobody has chosen may reach the cache or the store. */
async function ownerOf(accessToken: string) {
  const response = await fetchRest(`${settings.apiHost}/api/v2/graphql`, {
    method: 'POST',
    cache: 'no-cache',
    headers: {
      Authorization: `Bearer ${accessToken}`,
      'Content-Type': 'application/json',
      'app-version': LOCAL_APP_VERSION,
    },
    body: JSON.stringify({
      operationName: 'getAccountUserSeats',
      query: print(GET_ACCOUNT_USER_SEATS),
      variables: { input: { orderSeats: 'ASC' } },
    }),
  });
  const { data }: { data?: ResultOf<typeof GET_ACCOUNT_USER_SEATS> } = await response.json();
  const owner = data?.getAccountUserSeats?.user;
  if (!owner) throw new Error('Nobody knows whose account this is.');
  return owner;
}

/** Asks whether it is the member's own account that an access token opens. Rejects when its owner cannot be named. */
export async function confirmAccount(accessToken: string): Promise<boolean> {
  const { firstName, lastName, emailAddress, phoneNumber } = await ownerOf(accessToken);
  // Anybody can take the member's name, but not their address.
  const address = emailAddress || phoneNumber || '';
  const answer = await askInDialog({
    title: `Log in as ${joinNames(firstName, lastName) || address}?`,
    message: address,
    buttons: [{ text: 'Not me', style: 'cancel' }, { text: 'Log in' }],
    needsAnswer: true,
  });
  return answer === 'Log in';
}
