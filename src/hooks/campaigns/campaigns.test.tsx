/*
 * Checks the campaign hooks: enrollment stories, the first access to a feature and the waitlist.
 * The stories and the waitlist are loaded from the sandbox backend after a sign-in, while the
 * access test puts its answers straight into the store.
 */
import { act, waitFor } from '@testing-library/react-native';
import { setCampaignsWithAccessLevel } from '@/store/actions';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { useCampaignWaitlist } from './useCampaignWaitlist';
import { useEnrollmentCampaign } from './useEnrollmentCampaign';
import { useFirstAccess } from './useFirstAccess';

const sandbox = sandboxForApp();

test('stories come in their order, and stay when they cannot be loaded again', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { fetchPartiesCampaignStories, initCampaignStories } = useEnrollmentCampaign();
  await initCampaignStories();
  const orders = () => store.getState().party.partiesEnrollmentCampaignStories.map(({ order }) => order);
  expect(orders()).toEqual([1, 2, 3, 4]);
  expect(store.getState().virtualCards.virtualCardEnrollmentCampaignStories).toHaveLength(3);
  // With the backend failing, the second load must leave the four stories of the first in place.
  await sandbox.fault({ on: '/api/v2/enrollment-campaigns/campaign/PARTIES', status: 404 });
  await fetchPartiesCampaignStories();
  expect(orders()).toEqual([1, 2, 3, 4]);
});

test('the first answer opens a feature, whenever it comes, and no later one closes it under a finger', async () => {
  const answer = (user_access_level: 'ALPHA' | 'NONE') =>
    act(() =>
      store.dispatch(
        setCampaignsWithAccessLevel([{ campaign_name: 'X', current_phase: 'ALPHA', user_access_level }]),
      ),
    );
  // An empty list stands for no answer yet, so the first ALPHA may still open the feature.
  store.dispatch(setCampaignsWithAccessLevel([]));
  let occasion = 1;
  const { result } = await renderAppHook(() => useFirstAccess('X', occasion));
  expect(result.current).toBe(false);
  await answer('ALPHA');
  expect(result.current).toBe(true);
  await answer('NONE');
  expect(result.current).toBe(true);

  // This hook starts while the answer is NONE, so that is its first answer and the later ALPHA
  // does not open it. A new `occasion` makes it decide afresh.
  const other = await renderAppHook(() => useFirstAccess('X', occasion));
  await answer('ALPHA');
  expect(other.result.current).toBe(false);
  occasion = 2;
  await other.rerender(undefined);
  expect(other.result.current).toBe(true);
});

/** The places in the line as the app shows them, page by page. */
async function places(line: { place?: number; length: number }, pageSize: number) {
  await sandbox.give('ada@zelto.test', { waitlists: { PARTIES: line } });
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(() => useCampaignWaitlist('PARTIES', pageSize));
  await waitFor(() => expect(result.current[2]).toBe(false));
  return {
    shown: () => result.current[1].map(({ position }) => position),
    fetchMore: () => act(() => result.current[3]()),
  };
}

// At place 3 the own entry is put in front and also stays in its place, so 3 shows twice. At place
// 1 the page already begins with it, and nobody is added.
test.each([
  [{ place: 3, length: 5 }, [3, 1, 2, 3, 4, 5]],
  [{ place: 1, length: 3 }, [1, 2, 3]],
  [{ length: 2 }, [1, 2]],
])('in the line %j the own place leads', async (line, expected) => {
  expect((await places(line, 250)).shown()).toEqual(expected);
});

// Pages of 2 bring 1 and 2, then 3 and 4. The failed third page clears the list and ends paging,
// so the last `fetchMore` asks for nothing.
test('a line grows page by page, and a failed page empties it', async () => {
  const { shown, fetchMore } = await places({ length: 5 }, 2);
  await fetchMore();
  expect(shown()).toEqual([1, 2, 3, 4]);
  await sandbox.fault({ on: 'waitListUsersByAuth', status: 400 });
  await fetchMore();
  expect(shown()).toEqual([]);
  await fetchMore();
  expect(shown()).toEqual([]);
});
