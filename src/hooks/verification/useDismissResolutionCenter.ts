import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { store } from '@/store/store';

export const setShowResolutionCenter = (showResolutionCenter: boolean) =>
  store.dispatch({ type: 'SET_SHOW_RESOLUTION_CENTER', showResolutionCenter });

export function setDismissAccountResolutionCenter(dismissed: boolean): void {
  const { accountId = null } = store.getState().accountSeats.account;
  const dismissal = { accountId, dismissed, appVersion: LOCAL_APP_VERSION };
  store.dispatch({ type: 'SET_RESOLUTION_CENTER_WARNING_DISMISSED', ...dismissal });
  store.dispatch({ type: 'SET_RESOLUTION_CENTER_DANGER_DISMISSED', ...dismissal });
  setShowResolutionCenter(!dismissed);
}

const operations = { setDismissAccountResolutionCenter };

/** Puts the notices about the account's standing aside, for this account and this version of the app, or back. */
export const useDismissResolutionCenter = () => operations;
