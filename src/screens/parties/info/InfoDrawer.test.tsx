import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { Blank, open, renderRoutes } from '../../../../sandbox/appRoutes';
import { InfoDrawer } from './InfoDrawer';

const HOUR = 3_600_000;
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

const partyWith = (from: number, to: number, more: Partial<PurchasePartyRecord> = {}) =>
  ({
    name: 'Spring party',
    party_description: 'Come in.',
    start_date: inHours(from),
    end_date: inHours(to),
    is_paused: false,
    rsvp_max: 1,
    tiers: [],
    users: [],
    ...more,
  }) as unknown as PurchasePartyRecord;

async function show(party: PurchasePartyRecord) {
  await renderRoutes({ Blank, InfoDrawer });
  await open('InfoDrawer', { party });
}

const full = { users: [{ userId: 'guest' }] } as Partial<PurchasePartyRecord>;
const paused = { is_paused: true };

test.each([
  ['Party Full', partyWith(50, 60, { ...full, ...paused }), ['Starts in ', 'Add to Calendar'], 'Come in.'],
  ['LIVE', partyWith(-1, 5.5, full), ['left', 'Come in.'], 'Add to Calendar'],
  ['PAUSED', partyWith(50, 60, paused), ['Paused', 'Come in.'], 'Starts in '],
  ['ENDED', partyWith(-9, -5.1, { ...full, ...paused }), ['5h ago'], 'Come in.'],
])('a party that is “%s” says what goes with it', async (label, party, shown, hidden) => {
  await show(party);
  for (const text of [label, ...shown]) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(hidden)).toBeNull();
});

test('the phone’s calendar takes an upcoming party, and only then the member is told so', async () => {
  await show(partyWith(50, 60));
  const add = () => userEvent.press(screen.getByText('Add to Calendar'));
  const told = () =>
    standIns
      .calls('system')
      .filter(({ call }) => call === 'dialog')
      .map(({ args }) => args[0]);
  standIns.next('calendar', 'cancel');
  await add();
  standIns.next('calendar', 'succeed');
  await add();
  await waitFor(() => expect(told()).toEqual(['Spring party has been added to your calendar']));
});
