import { useEffect, useState } from 'react';
import { CASH_BALANCE_DEPOSIT } from '@/constants/campaignNames';
import { useCampaignsWithAccessLevel } from '../campaigns/useCampaignsWithAccessLevel';

/**
 * Whether deposits are open to the member. It is looked up when the page opens and when the identity check ends, so
 * that nothing appears or goes away under a finger.
 */
export function useDepositAccess(isKycVerified: boolean): boolean {
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const [hasAccess, setHasAccess] = useState(false);
  useEffect(() => {
    if (hasCampaignAccessActive(CASH_BALANCE_DEPOSIT)) setHasAccess(true);
  }, [isKycVerified]);
  return hasAccess;
}
