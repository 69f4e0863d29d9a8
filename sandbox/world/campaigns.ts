import type { Domain } from './domain.ts';
import type { Member } from './members.ts';

interface CampaignsState {
  /** Features that are open to single members, by member. */
  openedCampaigns: Map<string, string[]>;
}

declare module './world.ts' {
  interface World extends CampaignsState {}
  interface Gifts {
    /** Features that are open to this member beside those that are open to all: "MULTIPLE_VIRTUAL_CARD_BINS". */
    campaigns: string[];
  }
}

export const domain: Domain<CampaignsState> = {
  empty: () => ({ openedCampaigns: new Map() }),
  give: { campaigns: (world, { userId }, names) => void world.openedCampaigns.set(userId, names) },
};

/** How far each feature is rolled out. */
const campaigns: Record<string, 'ALPHA' | 'BETA' | 'RELEASED'> = {
  PARTIES: 'RELEASED',
  SCHEDULED_TASKS: 'RELEASED',
  MAXIMIZE_ROYALTIES: 'RELEASED',
  TOKENIZED_VIRTUAL_CARDS: 'RELEASED',
  MULTI_USE_VIRTUAL_CARDS: 'RELEASED',
  VIRTUAL_CARDS: 'ALPHA',
  CASH_BALANCE_DEPOSIT: 'ALPHA',
  P2P_PAYMENTS: 'ALPHA',
};

export function campaignAccess(world: CampaignsState, member: Member) {
  const isAlpha = member.tags.includes('ALPHA');
  const opened = (world.openedCampaigns.get(member.userId) ?? []).map((name) => [name, 'RELEASED'] as const);
  return [...Object.entries(campaigns), ...opened].map(([campaign_name, current_phase]) => ({
    campaign_name,
    current_phase,
    user_access_level: isAlpha ? 'ALPHA' : 'NONE',
    has_waitlist: false,
    is_access_granted: false,
  }));
}
