import { logError } from '@/api/logger';
import fetchRest from '@/api/rest';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';

/** Tells the backend that the member opened the app. */
export async function triggerAppOpen(): Promise<unknown> {
  const token = await getToken();
  if (!token) return undefined;
  try {
    const response = await fetchRest(`${settings.apiHost}/api/v2/app-client/app-open-trigger`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    });
    return await response.json();
  } catch (error) {
    logError(error, { fileName: 'useAppOpen', functionName: 'useAppOpen' });
    return undefined;
  }
}

const operations = { triggerAppOpen };

export const useAppOpen = () => operations;
