import { createReducer, replacer } from '../createReducer';

export const SET_MANUAL_LOGIN = 'auth/SET_MANUAL_LOGIN';
export const SET_NAVIGATION_READY = 'auth/SET_NAVIGATION_READY';
export const SET_PIN = 'auth/SET_PIN';
export const SET_INPUT_PIN = 'auth/SET_INPUT_PIN';
export const SET_PROMPT_ON_TRANSACTION = 'auth/SET_PROMPT_ON_TRANSACTION';
export const RESET_AUTH = 'auth/RESET_AUTH';

/** Memory only, and never in a log: it holds the typed PIN and the token it bought. */
export interface AuthState {
  manualLogin: boolean;
  /** The main navigation has been reached, so deep links can be routed. */
  navigationReady: boolean;
  /** The token of the last PIN command. Ask `heldPinToken` whether it still counts. */
  pin: string;
  /** When it came, in milliseconds since the epoch. */
  pinSince: number;
  /** The digits entered for it. */
  inputPin: string;
  /** The funding-source selector must ask for a new PIN the next time it opens. */
  showPromptOnTransaction: boolean;
}

const initialState = (): AuthState => ({
  manualLogin: false,
  navigationReady: false,
  pin: '',
  pinSince: 0,
  inputPin: '',
  showPromptOnTransaction: false,
});

const replace = replacer<AuthState>();

export default createReducer(initialState, {
  [SET_MANUAL_LOGIN]: replace('manualLogin'),
  [SET_NAVIGATION_READY]: (state) => ({ ...state, navigationReady: true }),
  [SET_PIN]: (state, { pin, pinSince = Date.now() }: Pick<AuthState, 'pin'> & { pinSince?: number }) => ({
    ...state,
    pin,
    pinSince,
  }),
  [SET_INPUT_PIN]: replace('inputPin'),
  [SET_PROMPT_ON_TRANSACTION]: replace('showPromptOnTransaction', 'showPrompt'),
  [RESET_AUTH]: initialState,
});

export const setManualLogin = (manualLogin: boolean) => ({ type: SET_MANUAL_LOGIN, manualLogin }) as const;
export const setNavigationReady = () => ({ type: SET_NAVIGATION_READY }) as const;
export const setPIN = (pin = '') => ({ type: SET_PIN, pin, pinSince: Date.now() }) as const;
export const setInputPIN = (inputPin: string) => ({ type: SET_INPUT_PIN, inputPin }) as const;
export const promptPinOnTransition = (showPrompt: boolean) =>
  ({ type: SET_PROMPT_ON_TRANSACTION, showPrompt }) as const;
export const resetAuth = () => ({ type: RESET_AUTH }) as const;
