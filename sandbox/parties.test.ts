/*
 * Checks who may see a party's guests, how other people's joining and buying show in its figures,
 * and what it pays when it ends. The tests set up members and parties through the sandbox and then
 * read the results over GraphQL as a signed-in member. The last one waits for a party to end in
 * real time.
 */
import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

/**
 * Asks for the guests' first names as well, which is what the first test searches for in the
 * answer.
 */
const PARTY = `{ getPartyPurchaseData(exclusiveRateId: "${seedId('party')}") { party {
  partyTotalParticipants
  contributedAmount
  exclusiveRatesMembershipsByExclusiveRateIdList {
    userGroupByGroupId { userGroupMembersByGroupIdList { userByUserId { firstName } } }
  }
} } }`;
interface Answer {
  getPartyPurchaseData: { party: { partyTotalParticipants: number; contributedAmount: string } };
}

test('guests are named only to members who can take part', async () => {
  const ben = await sandbox.signIn('ben@zelto.test');
  expect(JSON.stringify(await client.read(PARTY, ben.accessToken))).toContain('firstName');

  await sandbox.give('ben@zelto.test', { withoutCampaigns: ['PARTIES'] });
  // The token from before the change is used again, so the refusal takes effect without a new
  // sign-in. Asking for one party gives an error with 403, while the list is merely null.
  const { body } = await client.query(PARTY, ben.accessToken);
  expect(body.errors).toMatchObject([{ extensions: { exception: { status_code: 403 } } }]);
  const list = '{ getParties(partyFilter: "active") { name } }';
  expect(await client.read(list, ben.accessToken)).toEqual({ getParties: null });
});

test('others join a party and buy in it on request', async () => {
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const party = async () => (await client.read<Answer>(PARTY, accessToken)).getPartyPurchaseData.party;
  const before = await party();
  await sandbox.moveParty(seedId('party'), 'join');
  await sandbox.moveParty(seedId('party'), 'buy');
  const after = await party();
  expect(after.partyTotalParticipants).toBe(before.partyTotalParticipants + 3);
  expect(Number(after.contributedAmount)).toBeGreaterThan(Number(before.contributedAmount));
});

test('a party that ends pays its bonus once, to everybody who has bought in it', async () => {
  // Parties are given their times in days from now, so a second and a half is 1.5 / 86,400 of a
  // day.
  const inSeconds = (seconds: number) => seconds / 86_400;
  const live = { shop: 'Quickstep', from: -1, to: inSeconds(1.5), isJoined: true, ownSpentCents: 5000 };
  await sandbox.give('ada@zelto.test', { parties: { live: { ...live, tiers: [[12, 50]], crowd: 1 } } });
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const earned = async () => {
    const query = `{
      getPartyPurchaseData(exclusiveRateId: "${seedId('live')}") { party { status } partySpent { partyUserEarned } }
      getUserPartyMetrics { userTotalPartyReward }
    }`;
    const { getPartyPurchaseData: viewed, getUserPartyMetrics: totals } = await client.read<{
      getPartyPurchaseData: { party: { status: string }; partySpent: { partyUserEarned: string } };
      getUserPartyMetrics: { userTotalPartyReward: string };
    }>(query, accessToken);
    return { status: viewed.party.status, ...viewed.partySpent, total: Number(totals.userTotalPartyReward) };
  };
  // Has to be read while the party still runs, within the 1.5 seconds that also cover signing in.
  const before = await earned();
  expect(before).toMatchObject({ status: 'ACTIVE', partyUserEarned: '2.50' });

  // Asks again and again until the status changes; each request is awaited, so the loop does not
  // block.
  while ((await earned()).status === 'ACTIVE');
  // The $50 spent earns 2.50 at first and 6.00, or 12 percent, at the end, so the total grows by
  // 3.50. Rounding to cents removes floating-point remainders. Since the state is read once more
  // after completion, a bonus paid twice would show.
  const total = Math.round(100 * (before.total + 3.5)) / 100;
  expect(await earned()).toEqual({ status: 'COMPLETED', partyUserEarned: '6.00', total });
});
