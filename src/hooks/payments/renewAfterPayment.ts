import { byItself } from '@/api/byItself';
import { ofSession } from '@/api/sessionState';
import { store } from '@/store/store';
import { delay } from '@/utils/dates';
import { isSameData } from '@/utils/records';
import { loadFundingSources } from '../funding/loadFundingSources';
import { ANSWERS_BEHIND_MS, loadUntil } from '../generic/savedLately';
import { renewLimits } from '../limits/loadLimits';
import { updateTier1Spent } from '../limits/tier1Spent';
import { updateLimits } from '../limits/useLimit';
import { loadBalance, renewBalance } from '../wallet/useBalance';
import { tellPaymentsShow } from './runningPayments';

/**
 * Brings up to date what every payment changes, whatever has moved the money: what the member has, what their funding sources
 * may still pay, what they have spent, and the limits of an amount that is still open. Nobody waits for it. Whoever knows that
 * the balance has changed says so: an older one would promise money that is gone.
 */
export function renewAfterPayment(hasBalanceChanged = false): void {
  void (hasBalanceChanged ? loadNewBalance() : loadBalance());
  void loadFundingSources();
  void updateLimits();
  void updateTier1Spent();
  void renewLimits();
  void lookOnceMore();
}

function heldBalance() {
  const { isLoading: _, ...figures } = store.getState().wallet;
  return figures;
}

function loadNewBalance(): Promise<void> {
  const before = heldBalance();
  let load = loadBalance;
  return loadUntil(
    () => !isSameData(heldBalance(), before),
    () => {
      const look = load;
      load = renewBalance;
      return look();
    },
  );
}

const looks = ofSession(() => ({ latest: 0 }));

/**
 * The first answers may be behind: whoever stays on their wallet would find the money there that they have moved, and miss their
 * payment in the history. One look counts for all payments before it.
 */
async function lookOnceMore() {
  const own = looks();
  own.latest += 1;
  const number = own.latest;
  await delay(ANSWERS_BEHIND_MS);
  if (own !== looks() || number !== own.latest) return;
  byItself(() => {
    void renewBalance();
    void loadFundingSources();
    void updateLimits();
    void updateTier1Spent();
    void renewLimits(false);
  });
  tellPaymentsShow();
}
