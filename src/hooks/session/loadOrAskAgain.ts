import { currentSession } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { getErrorStatus } from '@/errors/errorRecords';
import { system } from '@/platform/system';
import { logoutUser } from './logout';
import { setLoginData } from './openSession';

const wantsRetry = () =>
  new Promise<boolean>((resolve) => {
    system.dialog(
      'We couldn’t open this account',
      'Please check your connection and try again.',
      [
        { text: 'Log out', style: 'destructive', onPress: () => resolve(false) },
        { text: 'Try again', onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });

const isRefused = (error: unknown) => [401, 403].includes(getErrorStatus(error) ?? 0);

/**
 * Loads the records of an account whose tokens are stored already: there is no way back to those of another one.
 * Without them the member can only leave, and has to when the server refuses them.
 */
export async function loadOrAskAgain(): Promise<void> {
  const session = currentSession();
  while (session === currentSession()) {
    try {
      // Each request would wait for the token by itself, and for long.
      if (await getToken()) return await setLoginData();
    } catch (error) {
      // `setLoginData` has logged why.
      if (isRefused(error)) return logoutUser();
    }
    if (session !== currentSession()) return;
    if (!(await wantsRetry())) return logoutUser();
  }
}
