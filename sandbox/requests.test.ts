/*
 * Checks the rules that hold across the sandbox's requests: what a repeated request may do, whose
 * ids are accepted, how invitations and planned faults behave, and which paths may be sent again.
 * The tests drive one sandbox over its client, signing in as its test members and reading the
 * state back through queries. As they share that sandbox, a test sets up the state it counts on
 * instead of assuming a fresh one. The last test compares the sandbox's own list of paths with a
 * list kept here, so a new path can't slip in undecided.
 */
import { randomUUID } from 'node:crypto';
import { isPathSentOnce } from '../packages/backend-constants/src/sentOnce.ts';
import { clientOf, sandboxForTests } from './testClient.ts';

/**
 * Shared by all tests below, so what one of them changes or plans can still be there for the next.
 */
const sandbox = sandboxForTests();
const client = clientOf(sandbox);

/**
 * Gives the member's first seat, and fails on a member without one.
 */
async function seatOf(accessToken: string) {
  const { getSeatsByAccount } = await client.read<{ getSeatsByAccount: [{ seatId: string }] }>(
    '{ getSeatsByAccount { seatId } }',
    accessToken,
  );
  return getSeatsByAccount[0].seatId;
}

const ADD_ADDRESS = `mutation ($input: CreateUserAddressInput!) {
  createUserAddress(input: $input) { userAddresses { addressId } }
}`;
/**
 * A complete address that the sandbox accepts; the tests spread it and change single fields, so
 * that one difference at a time decides the outcome.
 */
const input = {
  addressType: 'BILLING',
  street_address_line_1: '1 Harbor Street',
  city: 'Oakland',
  state: 'CA',
  postal_code: '94607',
  country: 'United States',
};

test('one idempotency key does one thing, also after a lost answer and for repeats at once', async () => {
  // Empties the list first, so that the lengths below count only what this test adds.
  await sandbox.changeMember('ada@zelto.test', { addresses: [] });
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  // The same key with the same input is a repeat. `changes` makes the input differ while the key
  // stays.
  const add = (key: string, changes = {}) =>
    client.query(ADD_ADDRESS, accessToken, { input: { ...input, ...changes } }, { 'idempotency-key': key });
  const held = async () => {
    const { getUserAddresses } = await client.read<{
      getUserAddresses: { userAddresses: { addressId: string }[] };
    }>('{ getUserAddresses { userAddresses { addressId } } }', accessToken);
    return getUserAddresses.userAddresses;
  };

  // With `happened` the change is carried out and only the answer is lost, as when a connection
  // drops at the end. That is why the call rejects and yet one address is held.
  await sandbox.fault({ on: 'createUserAddress', happened: true });
  await expect(add('key-1')).rejects.toThrow();
  expect(await held()).toHaveLength(1);
  // Sent at once, so the second `key-2` can arrive while the first is still being handled. `key-1`
  // has already added its address and adds none now, the two `key-2` add one between them: 1 + 0 +
  // 1 = 2.
  const answers = await Promise.all([add('key-1'), add('key-1'), add('key-2'), add('key-2')]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200]);
  expect(await held()).toHaveLength(2);

  // A used key with another city is refused, instead of adding an address or repeating the old
  // answer as if it fitted.
  expect((await add('key-1', { city: 'Berkeley' })).body.errors).toMatchObject([
    { extensions: { exception: { code: 'G-0010' } } },
  ]);
  // A refused change did nothing: its key is still free.
  const [address] = await held();
  // Both calls below use the same key. Spreading `address` after `input` brings in the `addressId`
  // of the one to change.
  const change = (city: string) =>
    client.query(
      `mutation ($input: UpdateAddressInput!) { updateUserAddress(input: $input) { userAddresses { city } } }`,
      accessToken,
      { input: { ...input, ...address, city } },
      { 'idempotency-key': 'key-3' },
    );
  // The blank city is refused. The next call differs in its city, so it would fail like the one
  // with `Berkeley` above if the refused try had kept the key.
  expect((await change(' ')).body.errors).toBeTruthy();
  expect((await change('Berkeley')).body.errors).toBeUndefined();
});

test('a try that was refused counts once, however often the request arrives', async () => {
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const check = (pin: string, key: string) =>
    client.post('/user/pin-code/check', { pin }, accessToken, { 'idempotency-key': key });
  // Six arrivals under one key are one wrong try. If each counted, they could add up to a locked
  // PIN, and the right PIN after the loop would then be refused.
  for (let repeat = 0; repeat < 6; repeat += 1) {
    expect((await check('0000', 'one try')).body).toMatchObject({ success: false });
  }
  expect((await check('1234', 'another')).body.token).toBeTruthy();
});

test('no id of another member is accepted', async () => {
  const ben = await sandbox.signIn('ben@zelto.test');
  const ada = await sandbox.signIn('ada@zelto.test');
  const seatId = await seatOf(ben.accessToken);
  // Chosen here and not by the sandbox, so that the documents below can name the other member's
  // card.
  const bankCardId = randomUUID();
  await sandbox.give('ben@zelto.test', { bankCards: [{ bankCardId }] });
  // Takes the two ids apart, so that a document can pair one's own account with another's user id
  // and the other way round. Each of the two has to be checked.
  const walletOf = (accountId: string, userId: string) =>
    `{ getWallet(input: { accountId: "${accountId}", userId: "${userId}" }) { plaidLinked } }`;

  // All are sent with the second member's token, and each names at least one id of the first. A
  // new operation that takes an id belongs in this list.
  const documents = [
    walletOf(ben.accountId, ada.userId),
    walletOf(ada.accountId, ben.userId),
    `mutation { deleteBankCard(input: { bankCardId: "${bankCardId}", userId: "${ada.userId}", accountId: "${ada.accountId}" }) { status } }`,
    `mutation { setPreferredPaymentMethodDetails(input: { seatId: "${await seatOf(ada.accessToken)}", paymentMethodId: "${bankCardId}", paymentMethodType: "BANK_CARD", paymentMethodRole: "backup_payment_method" }) { userId } }`,
    `mutation { updateBankCard(input: { bankCardId: "${bankCardId}", nickname: "X" }) { success } }`,
    `mutation { updateBankCardPreferredMcc(input: { bankCardId: "${bankCardId}" }) { success } }`,
    `{ getScheduledEvents(input: { fundingSourceId: "${bankCardId}", type: "BANK_CARD" }) { scheduledEventId } }`,
    `{ userByUserId(userId: "${ben.userId}") { phoneNumber } }`,
    `{ getSeatsByAccount(seatId: "${seatId}") { seatId } }`,
    `{ getAccountBalance(input: { accountId: "${ben.accountId}" }) { availableCashBalance } }`,
    `mutation { updateUserDetails(input: { userId: "${ben.userId}", firstName: "X" }) { user { userId } } }`,
    `mutation { updateDeviceStatus(input: { userId: "${ben.userId}", deviceId: "" }) { status } }`,
  ];
  for (const document of documents) {
    const { body } = await client.query(document, ada.accessToken);
    // An array in `toMatchObject` must match in length too, so there is exactly one error. The 403
    // is read from the error, not from the answer's own status.
    expect(body.errors).toMatchObject([{ extensions: { exception: { status_code: 403 } } }]);
  }
});

test('the address of an invitation starts the app with whoever invites, a business too', async () => {
  const { read } = client;
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const { getAccount } = await read<{
    getAccount: { referralLinksGosByAccountIdList: [{ referralUrl: string }] };
  }>('{ getAccount { referralLinksGosByAccountIdList { referralUrl } } }', accessToken);
  // Redirects are not followed, because the target is in the `location` header and `fetch` could
  // not open the app's scheme. Without a `link` parameter the result is null, but a missing header
  // makes `new URL` throw.
  const startOf = async (address: string) => {
    const { headers } = await fetch(address, { redirect: 'manual' });
    return JSON.parse(new URL(headers.get('location') ?? '').searchParams.get('link') ?? 'null');
  };

  const [{ referralUrl }] = getAccount.referralLinksGosByAccountIdList;
  expect(await startOf(referralUrl)).toMatchObject({ user_full_name: 'Ada_Moreno' });
  expect(await startOf(`${referralUrl}?ERId=a-party`)).toMatchObject({ firstName: 'Ada', ERId: 'a-party' });
  expect(await startOf(`${sandbox.url}/invite/BAKERY`)).toMatchObject({ business_name: 'North Bay Bakery' });
  // An unknown code still redirects, so the app starts, only without an invitation.
  expect(await startOf(`${sandbox.url}/invite/NOBODY`)).toBeNull();
});

test('faults meet the request they are meant for, as often as asked', async () => {
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const profile = async () => (await client.get('/user/profile', accessToken)).status;

  await sandbox.fault({ on: '/api/v2/user/profile', status: 503, times: 2 });
  // Planned before the profile is asked for, to show that it waits for a payment and does not use
  // itself up on other requests.
  await sandbox.fault({ on: 'payment', code: 'BC-0004' });
  // The calls run one after the other: the two planned faults use up the first two, and the third
  // gets its normal answer.
  expect([await profile(), await profile(), await profile()]).toEqual([503, 503, 200]);

  const purchase = await client.query('mutation { purchaseGiftCard { purchaseId } }', accessToken);
  expect(purchase).toMatchObject({
    status: 200,
    body: { errors: [{ extensions: { exception: { code: 'BC-0004', user_friendly: true } } }] },
  });
});

test('a document that asks for a field of the app’s own is a bad request', async () => {
  const { accessToken, userId } = await sandbox.signIn('ada@zelto.test');
  const query = `{ userByUserId(userId: "${userId}") { userId isKycVerified } }`;
  // Here the HTTP status itself is 400. The document is not valid, unlike a refusal, which comes
  // inside a 200 answer.
  expect((await client.query(query, accessToken)).status).toBe(400);
});

/**
 * Asking twice leaves the same behind, so the app repeats these by itself. What must not happen twice belongs into
 * `packages/backend-constants/src/sentOnce.ts`.
 */
const repeatablePaths = [
  'PATCH /api/v2/payment-management/bank-account/plaid/update-status',
  'PATCH /api/v2/peer-to-peer/transactions/:id',
  'PATCH /api/v2/user/biometric-auth',
  'POST /api/documents/pictures',
  'POST /api/v1/graphql',
  'POST /api/v2/app-client/app-open-trigger',
  'POST /api/v2/app-client/logger',
  'POST /api/v2/app-client/token/refresh',
  'POST /api/v2/check-existence/email',
  'POST /api/v2/check-existence/phone-number',
  'POST /api/v2/check-existence/referral',
  'POST /api/v2/common/user-bank-link',
  'POST /api/v2/graphql',
  'POST /api/v2/merchant/data',
  'POST /api/v2/merchant/rates',
  'POST /api/v2/notifications/settings/update-group',
  'POST /api/v2/notifications/settings/update-subscription',
  'POST /api/v2/payment-management/bank-account/plaid/create-token',
  'POST /api/v2/payment-management/bank-account/plaid/update-token',
  'POST /api/v2/peer-to-peer/transactions/has-transacted',
  'POST /api/v2/pending-action/complete',
  'POST /api/v2/pending-action/create',
  'POST /api/v2/plaid/access-token',
  'POST /api/v2/plaid/create-link-token',
  'POST /api/v2/plaid/refresh-user-data',
  'POST /api/v2/plaid/user-balances',
  'POST /api/v2/trust-service/user/payments/:userId',
  'POST /api/v2/upload/image',
  'POST /api/v2/user/change-context',
  'POST /api/v2/user/gift-card/query',
  'POST /api/v2/user/login/social-oauth',
  'POST /api/v2/user/network/set',
  'POST /api/v2/user/segment/identify',
  'POST /api/v2/user/verification/document/attempt',
  'POST /api/v2/user/verification/document/submit',
  'POST /api/v2/user/virtual-card/reveal',
  'POST /api/v2/user/virtual-card/tokenize/add',
];

test('each path that is more than a question is decided: it happens once, or may be repeated', async () => {
  // Leaves out GET and ALL, paths outside `/api/`, and those that `isPathSentOnce` already claims.
  // What remains has to be listed above as repeatable.
  const undecided = (await sandbox.paths()).filter((line) => {
    const [method = '', path = ''] = line.split(' ');
    return path.startsWith('/api/') && !['GET', 'ALL'].includes(method) && !isPathSentOnce(method, path);
  });
  // The set drops lines that occur twice. `toEqual` compares the order as well, so the list above
  // must stay sorted; a path that is listed but no longer served fails the test too.
  expect([...new Set(undecided)].sort()).toEqual(repeatablePaths);
});
