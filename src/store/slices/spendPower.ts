/*
 * Keeps one spend-power entry per payment id, with a flag that one action raises and the other
 * lowers. Both go through the same helper, which replaces that entry and leaves those of other ids
 * alone.
 */
import { createReducer } from '../createReducer';

export const SET_USER_SPEND_POWER_LOADING = 'SET_USER_SPEND_POWER_LOADING';
export const SET_USER_SPEND_POWER = 'SET_USER_SPEND_POWER';

/** What the trust service lets a member spend from one bank account. */
export interface UserSpendPower {
  /** Dollars. */
  final_spend_power?: number | null;
}

/** One that is loading holds no amount. */
export interface SpendPowerRecord extends UserSpendPower {
  loading: boolean;
}

export interface SpendPowerState {
  /** By the bank account's payment-method id. */
  spendPower: Record<string, SpendPowerRecord>;
}

const initialState = (): SpendPowerState => ({ spendPower: {} });

interface SpendPowerPayload {
  paymentId: string;
  spendPower?: UserSpendPower | null;
}

/**
 * The entry is not merged with its predecessor, so the loading action, which carries no
 * spendPower, drops the earlier amount. Spreading null or undefined adds nothing: a null result
 * leaves { loading: false }.
 */
const withEntry = (
  state: SpendPowerState,
  { paymentId, spendPower }: SpendPowerPayload,
  loading: boolean,
) => ({
  spendPower: { ...state.spendPower, [paymentId]: { ...spendPower, loading } },
});

export default createReducer(initialState, {
  [SET_USER_SPEND_POWER_LOADING]: (state, action: SpendPowerPayload) => withEntry(state, action, true),
  [SET_USER_SPEND_POWER]: (state, action: SpendPowerPayload) => withEntry(state, action, false),
});

export const setActionUserSpendPowerLoading = (paymentId: string) =>
  ({ type: SET_USER_SPEND_POWER_LOADING, paymentId }) as const;
export const setActionUserSpendPower = (spendPower: UserSpendPower | null | undefined, paymentId: string) =>
  ({ type: SET_USER_SPEND_POWER, spendPower, paymentId }) as const;
