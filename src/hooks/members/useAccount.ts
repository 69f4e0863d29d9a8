import fetchRest from '@/api/rest';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';

/** Asks the backend to delete the member's account. Only `success` true means that it took the request. */
async function deleteAccount(): Promise<{ success?: boolean }> {
  const response = await fetchRest(`${settings.apiHost}/api/v2/user/account/delete`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${await getToken()}` },
    body: '{}',
  });
  return response.json();
}

const operations = { deleteAccount };

export const useAccount = () => operations;
