import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { openSale } from '@/hooks/giftCards/openSale';
import { NavigationService } from '@/navigation/NavigationService';
import { resetGiftCardMerchantId } from '@/store/actions';
import { type RootState, store } from '@/store/store';
import { noteOpened } from './linkedRoutes';

/**
 * Opens what a link left behind once its member is in: the party, when parties are open to them, and the merchant
 * after it. What had to wait opens over nothing that the member has begun meanwhile.
 */
export function usePendingLinks(
  isInviteLink: boolean,
  openMerchant: (merchantId: string) => Promise<unknown>,
): void {
  const isReady = useSelector(({ auth, user }: RootState) => !!auth.navigationReady && !!user.user.userId);
  const partyId = useSelector(({ attribution }: RootState) => attribution.exclusiveRateId);
  const merchantId = useSelector(({ attribution }: RootState) => attribution.giftCardMerchantId);
  const hasParties = useCampaignsWithAccessLevel().hasCampaignAccessActive('PARTIES');

  /** What could not open as its link came. */
  const waiting = useRef(new Set<string>());
  const open = useEffectEvent(() => {
    if (partyId && hasParties) {
      waiting.current.delete(partyId);
      noteOpened(partyId);
      if (isInviteLink) void NavigationService.openOver('InviteLinkPage', { id: partyId, type: 'PARTY' });
      else if (!NavigationService.isOn('Party', { partyId }))
        void openSale(() => NavigationService.openOver('Party', { partyId }));
      store.dispatch({ type: 'RESET_REFERRAL_EXCLUSIVE_RATE' });
    } else if (merchantId) {
      waiting.current.delete(merchantId);
      noteOpened(merchantId);
      store.dispatch(resetGiftCardMerchantId());
      void openMerchant(merchantId);
    }
  });

  const mayOpenParty = isReady && hasParties;
  useEffect(() => {
    if (partyId && !mayOpenParty) waiting.current.add(partyId);
    if (merchantId && !isReady) waiting.current.add(merchantId);
    const due = (mayOpenParty && partyId) || (isReady && merchantId);
    if (!due) return undefined;
    if (!waiting.current.has(due)) return open();
    let isOver = false;
    void NavigationService.whenOnTab().then(() => {
      if (!isOver) open();
    });
    return () => {
      isOver = true;
    };
  }, [isReady, mayOpenParty, partyId, merchantId]);
}
