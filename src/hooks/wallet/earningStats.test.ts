/*
 * Checks how lifetime earnings are split by source and from which sum on rewards are unlocked.
 */
import { areRewardsUnlocked, earningStats } from './earningStats';

// In the first row the amounts are cut to 20.5 and 10.25 before subtracting, so 5.25 is left. The
// row with 0.3 would show a tiny remainder if plain floating-point subtraction were used.
test.each([
  [20.509, 10.259, 5, 0, [20.5, 10.25, 5, 5.25]],
  [100, 30, 20, 0, [100, 30, 20, 50]],
  [100, 30, 20, 10, [100, 30, 20, 40]],
  [20, 10, 0, 0, [20, 10, 0, 0]],
  [0.3, 0.1, 0.2, 0, [0.3, 0.1, 0.2, 0]],
  // What is not known is nobody's.
  [7, undefined, undefined, undefined, [7, 0, 0, 0]],
  [undefined, undefined, undefined, undefined, [0, 0, 0, 0]],
])(
  'lifetime earnings of %s, own %s, from invites %s, bonuses %s',
  (lifetimeEarnings, own, invites, bonuses, expected) => {
    const answer = { lifetimeEarnings, accountOnlyEarnings: own, earningsFromInvites: invites };
    const stats = earningStats(answer, bonuses);
    expect([
      stats.earningTotal,
      stats.earningFromPurchases,
      stats.earningFromInvites,
      stats.earningFromNetwork,
    ]).toEqual(expected);
  },
);

// 14.999 is cut to 14.99; rounding would make it 15 and unlock too early.
test.each([
  [15, true],
  [14.999, false],
  [undefined, false],
])('lifetime earnings of %s unlock the rewards: %s', (lifetimeEarnings, isUnlocked) => {
  expect(areRewardsUnlocked(earningStats({ lifetimeEarnings }))).toBe(isUnlocked);
});
