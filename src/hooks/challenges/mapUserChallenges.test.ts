/*
 * Tests how an answer of the service becomes the lists that the store holds, and how a single
 * challenge is flattened. Two builders do the groundwork: one turns a short sketch into a
 * challenge in the shape of the service, the other wraps such challenges in a whole answer. Both
 * cast their result, since they fill in only part of the fields. Start times are given in hours
 * from now because the status and isNew depend on the current time.
 */
import { type ChallengesAnswer, mapChallenge, mapUserChallenges } from './mapUserChallenges';

type ServerChallenge = ChallengesAnswer['completedUserChallenges'][number];

const HOUR = 3_600_000;
const hoursAhead = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

/**
 * Times in starts are hours from now, negative for the past, while ends is a date text that is
 * passed on unchanged.
 */
interface Sketch {
  id: string;
  status?: string;
  audience?: string;
  name?: string;
  starts?: number;
  ends?: string | null;
  milestones?: { level: number; reward: number | null; updatedAt?: string | null }[];
  definition?: Partial<ServerChallenge['challengeByChallengeId']>;
}

/**
 * By default a challenge began 240 hours ago, has no end and is in progress. Whatever is not named
 * in the parameter list, such as milestones, stays in more.
 */
function challenge({
  id,
  status = 'IN_PROGRESS',
  audience = 'SPEND',
  starts = -240,
  ends = null,
  ...more
}: Sketch) {
  // The id is also the userChallengeId, so the expected lists below can be read as names. In each
  // milestone updatedAt belongs to the progress and the rest to the milestone itself, just as the
  // query nests them.
  return {
    userChallengeId: id,
    challengeId: `c-${id}`,
    status,
    startDate: hoursAhead(starts),
    endDate: ends,
    challengeByChallengeId: { audienceType: [audience], name: more.name ?? id, ...more.definition },
    challengeProgressesByUserChallengeIdList: (more.milestones ?? []).map(({ updatedAt, ...milestone }) => ({
      current: 1,
      target: 2,
      updatedAt,
      challengeMilestoneByMilestoneId: { name: `level ${milestone.level}`, ...milestone },
    })),
  } as ServerChallenge;
}

/**
 * Audiences that live does not mention get empty lists. What ended holds is spread last and so
 * replaces the empty lists of completed and expired challenges.
 */
function answer(
  order: string[],
  live: Record<string, ServerChallenge[]>,
  ended: Partial<ChallengesAnswer> = {},
) {
  const audiences = ['SPEND', 'SEASONAL', 'RESCUE', 'REGISTRATION', 'LEADER', 'INFLUENCER'];
  const categories = audiences.map((name) => [
    name,
    { userChallenges: live[name] ?? [], lockedChallenges: [] },
  ]);
  return {
    liveUserChallenges: { order, userChallengesMap: Object.fromEntries(categories) },
    completedUserChallenges: [],
    expiredUserChallenges: [],
    ...ended,
  } as ChallengesAnswer;
}

// The milestones come to 10 + 5 + 0 = 15, as a null reward counts as nothing, and the challenge
// itself pays 20. Paying for both gives 35. Without the payout on completion it stays at 15, even
// when both flags are false.
test.each([
  [{ payoutOnMilestoneComplete: true, payoutOnChallengeComplete: true }, 35],
  [{ payoutOnMilestoneComplete: false, payoutOnChallengeComplete: true }, 20],
  [{ payoutOnMilestoneComplete: true, payoutOnChallengeComplete: false }, 15],
  [{ payoutOnMilestoneComplete: false, payoutOnChallengeComplete: false }, 15],
])('a challenge with %j pays $%d', (flags, reward) => {
  // Out of order on purpose, since the test also expects them sorted by level.
  const milestones = [
    { level: 2, reward: 10 },
    { level: 1, reward: 5 },
    { level: 3, reward: null },
  ];
  const mapped = mapChallenge(challenge({ id: 'a', milestones, definition: { ...flags, reward: 20 } }));
  expect(mapped.reward).toBe(reward);
  expect(mapped.challengeMilestonesByChallengeIdList?.map(({ level }) => level)).toEqual([1, 2, 3]);
});

// Part days are cut off. Twenty hours ahead is 0 days, hence still new; 263 hours ago is 10 days,
// the last that counts as new; 265 hours ago is 11 and too old.
test.each([
  ['starts in 20 hours', 20, { isNew: true, status: 'UPCOMING' }],
  ['started 10 days and 23 hours ago', -263, { isNew: true, status: 'IN_PROGRESS' }],
  ['started 11 days ago', -265, { isNew: false, status: 'IN_PROGRESS' }],
])('a challenge that %s', (_, starts, expected) => {
  expect(mapChallenge(challenge({ id: 'a', starts }))).toMatchObject(expected);
});

test('the latest progress dates a challenge; without any it is old', () => {
  // The third date has the later clock time, but its offset puts it at 23:00 UTC on the day
  // before. Comparing the texts would pick it wrongly; comparing the instants picks the first.
  const dates = ['2026-01-02T00:00:00+00:00', null, '2026-01-02T01:00:00+02:00'];
  const milestones = dates.map((updatedAt, level) => ({ level, reward: 0, updatedAt }));
  expect(mapChallenge(challenge({ id: 'a', milestones })).updatedAt).toBe(dates[0]);
  expect(mapChallenge(challenge({ id: 'a' })).updatedAt).toBe('2000-01-01T00:00:00+00:00');
});

test('what runs comes first, then the audience’s rank, then the latest end; ended ones by their end', () => {
  const lists = mapUserChallenges(
    answer(
      ['INFLUENCER', 'SPEND', 'LEADER'],
      {
        SPEND: [
          challenge({ id: 'upcoming', starts: 30 }),
          challenge({ id: 'May', ends: '2030-05-01T00:00:00Z' }),
          challenge({ id: 'June', ends: '2030-06-01T00:00:00Z' }),
        ],
        INFLUENCER: [challenge({ id: 'influencer', audience: 'INFLUENCER' })],
      },
      {
        expiredUserChallenges: [
          challenge({ id: 'never', status: 'EXPIRED' }),
          challenge({ id: 'old', status: 'EXPIRED', ends: '2025-01-01T00:00:00Z', name: 'five_dollar_v2' }),
        ],
      },
    ),
  );
  // The influencer challenge leads by rank although it has no end. The upcoming one comes last
  // although its audience ranks above others, because it does not run yet.
  expect(lists.liveUserChallengeIds).toEqual(['influencer', 'June', 'May', 'upcoming']);
  // A missing end counts as the earliest time there is here, so it falls behind 2025.
  expect(lists.expiredUserChallengeIds).toEqual(['old', 'never']);
  // SPEND stands behind INFLUENCER in the order given above.
  expect(lists.isRegularUserData).toBe(false);
  // One that ran out cannot be set up any more.
  expect(lists.accountSetUpChallengeId).toBe('');
});

test('a challenge that comes without its parts leaves out only itself, also when it is over', () => {
  const whole = challenge({ id: 'whole' });
  // The first breaks when its reward is read from the missing definition, the second when the
  // merchant is read from the missing milestone. Each must be caught on its own.
  const broken = [
    { ...challenge({ id: 'no definition' }), challengeByChallengeId: null },
    {
      ...challenge({ id: 'no milestone' }),
      challengeProgressesByUserChallengeIdList: [{ challengeMilestoneByMilestoneId: null }],
    },
  ] as unknown as ServerChallenge[];
  const completedUserChallenges = [...broken, challenge({ id: 'over', status: 'COMPLETED' })];
  const lists = mapUserChallenges(
    answer(['SPEND'], { SPEND: [...broken, whole] }, { completedUserChallenges }),
  );
  expect([lists.liveUserChallengeIds, lists.completedUserChallengeIds]).toEqual([['whole'], ['over']]);
});

test('an audience that the service no longer sends takes no other along', () => {
  const sent = answer(['SPEND'], { SPEND: [challenge({ id: 'a' })] });
  // Two ways of being absent: the whole audience is null, or only its list is.
  Object.assign(sent.liveUserChallenges.userChallengesMap, {
    RESCUE: null,
    LEADER: { userChallenges: null },
  });
  expect(mapUserChallenges(sent).liveUserChallengeIds).toEqual(['a']);
});
