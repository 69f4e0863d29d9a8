import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { PartyModal } from '@/components/parties/PartyModal';
import { fetchQuery } from '@/hooks/generic/fetchQuery';
import { PARTY_BY_PARTY_ID } from '@/hooks/parties/partyDocuments';
import { membersInFront } from '@/hooks/parties/partyMembers';
import { mapPurchaseParty } from '@/hooks/parties/partyRecords';
import { calendar } from '@/platform/calendar';
import { standIns } from '@/platform/standIns';
import type { PartyMember, PurchasePartyRecord } from '@/store/records/parties';
import { addCalendarEvent } from '@/store/slices/calendarEvents';
import { setCurrentPartyData } from '@/store/slices/party';
import { type RootState, store } from '@/store/store';
import { leaveApp, renderRoutes } from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { seedId } from '../../../../sandbox/world/ids';
import { usePartySheet } from './usePartySheet';

const sandbox = sandboxForApp();
const user = userEvent.setup();
beforeEach(() => standIns.reset());
afterEach(leaveApp);

/** The calendar's events outlast a member's session, so each test has a party of its own. */
let count = 0;

let showSheet: ReturnType<typeof usePartySheet>['handleSelectedModal'];

function Page() {
  const { sheet, handleSelectedModal } = usePartySheet();
  showSheet = handleSelectedModal;
  const partyData = useSelector(({ party }: RootState) => party.currentPartyData);
  useEffect(() => handleSelectedModal('partyChecklist'), []);
  return <PartyModal {...sheet} partyData={partyData} handleSelectedModal={handleSelectedModal} />;
}

/** Shows the checklist of a party that is ahead, and answers its id. */
async function openChecklist(changes: Partial<PurchasePartyRecord> = {}): Promise<string> {
  const tiers: [number, number][] = [
    [6, 500],
    [9, 1500],
  ];
  count += 1;
  const key = `party ${count}`;
  await sandbox.give('ada@zelto.test', { parties: { [key]: { shop: 'Quickstep', from: 1, to: 2, tiers } } });
  await signInOnPhone(sandbox, 'ada');
  const exclusiveRateId = seedId(key);
  const answer = await fetchQuery(PARTY_BY_PARTY_ID, { exclusiveRateId });
  if (!answer?.getPartyPurchaseData) throw new Error('No party');
  const party = { ...mapPurchaseParty(answer.getPartyPurchaseData), ...changes };
  store.dispatch(setCurrentPartyData(party));
  await renderRoutes({ Page });
  return exclusiveRateId;
}

const comeBack = () => act(async () => standIns.send({ type: 'appState', state: 'active' }));

test('a party goes into the calendar once notifications are on, and out again when its event is deleted', async () => {
  const partyId = await openChecklist();
  await user.press(await screen.findByText('Get notified'));
  expect(await screen.findByRole('button', { name: 'Add to calendar' })).toBeDisabled();
  await user.press(screen.getByRole('button', { name: 'Enable notifications' }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Add to calendar' })).toBeEnabled());

  standIns.next('calendar', 'cancel');
  await user.press(screen.getByRole('button', { name: 'Add to calendar' }));
  expect(screen.getByRole('button', { name: 'Add to calendar' })).toBeEnabled();
  await user.press(screen.getByRole('button', { name: 'Add to calendar' }));
  await screen.findByRole('button', { name: 'Added to calendar' });
  expect(standIns.get('calendarEvents')).toMatchObject([
    { id: store.getState().calendarEvents[partyId], title: 'Quickstep’s Quickstep - 9% cashback' },
  ]);

  standIns.set('calendarEvents', []);
  await comeBack();
  await screen.findByRole('button', { name: 'Add to calendar' });
});

test('a late answer about a deleted event does not offer to add the party again', async () => {
  const partyId = await openChecklist();
  store.dispatch(addCalendarEvent(partyId, 'deleted'));
  let answerLate = (_: null) => {};
  const late = new Promise<null>((resolve) => {
    answerLate = resolve;
  });
  jest.spyOn(calendar, 'findEvent').mockImplementation(async (id) => (id === 'deleted' ? late : { id }));
  await user.press(await screen.findByText('Get notified'));
  await act(async () => store.dispatch(addCalendarEvent(partyId, 'new')));
  await screen.findByRole('button', { name: 'Added to calendar' });
  await act(async () => answerLate(null));
  expect(screen.getByRole('button', { name: 'Added to calendar' })).toBeTruthy();
});

test.each([false, true])(
  'friends are invited in the same sheet, unless the party is paused: %p',
  async (is_paused) => {
    await openChecklist({ is_paused });
    await user.press(await screen.findByText('Invite your friends'));
    expect(screen.queryByText('Share link') === null).toBe(is_paused);
    expect(screen.queryByText('Prepare to party') === null).toBe(!is_paused);
  },
);

test.each([
  ['200.00', 'when 3+ people buy', 1],
  [null, 'when 0+ people buy', 0],
  [0, 'when 0+ people buy', 0],
])('a party at a glance, with a limit of %p', async (party_spend_limit_per_user, when, amounts) => {
  const changes = { party_spend_limit_per_user, people_still_needed_to_shop: amounts * 3, instant_rate: 5 };
  await openChecklist(changes);
  await act(async () => showSheet('details'));
  screen.getByText('cashback*\nwhen the party starts');
  screen.getByText(`cashback\n${when}`);
  expect(screen.queryAllByText('$200.00')).toHaveLength(amounts);
  expect(screen.queryByText(/limit|null|undefined/)).toBeNull();
});

test.each([
  [7, [3, 6], [3, 1, 2, 4, 5], ['N3']],
  [5, [2, 4], [4, 2, 1, 3, 5], ['N4', 'N2']],
  [2, [], [1, 2], []],
])('of %i members with the connections %j the strip shows %j', (people, connections, shown, names) => {
  const users = Array.from({ length: people }, (_, index) => ({
    userId: String(index + 1),
    userByUserId: { firstName: `N${index + 1}`, lastName: null },
  })) as PartyMember[];
  const front = membersInFront(users, new Set(connections.map(String)));
  expect(front.members.map(({ userId }) => Number(userId))).toEqual(shown);
  expect(front.connections).toEqual(names);
});
