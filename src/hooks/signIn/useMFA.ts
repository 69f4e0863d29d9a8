import type { LoggerDetails } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { getToken } from '@/api/tokens';
import { ClientError, FetchError } from '@/errors';
import { getErrorRecord, getErrorStatus } from '@/errors/errorRecords';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { afterAuth } from '../session/afterAuth';
import { authRequest } from '../session/authRequest';
import { tokenOwner } from '../session/tokenOwner';
import { bringsMFAToken, twoFactorBearer } from '../session/twoFactorToken';

async function reported(details: Omit<LoggerDetails, 'fileName'>, work: () => Promise<void>) {
  try {
    await work();
  } catch (error) {
    parseError(error, { loggerDetails: { fileName: 'useMFA', ...details } });
    throw error;
  }
}

/** Has a code sent to a phone number: for a sign-up, or to reset a PIN. */
function confirmPhone(fields: object, mfaType: 'phone' | 'pin' = 'phone'): Promise<void> {
  const request = authRequest('/user/confirm/phone', { body: fields });
  return bringsMFAToken(request.then((payload) => afterAuth({ payload, mfaType })));
}

/** Has a code sent to the member's e-mail address, and opens the screen for it. */
async function confirmEmail(fields: object = {}): Promise<void> {
  const payload = await authRequest('/user/confirm/email', { body: fields, bearer: await getToken() });
  await afterAuth({ payload, mfaType: 'email' });
}

/** The server knows whose number the link changes, but only the phone knows who is signed in on it. */
function refuseForeignLink(phoneChangeToken: string) {
  const { userId } = store.getState().user.user;
  const owner = tokenOwner(phoneChangeToken);
  // The server itself refuses a token that names nobody.
  if (!userId || !owner || owner === userId) return;
  throw new ClientError('This link belongs to another Zelto account. Please log out first to use it.', {
    user_friendly: true,
    notification_details: { title: "We can't change this phone number." },
  });
}

/** Has a code sent to the new number that a phone-change link names. */
function confirmNewPhone(phoneChangeToken?: string): Promise<void> {
  return reported({ functionName: 'confirmNewPhone', loggerMsg: 'CONFIRM/New-Phone.' }, async () => {
    if (phoneChangeToken) refuseForeignLink(phoneChangeToken);
    const payload = await authRequest('/user/confirm/update-phone', { bearer: phoneChangeToken ?? null });
    await afterAuth({ payload, mfaType: 'phone' });
  });
}

/** The sign-in service may say so with a bare status: then nobody knows whether the code was wrong or too old. */
function inWords(error: unknown): unknown {
  if (getErrorRecord(error)?.user_friendly) return error;
  const message = 'Please request a new code.';
  const title = (error as Partial<FetchError>).words ?? 'This code is invalid or has expired.';
  const notification_details = { title };
  return new FetchError(401, message, { message, user_friendly: true, notification_details });
}

/** One-time codes: asking for one, having it sent again, and proving it. */
export function useMFA() {
  const navigation = useNavigation();

  /** A code whose token has run out can only be asked for anew, on the screen before. */
  async function orLeave(work: () => Promise<void>) {
    try {
      await work();
    } catch (error) {
      if (getErrorStatus(error) !== 401) throw error;
      if (navigation.canGoBack()) navigation.goBack();
      throw inWords(error);
    }
  }

  const verifyCode = (twoFactorAuthCode: string, username?: string): Promise<void> =>
    reported({ functionName: 'verifyCode', loggerMsg: 'MFA verify.' }, () =>
      orLeave(async () => {
        const payload = await authRequest('/two-factor-auth/verify', {
          body: { twoFactorAuthCode },
          bearer: await twoFactorBearer(),
          omitLogging: true,
        });
        await afterAuth({ payload, username });
      }),
    );

  const resendCode = (): Promise<void> =>
    reported({ functionName: 'resendCode' }, () =>
      orLeave(async () => {
        await authRequest('/two-factor-auth/re-send', { bearer: await twoFactorBearer() });
      }),
    );

  return { verifyCode, resendCode, confirmPhone, confirmEmail, confirmNewPhone };
}
