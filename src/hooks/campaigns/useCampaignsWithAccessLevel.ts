import { useSelector } from 'react-redux';
import { askAgainLater } from '@/api/askAgain';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { currentSession } from '@/api/sessionState';
import { setCampaignsWithAccessLevel } from '@/store/actions';
import type { CampaignAccess, CampaignsState } from '@/store/slices/campaigns';
import { type RootState, store } from '@/store/store';
import { isCampaignActive } from './isCampaignActive';

export async function getCampaignsWithAccessLevel(): Promise<void> {
  const session = currentSession();
  try {
    const campaigns = await memberRequest<CampaignAccess[]>('/enrollment-campaigns/campaigns-access');
    store.dispatch(setCampaignsWithAccessLevel(campaigns ?? []));
  } catch (error) {
    parseError(error, {
      loggerDetails: {
        fileName: 'userCampaignsWithAccessLevel',
        functionName: 'getCampaignsWithAccessLevel',
        loggerMsg: 'Error getting campaigns with access level.',
      },
    });
    // Until then every feature that they open stays closed.
    if (session === currentSession()) askAgainLater(getCampaignsWithAccessLevel);
  }
}

/** Null while no campaigns are loaded. Names are compared in upper case with those of the backend as they are. */
function accessTo(name: string, campaigns: CampaignsState['campaigns']): boolean | null {
  if (Object.keys(campaigns).length === 0) return null;
  const campaign = Object.hasOwn(campaigns, name.toUpperCase()) && campaigns[name.toUpperCase()];
  return !!campaign && isCampaignActive(campaign);
}

/** The same as the hook answers, for this moment. */
export const hasCampaignAccess = (name: string) => accessTo(name, store.getState().campaigns.campaigns);

/** Loads the campaigns through which features open to members, and answers whether one is open. */
export function useCampaignsWithAccessLevel() {
  const campaigns = useSelector((state: RootState) => state.campaigns.campaigns);
  return {
    getCampaignsWithAccessLevel,
    hasCampaignAccessActive: (name: string) => accessTo(name, campaigns),
  };
}
