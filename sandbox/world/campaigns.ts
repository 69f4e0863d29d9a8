import type { Domain } from './domain.ts';
import { seedId } from './ids.ts';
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
  // Whoever proves who they are is promised these.
  CASH_BALANCE_DEPOSIT: 'RELEASED',
  MAXIMIZE_ROYALTIES: 'RELEASED',
  TOKENIZED_VIRTUAL_CARDS: 'RELEASED',
  MULTI_USE_VIRTUAL_CARDS: 'RELEASED',
  VIRTUAL_CARDS: 'ALPHA',
  P2P_PAYMENTS: 'ALPHA',
};

export function campaignAccess(world: CampaignsState, member: Member) {
  if (member.hasLeast) return [];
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

/** How many stories tell newcomers of a feature, and the name of their files. */
const stories: Record<string, { files: string; count: number }> = {
  PARTIES: { files: 'parties/party', count: 4 },
  VIRTUAL_CARDS: { files: 'virtual-cards/card', count: 3 },
};

const campaignId = (name: string) => seedId(`campaign ${name}`);

/** Its name, for whom the id says nothing. */
export const campaignOfId = (id: string): string | undefined =>
  Object.keys(campaigns).find((name) => campaignId(name) === id);

/** A campaign as a list of one. The app puts its stories in their order. */
export function campaignDetails(name: string, host: string) {
  const { files, count } = stories[name] ?? { files: '', count: 0 };
  if (!campaigns[name]) return [];
  const slides = Array.from({ length: count }, (_, index) => ({
    type: 'VIDEO',
    order: index + 1,
    durationMs: 4000,
    url: `${host}/sandbox/stories/campaigns/${files}-${index + 1}.mp4`,
  }));
  return [{ campaign_id: campaignId(name), campaign_name: name, onboarding_slides: slides.reverse() }];
}
