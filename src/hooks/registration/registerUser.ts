import { branch } from '@/api/attributionLinks';
import { logDebug, logError, logInfo } from '@/api/logger';
import { isTokenValid } from '@/api/tokens';
import { ClientError } from '@/errors';
import type { RegistrationObject } from '@/store/slices/registration';
import { store } from '@/store/store';
import { checkReferralCode, checkReferralId } from '../members/existenceChecks';
import { setLoginData } from '../session/openSession';
import { register } from '../session/signIn';
import { registrationError } from './registrationErrors';

/** An inviter is not given up because of one lost answer. */
const referralUnchecked = () =>
  new ClientError('We couldn’t check who referred you. Please check your connection and try again.', {
    user_friendly: true,
    notification_details: { title: 'No connection' },
  });

const credentials = ['authToken', 'authorizationCode', 'refreshToken'];

/** Which fields were given, not what they say. */
const givenFields = (fields: object) =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([name]) => !credentials.includes(name))
      .map(([name, value]) => [name, Boolean(value)]),
  );

/** The account was created, but the connection broke before the session could load. */
const hasNewAccount = () => store.getState().user.status === 'NEW_USER' && isTokenValid();

/** Creates the account from the sign-up's answers. Resolves to what went wrong, if anything did. */
export async function signUpUser(answers: RegistrationObject): Promise<unknown> {
  const { referralCode, referralLinkId, phoneNumberVerified: _, ...userDetails } = answers;
  const referralDetails = {
    ...(referralCode && { referralCode }),
    ...(referralLinkId && { referralLinkId }),
  };
  try {
    if (hasNewAccount()) await setLoginData();
    else await register({ userDetails, referralDetails });
    store.dispatch({ type: 'RESET_REGISTRATION' });
    const record = { userDetails: givenFields(userDetails), referralDetails: givenFields(referralDetails) };
    logInfo('logRegisteredUser - input', record);
    logDebug(`logRegisteredUser-->${JSON.stringify(record)}`);
    return undefined;
  } catch (error) {
    logError(error, { fileName: 'Consent', functionName: 'signUpUser', loggerMsg: 'Sign-up error.' });
    return error;
  }
}

/** Signs up under the inviter of a link, else of a typed code, provided that they still count. */
export async function registerUser(): Promise<unknown> {
  const { registration, attribution } = store.getState();
  const answers = registration.registrationObject;
  const { referralCode } = answers;

  if (attribution.referralId) {
    const exists = await checkReferralId(attribution.referralId);
    if (exists === undefined) return referralUnchecked();
    if (exists) {
      return signUpUser({ ...answers, referralLinkId: attribution.referralId, referralCode: null });
    }
    store.dispatch({ type: 'RESET_REFERRAL' });
    void branch.logout();
    if (!referralCode) return registrationError('ReferralCodeOld');
  }

  if (!referralCode) return signUpUser(answers);
  const exists = await checkReferralCode(referralCode);
  if (exists === undefined) return referralUnchecked();
  if (exists) return signUpUser(answers);
  store.dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields: { referralCode: null } });
  return registrationError('ReferralCodeOld');
}
