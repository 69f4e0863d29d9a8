import { createReducer } from '../createReducer';
import type { DeclineAlert } from '../records/alerts';

export const ADD_DECLINE_ALERT = 'ADD_DECLINE_ALERT';
export const DISMISS_DECLINE_ALERT = 'DISMISS_DECLINE_ALERT';

export interface DeclineAlertState {
  alert: DeclineAlert | null;
}

const initialState = (): DeclineAlertState => ({ alert: null });

export default createReducer(initialState, {
  [ADD_DECLINE_ALERT]: (_state, { payload }: { payload: DeclineAlert }) => ({ alert: payload }),
  [DISMISS_DECLINE_ALERT]: initialState,
});

export const createDeclineAlert = (payload: DeclineAlert) => ({ type: ADD_DECLINE_ALERT, payload }) as const;
export const dismissDeclineAlert = () => ({ type: DISMISS_DECLINE_ALERT }) as const;
