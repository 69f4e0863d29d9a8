import { createReducer } from '../createReducer';

export const SET_CAMPAIGNS_WITH_ACCESS_LEVEL = 'SET_CAMPAIGNS_WITH_ACCESS_LEVEL';

/** How far a feature is rolled out, and how far this member may go. */
export interface CampaignAccess {
  campaign_name: string;
  current_phase?: 'ALPHA' | 'BETA' | 'RELEASED';
  user_access_level?: 'ALPHA' | 'BETA' | 'RELEASED' | 'NONE';
  has_waitlist?: boolean;
  is_access_granted?: boolean;
}

export interface CampaignsState {
  campaigns: Record<string, CampaignAccess>;
}

const notLoaded: CampaignsState['campaigns'] = Object.freeze({});

const initialState = (): CampaignsState => ({ campaigns: notLoaded });

/** Whether the backend has answered. There may be no campaign for a member. */
export const areCampaignsKnown = ({ campaigns }: CampaignsState) => campaigns !== notLoaded;

export default createReducer(initialState, {
  /** Throws when the answer was no list: the gate that loads campaigns catches it, and what was known stays. */
  [SET_CAMPAIGNS_WITH_ACCESS_LEVEL]: (_state, { campaigns }: { campaigns: CampaignAccess[] }) => ({
    campaigns: Object.fromEntries(campaigns.map((campaign) => [campaign.campaign_name, campaign])),
  }),
});

export const setCampaignsWithAccessLevel = (campaigns: CampaignAccess[]) =>
  ({ type: SET_CAMPAIGNS_WITH_ACCESS_LEVEL, campaigns }) as const;
