import { createReducer, replacer } from '../createReducer';
import type { PendingAction } from '../records/standing';

export const SET_PENDING_ACTION_COMPLETE = 'SET_PENDING_ACTION_COMPLETE';
export const SET_CURRENT_BOOST_PENDING_ACTION = 'SET_CURRENT_BOOST_PENDING_ACTION';
export const RESET_PENDING_ACTION_DEFAULTS = 'RESET_PENDING_ACTION_DEFAULTS';

export interface PendingActionsState {
  /** The ids completed in this run. */
  completedPendingActions: Record<string, true>;
  /** The expiring boost that the next purchase completes; an empty record when there is none. */
  currentBoostPendingAction: PendingAction;
}

const initialState = (): PendingActionsState => ({
  completedPendingActions: {},
  currentBoostPendingAction: {},
});

const replace = replacer<PendingActionsState>();

export default createReducer(initialState, {
  [SET_PENDING_ACTION_COMPLETE]: replace('completedPendingActions'),
  [SET_CURRENT_BOOST_PENDING_ACTION]: replace('currentBoostPendingAction'),
  [RESET_PENDING_ACTION_DEFAULTS]: initialState,
});

export const setPendingActionComplete = (completedPendingActions: Record<string, true>) =>
  ({ type: SET_PENDING_ACTION_COMPLETE, completedPendingActions }) as const;
export const setCurrentBoostPendingAction = (currentBoostPendingAction: PendingAction) =>
  ({ type: SET_CURRENT_BOOST_PENDING_ACTION, currentBoostPendingAction }) as const;
export const resetPendingActionDefaults = () => ({ type: RESET_PENDING_ACTION_DEFAULTS }) as const;
