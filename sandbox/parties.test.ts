import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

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
  const { body } = await client.query(PARTY, ben.accessToken);
  expect(body.errors).toMatchObject([{ extensions: { exception: { status_code: 403 } } }]);
  const list = '{ getParties(partyFilter: "active") { name } }';
  expect(await client.read(list, ben.accessToken)).toEqual({ getParties: [] });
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
