import { showAlert } from '@/api/alerts';
import { ZeltoNotificationLevel } from '@/constants/appEnums';

/** The registry knows only people who live in the United States. */
export const tellAddressAbroad = (duration: number): void =>
  showAlert({
    level: ZeltoNotificationLevel.DANGER,
    duration,
    title: 'Legal address outside of the U.S.',
    message: 'Please make sure your legal address is within the U.S. and try again.',
  });
