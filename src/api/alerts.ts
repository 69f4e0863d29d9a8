import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { InAppAlert } from '@/store/records/alerts';
import { createAlert, dismissAlert } from '@/store/slices/alerts';
import { store } from '@/store/store';

/** Raises the banner at the top of the screen in place of the one shown before. What has failed is told by `tellFailure`. */
export function showAlert(alert: InAppAlert): void {
  store.dispatch(createAlert(alert));
}

/** What the member asked for has been done. */
export const tellSuccess = (message: string) =>
  showAlert({ level: ZeltoNotificationLevel.SUCCESS, title: 'Success', message });

export function hideAlert(): void {
  const { alert } = store.getState().alerts;
  if (alert?.id) store.dispatch(dismissAlert(alert.id));
}
