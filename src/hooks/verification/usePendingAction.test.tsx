/*
 * Exercises `usePendingAction` inside rendered routes against a sandbox backend, checking where a
 * press leads and what is recorded as completed. `start` has to run first in each test: it gives
 * the member two invitations, signs in, mounts the hook and loads the inbox. The tests then read
 * results from the store and the current route, and use faults on the completion request to refuse
 * an answer or hold it back.
 */
import { act } from '@testing-library/react-native';
import { PendingActionEvents } from '@/constants/appEnums';
import type { PendingAction } from '@/store/records/standing';
import { setActionBankVerifyMembers } from '@/store/slices/banking';
import { store } from '@/store/store';
import { Blank, container, leaveApp, open, renderRoutes, withoutScreens } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { logoutUser } from '../session/logout';
import { usePendingAction } from './usePendingAction';

const sandbox = sandboxForApp();
const completion = '/api/v2/pending-action/complete';
/**
 * Set anew on each render of `Cards`, so the tests call the functions of the latest render.
 */
let hook: ReturnType<typeof usePendingAction>;

function Cards() {
  hook = usePendingAction();
  return null;
}

/** Two open invitations, to different parties. */
async function start(): Promise<PendingAction[]> {
  const eventName = PendingActionEvents.PARTY_INVITE;
  await sandbox.give('ada@zelto.test', {
    pendingActions: [
      { eventName, partyId: 'one' },
      { eventName, partyId: 'two' },
    ],
  });
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Cards, Party: Blank, Elsewhere: Blank });
  await act(() => hook.getPendingMessage());
  return inbox();
}
const inbox = () => store.getState().pendingMessages.messages.inboxMessage ?? [];
const completed = () => store.getState().pendingActions.completedPendingActions;
const place = () => container.getCurrentRoute();
const press = (action: PendingAction) => act(() => hook.handlePendingActionPress(action));

afterEach(leaveApp);

test.each([PendingActionEvents.PARTY_INVITE, PendingActionEvents.PARTY_WITH_WATCHED_MERCHANT_ACTIVE])(
  '%s opens its party and completes no other card',
  async (eventName) => {
    await start();
    // The inbox is expected to hold two entries at the end, so these take the place of the
    // invitations from `start`.
    await sandbox.give('ada@zelto.test', {
      pendingActions: [
        { eventName, partyId: 'one' },
        { eventName, partyId: 'two' },
      ],
    });
    await act(() => hook.getPendingMessage());
    // The second card is pressed on purpose: completing by event name alone would mark the first
    // one too, and opening the first party would show in the route.
    const [, second] = inbox();
    await press(second ?? {});
    expect(place()).toMatchObject({ name: 'Party', params: { partyId: 'two' } });
    await act(() => hook.getPendingMessage());
    expect(inbox().map((action) => action.completed)).toEqual([false, true]);
    expect(completed()).toEqual({ [second?.pendingActionId ?? '']: true });
  },
);

test('an invitation that cannot be taken up opens nothing, nor does one whose answer comes too late', async () => {
  const [first, second] = await start();
  // A refused completion must answer false, leave the member on the same page and record nothing.
  await sandbox.fault({ on: completion, status: 400 });
  expect(await press(first ?? {})).toBe(false);
  expect(place()?.name).toBe('Cards');
  expect(completed()).toEqual({});

  await sandbox.fault({ on: completion, held: true });
  // Not awaited, since the answer is held. The member moves to another page in the meantime, and
  // the late answer must not take them away from it.
  const late = hook.handlePendingActionPress(second ?? {});
  await sandbox.heldRequest();
  await open('Elsewhere');
  await sandbox.release();
  expect(await act(() => late)).toBe(false);
  expect(place()?.name).toBe('Elsewhere');
});

test('a bank’s action that names no login renews the first broken one, and one that does renews its own', async () => {
  await start();
  await renderRoutes({ Cards, ACHLinkPlaid: Blank });
  const broken = ['first', 'second'].map((memberId) => ({
    memberId,
    bankInstitutionAuthId: `of ${memberId}`,
  }));
  // The cast is needed because these records carry only the two fields that the test uses.
  store.dispatch(setActionBankVerifyMembers(broken as Parameters<typeof setActionBankVerifyMembers>[0]));
  const eventName = PendingActionEvents.BANK_CONNECT_STATUS_CHANGED;
  // Without a login's id the press falls back to the first broken member.
  await press({ eventName });
  expect(place()).toMatchObject({ name: 'ACHLinkPlaid', params: { memberId: 'first' } });
  await press({ eventName, bankInstitutionAuthId: 'of second' });
  expect(place()?.params).toMatchObject({ bankInstitutionAuthId: 'of second' });
  // Makes sure that the fallback is not mixed in when the action names its own login.
  expect(place()?.params).not.toMatchObject({ memberId: 'first' });
});

test('two completions at once both count, and none of them for the next member', async () => {
  const actions = await start();
  // Both requests are under way together, so each must add its id to the record as it then stands.
  // Spreading a copy read before the request would lose one of the two.
  const complete = () =>
    Promise.all(
      actions.map(({ partyId, pendingActionId }) =>
        hook.completePendingAction([{ fieldPath: 'partyId', opStr: '==', value: partyId }], pendingActionId),
      ),
    );
  await act(complete);
  expect(Object.keys(completed())).toHaveLength(2);

  await sandbox.fault({ on: completion, held: true });
  const late = complete();
  // Waits until a request is really held, so that the logout falls between sending and answer.
  await sandbox.heldRequest();
  withoutScreens();
  await act(() => logoutUser());
  await sandbox.release();
  await act(() => late);
  // Answers that arrive after the logout must leave the record empty for whoever signs in next.
  expect(completed()).toEqual({});
});
