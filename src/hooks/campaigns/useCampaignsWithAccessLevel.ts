import { useSelector } from 'react-redux';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { setCampaignsWithAccessLevel } from '@/store/actions';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { isCampaignActive } from './isCampaignActive';

/** Loads the campaigns through which features open to members, and answers whether one is open. */
export function useCampaignsWithAccessLevel() {
  const dispatch = useDispatch();
  const campaigns = useSelector((state: RootState) => state.campaigns.campaigns);

  async function getCampaignsWithAccessLevel(): Promise<void> {
    try {
      dispatch(setCampaignsWithAccessLevel(await memberRequest('/enrollment-campaigns/campaigns-access')));
    } catch (error) {
      parseError(error, {
        loggerDetails: {
          fileName: 'userCampaignsWithAccessLevel',
          functionName: 'getCampaignsWithAccessLevel',
          loggerMsg: 'Error getting campaigns with access level.',
        },
      });
    }
  }

  /** Null while no campaigns are loaded. Names are compared in upper case with those of the backend as they are. */
  function hasCampaignAccessActive(name: string): boolean | null {
    if (Object.keys(campaigns).length === 0) return null;
    const campaign = Object.hasOwn(campaigns, name.toUpperCase()) && campaigns[name.toUpperCase()];
    return !!campaign && isCampaignActive(campaign);
  }

  return { getCampaignsWithAccessLevel, hasCampaignAccessActive };
}
