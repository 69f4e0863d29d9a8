import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import { renewBalance } from '@/hooks/wallet/useBalance';
import { useKnownBalance } from '@/store/known';
import type { RootState } from '@/store/store';
import { activeAlphaCampaigns } from './alphaCampaigns';

/** What the menu shows, from the store. It is loaded anew each time the menu opens. */
export function useMenuData(isOpen: boolean) {
  const profile = useSelector(({ socialNetwork }: RootState) => socialNetwork.user);
  const account = useSelector(({ user }: RootState) => user.user.selectedAccount);
  const balance = useKnownBalance('totalAvailableBalance');
  const campaigns = useSelector((state: RootState) => state.campaigns.campaigns);
  const { loadUserPublicProfile } = useGetSocialUser();
  const { getCampaignsWithAccessLevel } = useCampaignsWithAccessLevel();

  useEffect(() => {
    if (!isOpen) return;
    void renewBalance();
    // Each start asks for it. It may have failed.
    if (!profile?.userId) {
      loadUserPublicProfile({ skipPublicProfile: true }).catch(() =>
        logErrorMessage({ fileName: 'DrawerComponent', functionName: 'initProfile' }),
      );
    }
    void getCampaignsWithAccessLevel();
  }, [isOpen]);

  return { profile, account, balance, activeAlphaCampaignNames: activeAlphaCampaigns(campaigns) };
}
