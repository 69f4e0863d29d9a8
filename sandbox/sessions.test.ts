/*
 * Tests tokens, sign-in, sign-up, phone change and account switching over HTTP, as the app would
 * use them. The client sends the requests, while the sandbox helper changes settings, reads the
 * codes that were sent, opens links and hands out money. The tests share seeded members and count
 * on finding them in their first state: one gives ada a new password, and a later one signs in by
 * phone number with the seeded password again.
 */
import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

const SEEDED_PASSWORD = 'sandbox1';
/**
 * Takes the password route and returns status and body, for refusals too. On the default phone-1
 * ada gets in at once, whereas ben has to prove himself with a code.
 */
const login = (userLogin: string, password = SEEDED_PASSWORD, deviceId = 'phone-1') =>
  client.post('/user/login/traditional', {
    credentials: { userLogin, password },
    deviceDetails: { deviceId, brand: 'Test', model: 'Phone' },
  });

test('an access token counts until it runs out, and only as one', async () => {
  // The lifetime is fixed when a token is issued: short gets one second, and the token made after
  // the next change gets 900.
  await sandbox.settings({ accessTokenSeconds: 1 });
  const short = await sandbox.signIn('ada@zelto.test');
  await sandbox.settings({ accessTokenSeconds: 900 });
  const { accessToken, refreshToken } = await sandbox.signIn('ada@zelto.test');
  // Waits 100 ms beyond the one second, so short has run out while the other token still counts.
  await new Promise((resolve) => setTimeout(resolve, 1100));

  const query = '{ getAccount { accountId } }';
  // In order: a good token, one that ran out, a refresh token used as an access token, the word
  // null, and a good token with one character too many.
  const statuses = await Promise.all(
    [accessToken, short.accessToken, refreshToken, 'null', `${accessToken}x`].map(
      async (token) => (await client.query(query, token)).status,
    ),
  );
  expect(statuses).toEqual([200, 401, 401, 401, 401]);
});

test('a revoked session, a logout and a new password each end refreshing', async () => {
  const refresh = async (refreshToken: string) =>
    (await client.post('/app-client/token/refresh', { refreshToken })).status;

  const revoked = await sandbox.signIn('ada@zelto.test');
  // Shows that the token works at first; otherwise the 401 below would prove nothing about
  // revoking.
  expect(await refresh(revoked.refreshToken)).toBe(200);
  await sandbox.revokeSessions('ada@zelto.test');
  expect(await refresh(revoked.refreshToken)).toBe(401);

  // Two phones of one member: logging out phone-1 has to end its session and leave the one on
  // phone-2 alone.
  const left = await sandbox.signIn('ada@zelto.test', 'phone-1');
  const stays = await sandbox.signIn('ada@zelto.test', 'phone-2');
  await client.query(
    'mutation ($input: UpdateDeviceStatusInput!) { updateDeviceStatus(input: $input) { status } }',
    left.accessToken,
    { input: { userId: left.userId, deviceId: 'phone-1' } },
  );
  expect([await refresh(left.refreshToken), await refresh(stays.refreshToken)]).toEqual([401, 200]);

  // A forgotten password takes two tokens in turn. The first goes with the code, and the one that
  // comes back for the right code allows the new password. That change then ends the session on
  // phone-2, which has refreshed until now.
  const { body } = await client.post('/user/forgot-password', { phoneNumber: '+1-213-555-0101' });
  const twoFactorAuthCode = await sandbox.lastCode('+12135550101');
  const proven = await client.post('/two-factor-auth/verify', { twoFactorAuthCode }, String(body.token));
  await client.post('/user/change-password', { password: 'new one' }, String(proven.body.token));
  expect(await refresh(stays.refreshToken)).toBe(401);
  expect((await login('ada@zelto.test')).status).toBe(401);
  expect((await login('ada@zelto.test', 'new one')).body.accessToken).toBeTruthy();
});

test('a new phone asks for a code once, and wrong codes run out', async () => {
  const first = await login('ben@zelto.test');
  // toEqual accepts no further keys, so this also shows that no access token is given out before
  // the code.
  expect(first.body).toEqual({
    success: true,
    msg: '2fa',
    sentTo: 'b…@zelto.test',
    token: expect.any(String),
  });
  const token = String(first.body.token);
  const verify = (twoFactorAuthCode?: string) =>
    client.post('/two-factor-auth/verify', { twoFactorAuthCode }, token);

  // A wrong code leaves the token usable, which is why the right code still works next.
  expect((await verify('not it')).status).toBe(400);
  const code = await sandbox.lastCode('ben@zelto.test');
  expect((await verify(code)).body.accessToken).toBeTruthy();
  // A proof serves once: the same code with the same token now gets 401.
  expect((await verify(code)).status).toBe(401);
  // The code has made phone-1 known, so the password alone is enough.
  expect((await login('ben@zelto.test')).body.accessToken).toBeTruthy();

  // Another phone of the same member needs a code of its own, with a fresh count of wrong tries.
  const other = await login('ben@zelto.test', SEEDED_PASSWORD, 'phone-2');
  const statuses = [];
  for (let attempt = 0; attempt < 6; attempt += 1) {
    const body = { twoFactorAuthCode: 'wrong' };
    statuses.push((await client.post('/two-factor-auth/verify', body, String(other.body.token))).status);
  }
  // Four wrong codes get 400. The fifth ends the proof with 401, and the sixth finds it gone.
  expect(statuses).toEqual([400, 400, 400, 400, 401, 401]);
});

// Each row holds a login, a password, the status and the part of the body that matters. Dan's
// phone number is not verified, and eva has to change her password, which is a 200 without a
// session. The last row signs in by a phone number written with spaces.
test.each([
  ['dan@zelto.test', SEEDED_PASSWORD, 400, { errorRecord: { code: 'AUTH-0024' } }],
  ['eva@zelto.test', SEEDED_PASSWORD, 200, { msg: 'change-password' }],
  ['ada@zelto.test', 'wrong', 401, { errorRecord: { user_friendly: true } }],
  ['nobody@zelto.test', 'wrong', 401, {}],
  ['+1 213 555 0101', SEEDED_PASSWORD, 200, { success: true, accessToken: expect.any(String) }],
])('%s signs in with the answer the app expects', async (userLogin, password, status, body) => {
  expect(await login(userLogin, password)).toMatchObject({ status, body });
});

test('passwords cannot be tried without end', async () => {
  for (let attempt = 0; attempt < 10; attempt += 1) await login('ada@zelto.test', 'guess');
  // The password is right this time, but this is the eleventh try, and capitals do not start a new
  // count.
  expect((await login('ADA@zelto.test')).status).toBe(429);
});

test('a sign-up needs a number that was confirmed, hangs below the inviter, and pays them with the second purchase', async () => {
  const userDetails = {
    cca2: 'US',
    phoneNumber: '+1-415-555-0123',
    emailAddress: 'ivo@example.com',
    firstName: 'Ivo',
    lastName: 'Novak',
    dateOfBirth: '02/03/1999',
    password: 'secret',
  };
  // The link's parameters carry the referral id that ties the new member to ada.
  const { params } = await sandbox.openLink({ kind: 'invite', login: 'ada@zelto.test' });
  const register = (changes = {}) =>
    client.post('/user/register', {
      userDetails: { ...userDetails, ...changes },
      referralDetails: { referralLinkId: params.referral_link_id },
      deviceDetails: { deviceId: 'phone-1' },
    });
  // The details are the same ones that succeed further down; only the confirmation of the number
  // is lacking.
  expect((await register()).body).toMatchObject({ errorRecord: { code: 'US-0010' } });

  const { body } = await client.post('/user/confirm/phone', { phoneNumber: '+1-415-555-0123', cca2: 'US' });
  const twoFactorAuthCode = await sandbox.lastCode('+14155550123');
  await client.post('/two-factor-auth/verify', { twoFactorAuthCode }, String(body.token));

  // Differs from ben's address in capitals only, and still counts as taken.
  expect((await register({ emailAddress: 'Ben@Zelto.test' })).body).toMatchObject({
    errorRecord: { code: 'AUTH-0027' },
  });
  expect((await register({ dateOfBirth: '02/03/2020' })).body).toMatchObject({
    errorRecord: { code: 'AUTH-0022' },
  });
  // The two refusals before have not used up the confirmed number, so the unchanged details now go
  // through.
  const joined = await register();
  const query =
    '{ getSeatsByAccount { seatByReferrerSeatId { usersBySeatOwnerIdList { firstName emailAddress } } } }';
  const seats = await client.query(query, String(joined.body.accessToken));
  // The new member sees who sits above by first name, while the inviter's email address stays
  // hidden as null.
  expect(seats.body.data).toEqual({
    getSeatsByAccount: [
      { seatByReferrerSeatId: { usersBySeatOwnerIdList: [{ firstName: 'Ada', emailAddress: null }] } },
    ],
  });

  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  // Starting from zero, the balance after each purchase shows the reward alone.
  await sandbox.give('ada@zelto.test', { cash: 0 });
  // What went back counts for nothing.
  await sandbox.give('ivo@example.com', { giftCards: [{ dollars: 30, daysAgo: 0, isRefunded: true }] });
  const cash: unknown[] = [];
  for (const dollars of [30, 5, 40]) {
    await sandbox.buy('ivo@example.com', 'Harbor Coffee', dollars);
    const { getAccountBalance } = await client.read<{ getAccountBalance: { availableCashBalance: number } }>(
      '{ getAccountBalance(input: {}) { availableCashBalance } }',
      accessToken,
    );
    cash.push(getAccountBalance.availableCashBalance);
  }
  // The first purchase pays nothing, the second pays ada 5, and the third adds no more. Had the
  // refunded card counted, the first 30 would have paid already.
  expect(cash).toEqual([0, 5, 5]);
});

test('the sign-in page says when an invitation has expired, and keeps what was typed', async () => {
  const { params } = await sandbox.openLink({ kind: 'invite', login: 'ben@zelto.test' });
  // The link's parameters travel as JSON in the query, for showing the page and for sending the
  // form alike.
  const query = new URLSearchParams({ branchParams: JSON.stringify(params) });
  const signUp = async (fields?: Record<string, string>) => {
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    // Without fields this is undefined, and fetch then makes a plain GET; with fields it posts a
    // form.
    const form = fields && { method: 'POST', headers, body: `${new URLSearchParams(fields)}` };
    return (await fetch(`${sandbox.url}/portal/sign-up?${query}`, form)).text();
  };
  // The phone number has no country code here; the last answer shows it as +14155550124.
  const fields = {
    firstName: 'Uma',
    lastName: 'Reyes',
    emailAddress: 'uma@example.com',
    phoneNumber: '4155550124',
    dateOfBirth: '1999-02-03',
    password: 'secret',
  };
  expect(await signUp()).toContain('Ben invited you.');
  // Expires between showing the page and sending the form, so the refusal has to come from the
  // second request.
  await sandbox.expireInvitation('ben@zelto.test');
  const refused = await signUp(fields);
  expect(refused).toContain('This referral link has expired.');
  expect(refused).toContain('value="Uma"');
  // Now there is a field for a new code, and it may stay empty.
  expect(await signUp({ ...fields, referralCode: '' })).toContain('We sent it to +14155550124.');
});

test('a phone number changes only with the link and the code sent to the new number', async () => {
  const { params } = await sandbox.openLink({
    kind: 'phone-change',
    login: 'ada@zelto.test',
    phoneNumber: '+14155550177',
  });
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  // An ordinary access token is not enough for this route; it takes the token from the link.
  expect((await client.post('/user/confirm/update-phone', undefined, accessToken)).status).toBe(401);

  const { body } = await client.post('/user/confirm/update-phone', undefined, String(params.jwtToken));
  // The code is read at the new number, which proves that the member can be reached there.
  const twoFactorAuthCode = await sandbox.lastCode('+14155550177');
  await client.post('/two-factor-auth/verify', { twoFactorAuthCode }, String(body.token));
  // The new number signs in with the old password, and the former number no longer belongs to
  // anyone.
  expect([(await login('+14155550177')).status, (await login('+12135550101')).status]).toEqual([200, 401]);
});

test('nobody can ask in bulk who is a member', async () => {
  await sandbox.settings({ existenceChecksPerMinute: 2 });
  const ask = async (email: string) => {
    // A refused check has no exists in its body, so the status stands in for it.
    const { status, body } = await client.post('/check-existence/email', { email });
    return body.exists ?? status;
  };
  // The awaits run one after another from left to right, so it is the third question that exceeds
  // the limit of 2, although ben is a member.
  expect([await ask('ada@zelto.test'), await ask('no@zelto.test'), await ask('ben@zelto.test')]).toEqual([
    true,
    false,
    429,
  ]);
});

test('a member acts as one of the own accounts, and sees its money', async () => {
  const gia = await sandbox.signIn('gia@zelto.test');
  const ada = await sandbox.signIn('ada@zelto.test');
  const cash = async (token: unknown) => {
    const { getAccountBalance } = await client.read<{ getAccountBalance: { availableCashBalance: number } }>(
      '{ getAccountBalance(input: {}) { availableCashBalance } }',
      String(token),
    );
    return getAccountBalance.availableCashBalance;
  };
  // Asks as gia, with her first token and as BUSINESS; only the account differs between calls.
  const switchTo = async (sessionContextId: string) => {
    const context = { userId: gia.userId, sessionContext: 'BUSINESS', sessionContextId, refreshToken: '' };
    return (await client.post('/user/change-context', { context }, gia.accessToken)).body;
  };

  const { userByUserId } = await client.read<{
    userByUserId: { businessAccountsByUserIdList: [{ accountId: string }] };
  }>(
    `{ userByUserId(userId: "${gia.userId}") { businessAccountsByUserIdList(first: 20) { accountId } } }`,
    gia.accessToken,
  );
  const [{ accountId: bakeryId }] = userByUserId.businessAccountsByUserIdList;
  // Without an account the money goes to gia's own, and with one to the bakery. The amounts
  // differ, so each balance shows which account was read.
  await sandbox.give('gia@zelto.test', { cash: 120.5 });
  await sandbox.give('gia@zelto.test', { cash: 2500 }, bakeryId);
  expect(await cash(gia.accessToken)).toBe(120.5);
  // Ada's account exists but is not one of gia's, and the answer carries no token.
  expect(await switchTo(ada.accountId)).toEqual({ success: false, msg: expect.any(String) });
  const bakery = await switchTo(bakeryId);
  // The account goes with the token: the new one reads the bakery's 2500, where gia's first one
  // read 120.5.
  expect(await cash(bakery.accessToken)).toBe(2500);
});
