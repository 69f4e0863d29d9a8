import { currentSession } from '@/api/sessionState';
import { delay } from '@/utils/dates';
import { loadFundingSources } from '../funding/loadFundingSources';
import { ANSWERS_BEHIND_MS } from '../generic/savedLately';
import { renewLimits } from '../limits/loadLimits';
import { updateTier1Spent } from '../limits/tier1Spent';
import { updateLimits } from '../limits/useLimit';
import { loadBalance, renewBalance } from '../wallet/useBalance';

/**
 * Brings up to date what every payment changes, whatever has moved the money: what the member has, what their funding sources
 * may still pay, what they have spent, and the limits of an amount that is still open. Nobody waits for it.
 */
export function renewAfterPayment(): void {
  void loadBalance();
  void loadFundingSources();
  void updateLimits();
  void updateTier1Spent();
  void renewLimits();
  void lookOnceMore();
}

/** The first answer may still be behind, and whoever stays on their wallet would find the money there that they have moved. */
async function lookOnceMore() {
  const session = currentSession();
  await delay(ANSWERS_BEHIND_MS);
  if (session === currentSession()) await renewBalance();
}
