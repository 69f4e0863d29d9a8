import type { PartyTier } from '@/store/records/parties';
import { getTierInfo, tierSteps } from './tierProgress';

const tier = (tierNumber: number, minAmount: string, status: string, rewardRatePercent = 10) =>
  ({ tierNumber, minAmount, status, rewardRatePercent }) as PartyTier;

test('the way to each tier begins at the one before it', () => {
  const tiers = [
    tier(1, '500.00', 'COMPLETED'),
    tier(2, '1000.00', 'IN_PROGRESS'),
    tier(3, '2000.00', 'LOCKED'),
  ];
  expect(tierSteps({ tiers, contributed_amount: 750 })).toMatchObject([
    { progress: 1, isReached: true, minimum: '500' },
    { progress: 0.5, isReached: false, minimum: '1,000', left: '250.00' },
    { progress: 0, isReached: false, left: '1,250.00' },
  ]);
  const unknown = tierSteps({ tiers: tiers.slice(1), contributed_amount: Number.NaN });
  expect(unknown).toMatchObject([{ progress: 0, left: '1,000.00' }, { progress: 0 }]);
});

describe('what tiers bring the member', () => {
  const infoOf = (statuses: string[], member = {}) =>
    getTierInfo({
      tiers: statuses.map((status, index) => tier(index + 1, '500', status)),
      instant_rate: 5,
      user_total_party_spent: '100.00',
      user_total_party_earned: '5.00',
      ...member,
    });

  test.each([
    [
      ['COMPLETED', 'COMPLETED', 'IN_PROGRESS'],
      [true, false, true],
    ],
    [
      ['IN_PROGRESS', 'LOCKED', 'LOCKED'],
      [true, true, true],
    ],
  ])('%j', (statuses, shown) => {
    const info = infoOf(statuses);
    expect(info.map(({ isShown }) => isShown)).toEqual(shown);
    expect(info[0]?.amount).toBe(10);
  });

  test('no cent is lost, and a lower rate takes nothing away', () => {
    const [first] = infoOf(['LOCKED'], { user_total_party_spent: '1.15', instant_rate: -10 });
    expect(first?.amount).toBe(5.23);
    expect(infoOf(['LOCKED'], { instant_rate: 12 })[0]?.amount).toBe(5);
  });
});
