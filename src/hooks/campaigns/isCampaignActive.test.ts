/*
 * Goes through phase and access level row by row. In BETA a missing level is open and only NONE
 * needs a granted waitlist place; without a phase the campaign is closed, whatever the level.
 */
import { isCampaignActive } from './isCampaignActive';

test.each([
  [{ current_phase: 'RELEASED', user_access_level: 'NONE' }, true],
  [{ current_phase: 'ALPHA', user_access_level: 'ALPHA' }, true],
  [{ current_phase: 'ALPHA', user_access_level: 'BETA' }, false],
  [{ current_phase: 'BETA', user_access_level: 'ALPHA' }, true],
  [{ current_phase: 'BETA' }, true],
  [{ current_phase: 'BETA', user_access_level: 'NONE', has_waitlist: true, is_access_granted: true }, true],
  [{ current_phase: 'BETA', user_access_level: 'NONE', has_waitlist: true }, false],
  [{ user_access_level: 'RELEASED' }, false],
] as const)('%j is open: %p', (access, open) => {
  expect(isCampaignActive({ campaign_name: 'PARTIES', ...access })).toBe(open);
});
