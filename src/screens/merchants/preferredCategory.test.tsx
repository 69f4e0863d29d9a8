/*
 * Runs the category page against a sandboxed server to pin down how a choice behaves when its save
 * succeeds, is refused, fails late or loses its answer. Each test begins with openPage, which
 * signs in, clears the stored preference and opens the page above a blank Home. The tests then
 * press radios and compare which ones are marked with how many save requests were sent. Server
 * faults have to be set before the press they are meant to hit.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { afterChanges } from '@/hooks/generic/change';
import { store } from '@/store/store';
import { Blank, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { PreferredCategorySelection } from './PreferredCategorySelection';

const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

async function openPage() {
  await signInOnPhone(sandbox, 'ada');
  // Cleared before the page renders, so that no radio starts out marked.
  store.dispatch({ type: 'SET_PREFERRED_MERCHANT_CATEGORY', preferredMerchantCategory: {} });
  await renderRoutes({ Home: Blank, PreferredCategorySelection });
  await open('PreferredCategorySelection');
  return screen.findAllByRole('radio');
}

const marked = () =>
  screen
    .getAllByRole('radio')
    .flatMap(({ props }, index) => (props.accessibilityState?.checked ? index : []));
/**
 * Gives the number of save requests, not an id. Refused ones count too: the late failure below
 * still brings it to 2.
 */
const savedId = async () => (await sandbox.requests('updateUserDetails')).length;

test('a choice shows at once, and goes back when it could not be saved', async () => {
  const [first, second] = await openPage();
  expect(marked()).toEqual([]);
  await user.press(first as never);
  // The first save must have gone out before the fault is set, or the 400 could hit it instead of
  // the second.
  await waitFor(async () => expect(await savedId()).toBe(1));
  await sandbox.fault({ on: 'updateUserDetails', status: 400 });
  await user.press(second as never);
  await screen.findByText('Selection Failed.');
  expect(marked()).toEqual([0]);
  await user.press(screen.getByText('Done'));
  expect(history()).toEqual(['Home']);
});

test('an earlier choice that fails late does not undo a later one', async () => {
  const [first, second] = await openPage();
  await sandbox.fault({ on: 'updateUserDetails', held: true, status: 400 });
  await user.press(first as never);
  // Holding the first request before the second press fixes the order: the older save fails after
  // the newer choice.
  await act(() => sandbox.heldRequest());
  await user.press(second as never);
  expect(marked()).toEqual([1]);
  await act(() => sandbox.release());
  await waitFor(async () => expect(await savedId()).toBe(2));
  expect(marked()).toEqual([1]);
  expect(screen.queryByText('Selection Failed.')).toBeNull();
});

test('a new phone marks nothing until the member chooses there', async () => {
  const [, second] = await openPage();
  await user.press(second as never);
  await act(() => afterChanges('member'));
  await leaveApp();
  await openPage();
  expect(marked()).toEqual([]);
});

test('a choice that was saved stays when its answer is lost', async () => {
  const [, second] = await openPage();
  await sandbox.fault({ on: 'updateUserDetails', happened: true });
  await user.press(second as never);
  await act(() => afterChanges('member'));
  expect(marked()).toEqual([1]);
  expect(screen.queryByText('Selection Failed.')).toBeNull();
  // One request shows that the lost answer did not lead to a second save.
  expect(await savedId()).toBe(1);
});
