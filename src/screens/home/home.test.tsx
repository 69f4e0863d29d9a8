import { act, cleanup, screen, userEvent, waitFor } from '@testing-library/react-native';
import { onLink } from '@/api/eventBus';
import { updateCashBackVouchers } from '@/hooks/boosts/useVoucher';
import { getCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { useHomePage, withoutHoles } from '@/hooks/home/useHomePage';
import { setCampaignsWithAccessLevel, setChallenges, setChallengesLoadingStatus } from '@/store/actions';
import type { MilestoneData } from '@/store/records/challenges';
import { setLiveChallengeIds } from '@/store/slices/challenges';
import { INCREASE_USER_PURCHASE_COUNT } from '@/store/slices/permissions';
import { store } from '@/store/store';
import { Blank, button, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { merchantNamed } from '../../../sandbox/world/merchants';
import { HomePage } from './HomePage';
import { HomePageContent } from './HomePageContent';
import { boostPresentation } from './merchants/boostPresentation';
import { missionTitle } from './missionTitle';

const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

const login = 'ada@zelto.test';

async function openHome(name = 'ada') {
  await signInOnPhone(sandbox, name);
  store.dispatch(setChallengesLoadingStatus(false));
  await renderRoutes({
    HomePage,
    MerchantDetails: Blank,
    Party: Blank,
    TabVoucher: Blank,
    Invite: Blank,
    InviteContacts: Blank,
    ChallengeDetailPage: Blank,
  });
}

test.each([
  [{ purchaseCount: 0, boostCount: 2 }, 'available'],
  [{ purchaseCount: 0, boostCount: 2, boostExpiredCount: 1 }, 'available'],
  [{ purchaseCount: 0, boostExpiredCount: 3 }, 'expired'],
  [{ purchaseCount: 0 }, 'post'],
  [{ purchaseCount: 1, boostCount: 1 }, 'post'],
  [{ isReferred: true, purchaseCount: 1, boostCount: 1 }, 'available'],
  [{ isReferred: true, purchaseCount: 2, boostCount: 1 }, 'post'],
  [{}, 'post'],
  [{ boostCount: 3 }, undefined],
])('shops for %j are offered as "%s"', (boosts, presentation) => {
  expect(boostPresentation(boosts)).toBe(presentation);
});

test.each([
  ['CASH', 1000, {}, 'Earn $1,000'],
  ['VOUCHER', 1, {}, 'Earn 1 Boost'],
  ['VOUCHER', 3, { isExpired: true }, '3 Boosts Expired'],
  ['GIFT_CARD_PREPAYMENT', 10, { isCompleted: true }, '$10 Bonus Earned'],
] as const)('a milestone that pays %s %s reads "%s" %s', (rewardType, reward, state, title) => {
  const milestone = { isCompleted: false, isExpired: false, ...state };
  expect(missionTitle({ reward, rewardType }, milestone)).toBe(title);
});

test('a party without a logo and a missing shop leave the rest of the answer as it is', () => {
  const party = { exclusive_rate_id: 'p1', name: 'Run' };
  expect(
    withoutHoles({ boostCount: 2, merchants: [null, { merchant_id: 'm1' }], nextUpParty: party } as never),
  ).toEqual({
    boostCount: 2,
    merchants: [{ merchant_id: 'm1' }],
    nextUpParty: { ...party, logo_url: {}, tiers: [] },
  });
});

test('one request feeds the page, and each purchase brings one more', async () => {
  await openHome();
  await screen.findByText('Hey, Ada');
  await act(async () => {
    store.dispatch({ type: INCREASE_USER_PURCHASE_COUNT, userId: store.getState().user.user.userId });
  });
  await waitFor(async () => expect(await sandbox.requests('/api/v3/home-query')).toHaveLength(2));
});

test('whoever comes back later has the page loaded anew, and the rates of its shops once', async () => {
  const path = '/api/v2/merchant/rates';
  await openHome();
  await screen.findAllByRole('button', { name: /Harbor Coffee.*Earn/ });
  const before = await sandbox.requests(path);
  const visits = async () => (await sandbox.requests('/api/v3/home-query')).length;
  const first = await visits();
  await comeBackAfter(10);
  await waitFor(async () => expect(await visits()).toBeGreaterThan(first));
  const { merchantId } = merchantNamed('Harbor Coffee');
  const again = (await sandbox.requests(path)).slice(before.length);
  expect(JSON.stringify(again)).not.toContain(merchantId);
});

test('an answer from before a purchase does not take the page back', async () => {
  await signInOnPhone(sandbox, 'ada');
  const { result } = await renderAppHook(useHomePage);
  await sandbox.fault({ on: '/api/v3/home-query', late: true });
  const older = result.current.getHomePageQuery();
  await sandbox.heldRequest();
  await sandbox.buy(login, 'Quickstep', 20);
  await act(() => result.current.getHomePageQuery());
  const count = result.current.homePageData.userPurchaseCount;
  expect(count).toBeGreaterThan(0);
  await sandbox.release();
  await act(() => older);
  expect(result.current.homePageData.userPurchaseCount).toBe(count);
});

test.each([{ status: 404 }, { empty: true }])(
  'after %j the tabs come in all the same, and the page can be asked for again',
  async (answer) => {
    await signInOnPhone(sandbox, 'ada');
    await sandbox.fault({ on: '/api/v3/home-query', ...answer });
    await renderRoutes({ HomePage });
    await waitFor(() => expect(store.getState().navigation.hasBottomNavbarAnimation).toBe(true));
    expect(screen.queryByText('Hey, Ada')).toBeNull();
    await user.press(await screen.findByRole('button', { name: 'Try again' }));
    await screen.findByText('Hey, Ada');
  },
);

test('what stands further down waits for what will push it down, but not for a page that cannot load', async () => {
  const lower = 'More cool things on Zelto';
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(setChallengesLoadingStatus(false));
  await sandbox.fault({ on: '/api/v3/home-query', held: true, status: 404 });
  await renderRoutes({ HomePage });
  await sandbox.heldRequest();
  expect(screen.queryByText(lower)).toBeNull();
  await sandbox.release();
  await screen.findByText(lower);
  expect(screen.queryByText('Hey, Ada')).toBeNull();
});

test.each([
  ['the campaigns', getCampaignsWithAccessLevel],
  ['the answer that there are none', async () => void store.dispatch(setCampaignsWithAccessLevel([]))],
])('what stands further down waits for %s, which may open sections above it', async (_, load) => {
  const lower = 'More cool things on Zelto';
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(setChallengesLoadingStatus(false));
  await renderRoutes({ HomePage });
  await screen.findByText('Hey, Ada');
  expect(screen.queryByText(lower)).toBeNull();
  await act(load);
  expect(screen.queryByText(lower)).not.toBeNull();
});

test.each([
  ['only the shops', { pendingActions: [] }, 'COMPLETED', 3],
  ['a pending action', { pendingActions: [{ eventName: 'PARTY_INVITE' as const }] }, 'COMPLETED', 4],
  ['an open account set-up', { pendingActions: [] }, 'IN_PROGRESS', 4],
])('a page that showed %s keeps that room at the next start', async (_, gifts, status, places) => {
  await sandbox.give(login, gifts);
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(setChallenges({ 'set-up': { name: 'five_dollar_v2', status } }));
  store.dispatch(setChallengesLoadingStatus(false));
  await renderRoutes({ HomePage });
  await screen.findByText('Hey, Ada');
  await cleanup();

  store.dispatch(setChallenges({}));
  store.dispatch(setChallengesLoadingStatus(true));
  await sandbox.fault({ on: '/api/v3/home-query', held: true });
  await renderRoutes({ HomePage });
  await sandbox.heldRequest();
  expect(screen.getAllByRole('progressbar')).toHaveLength(places);
  await act(sandbox.release);
});

test('a newcomer learns first how a gift card earns', async () => {
  await sandbox.give('finn@zelto.test', { boosts: [{}] });
  await openHome('finn');
  await screen.findByText('EARN UP TO 25%');
  await user.press(await screen.findByRole('button', { name: /Harbor Coffee/ }));
  await screen.findByText('Add balance to Harbor Coffee');
  await user.press(button('Get started'));
  await waitFor(() => expect(history().at(-1)).toBe('MerchantDetails'));
});

const answer = { userInfo: { user_id: 'ada' }, pendingActions: [null, { title: 'Finish setting up' }] };
const Sections = () => <HomePageContent homePageData={answer} isLoading={false} />;

test('an account set-up that ran out gives way to what is next, and a missing card is an empty one', async () => {
  const load = (status: string) =>
    act(async () => {
      store.dispatch(setChallenges({ 'set-up': { name: 'five_dollar_v2', status } }));
      store.dispatch(setChallengesLoadingStatus(false));
    });
  await signInOnPhone(sandbox, 'ada');
  await getCampaignsWithAccessLevel();
  await load('IN_PROGRESS');
  await renderRoutes({ Sections });
  await screen.findByText('ACCOUNT SETUP');
  await screen.findByText('1 / 2');
  await load('EXPIRED');
  expect(screen.queryByText('ACCOUNT SETUP')).toBeNull();
  // A heading over nothing leads nowhere.
  expect(screen.queryByText('Next up')).toBeNull();
  const milestone = { id: 'first', title: 'Buy a gift card', progress: 0 } as MilestoneData;
  await act(async () => {
    store.dispatch(setChallenges({ spend: { userChallengeId: 'spend', milestonesData: [milestone] } }));
    store.dispatch(setLiveChallengeIds(['spend']));
  });
  await screen.findByText('Next up');
});

test('a card whose action is done leaves, and the boost that went into a purchase stays away', async () => {
  await sandbox.give(login, {
    pendingActions: [
      { eventName: 'PARTY_INVITE' },
      { eventName: 'BOOST_EXPIRING' },
      { eventName: 'ACCOUNT_SETUP' },
    ],
  });
  await openHome();
  await screen.findByText('1 / 3');
  const { currentBoostPendingAction } = store.getState().pendingActions;
  expect(currentBoostPendingAction.eventName).toBe('BOOST_EXPIRING');
  const [join] = screen.getAllByRole('button', { name: 'Join' });
  await user.press(join as never);
  await waitFor(() => expect(history().at(-1)).toBe('Party'));
  await screen.findByText('1 / 2', { includeHiddenElements: true });
});

test('nobody is reminded of a boost that is gone', async () => {
  const pendingActions = [{ eventName: 'BOOST_EXPIRING' }, { eventName: 'PARTY_INVITE' }] as const;
  await sandbox.give(login, { boosts: [{}], pendingActions: [...pendingActions] });
  await openHome();
  await act(updateCashBackVouchers);
  await screen.findByText('A boost is about to expire');
  await sandbox.give(login, { boosts: [] });
  await act(updateCashBackVouchers);
  await screen.findByText('You are invited');
  expect(screen.queryByText('A boost is about to expire')).toBeNull();
});

test('the link that brought a member opens without its secrets, and not over what they have begun', async () => {
  await sandbox.changeMember(login, {
    referredLinkParams: { screen: 'Invite', '~click_id': 'c1', tags: 'a,b', jwtToken: 'secret' },
  });
  const heard: object[] = [];
  const stopListening = onLink((link) => heard.push(link?.params ?? {}));
  await sandbox.fault({ on: '/api/v3/home-query', held: true });
  await openHome();
  await sandbox.heldRequest();
  await open('Party');
  await act(sandbox.release);
  await screen.findByText('Hey, Ada', { includeHiddenElements: true });
  expect(heard).toEqual([]);
  await goBack();
  await waitFor(() => expect(heard).toEqual([{ screen: 'Invite', '~click_id': 'c1', tags: ['a', 'b'] }]));
  stopListening();
});
