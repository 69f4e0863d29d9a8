/*
 * Pins down what earnText says of a party, both after its end and before it. The cases use the
 * 'first' way of choosing a tier.
 */
import type { PartyRecord } from '@/store/records/parties';
import { earnText } from './partyTexts';

/** Lists have the tiers in no order. */
const party = (third: string, first: string, instant_rate: number | string | null = 5) =>
  ({
    instant_rate,
    tiers: [
      { tierNumber: 3, rewardRatePercent: 12, status: third },
      { tierNumber: 1, rewardRatePercent: 6, status: first },
    ],
  }) as unknown as PartyRecord;

// Tier 3 comes first in the list, so "6%" proves that tiers are sorted by number. A locked tier 1
// falls back to the instant rate, where 0 still counts as a rate. Null is passed outright, as the
// default of 5 would replace undefined.
test.each([
  ['has reached all tiers', party('IN_PROGRESS', 'COMPLETED'), 'Earned 6%'],
  ['has missed its goal', party('LOCKED', 'LOCKED'), 'Earned 5%'],
  ['has missed it and paid nothing at once', party('LOCKED', 'LOCKED', 0), 'Earned 0%'],
  ['has missed it, whose rate is a text', party('LOCKED', 'LOCKED', '6.50'), 'Earned 6.5%'],
  ['has missed it and names no rate', party('LOCKED', 'LOCKED', null), 'Earned cashback'],
])('the card of a party that %s says what its recap says', (_, ended, text) => {
  expect(earnText(ended, true, 'first')).toBe(text);
});

// A potential of 0 is falsy, so the instant rate of 5 takes its place.
test.each([
  [12, 5, 'Earn up to 12%'],
  [0, 5, 'Earn up to 5%'],
  [0, null, 'Earn cashback'],
])('a party of up to %p%%, %p at once, says "%s"', (earning_potential, instant_rate, text) => {
  const coming = { earning_potential, instant_rate, tiers: [] } as unknown as PartyRecord;
  expect(earnText(coming, false, 'first')).toBe(text);
});
