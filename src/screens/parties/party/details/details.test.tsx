import { act, screen, userEvent } from '@testing-library/react-native';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { store } from '@/store/store';
import { Blank, goBack, open, renderRoutes, withoutScreens } from '../../../../../sandbox/appRoutes';
import { PartyAttendeesPage } from '../people/PartyAttendeesPage';
import { PartyMembers } from '../people/PartyMembers';
import { FullPartyDetailsPage } from './FullPartyDetailsPage';

const user = userEvent.setup();
afterEach(withoutScreens);

const guest = (firstName: string) => ({
  userId: firstName,
  userByUserId: { userId: firstName, firstName, lastName: 'Lee', userName: firstName.toLowerCase() },
});

const party = {
  exclusive_rate_id: 'one',
  name: 'Quickstep',
  logo_url: {},
  start_date: '2020-01-01T10:00:00Z',
  end_date: null,
  instant_rate: 4.1,
  tiers: [{ tierNumber: 1, rewardRatePercent: 20, minAmount: '500.00' }],
  denominations: ['25.00'],
  party_spend_limit_per_user: null,
  user_total_party_spent: '1.15',
  user_total_party_earned: '0.04',
  people_still_needed_to_shop: 3,
  partyTotalParticipants: 4,
  users: ['Ann', 'Bo', 'Cy', 'Di'].map(guest),
  is_rsvp: false,
} as unknown as PurchasePartyRecord;

const texts = (pattern: RegExp) =>
  screen
    .getAllByText(pattern)
    .map(({ children }) => children.filter((child) => typeof child === 'string').join(''));

test('rates and amounts lose nothing to the doubles, and follow how the member pays', async () => {
  await renderRoutes({ Home: Blank, FullPartyDetailsPage });
  await open('FullPartyDetailsPage', { party });
  screen.getByText('Earn 4.1% now');
  screen.getByText('15.9% party bonus');
  screen.getByText('(+$0.23)');
  await user.press(screen.getByRole('button', { name: 'Bank account' }));
  await user.press(screen.getByRole('button', { name: 'Credit card & everything else' }));
  screen.getByText('Earn 1.1% now');
  expect(screen.queryByRole('button', { name: 'Debit card' })).toBeNull();
});

test.each([
  [5, ['Earn 5%', 'Earn 4%', 'Earn 2%'], '5% party bonus'],
  [4, ['Earn 4%', 'Earn 3%', 'Earn 1%'], '6% party bonus'],
  [2.5, ['Earn 2.5%', 'Earn 1.5%', 'Earn -0.5%'], '7.5% party bonus'],
])('a party that pays %p%% at once, and 10%% once all have reached its goal', async (rate, ways, bonus) => {
  const tiers = [10, 15].map((rewardRatePercent, place) => ({
    ...{ tierNumber: place + 1, rewardRatePercent, minAmount: '500.00', status: 'COMPLETED' },
  }));
  const changes = { instant_rate: rate, tiers, user_total_party_spent: '50.00', users: [] };
  await renderRoutes({ Home: Blank, FullPartyDetailsPage });
  await open('FullPartyDetailsPage', { party: { ...party, ...changes } as unknown as PurchasePartyRecord });
  expect(texts(/^Earn -?[\d.]+%$/)).toEqual(ways);
  for (const text of [bonus, '(+$5.00)', 'Earn 10% more cashback', 'See all']) screen.getByText(text);
});

test('connections come first among the people of a party', async () => {
  const allConnections = [{ userId: 'Bo' }, { userId: 'Di' }];
  await act(() => store.dispatch({ type: 'SET_SOCIAL_CONNECTIONS', allConnections }));
  await renderRoutes({ Home: Blank, FullPartyDetailsPage, PartyAttendeesPage, PartyMembers });
  await open('FullPartyDetailsPage', { party });
  screen.getByText('Di Lee and Bo Lee have joined');
  await user.press(screen.getByRole('button', { name: 'See all' }));
  const people = ['2 Zelto connections', 'Bo Lee', 'Di Lee', '2 other Attendees', 'Ann Lee', 'Cy Lee'];
  expect(texts(/^(\w+ Lee|\d .*)$/)).toEqual(people);
  expect(screen.getAllByRole('button', { name: /^Profile of/ })).toHaveLength(4);

  await goBack();
  await open('PartyMembers', { partyData: party });
  expect(texts(/^\d (Zelto|other|members)/)).toEqual(['4 members', '2 Zelto Connections', '2 other members']);
  expect(screen.getAllByRole('button', { name: /Lee/ })).toHaveLength(4);
});
