import { isTold } from '@/api/toldFailures';
import { BackendErrorCode, ClientError } from '@/errors';
import { getErrorRecord } from '@/errors/errorRecords';
import type { RegistrationStep } from '@/store/slices/registration';
import type { AppDispatch } from '@/store/store';
import { isMember } from '@/utils/records';

/**
 * What can go wrong in a sign-up step. A failure is recognised by these exact texts, the server's too: the spaces
 * that do not break and the round quotes are part of them.
 */
export const registrationErrorMessages = {
  PhoneNumberTaken: 'This\u00a0phone\u00a0number\u00a0is\u00a0invalid or already\u00a0registered with Zelto',
  AuthCodeError: 'This code is invalid or has expired',
  EmailAddressTaken: 'This email already exists. Please enter another one',
  EmailAddressInvalid:
    'Invalid email address. Your email should contain only latin letters, numbers, ‘@’ and ‘.’',
  UserNameError: 'Something went wrong with your email address and phone number.',
  FirstNameInvalid:
    'Invalid first name. Your entry must be at least 2 letters and cannot contain special characters or numbers.',
  LastNameInvalid:
    'Invalid last name. Your entry must be at least 2 letters and cannot contain special characters or numbers.',
  PasswordError: 'Something went wrong. Please re-enter your password to proceed with registration.',
  ReferralCodeNoMatch: 'This refer code cannot be found. Please look for entry mistakes and try again.',
  ReferralCodeOld: 'This referral link has expired. Please enter your inviter’s new refer code to join.',
} as const;

export type RegistrationErrorKey = keyof typeof registrationErrorMessages;

export const registrationError = (key: RegistrationErrorKey) =>
  new ClientError(registrationErrorMessages[key], { user_friendly: true });

/** An inviter is not given up because of one lost answer. */
export const referralUnchecked = () =>
  new ClientError('We couldn’t check who referred you. Please check your connection and try again.', {
    user_friendly: true,
    notification_details: { title: 'No connection' },
  });

/** The step whose answer the server refuses with a code. */
export const serverError = {
  [BackendErrorCode.User.INVALID_EMAIL]: 'REGEmailAddress',
  [BackendErrorCode.Auth.REGISTRATION_EMAIL_TAKEN]: 'REGEmailAddress',
  [BackendErrorCode.User.INVALID_PHONE_NUMBER]: 'REGPhoneNumber',
  [BackendErrorCode.Auth.REGISTRATION_PHONE_TAKEN]: 'REGPhoneNumber',
  [BackendErrorCode.User.INVALID_NAME]: 'REGFirstName',
  [BackendErrorCode.Auth.REGISTRATION_NOT_ALLOWED]: 'REGConsent',
  [BackendErrorCode.Generic.INTERNAL]: 'REGConsent',
} as const satisfies Record<string, RegistrationStep>;

const GENERIC_MESSAGE = 'Something went wrong, please try again later or contact support.';

const messageOf = (error: unknown) => (error as { message?: string } | undefined)?.message;

function isOneOf(message: string | undefined, ...keys: RegistrationErrorKey[]) {
  return keys.some((key) => registrationErrorMessages[key] === message);
}

/** Leads a failure to the step that can mend it, where it is shown. */
export function userErrorHandler(
  error: unknown,
  dispatch: AppDispatch,
  navigate: (route: RegistrationStep | 'Registration') => void,
): void {
  const message = messageOf(error);
  if (isOneOf(message, 'ReferralCodeOld')) {
    // Brings the referral step back, which the link had made needless. It tells why.
    dispatch({ type: 'RESET_SCREENS' });
    dispatch({ type: 'PUSH_ERROR', newError: { errorMessage: message }, nextRoute: 'REGReferralCode' });
    navigate('Registration');
    return;
  }
  if (Object.values<string | undefined>(registrationErrorMessages).includes(message)) {
    if (isOneOf(message, 'PhoneNumberTaken')) {
      const newRegistrationFields = { phoneNumberVerified: false, phoneNumber: '' };
      dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields });
    }
    dispatch({ type: 'PUSH_ERROR', newError: { errorMessage: message } });
    return;
  }

  const record = error ? getErrorRecord(error) : undefined;
  // The app's own errors may hold what only a developer can read.
  const isForMember = !(error instanceof ClientError) || error.user_friendly;
  const newError = {
    errorMessage: (isForMember && record?.message) || GENERIC_MESSAGE,
    errorTitle: record?.notification_details?.title,
  };
  const code = record?.code ?? '';
  if (record?.name && isMember(serverError, code)) {
    const nextRoute = serverError[code];
    dispatch({ type: 'PUSH_ERROR', newError: { ...newError, errorName: record.name }, nextRoute });
    navigate(nextRoute);
  } else if (!isTold(error)) {
    dispatch({ type: 'PUSH_ERROR', newError });
  }
}
