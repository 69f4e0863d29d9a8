import { memberRequest } from '@/api/memberRequest';
import { settings } from '@/constants/settings';

/**
 * The maker's service that holds the connections to the members' banks. Its answers carry what opens a bank account:
 * they are never logged nor kept. No request is repeated: what opens a bank is good once.
 */
export async function askIdentityService<Data>(path: string, body: object = {}): Promise<Data | undefined> {
  const answer = await memberRequest<{ data?: Data }>(path, {
    host: settings.identityHost,
    method: 'POST',
    body,
    retryLimit: 0,
  });
  return answer?.data;
}
