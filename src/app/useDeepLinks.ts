import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { branch, isLink } from '@/api/attributionLinks';
import { type DeepLink, type LinkParams, onLink } from '@/api/eventBus';
import { keptState } from '@/api/keptLink';
import { logError } from '@/api/logger';
import { useGiftCard } from '@/hooks/giftCards/useGiftCard';
import { keepInvitation } from '@/hooks/session/invitation';
import { isSignedIn } from '@/hooks/session/logout';
import { NavigationService } from '@/navigation/NavigationService';
import { setGiftCardMerchantId } from '@/store/actions';
import { store } from '@/store/store';
import { textOf } from '@/utils/text';
import {
  isInItsAccount,
  isMemberAtHome,
  openLinkedRoute,
  showPausedAccount,
  wasOpened,
} from './linkedRoutes';

const INVITE_STAGE = 'Inviting new user';
const PHONE_CHANGE_STAGE = 'Update user phone number.';

async function storeInvitation(params: LinkParams) {
  keepInvitation(params, isSignedIn());
  if (!isSignedIn()) await NavigationService.reset('ReferralEntry');
}

async function changePhoneNumber(params: LinkParams) {
  const { phoneNumber, jwtToken } = params;
  const number = typeof phoneNumber === 'number' ? String(phoneNumber) : textOf(phoneNumber);
  await NavigationService.openOver('NewPhoneNumberStack', {
    screen: 'UpdatePhoneNumberEnter',
    params: { data: { phoneNumber: number, jwtToken: textOf(jwtToken) } },
  });
  if (params.source === 'branch') await branch.logout();
}

interface Openers {
  openMerchant: (merchantId: string) => Promise<unknown>;
  openGiftCard: (giftCardId: string) => Promise<unknown>;
}

async function openPages(params: LinkParams, openMerchant: Openers['openMerchant']) {
  const partyId = textOf(params.ERId);
  if (partyId) {
    store.dispatch({ type: 'SET_REFERRAL_EXCLUSIVE_RATE', exclusiveRate: null, exclusiveRateId: partyId });
  }
  await openLinkedRoute(params.screen, params);
  const merchantId = textOf(params.GCMId);
  if (merchantId) {
    store.dispatch(setGiftCardMerchantId(merchantId));
    if (await isMemberAtHome()) await openMerchant(merchantId);
  }
}

/** The tests are independent: one link may do several of these things. */
async function openLink(params: LinkParams, { openMerchant, openGiftCard }: Openers) {
  if (params['~stage'] === INVITE_STAGE) await storeInvitation(params);
  if (await isInItsAccount(params)) await openPages(params, openMerchant);
  const giftCardId = textOf(params.GCId);
  // It pays in every account of its owner, and its page names the one that bought it.
  if (giftCardId && (await isMemberAtHome())) await openGiftCard(giftCardId);
  if (params['~stage'] === PHONE_CHANGE_STAGE) await changePhoneNumber(params);
}

/** The link that brought a newcomer has led them in already. The backend tells of it once more. */
function withoutOpened({ ERId, GCMId, ...params }: LinkParams): LinkParams {
  return {
    ...params,
    ...(!wasOpened(ERId) && { ERId }),
    ...(!wasOpened(GCMId) && { GCMId }),
  };
}

/** Acts on every link that reaches the app. Answers whether the last one was an invitation. */
export function useDeepLinks(openMerchant: Openers['openMerchant']): boolean {
  const [isInviteLink, setIsInviteLink] = useState(false);
  const { selectPurchasedGiftCardByGiftCardId: openGiftCard } = useGiftCard();

  const onDeepLink = useEffectEvent(({ params: told }: Partial<DeepLink> = {}) => {
    // The service tells of each return to the app.
    if (!told || !isLink(told) || showPausedAccount() || keptState(told) === 'repeat') return;
    const params = keptState(told) ? withoutOpened(told) : told;
    setIsInviteLink(params['~stage'] === INVITE_STAGE);
    openLink(params, { openMerchant, openGiftCard }).catch((error) =>
      logError(error, { fileName: 'appProvider', functionName: 'onDeepLink' }),
    );
  });

  useLayoutEffect(() => {
    branch.initiateBranchSDK(store.dispatch);
    return onLink((link) => onDeepLink(link));
  }, []);

  return isInviteLink;
}
