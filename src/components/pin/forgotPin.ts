import type { StackNavigationProp } from '@react-navigation/stack';
import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { parseError } from '@/api/parseError';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { type PhoneToConfirm, phoneForReset } from '@/hooks/security/phoneForReset';
import type { AppRoutes } from '@/navigation/NavigationService';

/** Has the server send a code to the phone. */
export type ConfirmPhone = (phone: PhoneToConfirm, purpose: 'pin') => Promise<void>;

export type PinNavigation = StackNavigationProp<AppRoutes>;

const CODE_SCREEN = 'ResetPinAuthCode';
const loggerDetails = { fileName: 'Pin', functionName: 'goToResetPin' };

/** The code screen takes the place of the screen that shows the pad. */
function openCodeScreen(navigation: PinNavigation) {
  if (navigation.getState().routeNames.includes(CODE_SCREEN)) {
    navigation.replace(CODE_SCREEN);
    return;
  }
  // Only the drawer's stack knows it, and a name inside another navigator is not found from outside.
  navigation.pop();
  navigation.navigate('DrawerNav', {
    screen: 'DrawerNavStack',
    params: { screen: CODE_SCREEN, initial: false },
  });
}

export function goToResetPin(navigation: PinNavigation, confirmPhone: ConfirmPhone): void {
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
    confirmPhone(phone, 'pin').catch((error) => logError(error, loggerDetails));
    openCodeScreen(navigation);
  } catch (error) {
    parseError(error, { loggerDetails });
  }
}
