import type { Member } from './members.ts';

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

export function campaignAccess(member: Member) {
  const isAlpha = member.tags.includes('ALPHA');
  return Object.entries(campaigns).map(([campaign_name, current_phase]) => ({
    campaign_name,
    current_phase,
    user_access_level: isAlpha ? 'ALPHA' : 'NONE',
    has_waitlist: false,
    is_access_granted: false,
  }));
}
