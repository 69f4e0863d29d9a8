import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { RegistrationError } from '@/store/slices/registration';
import { type RootState, store } from '@/store/store';

/** The error stays until its alert is dismissed; a step that opens meanwhile must not report it again. */
const reported = new WeakSet<RegistrationError>();

/** Shows a step's error as an alert, and tells whether it is still on screen. */
export function useStepAlert(error: RegistrationError | undefined, onDismiss: () => void): boolean {
  const shownId = useSelector(({ alerts }: RootState) => alerts.alert?.id);
  const [ownId, setOwnId] = useState<string>();

  useEffect(() => {
    if (!error?.errorMessage || reported.has(error)) return;
    reported.add(error);
    showAlert({
      level: ZeltoNotificationLevel.WARNING,
      title: error.errorTitle,
      message: error.errorMessage,
      duration: 5000,
    });
    setOwnId(store.getState().alerts.alert?.id);
  }, [error]);

  // However it ended: another alert may have taken its place, and then nobody dismisses this one.
  const isOver = !!ownId && ownId !== shownId;
  useEffect(() => {
    if (!isOver) return;
    setOwnId(undefined);
    onDismiss();
  }, [isOver]);

  return !!ownId && !isOver;
}
