import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';

/** For whatever keeps an address from where it is needed. */
export const tellAddressFailure = (cause: unknown) =>
  tellFailure(cause, {
    level: ZeltoNotificationLevel.DANGER,
    title: 'Sorry, your address cannot be updated at the moment.',
    message: 'Please try again later or contact support.',
  });
