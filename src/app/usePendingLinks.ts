import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { NavigationService } from '@/navigation/NavigationService';
import { type RootState, store } from '@/store/store';

/** Opens the party that a link brought, once its member is in and parties are open to them. */
export function usePendingLinks(isInviteLink: boolean): void {
  const isReady = useSelector(({ auth, user }: RootState) => !!auth.navigationReady && !!user.user.userId);
  const partyId = useSelector(({ attribution }: RootState) => attribution.exclusiveRateId);
  const hasParties = useCampaignsWithAccessLevel().hasCampaignAccessActive('PARTIES');

  useEffect(() => {
    if (!isReady || !partyId || !hasParties) return;
    if (isInviteLink) void NavigationService.navigate('InviteLinkPage', { id: partyId, type: 'PARTY' });
    else void NavigationService.navigate('Party', { partyId });
    store.dispatch({ type: 'RESET_REFERRAL_EXCLUSIVE_RATE' });
  }, [isReady, partyId, hasParties, isInviteLink]);
}
