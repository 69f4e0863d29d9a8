import type { Domain } from './domain.ts';
import type { Member } from './members.ts';

interface CampaignsState {
  /** Features that are open to single members, by member. */
  openedCampaigns: Map<string, string[]>;
  /** Features that single members are kept out of. */
  closedCampaigns: Map<string, string[]>;
}

declare module './world.ts' {
  interface World extends CampaignsState {}
  interface Gifts {
    /** Features that are open to this member beside those that are open to all: "MULTIPLE_VIRTUAL_CARD_BINS". */
    campaigns: string[];
    /** Features that are open to all but this member: "PARTIES". */
    withoutCampaigns: string[];
  }
}

export const domain: Domain<CampaignsState> = {
  empty: () => ({ openedCampaigns: new Map(), closedCampaigns: new Map() }),
  give: {
    campaigns: (world, { userId }, names) => void world.openedCampaigns.set(userId, names),
    withoutCampaigns: (world, { userId }, names) => void world.closedCampaigns.set(userId, names),
  },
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
  const closed = world.closedCampaigns.get(member.userId) ?? [];
  return [...Object.entries(campaigns), ...opened].map(([campaign_name, phase]) => {
    const isClosed = closed.includes(campaign_name);
    return {
      campaign_name,
      current_phase: isClosed ? 'ALPHA' : phase,
      user_access_level: isAlpha && !isClosed ? 'ALPHA' : 'NONE',
      has_waitlist: false,
      is_access_granted: false,
    };
  });
}

export const hasCampaign = (world: CampaignsState, member: Member, name: string): boolean =>
  campaignAccess(world, member).some(
    (each) =>
      each.campaign_name === name &&
      (each.current_phase === 'RELEASED' || each.user_access_level === each.current_phase),
  );
