/*
 * Exercises the followed-merchant list end to end: the hook runs against the sandbox backend,
 * whose faults hold, delay or refuse requests by operation name. The tests cover loading with
 * parties, changes shown ahead of their answers, and races between a load, a change and a new
 * sign-in. Expected lists are compared in order unless the order depends on which answer comes
 * first.
 */
import { act, waitFor } from '@testing-library/react-native';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { merchantNamed } from '../../../sandbox/world/merchants.ts';
import { useWatchedMerchants } from './useWatchedMerchants';

const sandbox = sandboxForApp();

const record = (name: string) => ({ merchantId: merchantNamed(name).merchantId, name, logoUrl: null });

/**
 * Signs in, sets what the member follows, and loads it once, having checked that the list is empty
 * before the load. It returns functions and not values, because `result.current` is replaced on
 * each render and a copy would go stale.
 */
async function following(...names: string[]) {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', { watchedMerchants: names });
  const { result } = await renderAppHook(useWatchedMerchants);
  expect(result.current.watchedMerchants).toEqual([]);
  await act(() => result.current.initWatchedMerchants());
  return {
    hook: () => result.current,
    names: () => result.current.watchedMerchants?.map(({ name }) => name),
  };
}

test('each followed merchant brings the party that matters most; a failed load changes nothing', async () => {
  const { hook, names } = await following('Quickstep', 'Harbor Coffee', 'Tide & Board');
  const starts = hook().watchedMerchants?.map(({ partyTime }) =>
    partyTime?.map(({ startDate }) => startDate),
  );
  // Quickstep has a later one too.
  expect(starts).toEqual([[expect.any(String)], [expect.any(String)], undefined]);
  // A start in the past shows that the running party was picked ahead of the one still to come.
  expect(Date.parse(starts?.[0]?.[0] ?? '')).toBeLessThan(Date.now());
  await sandbox.fault({ on: 'getWatchedMerchants', status: 400 });
  await act(() => hook().initWatchedMerchants());
  expect(names()).toEqual(['Quickstep', 'Harbor Coffee', 'Tide & Board']);
});

test('merchants show without parties that take long, and get them once these have come', async () => {
  const { hook, names } = await following();
  await sandbox.give('ada@zelto.test', { watchedMerchants: ['Quickstep'] });
  // With this request held, the load has to finish without it. Nothing was held for Quickstep
  // before, so its party is null until the release.
  await sandbox.fault({ on: 'getWatchedMerchantParties', held: true });
  await act(() => hook().initWatchedMerchants());
  expect(names()).toEqual(['Quickstep']);
  expect(hook().watchedMerchants[0]?.partyTime).toBeNull();
  await act(sandbox.release);
  await waitFor(() => expect(hook().watchedMerchants[0]?.partyTime).toHaveLength(1));
});

test('quick changes all count, and a refused one takes back only its own merchant', async () => {
  const { hook, names } = await following('Quickstep', 'Harbor Coffee', 'Tide & Board');
  const { updateWatchedMerchants } = hook();
  // Two refusals for four requests: they fall on Velo Barn and Harbor Coffee, the first two
  // changes. The other two go through.
  await sandbox.fault({ on: 'UpdateWatchedMerchant', status: 400, times: 2 });
  await act(async () => {
    const changes = [
      updateWatchedMerchants(record('Velo Barn'), 'ADD'),
      updateWatchedMerchants(record('Harbor Coffee'), 'DELETE'),
      updateWatchedMerchants(record('Iron Otter Gym'), 'ADD'),
      updateWatchedMerchants(record('Tide & Board'), 'DELETE'),
    ];
    // Read before anything is awaited, so this list is purely what the taps have shown. Both
    // additions went to the front, the later one first, and both deletions are already gone.
    expect(store.getState().earn.watchedMerchants.map(({ name }) => name)).toEqual([
      'Iron Otter Gym',
      'Velo Barn',
      'Quickstep',
    ]);
    await Promise.all(changes);
  });
  const rest = ['Iron Otter Gym', 'Quickstep', 'Harbor Coffee'];
  // Sorted on both sides, since the order after the refusals depends on which is undone first.
  // Harbor Coffee noted place 2 while Velo Barn stood ahead of it, so it lands before or after
  // Quickstep. The reload below settles the order.
  expect(names()?.sort()).toEqual([...rest].sort());
  await act(() => hook().initWatchedMerchants());
  expect(names()).toEqual(rest);
});

test('neither a list from before the tap nor a lost answer undoes what the member follows', async () => {
  const { hook, names } = await following('Quickstep');
  await sandbox.fault({ on: 'getWatchedMerchants', held: true });
  await act(async () => {
    const load = hook().initWatchedMerchants();
    // The load must be under way before the tap, or its list would not be one from before the
    // change.
    await sandbox.heldRequest();
    // The delay keeps the change unanswered while the released list arrives, so the list has to be
    // merged with a choice still pending.
    await sandbox.fault({ on: 'UpdateWatchedMerchant', delay: 500 });
    const change = hook().updateWatchedMerchants(record('Velo Barn'), 'ADD');
    await sandbox.release();
    await Promise.all([load, change]);
  });
  expect(names()).toEqual(['Velo Barn', 'Quickstep']);

  // The backend carries the change out but answers with an error. Asking for the list again finds
  // the merchant there, so it stays.
  await sandbox.fault({ on: 'UpdateWatchedMerchant', happened: true, status: 400 });
  await act(() => hook().updateWatchedMerchants(record('Harbor Coffee'), 'ADD'));
  expect(names()).toEqual(['Harbor Coffee', 'Velo Barn', 'Quickstep']);
});

test('what a former member still waits for does not hold up the next one', async () => {
  const { hook } = await following();
  await sandbox.fault({ on: 'UpdateWatchedMerchant', held: true });
  await act(async () => {
    const stuck = hook().updateWatchedMerchants(record('Quickstep'), 'ADD');
    await sandbox.heldRequest();
    await signInOnPhone(sandbox, 'finn');
    // Awaited while the first member's request is still held: if the new member's change queued
    // behind it, this line would not finish.
    await hook().updateWatchedMerchants(record('Velo Barn'), 'ADD');
    await sandbox.release();
    await stuck;
  });
  // The match also fixes the length, so Quickstep from the first member's late answer must not be
  // in the list.
  expect(store.getState().earn.watchedMerchants).toMatchObject([{ name: 'Velo Barn' }]);
});
