import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { currentSession } from '@/api/sessionState';
import { NavigationService } from '@/navigation/NavigationService';
import { setPushAndLocationPermissionCheckCompleted } from '@/store/actions';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { delay } from '@/utils/dates';

const PAUSE_MS = 1000;

/** Goes on when the menu closes meanwhile, but not into another member's session. */
async function openResolutionCenter(): Promise<void> {
  const session = currentSession();
  await delay(PAUSE_MS);
  if (session === currentSession()) await NavigationService.navigate('AccountResolutionCenter');
}

/** What the account needs seen to while the menu is open. It draws nothing. */
export function PermissionsCheck() {
  const dispatch = useDispatch();
  const isChecked = useSelector(({ permissions }: RootState) => permissions.pushAndLocationCheckCompleted);
  const locationPermission = useSelector(({ privacy }: RootState) => privacy.locationPermission);
  const needsAttention = useSelector(
    ({ accountResolutionCenter }: RootState) => accountResolutionCenter.showResolutionCenter,
  );

  useEffect(() => {
    if (!isChecked && locationPermission) dispatch(setPushAndLocationPermissionCheckCompleted(true));
  }, [isChecked, locationPermission]);

  useEffect(() => {
    if (needsAttention && isChecked) void openResolutionCenter();
  }, [needsAttention, isChecked]);

  return null;
}
