import { useState } from 'react';
import { useCampaignsWithAccessLevel } from './useCampaignsWithAccessLevel';

/**
 * Whether a campaign is open to the member, by the first answer since the page has opened, whenever that comes. After it
 * nothing appears or goes away under a finger, until `occasion` changes: what has opened by then shows too.
 */
export function useFirstAccess(name: string, occasion?: unknown): boolean {
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const now = hasCampaignAccessActive(name);
  const [first, setFirst] = useState({ hasAccess: now, occasion });
  if (now !== null && (first.hasAccess === null || first.occasion !== occasion)) {
    setFirst({ hasAccess: now || !!first.hasAccess, occasion });
  }
  return !!first.hasAccess;
}
