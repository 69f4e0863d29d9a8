import { branch } from '@/api/attributionLinks';
import { isRefusal } from '@/api/isRefusal';
import { logDebug, logError, logInfo } from '@/api/logger';
import { BackendErrorCode } from '@/errors';
import { errorInstanceOf } from '@/errors/errorRecords';
import type { RegistrationObject } from '@/store/slices/registration';
import { store } from '@/store/store';
import { checkReferralCode, checkReferralId } from '../members/existenceChecks';
import { enterNewAccount, register } from '../session/signIn';
import { referralUnchecked, registrationError } from './registrationErrors';

const credentials = ['authToken', 'authorizationCode', 'refreshToken'];

/** Which fields were given, not what they say. */
const givenFields = (fields: object) =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([name]) => !credentials.includes(name))
      .map(([name, value]) => [name, Boolean(value)]),
  );

const takenCodes = [
  BackendErrorCode.Auth.REGISTRATION_PHONE_TAKEN,
  BackendErrorCode.Auth.REGISTRATION_EMAIL_TAKEN,
];

function expectAnswerFor(phoneNumber: string | null) {
  store.dispatch({ type: 'SET_REGISTRATION_UNCONFIRMED', phoneNumber });
}

/**
 * Creates the account. When an earlier request may have done so without an answer, what is "taken" may be this person's
 * own: then their answers open it. The app may have been closed in between.
 */
async function createAccount(answers: RegistrationObject, fields: object): Promise<void> {
  const phoneNumber = answers.phoneNumber ?? null;
  const mayBeThere = store.getState().registration.unconfirmedFor === phoneNumber;
  expectAnswerFor(phoneNumber);
  try {
    await register(fields);
  } catch (error) {
    const isTaken = takenCodes.some((code) => errorInstanceOf(error, code));
    if (isTaken && mayBeThere && (await enterNewAccount(answers))) return;
    // Only the server's refusal says that there is no account: the phone may have failed to keep the new one's tokens.
    if (isRefusal(error)) expectAnswerFor(null);
    throw error;
  }
}

/** Creates the account from the sign-up's answers. Resolves to what went wrong, if anything did. */
export async function signUpUser(answers: RegistrationObject): Promise<unknown> {
  const { referralCode, referralLinkId, phoneNumberVerified: _, ...userDetails } = answers;
  const referralDetails = {
    ...(referralCode && { referralCode }),
    ...(referralLinkId && { referralLinkId }),
  };
  try {
    await createAccount(answers, { userDetails, referralDetails });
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
