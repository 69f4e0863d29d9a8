import { hideAlert, showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { noteTold } from '@/api/toldFailures';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { RefusedError } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { setManualLogin } from '@/store/slices/auth';
import { store } from '@/store/store';
import type { AuthPayload } from './authRequest';
import { logoutFinished } from './logout';
import { loadOrAskAgain, storeTokens } from './openSession';
import { saveMFAToken } from './twoFactorToken';

export interface AuthReply {
  payload?: AuthPayload;
  /** What the code is asked for. Only a new phone and an e-mail address have a screen of their own. */
  mfaType?: 'password' | 'phone' | 'pin' | 'email';
  /** What a social provider told, for the sign-up. */
  registrationData?: object;
  /** Kept for the password manager when a new password is set. */
  username?: string;
  /** The member is in, and only changes the account: to this one. */
  changesTo?: string;
}

async function askForCode(token: string, sentTo: string | undefined, mfaType: AuthReply['mfaType']) {
  await saveMFAToken(token);
  if (mfaType === 'password' || mfaType === 'phone' || mfaType === 'pin') return;
  await NavigationService.navigate('EmailVerification', { type: mfaType ?? 'device', sentTo });
}

function refuse(payload: AuthPayload | undefined): never {
  const { success, msg } = payload ?? {};
  const refusal = new RefusedError(`Auth not successful:: ${JSON.stringify({ success, msg })}`);
  if (msg) {
    showAlert({
      level: ZeltoNotificationLevel.DANGER,
      title: 'Request failed.',
      message: msg,
      duration: 5000,
      buttons: [{ text: 'Contact support', destination: { type: 'SCREEN', value: 'Support' } }],
    });
    noteTold(refusal);
  }
  throw refusal;
}

async function interpret(reply: AuthReply): Promise<void> {
  const { payload, mfaType, registrationData, username, changesTo } = reply;
  const { success, accessToken, refreshToken, msg, token, sentTo } = payload ?? {};
  // The rest of a logout would take this reply's token away again.
  await logoutFinished();
  if (success === true && accessToken && refreshToken) {
    hideAlert();
    await storeTokens(accessToken, refreshToken);
    store.dispatch(setManualLogin(true));
    await loadOrAskAgain(changesTo);
  } else if (msg === '2fa' && token) {
    await askForCode(token, sentTo, mfaType);
  } else if (msg === 'change-password' && token) {
    await saveMFAToken(token);
    await NavigationService.navigate('ResetPasswordConfirm', { username });
  } else if (msg === 'Register') {
    await NavigationService.navigate('Registration', {
      isSocialAuth: true,
      socialAuthObject: registrationData,
    });
  } else if (success !== true) {
    refuse(payload);
  }
}

/** Takes the step that a reply of the sign-in service asks for: a session, a code, a new password, a sign-up. */
export async function afterAuth(reply: AuthReply): Promise<void> {
  try {
    await interpret(reply);
  } catch (error) {
    logError(error, { fileName: 'useAuth', functionName: 'afterAuth' });
    throw error;
  }
}
