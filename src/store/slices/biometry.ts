import { createReducer } from '../createReducer';

export const SET_BIOMETRY_SESSION = 'SET_BIOMETRY_SESSION';
export const SET_BIOMETRY_STATUS = 'SET_BIOMETRY_STATUS';

/** A passed biometric check that can be used again for a while. Memory only: it holds a PIN token. */
export interface BiometrySession {
  success: true;
  startTime: Date;
  token: string;
}

/** One entry per member, under the user id, beside the fixed fields. */
export type BiometryState = {
  isBiometrySession: BiometrySession | false | null;
  /** One switch for all members, left by an earlier layout. Dropped at the first change. */
  isBiometryEnabled?: boolean;
} & { [userId: string]: { isBiometryEnabled: boolean } | BiometrySession | boolean | null | undefined };

const initialState = (): BiometryState => ({ isBiometrySession: false });

export const biometryReducer = createReducer(initialState, {
  [SET_BIOMETRY_SESSION]: (state, { payload }: { payload: BiometrySession | null }) => ({
    ...state,
    isBiometrySession: payload,
  }),
  [SET_BIOMETRY_STATUS]: (
    state,
    { payload }: { payload: { userId: string | null; isBiometryEnabled: boolean } },
  ) => {
    if (!payload.userId) return state;
    const { isBiometryEnabled: _earlierLayout, ...rest } = state;
    return { ...rest, [payload.userId]: { isBiometryEnabled: payload.isBiometryEnabled } } as BiometryState;
  },
});

export const setBiometrySession = (token: string, startTime = new Date()) =>
  ({ type: SET_BIOMETRY_SESSION, payload: { success: true, startTime, token } }) as const;

export const resetBiometrySession = () => ({ type: SET_BIOMETRY_SESSION, payload: null }) as const;

/** What the member has chosen on this phone. Undefined when they never did. */
export function biometryChoiceOf(state: BiometryState, userId: string | null): boolean | undefined {
  const entry = userId ? state[userId] : undefined;
  const own = typeof entry === 'object' && entry !== null && 'isBiometryEnabled' in entry ? entry : undefined;
  return own?.isBiometryEnabled || (state.isBiometryEnabled ?? own?.isBiometryEnabled);
}

/** Whether the member pays with biometrics on this phone. */
export const isBiometryEnabledFor = (state: BiometryState, userId: string | null): boolean =>
  biometryChoiceOf(state, userId) ?? false;
