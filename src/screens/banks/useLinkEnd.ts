import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { openReturnRoute, type ReturnRoute } from '@/hooks/app/returnRoute';
import { usePrimaryAfterLink } from '@/hooks/banks/usePrimaryAfterLink';

/** Whether the account set-up is what leads to a bank link. Purchases do so too. */
export const isOfSetUp = (returnRoute?: ReturnRoute): boolean => returnRoute?.route === 'ChallengeDetailPage';

const purchases: readonly string[] = ['Party', 'PurchasePartyGiftCard', 'GiftCardAmountEntry'];
export const isOfPurchase = (returnRoute?: ReturnRoute): boolean =>
  purchases.includes(returnRoute?.route ?? '');

export const LINK_FAILURE = 'Our system is currently experiencing an issue. Please try again later.';

/** What became of a bank link, and the way back to where the member came from. */
export function useLinkEnd(page: 'ACHLinkComplete' | 'ACHLinkCompleteV2') {
  const navigation = useNavigation();
  const { response, returnRoute, success = false } = useRoute<typeof page>().params ?? {};
  const isLinked = !!response?.bankAccountId || success;

  function leave() {
    if (returnRoute) openReturnRoute(returnRoute, { forceRefresh: Date.now(), linkACH: true });
    else navigation.goBack();
  }

  return {
    ...usePrimaryAfterLink(response, page),
    isLinked,
    title: isLinked ? 'Your bank is linked' : 'There was an error linking your bank',
    bankName: response?.bankInstitutionName ?? '',
    returnRoute,
    leave,
  };
}
