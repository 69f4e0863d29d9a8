import { createReducer } from '../createReducer';
import type { AlertButton, InAppAlert, StoredAlert } from '../records/alerts';
import { getReferenceStoreByKey, ReferenceStoreKey } from '../referenceStore';

export const ADD_ALERT = 'ADD_ALERT';
export const DISMISS_ALERT = 'DISMISS_ALERT';

export interface AlertsState {
  /** One at a time: a new alert takes the place of the last. */
  alert: StoredAlert | null;
}

const initialState = (): AlertsState => ({ alert: null });

export default createReducer(initialState, {
  [ADD_ALERT]: (_state, action: StoredAlert) => {
    const { type: _type, ...alert } = action as StoredAlert & { type: string };
    return { alert };
  },
  [DISMISS_ALERT]: (state, { id }: { id: string }) => (state.alert?.id === id ? initialState() : state),
});

let raised = 0;

/** Files the alert's functions in the reference store, so that the action carries plain data only. */
export function createAlert({ onPress, onSeen, onDismiss, buttons, ...alert }: InAppAlert) {
  raised += 1;
  const id = `alert-${raised}`;
  getReferenceStoreByKey(ReferenceStoreKey.ALERTS)[id] = {
    onPress,
    onSeen,
    onDismiss,
    buttons: Object.fromEntries((buttons ?? []).map((button) => [button.text, { onPress: button.onPress }])),
  };
  return {
    ...alert,
    ...(buttons && { buttons: buttons.map(withoutFunction) }),
    type: ADD_ALERT,
    id,
  } as const;
}

function withoutFunction({ onPress: _onPress, ...button }: AlertButton) {
  return button;
}

export const dismissAlert = (id: string) => ({ type: DISMISS_ALERT, id }) as const;
