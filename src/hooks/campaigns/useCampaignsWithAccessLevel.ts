import { useDispatch, useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import fetchRest from '@/api/rest';
import { currentSession } from '@/api/sessionState';
import { getToken } from '@/api/tokens';
import { settings } from '@/constants/settings';
import { setCampaignsWithAccessLevel } from '@/store/actions';
import type { RootState } from '@/store/store';
import { isCampaignActive } from './isCampaignActive';

/** Loads the campaigns through which features open to members, and answers whether one is open. */
export function useCampaignsWithAccessLevel() {
  const dispatch = useDispatch();
  const campaigns = useSelector((state: RootState) => state.campaigns.campaigns);

  async function getCampaignsWithAccessLevel(): Promise<void> {
    const session = currentSession();
    try {
      const response = await fetchRest(`${settings.apiHost}/api/v2/enrollment-campaigns/campaigns-access`, {
        cache: 'no-cache',
        headers: { Authorization: `Bearer ${await getToken()}`, 'Content-Type': 'application/json' },
      });
      const answer = await response.json();
      // The next member's access may already be loaded.
      if (session === currentSession()) dispatch(setCampaignsWithAccessLevel(answer));
    } catch (error) {
      parseError(error, {
        loggerDetails: {
          fileName: 'userCampaignsWithAccessLevel',
          functionName: 'getCampaignsWithAccessLevel',
          loggerMsg: 'Error getting campaigns with access level.',
        },
        showNotification: session === currentSession(),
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
