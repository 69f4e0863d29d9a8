/*
 * Checks the wording of the reward card and of the status page together, starting from records
 * shaped like the backend's. recordOf builds such a record from an amount spent and the groups
 * held; textsOf sends it through rewardStatusMap and both text functions, and returns six values
 * in a fixed order. The tests compare slices of that list, so its order matters to nearly all of
 * them.
 */
import { getPropertiesForRewardLevel } from '@/components/challenges/rewardLevels';
import { rewardStatusMap } from '@/hooks/challenges/rewardStatus';
import type { RewardStatusUserChallenge } from '@/store/records/challenges';
import { getSubCardPropertiesForRewardLevel } from './nextLevel';

test('a level without a name leaves the status as it is', () => {
  const record = recordOf(250.75, 'silver');
  // Completed and at level 4, above the three real ones, so it would win if level alone decided.
  const nameless = { status: 'COMPLETED', challengeMilestoneByMilestoneId: { level: 4 } };
  const rows = [...(record.challengeProgressesByUserChallengeIdList ?? []), nameless];
  const holed = { ...record, challengeProgressesByUserChallengeIdList: rows } as RewardStatusUserChallenge;
  // Compares with the same record without the extra row, so the test does not depend on the exact
  // wording.
  expect(textsOf(holed)).toEqual(textsOf(record));
});

/**
 * Calculated, so that the expected texts do not expire with the calendar.
 */
const year = new Date().getFullYear() + 1;

/** A year's record: the levels reached by what was spent, and the groups that hold the account. */
function recordOf(spent: number, groups: string, targets = [100, 1000, 2500], prefix = '') {
  // The first target not yet reached, or -1 when all are. Spending exactly a target counts as
  // reaching it. With 250.75 the index is 1: Silver is COMPLETED, Gold IN_PROGRESS and Platinum
  // LOCKED.
  const open = targets.findIndex((target) => spent < target);
  const rows = ['Silver', 'Gold', 'Platinum'].map((name, index) => ({
    current: spent,
    target: targets[index],
    status: index === open ? 'IN_PROGRESS' : open < 0 || index < open ? 'COMPLETED' : 'LOCKED',
    challengeMilestoneByMilestoneId: { name: prefix + name, level: index + 1 },
  }));
  // One member row stands for belonging to the group, an empty list for not belonging. The check
  // is a substring search, so 'silver gold' puts the account in both.
  const group = (name: string) => ({
    userGroupMembersByGroupIdList: groups.includes(name) ? [{ accountId: 'a' }] : [],
  });
  return {
    // The backend promises no order.
    challengeProgressesByUserChallengeIdList: rows.reverse(),
    silverGroup: group('silver'),
    goldGroup: group('gold'),
    platinumGroup: group('platinum'),
  } as unknown as RewardStatusUserChallenge;
}

/**
 * Places 0 to 2 come from the card and 3 to 5 from the page. The icon is reduced to whether there
 * is one, since the picture itself does not matter here.
 */
function textsOf(record: RewardStatusUserChallenge, isBusiness = false) {
  const summary = rewardStatusMap(record, isBusiness);
  // There may be no milestone in progress; goal and current are then undefined, which leads to the
  // "Start spending" wording.
  const { target: goal, current } = summary.milestoneInProgress ?? {};
  const card = getPropertiesForRewardLevel({ ...summary, goal, current });
  const page = getSubCardPropertiesForRewardLevel({ ...summary, goal, current });
  return [
    card.title,
    card.subTitle,
    !!card.nextLevelIcon,
    page.howToText,
    page.spentText,
    page.remainingText,
  ];
}

// Each row holds the amount, the groups, and then the first four values of textsOf. The card shows
// whole dollars and the page cents: 1000 - 250.75 gives $749 on one and $749.25 on the other. In
// the third row the spending has reached only Silver, but the gold group is held, so the remaining
// $750 is to maintain Gold. The last row has no groups, and spending alone makes it Gold.
test.each([
  [
    20,
    '',
    'UNLOCK SILVER',
    'Spend $80 to unlock Silver status.',
    false,
    'Spend $80.00 more to unlock Silver',
  ],
  [
    250.75,
    'silver',
    'SILVER STATUS',
    'Spend $749 more this year to unlock Gold.',
    true,
    'Spend $749.25 more to unlock Gold',
  ],
  [
    250,
    'silver gold',
    'GOLD STATUS',
    'Spend $750 more this year to maintain Gold.',
    false,
    `Spend $750.00 more to maintain Gold through ${year}`,
  ],
  [
    0,
    'silver gold platinum',
    'PLATINUM STATUS',
    'Spend $100 more this year to unlock Silver.',
    true,
    `Spend $100.00 more to unlock Silver for ${year}`,
  ],
  [
    1999.95,
    '',
    'GOLD STATUS',
    'Spend $500 more this year to unlock Platinum.',
    true,
    'Spend $500.05 more to unlock Platinum',
  ],
])('%d dollars in a year that began as "%s"', (spent, groups, ...texts) => {
  expect(textsOf(recordOf(spent, groups)).slice(0, 4)).toEqual(texts);
});

test('a status lasts before the new year counts anything', () => {
  // The list is undefined here, not empty, so the status can come from the groups alone.
  const unbegun = { ...recordOf(0, 'silver gold'), challengeProgressesByUserChallengeIdList: undefined };
  expect(rewardStatusMap(unbegun, false)).toMatchObject({
    isMaintainingStatus: true,
    currentRewardLevelName: 'gold',
  });
  expect(textsOf(unbegun).slice(0, 4)).toEqual([
    'GOLD STATUS',
    'Start spending to unlock Silver status.',
    true,
    `Start spending to unlock Silver for ${year}`,
  ]);
});

test('the highest level stays through the next year, whichever groups know of it', () => {
  // 3000 is past the last target of 2500, so no milestone is open. The second round adds the
  // platinum group and must change nothing.
  for (const groups of ['silver gold', 'silver gold platinum']) {
    expect(textsOf(recordOf(3000, groups)).slice(0, 3)).toEqual([
      'PLATINUM STATUS',
      `You have Platinum status through ${year}.`,
      false,
    ]);
  }
});

test('parts of a cent are cut, and rounded on the way to Platinum', () => {
  // Takes the two amounts of the page, at places 4 and 5.
  const amounts = (spent: number) => textsOf(recordOf(spent, '')).slice(4);
  // The spent amount shows the cut: rounding 123.456 would give $123.46. The remainder, 876.544,
  // comes out the same either way.
  expect(amounts(123.456)).toEqual(['$123.45 spent this year', '$876.54 remaining']);
  // Past 1000 the next level is Platinum, and 1123.456 is rounded up to $1,123.46.
  expect(amounts(1123.456)).toEqual(['$1,123.46 spent this year', '$1,376.54 remaining']);
});

test('a business has levels of its own; without a level to reach there is no amount', () => {
  // The milestone names carry a prefix as well as higher targets. 12,000 is past the first, which
  // leaves 100,000 - 12,000 = 88,000 to Gold.
  const business = recordOf(12_000, 'silver', [10_000, 100_000, 250_000], 'BUSINESS ');
  expect(textsOf(business, true).slice(0, 2)).toEqual([
    'SILVER STATUS',
    'Spend $88,000 more this year to unlock Gold.',
  ]);
  // An empty list has no level to aim for, so both amounts are undefined.
  const withoutMilestones = { ...recordOf(0, ''), challengeProgressesByUserChallengeIdList: [] };
  expect(textsOf(withoutMilestones)).toEqual([
    'UNLOCK SILVER',
    'Start spending to unlock Silver status.',
    false,
    'Start spending to unlock Silver',
    undefined,
    undefined,
  ]);
});
