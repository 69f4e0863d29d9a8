import { reasonOf } from '@/api/isRefusal';
import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';

/** For whatever keeps an address from where it is needed. It takes the place of the server's own words, and so repeats them. */
export const tellAddressFailure = (cause: unknown) =>
  tellFailure(cause, {
    level: ZeltoNotificationLevel.DANGER,
    title: 'Sorry, your address cannot be updated at the moment.',
    message: reasonOf(cause) ?? 'Please try again later or contact support.',
  });
