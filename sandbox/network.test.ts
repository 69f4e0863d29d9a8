/*
 * Sends GraphQL requests to a sandbox to check three things: when a seat may move below another
 * one, whose monthly count a purchase raises, and which details of other members are left empty.
 * Signing in through `caller` gives a query function bound to one access token, together with the
 * seat and referral code of that account. The tests feed these into `move`, or let the sandbox
 * make purchases, and then compare error names, balances and counts. State builds up within a
 * test, so its steps depend on their order.
 */
import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

/**
 * Reads the seat of whichever account the fresh token stands for, so the same login can yield
 * another seat and code after its acting account has changed. The first seat and its first link
 * are taken, and an empty string stands in where there is none.
 */
async function caller(login: string) {
  const { accessToken } = await sandbox.signIn(login);
  const ask = async <Data>(document: string) => {
    const { body } = await client.query(document, accessToken);
    return body as { data: Data; errors?: { name?: string }[] };
  };
  const { data } = await ask<{ getSeatsByAccount: { seatId: string; links: { referralCode: string }[] }[] }>(
    '{ getSeatsByAccount { seatId links: referralLinksGosBySeatIdList { referralCode } } }',
  );
  const [seat] = data.getSeatsByAccount;
  return { ask, seatId: seat?.seatId ?? '', code: seat?.links[0]?.referralCode ?? '' };
}

const move = (seatId: string, code: string) =>
  `mutation { moveSeatByReferralCode(input: { seatId: "${seatId}", referralCode: "${code}", triggerInviteChallenges: true }) {
    seat { referrerSeatId }
  } }`;

test('a seat moves once, below somebody else, and never with people below it', async () => {
  const ada = await caller('ada@zelto.test');
  const ben = await caller('ben@zelto.test');
  // Gives the name of the first error only, so undefined means that the move was accepted.
  const nameOf = async (member: typeof ben, seatId: string, code: string) =>
    (await member.ask(move(seatId, code))).errors?.[0]?.name;
  // The refusals come first: each leaves ben unmoved, so the accepted move further down is still
  // his first.
  expect(await nameOf(ben, ben.seatId, 'NOBODY')).toBe('ReferralCodeNotFound');
  expect(await nameOf(ben, ben.seatId, ben.code)).toBe('SelfReferralDetected');
  expect(await nameOf(ada, ada.seatId, ben.code)).toBe('AccountMoveProhibitedExistingDownlineNetwork');
  // With ada's cash set to zero, the balance of 5 read at the end is wholly what came in after
  // this step.
  await sandbox.give('ada@zelto.test', { cash: 0, boosts: [] });
  expect(await nameOf(ben, ben.seatId, ada.code)).toBeUndefined();
  // It brings both what a sign-up with the code would have brought.
  const boosts = await ben.ask<{ getVouchersByAccount: { vouchers: { type: string }[] } }>(
    `{ getVouchersByAccount(input: { accountId: "${seedId(`account of ${seedId('Ben')}`)}" }) {
      vouchers { type: cashbackVoucherType }
    } }`,
  );
  const { vouchers } = boosts.data.getVouchersByAccount;
  expect(vouchers.filter(({ type }) => type === 'SIGNUP')).toHaveLength(2);
  for (const dollars of [20, 5]) await sandbox.buy('ben@zelto.test', 'Harbor Coffee', dollars);
  const { data } = await ada.ask<{ getAccountBalance: { availableCashBalance: number } }>(
    '{ getAccountBalance(input: {}) { availableCashBalance } }',
  );
  expect(data.getAccountBalance.availableCashBalance).toBe(5);
  expect(await nameOf(ben, ben.seatId, ada.code)).toBe('AccountMoveProhobitedExistingReferral');
});

test('what an invited member buys raises the royalties of the month, for the account that invited them', async () => {
  const monthOf = async ({ ask }: Awaited<ReturnType<typeof caller>>) => {
    const { data } = await ask<{ getAccount: { months: { networkDistributionCount: number }[] } }>(
      `{ getAccount { months: accountNetworkMembershipsByAccountIdList(first: 1, orderBy: [MEMBERSHIP_MONTH_DESC]) {
        networkDistributionCount networkDistributionAmount } } }`,
    );
    return data.getAccount.months[0]?.networkDistributionCount ?? Number.NaN;
  };
  const ada = await caller('ada@zelto.test');
  const before = await monthOf(ada);
  await sandbox.buy('finn@zelto.test', 'Harbor Coffee', 25);
  expect(await monthOf(ada)).toBe(before + 1);

  // This sign-in has to come before the acting account changes. `gia` then keeps asking for the
  // personal account while `bakery`, with the same login, asks for the business.
  const gia = await caller('gia@zelto.test');
  await sandbox.changeMember('gia@zelto.test', { actingAccountId: seedId('account of the bakery') });
  const bakery = await caller('gia@zelto.test');
  const hana = await caller('hana@zelto.test');
  await hana.ask(move(hana.seatId, bakery.code));
  const months = async () => [await monthOf(gia), await monthOf(bakery)];
  const [own = 0, business = 0] = await months();
  await sandbox.buy('hana@zelto.test', 'Harbor Coffee', 25);
  // Hana moved below the bakery's code, so her purchase adds one there and leaves gia's personal
  // count alone.
  expect(await months()).toEqual([own, business + 1]);
});

test('others in the network are shown without what is private', async () => {
  const { ask } = await caller('ada@zelto.test');
  const { data } = await ask<{
    getUsersNearCompression: { phoneNumber: string; emailAddress: string | null }[];
  }>('{ getUsersNearCompression { firstName phoneNumber emailAddress dateOfBirth } }');
  // Checked before the loop, which would pass without testing anything if the list were empty.
  expect(data.getUsersNearCompression).toHaveLength(2);
  for (const other of data.getUsersNearCompression) {
    expect(other).toMatchObject({ phoneNumber: '', emailAddress: null, dateOfBirth: null });
  }
});
