import graphqlClient from '@/api/graphql/client';
import { loadWallet } from '../funding/loadWallet';
import { forgetLimits } from '../limits/loadLimits';
import { updateTier1Spent } from '../limits/tier1Spent';
import { updateLimits } from '../limits/useLimit';
import { loadBalance } from '../wallet/useBalance';

/**
 * Brings up to date what every payment changes, whatever has moved the money: what the member has, what their funding sources
 * may still pay, what they have spent, and so the limits of the next amount. Nobody waits for it.
 */
export function renewAfterPayment(): void {
  forgetLimits();
  void loadBalance(graphqlClient);
  void loadWallet();
  void updateLimits();
  void updateTier1Spent();
}
