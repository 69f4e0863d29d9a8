import { act } from '@testing-library/react-native';
import { startNewSession } from '@/api/sessionState';
import { store } from '@/store/store';
import { leaveApp } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids';
import { useJoinParty } from './useJoinParty';
import { useParty } from './useParty';

const sandbox = sandboxForApp();
afterEach(leaveApp);

const OPEN = { from: -1, to: 2, crowd: 3 };
const lists = () => store.getState().party;
const namesOf = (parties: { name: string }[]) => parties.map(({ name }) => name);

async function load() {
  const { result } = await renderAppHook(useParty);
  await act(() => result.current.initParties(20, 0));
}

test('parties load into their lists, and a member who joins finds the party in their own', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', {
    parties: {
      running: { shop: 'Quickstep', ...OPEN, isFeatured: true },
      over: { shop: 'Harbor Coffee', from: -5, to: -1, isJoined: true },
      full: { shop: 'Corner Kick', ...OPEN, rsvpMax: 3 },
    },
  });
  await load();
  expect(namesOf(lists().featuredParties)).toEqual(['Zelto Parties', 'Quickstep Party']);
  expect(namesOf(lists().usersPastParties)).toEqual(['Harbor Coffee Party']);
  expect(lists().usersCurrentParties).toEqual([]);

  const { result } = await renderAppHook(useJoinParty);
  await act(async () => {
    expect(await result.current.addUser(seedId('full'))).toBeUndefined();
    expect(await result.current.addUser(seedId('running'))).toBe(true);
  });
  await load();
  expect(namesOf(lists().usersCurrentParties)).toEqual(['Quickstep Party']);
  expect(lists().activeParties.find(({ name }) => name === 'Quickstep Party')?.isRsvped).toBe(true);
});

test('a lost connection, and a member who has left, leave the lists as they are', async () => {
  await signInOnPhone(sandbox, 'ada');
  await load();
  const before = lists();
  expect(before.activeParties.length).toBeGreaterThan(0);
  await sandbox.fault({ on: 'getInitialPartiesData', code: 'ARG-0001' });
  await load();
  expect(lists()).toEqual(before);

  await sandbox.fault({ on: 'getInitialPartiesData', held: true });
  const { result } = await renderAppHook(useParty);
  await act(async () => {
    const loading = result.current.initParties(20, 0);
    await sandbox.heldRequest();
    await sandbox.give('ada@zelto.test', { parties: {} });
    startNewSession();
    await sandbox.release();
    await loading;
  });
  expect(lists()).toEqual(before);
});
