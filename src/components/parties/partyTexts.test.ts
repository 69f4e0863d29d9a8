import type { PartyRecord } from '@/store/records/parties';
import { earnText } from './partyTexts';

/** Lists have the tiers in no order. */
const party = (third: string, first: string, instant_rate: number | null = 5) =>
  ({
    instant_rate,
    tiers: [
      { tierNumber: 3, rewardRatePercent: 12, status: third },
      { tierNumber: 1, rewardRatePercent: 6, status: first },
    ],
  }) as PartyRecord;

test.each([
  ['has reached all tiers', party('IN_PROGRESS', 'COMPLETED'), 'Earned 6%'],
  ['has missed its goal', party('LOCKED', 'LOCKED'), 'Earned 5%'],
  ['has missed it and paid nothing at once', party('LOCKED', 'LOCKED', null), 'Earned 0%'],
])('the card of a party that %s says what its recap says', (_, ended, text) => {
  expect(earnText(ended, true, 'first')).toBe(text);
});
