import { settings } from '@/constants/settings';
import { authBrowser } from '@/platform/authBrowser';
import { standIns } from '@/platform/standIns';
import { setBranchParams } from '@/store/actions';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { openSignInPortal } from './signInPortal';

const sandbox = sandboxForApp();

beforeEach(() => standIns.reset());
afterEach(() => jest.restoreAllMocks());

const opened = () => new URL(String(standIns.calls('authBrowser')[0]?.args[0]));

test('the portal is told about the phone and the link, and its answer brings the tokens', async () => {
  store.dispatch(setBranchParams('{"referral_link_id":"a & b","jwtToken":"secret"}'));
  standIns.next('authBrowser', 'zelto://?accessToken=a%2Bb&refreshToken=c');
  expect(await openSignInPortal(true)).toMatchObject({ accessToken: 'a+b', refreshToken: 'c' });

  const address = opened();
  expect(address.href).toContain(settings.signInPortalUrl);
  const query = Object.fromEntries(address.searchParams);
  expect(Object.keys(query)).toEqual(['isPower', 'mobileDeviceDetails', 'branchParams', 't', 'state']);
  expect(query.branchParams).toBe('{"referral_link_id":"a & b"}');
  expect(JSON.parse(query.mobileDeviceDetails ?? '')).toMatchObject({
    deviceInterface: 'IOS',
    type: 'MOBILE',
  });
});

test('a link that brings too much still leaves a portal that opens, with the inviter', async () => {
  const params = { utm_campaign: 'x'.repeat(16_000), referral_link_id: 'link-1', data: { a: 1 } };
  const many = Object.fromEntries(Array.from({ length: 99 }, (_, index) => [`f${index}`, 'y'.repeat(150)]));
  store.dispatch(setBranchParams(JSON.stringify({ ...params, ...many })));
  await openSignInPortal();
  expect(opened().href.length).toBeLessThan(4000);
  const sent = JSON.parse(opened().searchParams.get('branchParams') ?? '');
  expect(sent).toMatchObject({ utm_campaign: 'x'.repeat(200), referral_link_id: 'link-1' });
});

test.each([
  ['somebody else’s request', 'zelto://?accessToken=a&refreshToken=b&state=other'],
  ['another address', 'https://example.com/?next=zelto://?accessToken=a&refreshToken=b'],
])('an answer to %s brings nothing', async (_, answer) => {
  standIns.next('authBrowser', answer);
  expect(await openSignInPortal()).toBeUndefined();
});

describe('a portal that does not know the state may leave it out', () => {
  const answer = async (isFromPage: boolean, token?: string) => {
    const accessToken = token ?? (await sandbox.signIn('ben@zelto.test')).accessToken;
    const url = `zelto://?accessToken=${accessToken}&refreshToken=r`;
    jest.spyOn(authBrowser, 'open').mockResolvedValue({ type: 'success', url, isFromPage });
    return { accessToken, refreshToken: 'r' };
  };

  test('where nobody else can answer', async () => {
    const expected = await answer(true);
    expect(await openSignInPortal()).toEqual(expected);
    expect(standIns.calls('system')).toEqual([]);
  });

  test('and elsewhere the member says whose account it is', async () => {
    const expected = await answer(false);
    standIns.next('dialog', 'Not me');
    expect(await openSignInPortal()).toBeUndefined();
    standIns.next('dialog', 'Log in');
    expect(await openSignInPortal()).toEqual(expected);
    const question = { call: 'dialog', args: ['Log in as Ben Okafor?', 'ben@zelto.test'] };
    expect(standIns.calls('system')).toMatchObject([question, question]);
  });

  test('and an account that nobody can name opens for nobody', async () => {
    await answer(false, 'made-up');
    expect(await openSignInPortal()).toBeUndefined();
    expect(store.getState().alerts.alert?.title).toBe('We couldn’t open the sign-in page.');
  });
});
