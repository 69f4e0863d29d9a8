/*
 * Drives the missed-earnings hook as a signed-in member against the sandbox backend. It follows
 * the query from its first render to its answer, then has the link status written to the store
 * twice, once from a good answer and once from a failed request.
 */
import { act, waitFor } from '@testing-library/react-native';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { useMissedEarnings } from './useMissedEarnings';

const sandbox = sandboxForApp();

test('a member learns what they missed; a link status that cannot be loaded counts as none', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', {
    missedEarnings: { isActive: false, payments: [{ shop: 'Harbor Coffee', dollars: 50, daysAgo: 3 }] },
  });
  const { result } = await renderAppHook(useMissedEarnings);
  // Until the query has answered, the hook hands out its zero default, so the total is a number
  // from the first render on.
  expect(result.current.missedEarnings.totalMissedEarnings).toBe(0);
  await waitFor(() => expect(result.current.missedEarnings.totalMissedEarnings).toBe(3));

  const flags = () => {
    const { missEarningsLinked, missEarningsLinkActive } = store.getState().payment;
    return [missEarningsLinked, missEarningsLinkActive];
  };
  await act(() => result.current.updateMissedEarningsStatus());
  expect(flags()).toEqual([true, false]);
  // The first flag is true by now, so this shows that a failed request overwrites it with false
  // and does not leave the earlier value standing.
  await sandbox.fault({ on: '/api/v2/user/missed-earnings/link-status', status: 400 });
  await act(() => result.current.updateMissedEarningsStatus());
  expect(flags()).toEqual([false, false]);
});
