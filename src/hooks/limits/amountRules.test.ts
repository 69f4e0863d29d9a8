/*
 * Runs the amount rules through tables of inputs and expected outcomes, without rendering a
 * screen. First the maximum is derived from a limit and the member's money. Then an entry goes
 * through checkAmount, whose answer feeds both amountToShow and isEntryRefused. The last table
 * adds spending figures, which decide whether the identity check is asked for. The rows share only
 * constant fixtures, so their order does not matter.
 */
import type { LimitsAndStatsValue } from '@/store/records/limits';
import { amountToShow, isEntryRefused, longestAmount } from './amountEntry';
import { checkAmount } from './amountRules';
import { type EffectiveLimit, effectiveMaximum, effectiveMinimum, type Means } from './effectiveLimits';

const limit = (remainingAmount: number): LimitsAndStatsValue => ({
  category: 'TRANSACTION',
  type: 'TRANSACTION',
  limitType: 'DAILY',
  order: 0,
  isLimitTypeWithStats: true,
  isCIPLimit: false,
  limitAmount: 1000,
  remainingAmount,
});
const min = (amount?: number) => (amount === undefined ? undefined : effectiveMinimum(limit(amount)));
/**
 * Written out with type MAX, so an excess is reported as a violated limit and not as a balance
 * that is too small. A negative remainder stays negative here, which the row with -3 relies on.
 */
const max = (amount?: number): EffectiveLimit | undefined =>
  amount === undefined ? undefined : { type: 'MAX', limit: limit(amount) };

/**
 * Each row spreads its own means over these zeros. The bank cap is left out, so a virtual card is
 * bound by its limit alone unless a row names a cap.
 */
const poor: Means = { withdrawableBalance: 0, effectiveRewardsBalance: 0, appliedBalance: 0 };

// A withdrawal may take the limit and the rewards, 100 + 30 = 130, but no more than the balance of
// 120. A limit of -20 counts as 0 there and leaves the 30 of rewards, while a deposit keeps -20.
// For a card, 300 + 50 = 350 binds below a limit of 1000, but 290 + 50 = 340 does not bind below
// 300.
test.each<['WITHDRAW' | 'DEPOSIT' | 'VIRTUAL_CARD', number | undefined, Partial<Means>, number | undefined]>([
  ['WITHDRAW', 100, { effectiveRewardsBalance: 30, withdrawableBalance: 120 }, 120],
  ['WITHDRAW', 100, { effectiveRewardsBalance: 30, withdrawableBalance: 500 }, 130],
  ['WITHDRAW', -20, { effectiveRewardsBalance: 30, withdrawableBalance: 500 }, 30],
  ['WITHDRAW', undefined, { withdrawableBalance: 80 }, 80],
  // As doubles these are 9.389999999999999, and the $9.39 on the screen would be refused.
  ['WITHDRAW', 0.37, { effectiveRewardsBalance: 9.02, withdrawableBalance: 500 }, 9.39],
  ['DEPOSIT', undefined, {}, undefined],
  ['DEPOSIT', -20, {}, -20],
  ['VIRTUAL_CARD', 1000, { bankBalanceCap: 300 }, 300],
  ['VIRTUAL_CARD', 1000, { bankBalanceCap: 300, appliedBalance: 50 }, 350],
  ['VIRTUAL_CARD', 300, { bankBalanceCap: 290, appliedBalance: 50 }, 300],
  ['VIRTUAL_CARD', 1000, { bankBalanceCap: 0 }, 1000],
  ['VIRTUAL_CARD', -20, { bankBalanceCap: 300 }, 0],
])('%s with $%s left of its limit and %j allows $%s', (type, left, means, allowed) => {
  const found = effectiveMaximum(type, left === undefined ? undefined : limit(left), { ...poor, ...means });
  // Compared exactly, not approximately, so a residue from adding doubles fails the row of $9.39.
  expect(found?.limit.remainingAmount).toBe(allowed);
});

/** What an entry does to a screen that showed "7": the amount shown, whether it is valid, whether it is refused. */
function enter(amount: string, limits: [number?, number?], deletedFrom?: string) {
  const [minimum, maximum] = limits;
  const bounds = { effectiveMinLimit: min(minimum), effectiveMaxLimit: max(maximum) };
  // No spending figures are passed, so the minimum, the maximum and zero alone decide.
  const answer = checkAmount(amount, 'GIFT_CARD', bounds);
  // When amountToShow returns undefined the screen keeps its text, which the '7' stands for. An
  // empty deletedFrom would still count as a deletion, because only undefined means that a key was
  // typed.
  return [
    amountToShow(amount, answer, bounds.effectiveMaxLimit) ?? '7',
    answer.isValid,
    isEntryRefused(answer, {
      isBackspacePressed: deletedFrom !== undefined,
      previousAmount: deletedFrom ?? '7',
    }),
  ];
}

// Against a minimum of 25, "2" may still grow, but "2." is stuck at a whole part of 2. Against
// 5.5, "5." is the beginning of the minimum and may go on, while "5.4" is not part of it and is
// refused. "0" below a minimum of 5 is too little rather than zero, so even a deletion from "0"
// passes. "abc" violates no limit, so it is neither shown nor refused.
test.each<
  [string, [number?, number?], string | undefined, [shown: string, valid: boolean, refused: boolean]]
>([
  ['500', [undefined, 500], undefined, ['500', true, false]],
  ['5000', [undefined, 500], undefined, ['500', false, true]],
  ['13', [undefined, 12.5], undefined, ['12.50', false, true]],
  ['13', [undefined, 12.999], undefined, ['12.99', false, true]],
  ['12.99', [undefined, 12.999], undefined, ['12.99', true, false]],
  ['5', [undefined, -3], undefined, ['0', false, true]],
  ['0', [], undefined, ['0', false, true]],
  ['0', [], '5', ['0', false, false]],
  ['0', [], '0', ['0', false, true]],
  ['0.', [], undefined, ['0.', false, false]],
  ['0', [5], '0', ['0', false, false]],
  ['2', [25], undefined, ['2', false, false]],
  ['2.', [25], undefined, ['2.', false, true]],
  ['5.', [5.5], undefined, ['5.', false, false]],
  ['5.4', [5.5], undefined, ['5.4', false, true]],
  ['', [], undefined, ['', false, false]],
  ['abc', [5, 500], undefined, ['7', false, false]],
])('the entry %j between %j, deleted from %s', (amount, limits, deletedFrom, outcome) => {
  expect(enter(amount, limits, deletedFrom)).toEqual(outcome);
});

test('the keypad takes as many characters as the maximum has', () => {
  // The texts measured are 9999.99, 500.00, 12.99 and 0.00. Whole maximums count their cents too,
  // since the member may type them.
  expect([undefined, max(500), max(12.999), max(0)].map(longestAmount)).toEqual([7, 6, 5, 4]);
});

/**
 * An allowance of -1 is unlimited, so only the day counts at first: 1000 - 800 leaves 200.
 */
const figures = {
  spending: { this_day: 800, this_month: 800, lifetime: 4000 },
  no_cip: { daily: 1000, monthly: -1, lifetime: -1 },
};

// 800 + 150 = 950 lies between 750 and 1000, so the member is near the allowance. 800 + 250 = 1050
// is beyond it, which disables and clears the near flag. A withdrawal is not held to the
// allowance. With a lifetime allowance of 4100, 4000 + 150 is too much although the day would
// permit it.
test.each<[string, 'GIFT_CARD' | 'WITHDRAW', object, Partial<ReturnType<typeof checkAmount>>]>([
  ['150', 'GIFT_CARD', {}, { isValid: true, isReachedSeventyFive: true, isDisabled: false }],
  ['250', 'GIFT_CARD', {}, { isValid: false, isReachedSeventyFive: false, isDisabled: true }],
  ['250', 'WITHDRAW', {}, { isValid: true, isDisabled: false }],
  // Back at 0 the member is still near the allowance, but nothing asks for the identity check yet.
  ['0', 'GIFT_CARD', {}, { isValid: false, isReachedSeventyFive: true, isDisabled: false }],
  ['150', 'GIFT_CARD', { lifetime: 4100 }, { isValid: false, isDisabled: true }],
  ['50', 'GIFT_CARD', { daily: -1 }, { isValid: true, isReachedSeventyFive: false }],
])('%s of a %s without the identity check, allowed %j', (amount, type, allowed, expected) => {
  const own = { ...figures, no_cip: { ...figures.no_cip, ...allowed } };
  expect(checkAmount(amount, type, {}, own)).toMatchObject(expected);
  // Without figures the same entry must not ask for the identity check.
  expect(checkAmount(amount, type, {}).isDisabled).toBe(false);
});
