import { logError } from '@/api/logger';
import { memberRequest } from '@/api/memberRequest';
import { getToken } from '@/api/tokens';

/** Tells the backend that the member opened the app. */
export async function triggerAppOpen(): Promise<unknown> {
  if (!(await getToken())) return undefined;
  try {
    return await memberRequest('/app-client/app-open-trigger', { method: 'POST' });
  } catch (error) {
    logError(error, { fileName: 'useAppOpen', functionName: 'useAppOpen' });
    return undefined;
  }
}

const operations = { triggerAppOpen };

export const useAppOpen = () => operations;
