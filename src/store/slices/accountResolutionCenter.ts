import { createReducer, replacer } from '../createReducer';
import type { ResolutionActionItem } from '../records/standing';

/** A dismissal counts only for the account and the app version it was made in. */
export interface AccountResolutionCenterState {
  accountId: string | null;
  warningDismissed: boolean;
  /** Never stored, so that danger items come back after every restart. */
  dangerDismissed: boolean;
  appVersion: string | null;
  showResolutionCenter: boolean;
  resolutionActionItems: ResolutionActionItem[];
  accountResolutionCenterSeen: boolean;
}

interface Dismissal {
  accountId: string | null;
  dismissed: boolean;
  appVersion: string | null;
}

const initialState = (): AccountResolutionCenterState => ({
  accountId: null,
  warningDismissed: false,
  dangerDismissed: false,
  appVersion: null,
  showResolutionCenter: false,
  resolutionActionItems: [],
  accountResolutionCenterSeen: false,
});

export default createReducer(initialState, {
  SET_RESOLUTION_CENTER_WARNING_DISMISSED: (state, { accountId, dismissed, appVersion }: Dismissal) => ({
    ...state,
    accountId,
    appVersion,
    warningDismissed: dismissed,
  }),
  SET_RESOLUTION_CENTER_DANGER_DISMISSED: (state, { accountId, dismissed, appVersion }: Dismissal) => ({
    ...state,
    accountId,
    appVersion,
    dangerDismissed: dismissed,
  }),
  SET_SHOW_RESOLUTION_CENTER: (state, { showResolutionCenter }: { showResolutionCenter: boolean }) => ({
    ...state,
    showResolutionCenter,
    accountResolutionCenterSeen: !showResolutionCenter,
  }),
  SET_RESOLUTION_ACTION_ITEMS: replacer<AccountResolutionCenterState>()('resolutionActionItems'),
  RESET_ACCOUNT_RESOLUTION_CENTER_STATE: initialState,
});
