import { TrustStatus } from '@/constants/appEnums';
import { store } from '@/store/store';
import { useCardPages } from './useCardPages';

/**
 * Nobody gets a card of any kind while their account is halted. Tells such a member why before they have gone a long way for
 * nothing, and answers whether it did.
 */
export function useHaltNotice(): () => boolean {
  const { navigateToInReview, navigateToLockedAccount } = useCardPages();

  return function tellIfHalted() {
    const { trustStatus } = store.getState().user.user;
    if (trustStatus === TrustStatus.REVIEW) navigateToInReview();
    else if (trustStatus === TrustStatus.LOCKED || trustStatus === TrustStatus.FAIL)
      navigateToLockedAccount();
    else return false;
    return true;
  };
}
