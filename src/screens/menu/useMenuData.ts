import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import { useBalance, useCampaignsWithAccessLevel, useUser } from '@/hooks';
import { useGetSocialUser } from '@/hooks/social/useGetSocialUser';
import type { RootState } from '@/store/store';
import { activeAlphaCampaigns } from './alphaCampaigns';

/** What the menu shows, from the store. It is loaded anew each time the menu opens. */
export function useMenuData(isOpen: boolean) {
  const profile = useSelector(({ socialNetwork }: RootState) => socialNetwork.user);
  const account = useSelector(({ user }: RootState) => user.user.selectedAccount);
  const balance = useSelector(({ wallet }: RootState) => wallet.totalAvailableBalance);
  const campaigns = useSelector((state: RootState) => state.campaigns.campaigns);
  const { loadUserPublicProfile } = useGetSocialUser();
  const { getAndUpdateUserToRedux } = useUser();
  const { getCampaignsWithAccessLevel } = useCampaignsWithAccessLevel();
  useBalance();

  useEffect(() => {
    loadUserPublicProfile({ skipPublicProfile: true }).catch(() =>
      logErrorMessage({ fileName: 'DrawerComponent', functionName: 'initProfile' }),
    );
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    void getAndUpdateUserToRedux();
    void getCampaignsWithAccessLevel();
  }, [isOpen]);

  return { profile, account, balance, activeAlphaCampaignNames: activeAlphaCampaigns(campaigns) };
}
