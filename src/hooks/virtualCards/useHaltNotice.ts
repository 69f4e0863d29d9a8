import { useRef } from 'react';
import { TrustStatus } from '@/constants/appEnums';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { isHalted } from '../session/halted';
import { useCardPages } from './useCardPages';

/**
 * Nobody gets a card of any kind while their account is halted. Tells such a member why before they have gone a long way for
 * nothing, and answers whether the press ends here.
 */
export function useHaltNotice(): () => Promise<boolean> {
  const navigation = useNavigation();
  const { navigateToInReview, navigateToLockedAccount } = useCardPages();

  const isAsking = useRef(false);

  return async function tellIfHalted() {
    // A second press must not pay a second time once the answer is there.
    if (isAsking.current) return true;
    isAsking.current = true;
    const isSo = await isHalted();
    isAsking.current = false;
    // Whoever went elsewhere while the backend was asked does not want it any more, whatever it has answered.
    if (!navigation.isFocused()) return true;
    if (!isSo) return false;
    if (store.getState().user.user.trustStatus === TrustStatus.REVIEW) navigateToInReview();
    else navigateToLockedAccount();
    return true;
  };
}
