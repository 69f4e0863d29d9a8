import { CommonActions } from '@react-navigation/native';
import type { PinNavigation } from '@/components/pin/forgotPin';

const pinPages = ['CreatePin', 'ResetPinAuthCode', 'ResetPinPassword'];

/** Takes the new PIN's page and those that led to it out of the stack, wherever the member is by now. */
export function leavePinPages(navigation: PinNavigation): void {
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !pinPages.includes(name));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}
