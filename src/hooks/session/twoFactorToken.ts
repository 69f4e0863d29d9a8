import { logError } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { secureStore } from '@/platform/secureStore';

const SERVICE = 'zeltoMFAToken';

let onItsWay: Promise<unknown> | undefined;

/** The reply to this request brings a new token. A quick code can be typed before it is here. */
export function bringsMFAToken(request: Promise<void>): Promise<void> {
  onItsWay = request.catch(() => {});
  return request;
}

/** What allows the next step after a reply that asked for a code or a new password. */
export async function getMFAToken(): Promise<string | undefined> {
  await onItsWay;
  return (await secureStore.get(SERVICE))?.password;
}

/** The same as a request's authorisation. "Null" is refused; no token at all would send the app's own. */
export const twoFactorBearer = async () => (await getMFAToken()) ?? null;

export async function saveMFAToken(token: string): Promise<void> {
  try {
    await secureStore.set(SERVICE, SERVICE, token);
  } catch (failure) {
    logError(`Error Saving MFA Token: ${failureJson(failure)}`);
  }
}

/** It has served once a session opens or ends. */
export async function removeMFAToken(): Promise<void> {
  try {
    await secureStore.remove(SERVICE);
  } catch (error) {
    logError(error, { fileName: 'twoFactorToken', functionName: 'removeMFAToken' });
  }
}
