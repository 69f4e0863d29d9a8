import { createReducer, replacer } from '../createReducer';

export const UPDATE_APPLE_PAY_OPT_IN = 'UPDATE_APPLE_PAY_OPT_IN';
export const UPDATE_GOOGLE_PAY_OPT_IN = 'UPDATE_GOOGLE_PAY_OPT_IN';

/** Whether the member pays with the phone's own wallet. */
export interface NativePaymentState {
  applePayOptIn: boolean;
  googlePayOptIn: boolean;
}

const initialState = (): NativePaymentState => ({ applePayOptIn: false, googlePayOptIn: false });

const replace = replacer<NativePaymentState>();

export default createReducer(initialState, {
  [UPDATE_APPLE_PAY_OPT_IN]: replace('applePayOptIn'),
  [UPDATE_GOOGLE_PAY_OPT_IN]: replace('googlePayOptIn'),
});

export const setApplePayOptIn = (applePayOptIn: boolean) =>
  ({ type: UPDATE_APPLE_PAY_OPT_IN, applePayOptIn }) as const;
export const setGooglePayOptIn = (googlePayOptIn: boolean) =>
  ({ type: UPDATE_GOOGLE_PAY_OPT_IN, googlePayOptIn }) as const;
