import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { currentSession } from '@/api/sessionState';
import { useAccountResolutionActions } from '@/hooks/verification/useAccountResolutionActions';
import {
  isResolutionCenterDue,
  useShouldShowAccountResolutionCenter,
} from '@/hooks/verification/useShouldShowAccountResolutionCenter';
import { NavigationService } from '@/navigation/NavigationService';
import { setPushAndLocationPermissionCheckCompleted } from '@/store/actions';
import { type RootState, store } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { delay } from '@/utils/dates';

const PAUSE_MS = 1000;

/** Goes on when the menu closes meanwhile, but not into another member's session. */
async function openResolutionCenter(): Promise<void> {
  const session = currentSession();
  await delay(PAUSE_MS);
  if (session !== currentSession() || !isResolutionCenterDue(store.getState())) return;
  // It may lie below the page that settles something.
  if (!NavigationService.isOpen('AccountResolutionCenter')) {
    await NavigationService.navigate('AccountResolutionCenter');
  }
}

/** What the account needs seen to while the menu is open. It draws nothing, and loads member and wallet for the menu. */
export function PermissionsCheck() {
  const dispatch = useDispatch();
  const { isLoading, createPendingDocumentsPendingAction } = useAccountResolutionActions();
  useShouldShowAccountResolutionCenter();
  const isChecked = useSelector(({ permissions }: RootState) => permissions.pushAndLocationCheckCompleted);
  const locationPermission = useSelector(({ privacy }: RootState) => privacy.locationPermission);
  const isDue = useSelector(isResolutionCenterDue);

  useEffect(() => {
    if (!isChecked && locationPermission) dispatch(setPushAndLocationPermissionCheckCompleted(true));
  }, [isChecked, locationPermission]);

  // Before, the member's standing may be an old one.
  useEffect(() => {
    if (!isLoading) createPendingDocumentsPendingAction();
  }, [isLoading]);

  useEffect(() => {
    if (isDue && !isLoading) void openResolutionCenter();
  }, [isDue, isLoading]);

  return null;
}
