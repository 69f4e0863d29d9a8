import { showAlert } from '@/api/alerts';
import { parseError } from '@/api/parseError';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { useNavigation } from '@/hooks/app/navigationHooks';
import { type PhoneToConfirm, phoneForReset } from '@/hooks/security/phoneForReset';

/** Has the server send a code to the phone. */
export type ConfirmPhone = (phone: PhoneToConfirm, purpose: 'pin') => Promise<void>;

export type PinNavigation = ReturnType<typeof useNavigation>;

const loggerDetails = { fileName: 'Pin', functionName: 'goToResetPin' };

export function goToResetPin(
  navigation: PinNavigation,
  confirmPhone: ConfirmPhone,
  isInWindow: boolean,
): void {
  // The second tap of two: the first has left the page.
  if (!navigation.isFocused()) return;
  try {
    const phone = phoneForReset();
    if (!phone) {
      showAlert({
        level: ZeltoNotificationLevel.DANGER,
        title: 'We cannot send you a code',
        message: 'The phone number of your account is not complete. Please contact support.',
      });
      return;
    }
    // The member can ask for another code there.
    confirmPhone(phone, 'pin').catch((error) => parseError(error, { loggerDetails, isAwaited: true }));
    // The way back leads to the page that shows the pad in a window. A page that is a pad makes room.
    if (isInWindow) navigation.navigate('ResetPinAuthCode');
    else navigation.replace('ResetPinAuthCode');
  } catch (error) {
    parseError(error, { loggerDetails });
  }
}
