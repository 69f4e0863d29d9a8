import { createReducer, replacer } from '../createReducer';

/** The fields entered so far, named as the sign-up request names them. */
export interface RegistrationObject {
  /** The country of the phone number, in two letters. */
  cca2?: string | null;
  phoneNumber?: string | null;
  phoneNumberVerified?: boolean | null;
  emailAddress?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  dateOfBirth?: string | null;
  referralCode?: string | null;
  referralLinkId?: string | null;
  consent?: boolean | null;
  /** Never stored. */
  password?: string | null;
  googleId?: string | null;
  facebookId?: string | null;
  appleId?: string | null;
  accountAvatarUrl?: string | null;
  /** These three are kept in the keychain, never in the key-value store. */
  authToken?: string | null;
  authorizationCode?: string | null;
  refreshToken?: string | null;
}

export interface RegistrationError {
  errorMessage?: string;
  errorName?: string;
  errorTitle?: string;
}

const allSteps = [
  'REGPhoneNumber',
  'REGPhoneNumberVerification',
  'REGEmailAddress',
  'REGFirstName',
  'REGLastName',
  'REGDateOfBirth',
  'REGPassword',
  'REGReferralCode',
  'REGConsent',
] as const;

/** A step of the sign-up, by the name of its route. */
export type RegistrationStep = (typeof allSteps)[number];

export interface RegistrationState {
  registrationObject: RegistrationObject;
  /** The route names of this sign-up's steps, in order. */
  screens: RegistrationStep[];
  /** The position in `screens` of the step on screen. */
  index: number;
  socialAuth: boolean;
  error: RegistrationError;
  /** The step to which the error sends the person back. */
  nextRoute: RegistrationStep | null;
  /** The phone number for which an account was asked for, until the server says what became of it. */
  unconfirmedFor: string | null;
}

const initialState = (): RegistrationState => ({
  registrationObject: {},
  screens: [...allSteps],
  index: 0,
  socialAuth: false,
  error: {},
  nextRoute: null,
  unconfirmedFor: null,
});

function withoutSocialSignIn(fields: RegistrationObject): RegistrationObject {
  const { authToken, googleId, facebookId, appleId, authorizationCode, refreshToken, ...rest } = fields;
  return rest;
}

const givenFields = (fields: RegistrationObject): RegistrationObject =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

const replace = replacer<RegistrationState>();

export default createReducer(initialState, {
  SET_SCREENS: (state, { newScreens }: { newScreens: RegistrationStep[] }) => ({
    ...state,
    screens: newScreens,
    registrationObject: { ...state.registrationObject, password: null },
  }),
  SET_REGISTRATION_KEY: replace('index', 'newIndex'),
  SET_REGISTRATION_FIELD: (
    state,
    { newRegistrationFields }: { newRegistrationFields: RegistrationObject },
  ) => ({
    ...state,
    registrationObject: { ...state.registrationObject, ...newRegistrationFields },
  }),
  SET_REGISTRATION_UNCONFIRMED: replace('unconfirmedFor', 'phoneNumber'),
  RESET_SCREENS: (state) => ({ ...state, screens: [...allSteps] }),
  PUSH_ERROR: (
    state,
    { newError, nextRoute }: { newError: RegistrationError; nextRoute?: RegistrationStep | null },
  ) => ({
    ...state,
    error: newError,
    nextRoute: nextRoute ?? null,
  }),
  POP_ERROR: (state) => ({ ...state, error: {}, nextRoute: null }),
  RESET_REGISTRATION: initialState,
  SOCIAL_AUTH: (state, { socialAuthObject }: { socialAuthObject: RegistrationObject }) => ({
    ...state,
    // What the person has typed wins: no page would show them that the provider had put something else there.
    registrationObject: {
      ...givenFields(socialAuthObject),
      ...givenFields(withoutSocialSignIn(state.registrationObject)),
    },
    socialAuth: true,
  }),
  EMAIL_AUTH: (state) => ({
    ...state,
    registrationObject: withoutSocialSignIn(state.registrationObject),
    socialAuth: false,
  }),
});
