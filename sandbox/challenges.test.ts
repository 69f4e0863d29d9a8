/*
 * Plays challenges from both sides: the sandbox gives, buys and moves, and the app's own GraphQL
 * reads what came of it. Nearly every check goes through `look`, which signs in and reads
 * balances, boosts, deposits, levels and challenges in one query. A look is a snapshot, so a test
 * has to look again after each change. The tests share one sandbox and some share a member, which
 * is why they first give the challenges, purchases or balances that they count on.
 */
import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

interface Progress {
  current: number;
  target: number;
  status: string;
}
interface Run {
  status: string;
  challengeByChallengeId: { name: string };
  challengeProgressesByUserChallengeIdList: Progress[];
}
interface Everything {
  balance: Record<'availableCashBalance' | 'availableRewardsBalance' | 'availableGiftCardBalance', number>;
  seats: { seatId: string }[];
  boosts: { vouchers: { cashbackVoucherStatus: string }[] };
  history: { deposits: { type: string; amount: number }[] };
  all: {
    liveUserChallenges: {
      order: string[];
      userChallengesMap: Record<
        string,
        { userChallenges: Run[] | null; lockedChallenges: { name: string }[] | null }
      >;
    };
    completedUserChallenges: Run[] | null;
    expiredUserChallenges: Run[] | null;
  };
  reward: { status: string; challengeProgressesByUserChallengeIdList: Progress[] };
  opens: { appOpensInfo: { dailyEntries: number; monthlyEntries: number } };
  silver: { members: { accountId: string }[] | null };
  gold: { members: { accountId: string }[] | null };
}

/**
 * Runs are read without their `target`, which only `reward` asks for, so a run is compared by its
 * status and its `current` amounts.
 */
const run = `status challengeByChallengeId { name }
  challengeProgressesByUserChallengeIdList { current status }`;
const category = `{ userChallenges { ${run} } lockedChallenges { name } }`;
/**
 * The condition narrows the group to one account, so a member of it gets a list of one. Who is not
 * in the group gets null, as Ben does for Gold further down.
 */
const members = (name: string, accountId: string) =>
  `userGroupByName(name: "${name}") { members: userGroupMembersByGroupIdList(condition: { accountId: "${accountId}" }) { accountId } }`;

async function look(login: string) {
  const { accessToken, accountId } = await sandbox.signIn(login);
  const answer = await client.read<Everything>(
    `{
      all: getMaximizeUserChallenges {
        liveUserChallenges { order userChallengesMap {
          SPEND ${category} SEASONAL ${category} RESCUE ${category}
          REGISTRATION ${category} LEADER ${category} INFLUENCER ${category}
        } }
        completedUserChallenges { ${run} }
        expiredUserChallenges { ${run} }
      }
      balance: getAccountBalance(input: {}) { availableCashBalance availableRewardsBalance availableGiftCardBalance }
      boosts: getVouchersByAccount(input: { accountId: "${accountId}" }) { vouchers { cashbackVoucherStatus } }
      history: getAccountTransactionHistory(input: { limit: 100 }) { deposits { type amount } }
      seats: getSeatsByAccount { seatId }
      reward: getRewardStatusUserChallenge { status challengeProgressesByUserChallengeIdList { current target status } }
      opens: getUserAppOpens { appOpensInfo { dailyEntries monthlyEntries } }
      silver: ${members('Silver', accountId)}
      gold: ${members('Gold', accountId)}
    }`,
    accessToken,
  );
  // A run moves from the live categories to the completed or expired list when it ends. Joining
  // all three lets `progress` find it by name wherever it is by now.
  const categories = Object.values(answer.all.liveUserChallenges.userChallengesMap);
  const runs = [
    ...categories.flatMap(({ userChallenges }) => userChallenges ?? []),
    ...(answer.all.completedUserChallenges ?? []),
    ...(answer.all.expiredUserChallenges ?? []),
  ];
  const ids = { accountId, seatId: answer.seats[0]?.seatId };
  return {
    ...answer,
    accessToken,
    ids,
    locked: categories.flatMap(({ lockedChallenges }) => lockedChallenges?.map(({ name }) => name) ?? []),
    // Gives the status first and then each milestone's `current`, in the order of the answer:
    // ['IN_PROGRESS', 1, 0, 0] is a run with one of three steps done. A challenge without a run
    // gives [undefined], so a test can also check that it is absent.
    progress: (name: string) => {
      const found = runs.find(({ challengeByChallengeId }) => challengeByChallengeId.name === name);
      return [
        found?.status,
        ...(found?.challengeProgressesByUserChallengeIdList ?? []).map((each) => each.current),
      ];
    },
  };
}

const mutation = (field: string, type: string) =>
  `mutation ($input: ${type}!) { ${field}(input: $input) { challengeId } }`;
const COMPLETE = mutation('fiveDollarMilestoneComplete', 'FiveDollarMilestoneCompleteInput');
const START = mutation('startChallenge', 'StartChallengeInput');

test('the account set-up pays its five dollars once, and believes only what the phone can know', async () => {
  const login = 'ada@zelto.test';
  // The set-up counts its time from createdAt, so the member has to have joined just now for the
  // challenge to be open.
  const newcomer = { createdAt: new Date().toISOString(), kycStatus: 'NOT_REQUIRED' };
  await sandbox.changeMember(login, { ...newcomer, hasEverySetUpStep: true });
  await sandbox.give(login, { cash: 120.5, bankAccounts: [], bankCards: [{}] });
  const { accessToken, ids } = await look(login);
  const claimed = [
    'LOCATION_AND_PUSH',
    'SHARE_CONTACTS',
    'PUSH_NOTIFICATION',
    'LEARN_TO_EARN',
    'KYC_COMPLETE',
    'ADD_CARD_TO_WALLET',
    'BUILD_CREDIT',
  ];
  for (const milestoneType of claimed) {
    // The answers are not looked at, because a claim that the server does not believe shows in the
    // progress below: of nine steps six stand at 1 and three remain at 0.
    await client.query(COMPLETE, accessToken, { input: { ...ids, milestoneType } });
  }
  expect((await look(login)).progress('five_dollar_v2')).toEqual(['IN_PROGRESS', 1, 1, 0, 1, 0, 0, 1, 1, 1]);
  await client.query(
    'mutation { updateUserDetails(input: { allowCreditReporting: false }) { user { userId } } }',
    accessToken,
  );
  // One step more is not the end of it, so the rewards remain at 23.45 until the finish adds the
  // five dollars.
  await sandbox.moveChallenge(login, 'five_dollar_v2');
  expect((await look(login)).balance.availableRewardsBalance).toBe(23.45);
  await sandbox.moveChallenge(login, 'five_dollar_v2', 'finish');
  // Looks once more than it checks: if reading a finished challenge paid it again, the second look
  // would show more than 28.45.
  await look(login);
  expect((await look(login)).balance.availableRewardsBalance).toBe(28.45);
});

test('purchases bring challenges on, one step after another, and each reward is paid once, in its own kind', async () => {
  const login = 'ben@zelto.test';
  // Balances and boosts start from nothing, so whatever is found later came from these challenges.
  // `done` sets how far the milestones are already: `bonus_card` at 3 and `around_town` at 3 and 4
  // each lack one purchase.
  await sandbox.give(login, {
    rewards: 0,
    giftCardBalance: 0,
    boosts: [],
    purchases: {},
    challenges: [
      { name: 'three_steps' },
      { name: 'tea_and_travel' },
      { name: 'bonus_card', done: [3] },
      { name: 'boost_hunt', done: [1] },
      { name: 'around_town', done: [3, 4] },
      { name: 'town_champion' },
      { name: 'inner_circle' },
    ],
  });
  // The list follows the order of the categories in the answer, so it is sorted before it is
  // compared.
  expect((await look(login)).locked.sort()).toEqual(['inner_circle', 'town_champion']);
  await sandbox.buy(login, 'Wanderkit', 30.25);
  const { progress, balance, boosts, history, locked } = await look(login);
  // One purchase fills one step of `three_steps` and leaves the others at 0, even though all three
  // are still open.
  expect(progress('three_steps')).toEqual(['IN_PROGRESS', 1, 0, 0]);
  // The second milestone counts dollars and not purchases, so it takes the whole 30.25.
  expect(progress('tea_and_travel')).toEqual(['IN_PROGRESS', 0, 30.25]);
  expect(progress('bonus_card')).toEqual(['COMPLETED', 4]);
  // The reward of `bonus_card` goes to the gift card balance, from 0 to 10, and is listed among
  // the deposits too.
  expect(balance.availableGiftCardBalance).toBe(10);
  expect(history.deposits.map(({ amount }) => amount)).toContain(10);
  expect(boosts.vouchers).toMatchObject([{ cashbackVoucherStatus: 'AVAILABLE' }]);
  // The last step of one unlocks another, which counts from then on.
  expect(progress('around_town')[0]).toBe('COMPLETED');
  expect(locked).toEqual(['inner_circle']);

  await sandbox.buy(login, 'Trail & Tent', 30);
  const after = await look(login);
  // The second purchase fills the second step, whereas both milestones of `town_champion` move
  // with it at once.
  expect(after.progress('three_steps')).toEqual(['IN_PROGRESS', 1, 1, 0]);
  expect(after.progress('town_champion')).toEqual(['IN_PROGRESS', 1, 1]);
  // Still one boost: a challenge that was completed earlier does not pay again at the next
  // purchase.
  expect(after.boosts.vouchers).toHaveLength(1);
  await sandbox.moveChallenge(login, 'three_steps', 'expire');
  // Running out of time changes the status and keeps the progress made so far.
  expect((await look(login)).progress('three_steps')).toEqual(['EXPIRED', 1, 1, 0]);
});

test('a challenge starts once, for its own account, and not while it is locked', async () => {
  const [ben, ada] = [await look('ben@zelto.test'), await look('ada@zelto.test')];
  // Takes away every run, so that `plain` can be started anew and `town_champion` has nothing that
  // would unlock it.
  await sandbox.give('ben@zelto.test', { challenges: [] });
  // Starts as Ben whatever the ids say, so passing Ada's account or seat tests whether the server
  // compares them with the session. Any GraphQL error counts as refused.
  const start = async (name: string, ids = ben.ids) => {
    const input = { ...ids, challengeId: seedId(`challenge ${name}`) };
    return (await client.query(START, ben.accessToken, { input })).body.errors ? 'refused' : 'started';
  };
  expect(await start('town_champion')).toBe('refused');
  expect(await start('plain', ada.ids)).toBe('refused');
  expect(await start('plain', { ...ben.ids, seatId: ada.ids.seatId })).toBe('refused');
  // The elements of an array are awaited from left to right, so the second start surely meets a
  // challenge that is already running.
  expect([await start('plain'), await start('plain')]).toEqual(['started', 'refused']);
  expect((await look('ben@zelto.test')).progress('plain')).toEqual(['IN_PROGRESS', 0]);

  // Ben asks whether Ada is in a group, and gets an error where his own question would get a list
  // or null.
  const group = `{ ${members('Gold', ada.ids.accountId)} }`;
  expect((await client.query(group, ben.accessToken)).body.errors).toBeTruthy();
});

test('a business has no part in its owner’s challenges, and levels of its own', async () => {
  await sandbox.give('gia@zelto.test', { challenges: [{ name: 'plain' }] });
  // Comes after the gift, so `plain` belongs to Gia herself when the sign-in inside `look` begins
  // to act for the bakery.
  await sandbox.changeMember('gia@zelto.test', { actingAccountId: seedId('account of the bakery') });
  const { all, reward, progress } = await look('gia@zelto.test');
  expect(progress('plain')).toEqual([undefined]);
  expect([all.completedUserChallenges, all.expiredUserChallenges]).toEqual([null, null]);
  // Each target is a hundred times the one that a person has: 10,000 here against 100 in the next
  // test.
  expect(reward.challengeProgressesByUserChallengeIdList.map(({ target }) => target)).toEqual([
    10_000, 100_000, 250_000,
  ]);
});

test('a year’s purchases lead into the status groups, and a status multiplies the three entries of a day', async () => {
  const login = 'ben@zelto.test';
  // Clears the purchases that earlier tests made for Ben, which would otherwise count towards his
  // level.
  await sandbox.give(login, { purchases: {} });
  const open = async (times: number) => {
    const { accessToken } = await sandbox.signIn(login);
    for (let count = 0; count < times; count++) {
      await client.post('/app-client/app-open-trigger', {}, accessToken);
    }
    return (await look(login)).opens.appOpensInfo;
  };
  expect(await open(2)).toEqual({ dailyEntries: 2, monthlyEntries: 2 });
  await sandbox.buy(login, 'Trail & Tent', 250.75);
  // 250.75 passes the first target of 100 and falls short of 1000. Every level shows the same
  // amount, but the third stays locked as long as the second is unfinished.
  const { silver, gold, reward } = await look(login);
  expect([silver.members?.length, gold.members]).toEqual([1, null]);
  expect(reward.challengeProgressesByUserChallengeIdList).toEqual([
    { current: 250.75, target: 100, status: 'COMPLETED' },
    { current: 250.75, target: 1000, status: 'IN_PROGRESS' },
    { current: 250.75, target: 2500, status: 'LOCKED' },
  ]);
  // Five opens in one day make four entries: no more than three of them count, and the status that
  // the purchase brought raises those to four.
  expect(await open(3)).toEqual({ dailyEntries: 4, monthlyEntries: 4 });
});
