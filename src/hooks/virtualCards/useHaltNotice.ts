import { useRef } from 'react';
import { TrustStatus } from '@/constants/appEnums';
import { isHalted, owesDocuments, type User } from '@/store/records/member';
import { store } from '@/store/store';
import { useNavigation } from '../app/navigationHooks';
import { stillHolds } from '../session/loadMember';
import { useCardPages } from './useCardPages';

/**
 * Nobody gets a card of any kind while their account is halted, and some not before they have sent their documents. Tells such
 * a member why before they have gone a long way for nothing, and answers whether the press ends here.
 */
export function useHaltNotice(isKeptOut: (member: User) => boolean = isHalted): () => Promise<boolean> {
  const navigation = useNavigation();
  const { navigateToInReview, navigateToLockedAccount, navigateToIdentityVerification } = useCardPages();

  const isAsking = useRef(false);

  return async function tellIfHalted() {
    // A second press must not pay a second time once the answer is there.
    if (isAsking.current) return true;
    isAsking.current = true;
    const isSo = await stillHolds(isKeptOut);
    isAsking.current = false;
    // Whoever went elsewhere while the backend was asked does not want it any more, whatever it has answered.
    if (!navigation.isFocused()) return true;
    if (!isSo) return false;
    const { user } = store.getState().user;
    if (owesDocuments(user)) navigateToIdentityVerification();
    else if (user.trustStatus === TrustStatus.REVIEW) navigateToInReview();
    else navigateToLockedAccount();
    return true;
  };
}
