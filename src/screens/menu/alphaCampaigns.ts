import type { CampaignAccess } from '@/store/slices/campaigns';

const isAlpha = (level?: string) => level === 'ALPHA';

/** The trials that the member takes part in, in the server's order. */
export const activeAlphaCampaigns = (campaigns: Record<string, CampaignAccess>) =>
  Object.entries(campaigns)
    .filter(([, { current_phase, user_access_level }]) => [current_phase, user_access_level].every(isAlpha))
    .map(([name]) => name);
