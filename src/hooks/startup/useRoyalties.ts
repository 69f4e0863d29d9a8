import fetchRest from '@/api/rest';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';

/** Has the backend work out the member's network anew. Rejects with the failure of the request. */
async function postNetwork(): Promise<unknown> {
  const response = await fetchRest(`${settings.apiHost}/api/v2/user/network/set`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${await getToken()}` },
  });
  return response.json();
}

export function useRoyalties() {
  return { postNetwork };
}
