import { useLayoutEffect, useState } from 'react';
import { branch } from '@/api/attributionLinks';
import { type DeepLink, EventName, getStreamForEvent, type LinkParams } from '@/api/eventBus';
import { logError } from '@/api/logger';
import { NavigationService } from '@/navigation/NavigationService';
import { setGiftCardMerchantId } from '@/store/actions';
import { store } from '@/store/store';
import { isSignedIn, openLinkedRoute, showPausedAccount } from './linkedRoutes';

const INVITE_STAGE = 'Inviting new user';
const PHONE_CHANGE_STAGE = 'Update user phone number.';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

async function storeInvitation(params: LinkParams) {
  store.dispatch({
    type: 'SET_REFERRAL',
    referral: params,
    referralId: textOf(params.referral_link_id) ?? null,
  });
  if (!isSignedIn()) await NavigationService.reset('ReferralEntry');
}

async function changePhoneNumber(params: LinkParams) {
  await NavigationService.navigate('NewPhoneNumberStack', {
    screen: 'UpdatePhoneNumberEnter',
    params: { data: params },
  });
  if (params.source === 'branch') await branch.logout();
}

/** The tests are independent: one link may do several of these things. */
async function openLink(params: LinkParams) {
  if (params['~stage'] === INVITE_STAGE) await storeInvitation(params);
  const partyId = textOf(params.ERId);
  if (partyId) {
    store.dispatch({ type: 'SET_REFERRAL_EXCLUSIVE_RATE', exclusiveRate: null, exclusiveRateId: partyId });
  }
  await openLinkedRoute(params.screen, params);
  const merchantId = textOf(params.GCMId);
  if (merchantId) store.dispatch(setGiftCardMerchantId(merchantId));
  if (params['~stage'] === PHONE_CHANGE_STAGE) await changePhoneNumber(params);
}

/** Acts on every link that reaches the app. Answers whether the last one was an invitation. */
export function useDeepLinks(): boolean {
  const [isInviteLink, setIsInviteLink] = useState(false);

  useLayoutEffect(() => {
    branch.initiateBranchSDK(store.dispatch);
    const onDeepLink = ({ params }: Partial<DeepLink> = {}) => {
      if (showPausedAccount() || !params) return;
      setIsInviteLink(params['~stage'] === INVITE_STAGE);
      openLink(params).catch((error) =>
        logError(error, { fileName: 'appProvider', functionName: 'onDeepLink' }),
      );
    };
    const links = getStreamForEvent(EventName.DEEP_LINK).subscribe(({ data }) => onDeepLink(data));
    return () => links.unsubscribe();
  }, []);

  return isInviteLink;
}
