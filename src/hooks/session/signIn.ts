import { BranchEvent, branch } from '@/api/attributionLinks';
import { errorInstanceOf, parseError } from '@/api/errorHandling';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logDebug, logError } from '@/api/logger';
import { BackendErrorCode, ClientError, UnconfirmedError } from '@/errors';
import { getErrorStatus } from '@/errors/errorRecords';
import { NavigationService } from '@/navigation/NavigationService';
import { fingerprint } from '@/platform/fingerprint';
import type { RegistrationObject } from '@/store/slices/registration';
import { store } from '@/store/store';
import { getDevice } from '@/utils/deviceDetails';
import { afterAuth } from './afterAuth';
import { type AuthPayload, authRequest } from './authRequest';
import { tokenOwner } from './tokenOwner';
import { twoFactorBearer } from './twoFactorToken';

/** The facts of the phone that go with every sign-in. One without a fingerprint still counts. */
export async function phoneFacts(functionName: string) {
  const deviceDetails = await getDevice();
  try {
    return { deviceDetails, fingerprintData: await fingerprint.collect() };
  } catch (error) {
    logError(error, { fileName: 'useAuth', functionName });
    return { deviceDetails };
  }
}

/** Reports a failed sign-in and blocks a member whose phone number was never verified. */
export function onSignInFailure(error: unknown, functionName: string): void {
  parseError(error, { loggerDetails: { fileName: 'useAuth', functionName } });
  if (errorInstanceOf(error, BackendErrorCode.Auth.UNVERIFIED_PHONE_NUMBER)) {
    void NavigationService.reset('PhoneNumberNotVerified');
  }
}

/** Whoever is not in has nothing to confirm, and just tries again. */
function withoutAnswer(error: unknown): unknown {
  if (!(error instanceof UnconfirmedError)) return error;
  return new ClientError(error.remedy, {
    user_friendly: true,
    notification_details: { title: 'We can’t log you in right now.' },
  });
}

export async function login(userLogin: string, password: string): Promise<void> {
  try {
    const payload = await authRequest('/user/login/traditional', {
      omitLogging: true,
      body: { credentials: { userLogin, password }, ...(await phoneFacts('login')) },
    });
    riskifiedLogRequest(RISKIFIED_ACTION.LOGIN);
    logDebug('User logged in with traditional auth.');
    await afterAuth({ payload });
  } catch (cause) {
    const error = withoutAnswer(cause);
    onSignInFailure(error, 'login');
    throw error;
  }
}

async function reportRegistration(accessToken: string): Promise<void> {
  const userId = tokenOwner(accessToken);
  if (!userId) return;
  try {
    const member = await branch.createBranchUniversalObject(`user:${userId}`);
    await member.logEvent(BranchEvent.CompleteRegistration, { customData: { userId } });
    member.release();
  } catch (error) {
    logError(error, { fileName: 'useAuth', functionName: 'register' });
  }
}

async function welcome(payload: AuthPayload): Promise<void> {
  riskifiedLogRequest(RISKIFIED_ACTION.SIGNUP);
  if (payload.success && payload.accessToken) void reportRegistration(payload.accessToken);
  await afterAuth({ payload });
}

/** Creates the member. */
export async function register(fields: object): Promise<void> {
  const payload = await authRequest('/user/register', {
    omitLogging: true,
    body: { ...fields, ...(await phoneFacts('register')) },
  });
  // Their record does not always say that they are new. It is noted before they are in: a logout on the way forgets it with them.
  if (payload.success && payload.accessToken) store.dispatch({ type: 'SET_USER_STATUS', status: 'NEW_USER' });
  store.dispatch({ type: 'SET_NEW_USER_NAVIGATE_FIVE_DOLLAR_CHALLENGE', status: true });
  await welcome(payload);
}

/** Gets in with the answers of a sign-up that nobody has confirmed. False when they open no account. */
export async function enterNewAccount(answers: RegistrationObject): Promise<boolean> {
  const { password, emailAddress, phoneNumber, authToken, authorizationCode } = answers;
  const { appleId, googleId, facebookId } = answers;
  const [path, credentials] = password
    ? ['traditional', { userLogin: emailAddress || phoneNumber, password }]
    : ['social-oauth', { authToken, authorizationCode, emailAddress, appleId, googleId, facebookId }];
  const body = { credentials, ...(await phoneFacts('register')) };
  const payload = await authRequest(`/user/login/${path}`, { omitLogging: true, body }).catch((error) => {
    if (getErrorStatus(error) !== 401) throw error;
  });
  // The account may want a code first.
  if (!payload?.accessToken && !payload?.token) return false;
  await welcome(payload);
  return true;
}

/** Starts a password reset. The calling screen moves on by itself. */
export async function forgotPassword(body: object): Promise<void> {
  await afterAuth({ payload: await authRequest('/user/forgot-password', { body }), mfaType: 'password' });
}

/** Ends a password reset. */
export async function changePassword(password: string): Promise<void> {
  const payload = await authRequest('/user/change-password', {
    body: { password },
    bearer: await twoFactorBearer(),
    omitLogging: true,
  });
  await afterAuth({ payload });
}
