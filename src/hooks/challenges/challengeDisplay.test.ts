import type { ChallengeMilestone, UserChallenge } from '@/store/records/challenges';
import { detailShowChallenge, getTopChallengeData } from './challengeDisplay';
import { leftDates } from './mapChallengeDetails';

const HOUR = 3_600_000;

const milestone = (more: Partial<ChallengeMilestone>): ChallengeMilestone => ({
  milestoneId: 'm',
  status: 'IN_PROGRESS',
  current: 0,
  goal: 1,
  ...more,
});
const challenge = (milestones: ChallengeMilestone[], more: Partial<UserChallenge> = {}): UserChallenge => ({
  status: 'IN_PROGRESS',
  rewardType: 'CASH',
  payoutOnMilestoneComplete: true,
  payoutOnChallengeComplete: false,
  challengeMilestonesByChallengeIdList: milestones,
  ...more,
});
const rowOf = (more: Partial<ChallengeMilestone>, of: Partial<UserChallenge> = {}) =>
  detailShowChallenge(challenge([milestone(more)], of)).milestonesData?.[0];

test.each([
  ['INVITE_COUNT', 3, 1, 100, '1 of 1 qualified referral', 'REFERRAL'],
  ['INVITE_COUNT', 1, 3, 33, '1 of 3 qualified referrals', 'REFERRAL'],
  ['MERCHANT_TRANSACTION_COUNT', 1, 2, 50, '1 of 2 purchases at North Bay', 'MERCHANT_PURCHASE'],
  ['PURCHASE_TOTAL_AT_MERCHANT', 150, 100, 100, '$100 of $100 spent at North Bay', 'MERCHANT_PURCHASE'],
  ['MERCHANT_COUNT', 0, 4, 0, '0 of 4 brands', 'PURCHASE'],
  ['FIRST_PURCHASE', 0, 0, 0, '0 of 0 purchase', 'PURCHASE'],
  ['PICK_FAVORITES', 2, 5, 40, '2 of 5 purchases', 'PURCHASE'],
  ['LINK_BANK_ACCOUNT', 1, 1, 100, '1 of 1 step', 'PURCHASE'],
])('a milestone %s at %d of %d is at %d per cent: "%s"', (type, current, goal, progress, title, kind) => {
  expect(rowOf({ type, current, goal, merchantByMerchantId: { name: 'North Bay' } })).toMatchObject({
    progress,
    detailPageProgressBarTitle: title,
    milestoneType: kind,
  });
});

test('a cash reward stands beside the title, any other at the end, and a locked challenge has no progress', () => {
  expect(rowOf({ reward: 5 })).toMatchObject({
    topRightLabel: { reward: 5, isTall: false },
    rightLabel: false,
    shouldShowProgressBar: true,
  });
  expect(rowOf({ reward: 5 }, { rewardType: 'VOUCHER' })).toMatchObject({
    topRightLabel: false,
    rightLabel: { isTall: true },
  });
  const locked = detailShowChallenge(
    challenge([], { status: 'LOCKED', challengeMilestonesByChallengeId: [{ milestoneId: 'm', reward: 5 }] }),
  );
  expect(locked.milestonesData).toMatchObject([{ id: 'm', shouldShowProgressBar: false }]);
  expect(locked.milestonesData?.[0]?.progress).toBeUndefined();
  expect(locked.smallCardChallengeData?.milestones).toEqual([{ percentComplete: 0, isComplete: false }]);
});

test('a small card has a part for each paid milestone, or one for a reward at the end', () => {
  const milestones = [
    milestone({ status: 'COMPLETED' }),
    milestone({ current: 150, goal: 100 }),
    milestone({}),
  ];
  const parts = (more: Partial<UserChallenge>, of = milestones) =>
    detailShowChallenge(challenge(of, more)).smallCardChallengeData?.milestones.map(
      ({ percentComplete }) => percentComplete,
    );
  expect(parts({})).toEqual([100, 150, 0]);
  expect(parts({ payoutOnChallengeComplete: true })).toEqual([33]);
  expect(parts({ payoutOnChallengeComplete: true }, [])).toEqual([0]);
  expect(parts({ payoutOnMilestoneComplete: false })).toEqual([]);
});

test.each([
  ['CASH', 'IN_PROGRESS', 2.5, 'EARN $2.50'],
  ['CASH', 'COMPLETED', 1000, '$1,000 EARNED'],
  ['CASH', 'EXPIRED', 5, '$5'],
  ['VOUCHER', 'IN_PROGRESS', 1, '1 BOOST'],
  ['VOUCHER', 'IN_PROGRESS', 0, '0 BOOSTS'],
  ['GIFT_CARD_PREPAYMENT', 'COMPLETED', 10, '$10 BONUS'],
] as const)(
  'the card of a %s challenge that is %s with %d says "%s"',
  (rewardType, status, reward, label) => {
    const shown = detailShowChallenge(challenge([], { rewardType, status, reward }));
    expect(shown.smallCardChallengeData?.label).toBe(label);
  },
);

test('only a challenge at one merchant is that brand’s', () => {
  const at = (...shops: string[]) =>
    detailShowChallenge(
      challenge(shops.map((merchantId) => milestone({ merchantId, type: 'PURCHASE_TOTAL_AT_MERCHANT' }))),
    ).isBrandChallenge;
  expect([at('a', 'a'), at('a', 'b'), at()]).toEqual([true, false, true]);
});

test.each([
  [-12, '0 DAYS LEFT'],
  [12, '0 DAYS LEFT'],
  [25, '1 DAYS LEFT'],
  [30 * 24 + 12, '30 DAYS LEFT'],
  [31 * 24 + 1, undefined],
  [-25, undefined],
])('an end %d hours ahead: %s', (hours, text) => {
  expect(leftDates(new Date(Date.now() + hours * HOUR))).toBe(text);
});

test('the top challenge’s card shows one row for all at once, or what is still open one after another', () => {
  const milestones = [
    milestone({ status: 'COMPLETED' }),
    milestone({ milestoneId: 'next', name: 'Next', current: 1, goal: 3, reward: 5 }),
  ];
  const rows = (more: Partial<UserChallenge>) => getTopChallengeData(challenge(milestones, more));
  expect(rows({ milestoneActivation: 'SIMULTANEOUS', challengeId: 'c' })).toMatchObject([
    { id: 'c', progress: 50 },
  ]);
  expect(rows({ milestoneActivation: 'SEQUENTIAL' })).toMatchObject([
    { id: 'next', title: 'Next', topRightLabel: { isTall: true, reward: 5 } },
  ]);
  expect(getTopChallengeData({})).toEqual([]);
});
