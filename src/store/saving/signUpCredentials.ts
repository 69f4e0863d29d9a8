import { secureStore } from '@/platform/secureStore';
import type { RegistrationObject, RegistrationState } from '../slices/registration';
import { parseRecord } from './parseRecord';

const SERVICE = 'ZeltoSignUp';
const USERNAME = 'ZELTOSOCIAL';

type Credentials = Pick<RegistrationObject, 'authToken' | 'authorizationCode' | 'refreshToken'>;

/** What a social sign-in handed over for an unfinished sign-up. It opens the member's account elsewhere. */
const credentialsOf = ({ authToken, authorizationCode, refreshToken }: RegistrationObject): Credentials => ({
  ...(authToken && { authToken }),
  ...(authorizationCode && { authorizationCode }),
  ...(refreshToken && { refreshToken }),
});

/** Only an unfinished social sign-up has credentials; every other start is spared the slow keychain. */
export async function restoreCredentials(
  stored: Partial<RegistrationState>,
): Promise<Partial<RegistrationState>> {
  const entry = stored.socialAuth ? await secureStore.get(SERVICE) : null;
  if (!entry) return stored;
  const credentials = credentialsOf(parseRecord(entry.password));
  return { ...stored, registrationObject: { ...stored.registrationObject, ...credentials } };
}

/**
 * `saved` is the state last saved in this run; most changes leave the credentials alone. The first save of a run
 * always writes, which also clears what an earlier install left behind: the keychain outlives the app on iOS.
 */
export async function saveCredentials(state: RegistrationState, saved?: RegistrationState): Promise<void> {
  const credentials = JSON.stringify(credentialsOf(state.registrationObject));
  if (saved && credentials === JSON.stringify(credentialsOf(saved.registrationObject))) return;
  if (credentials === '{}') await secureStore.remove(SERVICE);
  else await secureStore.set(SERVICE, USERNAME, credentials);
}
