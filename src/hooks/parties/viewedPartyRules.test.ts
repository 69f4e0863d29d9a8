/*
 * Checks party rules against tables of records: what a member may spend, which action they are
 * offered, how far the goal is, which recap cards appear and which stage the clock gives. Most
 * cases go through party(), whose defaults are a joined party with cards of 25, 50 and 100 dollars
 * and one tier at 500; a row overrides just the fields it is about. The clock cases use bare dates
 * and a frozen local time.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { getMaxPrice, type LiveAction, liveActionOf, purchaseObstacle } from './liveParty';
import { goalPercentOf, peopleShoppedIn } from './partyGoal';
import { startLabel } from './partyStart';
import { type RecapCard, recapCardsOf } from './recapCards';
import { partyStageOf, usePartyStage } from './usePartyStage';

/** Money comes as text. */
const party = (fields: object) =>
  ({
    denominations: ['25.00', '50.00', '100.00'],
    contributed_amount: 0,
    is_rsvp: true,
    tiers: [{ tierNumber: 1, minAmount: '500.00', rewardRatePercent: 12 }],
    ...fields,
  }) as PurchasePartyRecord;

// A limit of 100.00 less 69.90 is 30.099999999999994 in doubles, yet 30.1 is expected. With fixed
// cards, 30 left gives the card of 25, but 20 left, where no card fits, gives 20 itself. Without
// cents, 30.1 becomes 30.
test.each<[string, object, number]>([
  ['no limit', {}, 100],
  [
    'cents that doubles cannot write',
    { party_spend_limit_per_user: '100.00', user_total_party_spent: '69.90' },
    30.1,
  ],
  [
    'fixed cards: the largest that fits',
    { denominations_type: 'FIXED', party_spend_limit_per_user: '100', user_total_party_spent: '70' },
    25,
  ],
  ['fixed cards, and none fits', { denominations_type: 'FIXED', party_spend_limit_per_user: '20' }, 20],
  [
    'whole dollars only',
    {
      denominations_type: 'VARIABLENOCENTS',
      party_spend_limit_per_user: '100',
      user_total_party_spent: '69.90',
    },
    30,
  ],
  ['nothing is sold', { denominations: null }, 0],
])('the highest price, with %s', (_, fields, price) => {
  expect(getMaxPrice(party(fields))).toBe(price);
});

test.each([
  [{}, undefined],
  [{ denominations: [] }, /no gift cards left/],
  [{ party_spend_limit_per_user: '20' }, /\$20\.00.*\$25\.00/],
])('of what keeps a member with %j from buying, they hear before they pay', (fields, text) => {
  const obstacle = purchaseObstacle(party(fields));
  if (text) expect(obstacle).toMatch(text);
  else expect(obstacle).toBeUndefined();
});

const limited = { party_spend_limit_per_user: '100.00' };

// Several rules can apply at once, and the row shows which one wins: 3 of 3 is full even for
// somebody who has joined. Of a limit of 100, 70 spent leaves room for a card of 25, while 80
// spent leaves 20 and does not.
test.each<[string, object, LiveAction]>([
  ['has not joined', { is_rsvp: false }, 'join'],
  ['has joined a party that is full now', { rsvp_max: 3, users_count: 3 }, 'full'],
  ['comes to a party for nobody', { is_rsvp: false, rsvp_max: 0, partyTotalParticipants: 0 }, 'noPlace'],
  ['comes while it is paused', { is_rsvp: false, is_paused: true }, 'paused'],
  ['has room for one more card', { ...limited, user_total_party_spent: '70.00' }, 'buy'],
  ['has less left than a card', { ...limited, user_total_party_spent: '80.00' }, 'limitReached'],
  [
    'may spend less than a card, and has not yet',
    { party_spend_limit_per_user: '20', user_total_party_spent: '0.00' },
    'buy',
  ],
  ['is of unknown standing', { is_rsvp: null }, 'buy'],
])('who %s', (_, fields, action) => {
  expect(liveActionOf(party(fields))).toBe(action);
});

test('the goal counts people in whole cents, and a party without tiers has none', () => {
  // 3333 cents over cards of 1111 cents makes exactly 3; a quotient of doubles that fell just
  // short would lose a person.
  expect(peopleShoppedIn(party({ contributed_amount: 33.33, denominations: ['11.11'] }))).toBe(3);
  expect(goalPercentOf(party({ contributed_amount: 600 }))).toBe(120);
  expect(goalPercentOf(party({ contributed_amount: 600, tiers: [] }))).toBe(0);
});

const met = { contributed_amount: 500 };
const bought = { user_total_party_spent: '50.00' };
const boughtNothing = { user_total_party_spent: '0.00' };

// The order of the cards counts too. 500 contributed equals the tier's minimum and so meets the
// goal. Unknown spending gives no cards at all, even with the goal met.
test.each<[string, object, RecapCard[]]>([
  ['goal met, bought', { ...met, ...bought }, ['earnedWithBonus', 'bonus']],
  [
    'goal met, bought, cap reached',
    { ...met, ...bought, total_max_cap_spend: '500' },
    ['endedEarly', 'earnedWithBonus', 'bonus'],
  ],
  ['goal met, bought nothing', { ...met, ...boughtNothing }, ['endedEarly', 'noCashback']],
  ['goal missed, bought', { ...bought, status: 'COMPLETED' }, ['earned', 'soClose']],
  ['goal missed, bought nothing', { ...boughtNothing, status: 'INACTIVE' }, ['soldOut', 'noCashback']],
  ['spending unknown', { ...met, status: 'COMPLETED' }, []],
  ['no tiers', { ...met, ...bought, tiers: [], status: 'COMPLETED' }, ['earned']],
])('the recap tells, with %s', (_, fields, cards) => {
  expect(recapCardsOf(party(fields))).toEqual(cards);
});

describe('by the clock', () => {
  // Noon on the last of January in local time, as months count from zero; tomorrow is therefore in
  // another month.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 31, 12) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [new Date(2027, 0, 31, 19, 30), 'Today @ 7pm', true],
    [new Date(2027, 1, 1, 10), 'Tomorrow @ 10am', false],
    [new Date(2027, 1, 3, 18), 'Wed, Feb 03 @ 6pm', false],
  ])('a start at %s', (start, text, isToday) => {
    expect(startLabel(start.toISOString())).toEqual({ text, isToday });
  });

  test('start and end themselves are live, and so is a party without dates', () => {
    const at = (ms: number) => new Date(Date.now() + ms).toISOString();
    const stage = (start: number, end: number) => partyStageOf({ start_date: at(start), end_date: at(end) });
    // Stage 0 is before the start, 1 is live and 2 is over. An offset of 0 falls exactly on the
    // frozen now and still counts as live.
    expect([stage(1, 2), stage(0, 2), stage(-2, 0), stage(-2, -1)]).toEqual([0, 1, 1, 2]);
    expect(partyStageOf({ start_date: null, end_date: null })).toBe(1);
  });

  test('a party turns live while each moment brings another record of it', async () => {
    // Equal dates in a new object for each render, so the hook has to reach the start, two seconds
    // in, although its input keeps changing identity.
    const record = () => ({ start_date: new Date(2027, 0, 31, 12, 0, 2).toISOString(), end_date: null });
    const { result, rerender } = await renderHook(usePartyStage, { initialProps: record() });
    const seen: unknown[] = [];
    for (let moment = 0; moment < 8; moment++) {
      await act(async () => jest.advanceTimersByTime(500));
      await rerender(record());
      seen.push(result.current);
    }
    expect([...new Set(seen)]).toEqual([0, 1]);
  });
});
