/*
 * Checks the counting and mapping of partyRecords and the states that partyStatus tells by the
 * clock. Parties are given as fragments cast to the full types, with just the fields that a case
 * needs. Dates are set relative to the present, so the cases do not age.
 */
import type { PartyTier } from '@/store/records/parties';
import {
  calculateNumberOfPeopleStillNeedToShop,
  getTierInformation,
  getUniqueParties,
  mapPurchaseParty,
} from './partyRecords';
import { getPartyStatus, type PartyFacts, partyCardConfig, untilNextTurn } from './partyStatus';

const MINUTE = 60_000;
/**
 * The table below calls this while the file loads, not when a case runs. Its nearest date is a
 * minute off, so a slow run does not change a state.
 */
const at = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();

// Worked in cents: 2000 missing over 2500 a card rounds up to 1, and 51333 - 33333 = 18000 over
// 1000 is exactly 18, not 19. A card value of 0 gives Infinity and a missing minimum NaN; both
// must end as 0.
test.each([
  ['one card is missing', '980', '1000', ['25'], 1],
  ['the minimum is reached', '1000', '1000', ['25'], 0],
  ['cents that doubles cannot write', '333.33', '513.33', ['10'], 18],
  ['no card value', '0', '1000', ['0'], 0],
  ['no minimum', '0', null, ['25'], 0],
])('people still needed: %s', (_, contributedAmount, minAmount, denominations, people) => {
  const tiers = [{ minAmount, tierNumber: 1 }] as PartyTier[];
  expect(calculateNumberOfPeopleStillNeedToShop({ contributedAmount, denominations, tiers })).toBe(people);
});

test('the ladder tells the tier under way, the next one and what is missing to it', () => {
  const tier = (tierNumber: number, status: string, rewardRatePercent: number, minAmount: string) => ({
    ...{ tierNumber, status, rewardRatePercent, minAmount },
  });
  const tiers = [
    tier(1, 'COMPLETED', 6, '500'),
    tier(2, 'IN_PROGRESS', 9, '1500'),
    tier(3, 'LOCKED', 12, '2500.10'),
  ];
  // toEqual allows no rounding error, so 2500.10 - 1500.3 has to be 999.8 to the digit. The
  // highest rate is that of tier 3, whose number equals the count of tiers.
  expect(getTierInformation({ tiers, contributed_amount: '1500.3' })).toEqual({
    currentTier: 2,
    currentTierPercent: 9,
    nextTier: 3,
    nextTierPercent: 12,
    amountNeededForNextTier: 999.8,
    highestTierPercent: 12,
  });
});

test('of a party in two lists the first record stays', () => {
  const party = (exclusive_rate_id: string, name: string) =>
    ({ exclusive_rate_id, name }) as Parameters<typeof getUniqueParties>[0][0][0];
  // Both share the id b and differ in name, which shows which of them was kept.
  const [a, b, later, c] = [party('a', 'A'), party('b', 'B'), party('b', 'B later'), party('c', 'C')];
  expect(getUniqueParties([[a, b] as never, [later, c] as never])).toEqual([a, b, c]);
});

test.each<[string, PartyFacts, string, string | undefined]>([
  [
    'paused and over',
    { is_paused: true, start_date: at(-9), end_date: at(-1) },
    'PAUSED',
    'View party recap',
  ],
  ['running', { start_date: at(-9), end_date: at(9) }, 'LIVE', 'Join party'],
  ['running, joined', { start_date: at(-9), end_date: at(9), isRsvped: true }, 'LIVE', 'Earn now'],
  [
    'full for who has not joined',
    { start_date: at(-9), end_date: at(9), rsvp_max: 1, users: [{}], partyTotalParticipants: 1 },
    'PARTY FULL',
    'PARTY FULL',
  ],
  ['open for RSVPs', { rsvp_start_date: at(-1), start_date: at(5), end_date: at(9) }, 'UPCOMING', 'RSVP'],
  [
    'ahead, not open yet',
    { rsvp_start_date: at(1), start_date: at(5), end_date: at(9) },
    'UPCOMING',
    undefined,
  ],
])('a party that is %s', (_, party, status, buttonText) => {
  expect(getPartyStatus(party)).toBe(status);
  // Undefined passes both for a card without a text and for no card configuration at all.
  expect(partyCardConfig(party)?.buttonText).toBe(buttonText);
});

test('a party nobody knows much of can still be viewed', () => {
  const answer = {
    party: {
      exclusiveRateId: 'id',
      partyTotalParticipants: 4,
      partySettingsByExclusiveRateIdList: [{ rsvpMin: 10 }],
      exclusiveRatesMembershipsByExclusiveRateIdList: [{ userGroupByGroupId: null }],
      exclusiveRateTiersByExclusiveRateIdList: [],
    },
    isRSVPed: false,
  } as unknown as Parameters<typeof mapPurchaseParty>[0];
  // 10 wanted less 4 who have joined leaves 6, so rsvp_min_met counts who is still missing.
  // Without tiers the minimum is NaN, and the goal must not pass for met.
  expect(mapPurchaseParty(answer)).toMatchObject({
    rsvp_min_met: 6,
    party_is_full: false,
    has_party_goal_been_met: false,
    users: [],
  });
});

test('rates that come as texts are numbers to count with, and the lowest card is the first', () => {
  // Sorted as text, '100.00' would come before '25.00'. The record has to order them by value and
  // still keep each as it came, text or number.
  const party = {
    denominations: ['100.00', '25.00', 50],
    instantRate: '5.00',
    partySettingsByExclusiveRateIdList: [],
    exclusiveRatesMembershipsByExclusiveRateIdList: [],
    exclusiveRateTiersByExclusiveRateIdList: [{ tierNumber: 1, rewardRatePercent: '6.50' }],
  };
  const record = mapPurchaseParty({ party } as unknown as Parameters<typeof mapPurchaseParty>[0]);
  expect(record).toMatchObject({
    denominations: ['25.00', 50, '100.00'],
    instant_rate: 5,
    tiers: [{ tierNumber: 1, rewardRatePercent: 6.5 }],
  });
});

test('a party without some of its dates still knows when it turns, and one without any never does', () => {
  const start_date = new Date(Date.now() + 5000).toISOString();
  // The start is 5000 ms ahead; the lower bound leaves a second for the test to run.
  expect(untilNextTurn({ rsvp_start_date: null, start_date, end_date: null })).toBeGreaterThan(4000);
  expect(untilNextTurn({ rsvp_start_date: null, start_date: null, end_date: null })).toBeUndefined();
});
