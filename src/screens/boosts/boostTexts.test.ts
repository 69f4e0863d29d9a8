/*
 * Pins down the texts of a boost: the reason and name by type of voucher, and the wording of its
 * expiry date.
 */
import type { CashbackVoucher } from '@/store/records/merchants';
import { boostLines, expiryLine } from './boostTexts';

const boost = (cashbackVoucherType: string, more: Partial<CashbackVoucher> = {}) =>
  ({ cashbackVoucherId: 'b', cashbackVoucherType, ...more }) as CashbackVoucher;

/**
 * Leaving out the name gives a user whose userName is null, which differs from an INVITE without
 * any seat. Both must end in "your friend".
 */
const invitedBy = (userName?: string) =>
  boost('INVITE', {
    seatByInvitedSeatId: { usersBySeatOwnerId: { nodes: [{ userId: 'u', userName: userName ?? null }] } },
  });

const milestone = (title: string | null, userChallengeId: string) =>
  boost('MILESTONE', {
    challengeProgressByChallengeProgressId: {
      userChallengeId,
      challengeMilestoneByMilestoneId: { title },
      userChallengeByUserChallengeId: { challengeByChallengeId: { displayName: 'Road trip' } },
    },
  });

/**
 * Only the number of milestones matters here, so empty objects will do.
 */
const steps = (count: number) => ({
  challengeMilestonesByChallengeIdList: Array.from({ length: count }, () => ({})),
});
const challenges = { three: steps(3), one: steps(1) };

// The challenge's name goes before the step only if the challenge is loaded and has several steps.
// 'none' is deliberately not a key of challenges. PLATINUM is tried with the three-step challenge
// to show that a status takes precedence over that rule.
test.each<[string, CashbackVoucher, string[]]>([
  ['a friend', invitedBy('finn'), ['For joining with', '@finn']],
  ['a friend who hides behind a code', invitedBy('x'.repeat(60)), ['For joining with', 'your friend']],
  ['a friend without a name', invitedBy(), ['For joining with', 'your friend']],
  ['nobody', boost('INVITE'), ['For joining with', 'your friend']],
  ['one step of three', milestone('Silver', 'three'), ['For completing', 'Road trip : Silver']],
  ['the only step', milestone('Silver', 'one'), ['For completing', 'Silver']],
  ['a step of a challenge that is not loaded', milestone('Silver', 'none'), ['For completing', 'Silver']],
  ['a status', milestone('PLATINUM', 'three'), ['For reaching', 'Platinum status']],
  ['something new', boost('ZELTOTOKEN'), ['']],
])('a boost for %s', (_, given, lines) => {
  expect(boostLines(given, challenges)).toEqual(lines);
});

test('a boost tells its date as it is, whatever its status', () => {
  // The verb depends on whether the date has passed, hence one year long gone and one far ahead.
  // At 10:00 UTC it is 4 March from UTC-10 to UTC+13, so the expected day holds in those time
  // zones.
  const date = (expiryDate: string | null) => expiryLine(boost('SIGNUP', { expiryDate }));
  expect([date('2020-03-04T10:00:00Z'), date('2090-03-04T10:00:00Z'), date(null)]).toEqual([
    'Expired 03/04/20',
    'Expires 03/04/90',
    '',
  ]);
});
