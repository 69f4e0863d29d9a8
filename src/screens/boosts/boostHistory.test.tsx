/*
 * Checks the total of the boost history against the sandbox backend, with used vouchers put into
 * the store by hand.
 */
import { act, screen } from '@testing-library/react-native';
import { reloadChallenges } from '@/hooks/challenges/useChallenges';
import type { CashbackVoucher } from '@/store/records/merchants';
import { store } from '@/store/store';
import { leaveApp, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { BoostHistory } from './BoostHistory';

const sandbox = sandboxForApp();
afterEach(leaveApp);

/**
 * Holds only the fields the sum and the label need. The id is constant, which is enough because no
 * case has more than one voucher.
 */
const used = (purchaseAmount: string, seatRewardValue: string) =>
  ({ cashbackVoucherId: 'b', userPurchaseByPurchaseId: { purchaseAmount, seatRewardValue } }) as never;

// The boost earns 40 × 5% = 2, and the bonus of 5 makes it 7. With neither, the total is 0 and
// shows as a dash.
test.each<[string, CashbackVoucher[], boolean, string]>([
  ['nothing', [], false, '-'],
  ['5% of $40', [used('40.00', '5.00')], false, '$2.00'],
  ['5% of $40, with a bonus of $5', [used('40.00', '5.00')], true, '$7.00'],
])('who has earned %s', async (_, usedVouchers, hasBonus, total) => {
  await signInOnPhone(sandbox, 'max');
  if (hasBonus) {
    await sandbox.moveChallenge('max@zelto.test', 'five_dollar_v2', 'finish');
    // The backend pays with its answer.
    await reloadChallenges();
  }
  // The vouchers are dispatched after rendering, so they replace whatever list the store holds by
  // then.
  await renderRoutes({ BoostHistory });
  const others = { cbVouchers: [], pendingVouchers: [], expiredVouchers: [], totalVoucherCount: 0 };
  await act(() => store.dispatch({ type: 'SET_VOUCHERS', ...others, usedVouchers }));
  await screen.findByText(total);
  expect(screen.queryAllByText('5% + 5%')).toHaveLength(usedVouchers.length);
});
