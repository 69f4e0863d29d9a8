import { asyncStore } from '@/platform/asyncStore';
import { fileCache } from '@/platform/fileCache';
import { helpCentre } from '@/platform/helpCentre';
import { inAppMessaging } from '@/platform/inAppMessaging';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import { sandboxForApp } from '../../sandbox/appTesting';
import { branch, formatParams } from './attributionLinks';
import { type AppEvent, getDebouncedStreamForEvent, onLink } from './eventBus';
import { getRiskifiedDeviceID, RISKIFIED_VIEW } from './fraudBeacon';
import { intercom } from './helpCentre';
import { onMessageReceived } from './notifications';
import { segment } from './productAnalytics';
import { saveToken } from './tokens';

const sandbox = sandboxForApp();
const told = (facility: string) => standIns.calls(facility).map(({ call, args }) => [call, ...args]);

async function signIn() {
  const member = await sandbox.signIn('ada@zelto.test');
  await saveToken(member.refreshToken, member.accessToken);
  return member.userId;
}

beforeEach(() => standIns.reset());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function deepLinks() {
  const links: unknown[] = [];
  return { links, stop: onLink((link) => links.push(link)) };
}

test('a pause after an event delivers all that came before it', () => {
  jest.useFakeTimers();
  const batches: AppEvent[][] = [];
  const { emitEvent } = jest.requireActual<typeof import('./eventBus')>('./eventBus');
  const subscription = getDebouncedStreamForEvent('update-following-status').subscribe((batch) =>
    batches.push(batch),
  );
  for (const name of ['update-following-status', 'update-post-fields', 'update-following-status']) {
    emitEvent({ name });
    jest.advanceTimersByTime(300);
  }
  jest.advanceTimersByTime(699);
  expect(batches).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(batches.map((batch) => batch.length)).toEqual([3]);
  subscription.unsubscribe();
});

test('a link that comes early is heard at once, and again by whoever opens it', () => {
  jest.isolateModules(() => {
    const { emitEvent, getStreamForEvent, onLink } =
      jest.requireActual<typeof import('./eventBus')>('./eventBus');
    const data = { params: { screen: 'Wallet' }, source: 'branch' };
    const heard = jest.fn();
    getStreamForEvent('deep-link').subscribe(heard);
    emitEvent({ name: 'deep-link', data } as AppEvent);
    expect(heard).toHaveBeenCalledTimes(1);
    const opened = jest.fn();
    onLink(opened);
    expect(opened.mock.calls).toEqual([[data]]);
    emitEvent({ name: 'deep-link', data } as AppEvent);
    expect([heard, opened].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
  });
});

test('a link is stored and logged without its tokens; only the phone change still gets its own', async () => {
  const { links, stop } = deepLinks();
  branch.initiateBranchSDK(store.dispatch);
  branch.initiateBranchSDK(store.dispatch);
  const params = { screen: 'A', tags: 'a, b', jwtToken: 'secret-1', accessToken: 'secret-2' };
  standIns.send({ type: 'link', params });
  standIns.send({ type: 'link', error: 'broken' });
  stop();
  // The next start, without a link.
  const { branchParams } = store.getState().attribution;
  standIns.send({ type: 'link', params: { '+clicked_branch_link': false, '+is_first_session': false } });
  expect(store.getState().attribution.branchParams).toBe(branchParams);
  expect(branchParams).toContain('"screen":"A"');
  expect(links).toEqual([
    { params: { screen: 'A', tags: ['a', ' b'], jwtToken: 'secret-1' }, source: 'branch', url: undefined },
  ]);
  expect(JSON.stringify([store.getState().attribution, standIns.calls('sessionReplay')])).not.toContain(
    'secret',
  );
  expect(formatParams({ count: 3, text: 'plain' })).toEqual({ count: 3, text: 'plain' });
});

test('in-app messaging starts once, however often the address changes meanwhile', async () => {
  jest.useFakeTimers();
  const { iterable, onScreenVisited, parseQueryParams, urlHandler } =
    jest.requireActual<typeof import('./inAppMessaging')>('./inAppMessaging');
  const initialize = jest.spyOn(inAppMessaging, 'initialize');
  const first = iterable.setEmail('new@zelto.test', true);
  const second = iterable.setEmail(null);
  await jest.advanceTimersByTimeAsync(9_999);
  expect(initialize).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  await Promise.all([first, second]);
  onScreenVisited('Home');
  await iterable.setEmail('new@zelto.test');
  onScreenVisited('Wallet');
  expect(told('inAppMessaging')).toEqual([
    ['initialize'],
    ['setEmail', 'new@zelto.test'],
    ['setEmail', null],
    ['setEmail', 'new@zelto.test'],
    ['track', 'User Visited Screen', { screenName: 'Wallet' }],
  ]);

  const { links, stop } = deepLinks();
  expect(urlHandler('https://zelto.test/?utm_campaign=x')).toBe(false);
  expect(urlHandler('zizavuvu://?screen=TabParty&tags=a%2Cb')).toBe(true);
  stop();
  expect(links).toMatchObject([{ params: { screen: 'TabParty', tags: ['a', 'b'] }, source: 'iterable' }]);
  expect(parseQueryParams('zelto://?jwtToken=secret&a=%')).toBeUndefined();
  expect(JSON.stringify(standIns.calls('sessionReplay'))).not.toContain('secret');
});

test('the help centre signs the member in, also without a proof of identity', async () => {
  const userId = await signIn();
  const setUserHash = jest.spyOn(helpCentre, 'setUserHash');
  await intercom.identify(userId);
  expect(setUserHash).toHaveBeenLastCalledWith(expect.any(String));
  await sandbox.fault({ on: '/api/v2/gateway/intercom/identity-hash', status: 404 });
  setUserHash.mockRejectedValueOnce(new Error('out of reach'));
  await intercom.identify();
  expect(setUserHash).toHaveBeenLastCalledWith(undefined);
  expect(told('helpCentre')).toEqual([['setUserHash'], ['loginUser', userId], ['loginUnidentified']]);
  standIns.next('helpCentre', 'fail');
  await expect(intercom.showArticle('6503052')).resolves.toBeUndefined();
});

test('the help centre opens for visitors too', async () => {
  await intercom.logout();
  await intercom.showMessenger();
  expect(told('helpCentre')).toEqual([['logout'], ['loginUnidentified'], ['open', 'Support messages']]);
});

test('a member whose sign-in to the help centre failed is no visitor there the next time', async () => {
  const userId = await signIn();
  store.dispatch({ type: 'SET_USER', user: { userId } });
  await intercom.logout();
  standIns.reset();
  jest.spyOn(helpCentre, 'loginUser').mockRejectedValueOnce(new Error('out of reach'));
  await intercom.showMessenger();
  await intercom.showMessenger();
  expect(told('helpCentre').filter(([call]) => call !== 'setUserHash')).toEqual([
    ['loginUnidentified'],
    ['open', 'Support messages'],
    ['loginUser', userId],
    ['open', 'Support messages'],
  ]);
  store.dispatch({ type: 'RESET_USER' });
});

test('product analytics links a member once on a phone, and again after a failure', async () => {
  const userId = await signIn();
  const path = '/api/v2/user/segment/identify';
  await sandbox.fault({ on: path, status: 404 });
  await segment.identify(userId);
  await segment.identify(userId);
  await segment.identify(userId);
  expect(await sandbox.requests(path)).toHaveLength(2);
  expect(told('productAnalytics').map(([call]) => call)).toEqual([
    'identify',
    'flush',
    'identify',
    'identify',
    'flush',
  ]);
});

test('the fraud beacon is asked for the phone’s id once', async () => {
  await asyncStore.set('RISKIFIED_DEVICE_ID', 'null');
  const id = await getRiskifiedDeviceID();
  expect(id).toBeTruthy();
  expect(await asyncStore.get('RISKIFIED_DEVICE_ID')).toBe(id);
  expect([RISKIFIED_VIEW.VIEW_MERCHANT('/list'), RISKIFIED_VIEW.GIFT_CARD()]).toEqual([
    '/merchant//list',
    '/account/transactions',
  ]);
});

test.each([
  ['in-app messaging’s own', { data: { itbl: {}, title: 'No' }, notification: { title: 'No' } }, undefined],
  [
    'a title of the notification without a text',
    { data: { body: 'Data', screen: 'Wallet', count: 3 }, notification: { title: 'Title' } },
    { title: 'Title', body: undefined, data: { body: 'Data', screen: 'Wallet' } },
  ],
  ['texts in the data', { data: { title: 'T', body: 'B' } }, { title: 'T', body: 'B' }],
  [
    'two pictures, neither within reach',
    {
      data: { image: 'https://a.invalid/1' },
      notification: { android: { imageUrl: 'https://a.invalid/2' } },
    },
    { picture: 'https://a.invalid/2' },
  ],
  ['a picture that is no web address', { data: { image: 'file:///etc/hosts' } }, { picture: undefined }],
])('a push message with %s', async (_, message, shown) => {
  await signIn();
  jest.spyOn(fileCache, 'downloadPicture').mockRejectedValue(new Error('out of reach'));
  await onMessageReceived(message);
  const notification = told('localNotifications')[0]?.[1];
  if (shown) expect(notification).toMatchObject({ channelId: 'zelto-notifications', ...shown });
  else expect(notification).toBeUndefined();
});
