import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { type RootState, store } from '@/store/store';
import { isBiometricOfferAnswered } from '../security/biometricOffer';
import { setDismissAccountResolutionCenter, setShowResolutionCenter } from './useDismissResolutionCenter';

/** Whether the resolution centre may open by itself: not while the app still has other questions to ask. */
export const isResolutionCenterDue = (state: RootState): boolean =>
  state.accountResolutionCenter.showResolutionCenter &&
  state.permissions.pushAndLocationCheckCompleted &&
  isBiometricOfferAnswered(state);

/** Whether the list holds something that the member has not put aside, for this account and this version. */
function hasNews({ accountResolutionCenter: centre, accountSeats }: RootState): boolean {
  const isCurrent =
    centre.accountId === accountSeats.account.accountId && centre.appVersion === LOCAL_APP_VERSION;
  const isDismissed = { warning: centre.warningDismissed, danger: centre.dangerDismissed };
  return centre.resolutionActionItems.some(({ type }) => !isCurrent || !isDismissed[type]);
}

/** Brings the resolution centre back when there is something new in it. */
export function useShouldShowAccountResolutionCenter(): void {
  const items = useSelector((state: RootState) => state.accountResolutionCenter.resolutionActionItems);

  useEffect(() => {
    // The list may have been rebuilt since this was drawn.
    const state = store.getState();
    if (!state.user.user.userId || !state.accountSeats.account.accountId) return;
    const { resolutionActionItems, showResolutionCenter } = state.accountResolutionCenter;
    if (hasNews(state)) setDismissAccountResolutionCenter(false);
    // Nothing has been put aside by that: what comes up later is told.
    else if (resolutionActionItems.length === 0 && showResolutionCenter) setShowResolutionCenter(false);
  }, [items]);
}
