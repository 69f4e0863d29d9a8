import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { User } from '@/store/records/member';
import { FORGET_ACCOUNT } from '@/store/rootReducer';
import { setCampaignsWithAccessLevel } from '@/store/slices/campaigns';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { store } from '@/store/store';
import { drawerRoutes } from './drawerRoutes';
import { homeRoutes } from './homeRoutes';
import { mainRoutes } from './mainRoutes';
import { maximizeRoutes } from './maximizeRoutes';
import { NavigationService } from './NavigationService';
import { partyRoutes } from './partyRoutes';
import { type Route, returnToOpenRoutes, screensOf, stackOptions } from './routes';
import { shopRoutes } from './shopRoutes';
import { socialRoutes } from './socialRoutes';
import { walletRoutes } from './walletRoutes';

const Blank = () => null;
const resetPages = ['ResetPinAuthCode', 'CreatePin'];
const tables = {
  mainRoutes,
  drawerRoutes,
  maximizeRoutes,
  partyRoutes,
  shopRoutes,
  socialRoutes,
  homeRoutes,
  walletRoutes,
};

test('a table names each route once, and what holds for a page holds in every table', () => {
  const rows = Object.values(tables).flat();
  for (const table of Object.values(tables)) {
    const names = table.map(({ name }) => name);
    expect(names).toEqual([...new Set(names)]);
  }
  const conditions = ({ fromLinks, opensFor }: Route) => ({ fromLinks, opensFor });
  for (const row of rows) {
    const page = row.getComponent();
    const twin = rows.find(({ name, getComponent }) => name === row.name && getComponent() === page);
    expect({ [row.name]: conditions(row) }).toEqual({ [row.name]: twin && conditions(twin) });
  }
});

test('whoever forgot the PIN can reset it in the stack that asks for it', () => {
  for (const table of Object.values(tables)) {
    const names = table.map(({ name }) => name);
    if (names.includes('CheckPin')) expect(names).toEqual(expect.arrayContaining(resetPages));
  }
});

const Stack = createStackNavigator();
const blank = (table: Route[]) => table.map((row) => ({ ...row, getComponent: () => Blank }));
const pagesOf = (table: Route[]) => () => (
  <Stack.Navigator screenOptions={stackOptions} UNSTABLE_router={returnToOpenRoutes}>
    {screensOf(Stack.Screen, blank(table))}
  </Stack.Navigator>
);
const WalletPages = pagesOf(walletRoutes);
const SocialPages = pagesOf(socialRoutes);

describe('moving inside a stack', () => {
  const container = createNavigationContainerRef<ReactNavigation.RootParamList>();
  const routes: Route[] = [
    { name: 'Shop', getComponent: () => Blank, fromLinks: [] },
    { name: 'Wallet', getComponent: () => WalletPages, fromLinks: [] },
    { name: 'SocialStack', getComponent: () => SocialPages, opensAnew: true, fromLinks: [] },
    ...blank(mainRoutes.filter(({ name }) => !['Wallet', 'Shop', 'SocialStack'].includes(name))),
  ];
  const namesIn = (state: ReturnType<typeof container.getRootState> | undefined): string[] =>
    (state?.routes ?? []).flatMap(({ name, params, state: inner }) => {
      if (inner) return namesIn(inner as typeof state);
      const { transaction, ...own } = (params ?? {}) as { transaction?: { transactionId: string } };
      return [name, transaction?.transactionId, ...Object.values(own)].filter(Boolean).join(' ');
    });
  const history = () => namesIn(container.getRootState());
  const open = (name: string, params?: object) =>
    act(() => NavigationService.navigate(name as 'Wallet', params));
  const show = (name: string, transactionId?: string) =>
    open(name, transactionId ? { transaction: { transactionId } } : undefined);

  beforeEach(async () => {
    await render(
      <NavigationContainer
        ref={(handle) => {
          container.current = handle;
          NavigationService.setTopLevelNavigator(handle);
        }}
      >
        <Stack.Navigator screenOptions={stackOptions} UNSTABLE_router={returnToOpenRoutes}>
          {screensOf(Stack.Screen, routes)}
        </Stack.Navigator>
      </NavigationContainer>,
    );
  });

  test('a route that is open is gone back to, whoever asks', async () => {
    await show('Invite');
    await show('TransactionDetail', 'A');
    await act(() => container.navigate('Invite'));
    expect(history()).toEqual(['Shop', 'Invite']);
  });

  test('what comes from outside closes nothing that the member has open', async () => {
    const openOver = (name: string, params?: object) =>
      act(() => NavigationService.openOver(name as 'Wallet', params));
    await show('Wallet');
    await show('TransactionDetail', 'A');
    await open('Invite');
    await openOver('Wallet');
    const before = history();
    expect(before.slice(-2)).toEqual(['Invite', 'Wallet']);
    await openOver('Wallet');
    expect(history()).toEqual(before);
    await openOver('TransactionDetail', { transaction: { transactionId: 'A' } });
    await act(() => NavigationService.goBack());
    await act(() => NavigationService.goBack());
    expect(history().at(-1)).toBe('Invite');
    await act(() => NavigationService.goBack());
    expect(history().at(-1)).toBe('TransactionDetail A');

    const wayOn = { returnRoute: { route: 'Shop' } };
    await open('ACHIntroduction', wayOn);
    await openOver('ACHIntroduction');
    expect(container.getCurrentRoute()?.params).toEqual(wayOn);
  });

  test('a page that closes late closes itself, not the one that the member has opened over it', async () => {
    const closeLate = (name: string) =>
      act(() => {
        const source = container.getRootState()?.routes.find((route) => route.name === name)?.key;
        container.dispatch({ ...CommonActions.goBack(), source });
      });
    await open('Giveaways');
    await open('Invite');
    await closeLate('Giveaways');
    expect(history()).toEqual(['Shop', 'Invite']);
    await closeLate('Shop');
    expect(history()).toEqual(['Shop', 'Invite']);
  });

  test('the address of a card has a page of its own above that of an identity check', async () => {
    await open('SelectAddress', { addressDetails: { type: 'LEGAL' } });
    await open('CardNumber');
    await open('SelectAddress', { addressDetails: { type: 'BILLING' } });
    const names = container.getRootState()?.routes.map(({ name }) => name);
    expect(names).toEqual(['Shop', 'SelectAddress', 'CardNumber', 'SelectAddress']);
  });

  test('two transactions are two screens, and the first is found again', async () => {
    await show('TransactionDetail', 'A');
    await show('TransactionDetail', 'B');
    expect(history()).toEqual(['Shop', 'TransactionDetail A', 'TransactionDetail B']);
    await show('TransactionDetail', 'A');
    expect(history()).toEqual(['Shop', 'TransactionDetail A']);
  });

  test('what a link names has a page of its own, and the way back still finds it', async () => {
    await open('P2PTransactionDetails', { p2pTransactionId: 'A' });
    await open('P2PTransactionDetails', { p2pTransactionId: 'B' });
    const both = ['Shop', 'P2PTransactionDetails A', 'P2PTransactionDetails B'];
    expect(history()).toEqual(both);
    await open('Invite');
    await open('P2PTransactionDetails');
    expect(history()).toEqual(['Shop', 'P2PTransactionDetails A', 'P2PTransactionDetails']);
  });

  test.each([
    [
      'GiftCardInWallet',
      (giftCardId: string) => ({ type: 'SET_SELECTED_GIFT_CARD', selectedGiftCard: { giftCardId } }) as const,
    ],
    ['GiftCardAmountEntry', (merchantId: string) => setGiftCardMerchant({ merchantId })],
  ])(
    '"%s" without a name is the page of what is selected as it opens, and stays that',
    async (page, select) => {
      const openSelected = async (id: string) => {
        await act(() => void store.dispatch(select(id)));
        await open(page);
      };
      await openSelected('A');
      await openSelected('B');
      expect(history()).toEqual(['Shop', `${page} A`, `${page} B`]);
      await open('Invite');
      await open(page);
      expect(history()).toEqual(['Shop', `${page} A`, `${page} B`]);
      await openSelected('A');
      expect(history()).toEqual(['Shop', `${page} A`]);
    },
  );

  test('a profile opens above whatever leads to it, also when others are open below', async () => {
    const profile = (targetUserId: string) =>
      open('SocialStack', { screen: 'PublicProfile', params: { targetUserId } });
    await profile('A');
    await open('Invite');
    await profile('A');
    expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'Shop',
      'SocialStack',
      'Invite',
      'SocialStack',
    ]);
    // A link finds the stack in front.
    await open('PublicProfile', { targetUserId: 'B' });
    await open('PublicProfile', { targetUserId: 'B' });
    const walked = ['Shop', 'PublicProfile A', 'Invite', 'PublicProfile A', 'PublicProfile B'];
    expect(history()).toEqual(walked);
    await act(() => container.dispatch(StackActions.push('PublicProfile', { targetUserId: 'A' })));
    expect(history()).toEqual([...walked, 'PublicProfile A']);
  });

  const passed: User = { userId: null, trustStatus: 'PASS', isKycVerified: true, dateOfBirth: '1990-05-17' };
  test.each<[string, Partial<User>, string]>([
    ['WithdrawLanding', {}, 'WithdrawLanding'],
    ['WithdrawLanding', { trustStatus: 'LOCKED' }, 'ReviewAndVerifications'],
    ['WithdrawLanding', { trustStatus: 'PENDING_DOCUMENTS' }, 'ReviewAndVerifications'],
    ['WithdrawLanding', { trustStatus: 'FAIL' }, 'WithdrawLanding'],
    ['CashDepositAmountEntry', { trustStatus: 'REVIEW' }, 'ReviewAndVerifications'],
    ['CashDepositAmountEntry', { isKycVerified: false }, 'VerifyCIPEntry'],
    ['ReviewAndVerifications', {}, 'LimitsAndVerifications'],
    ['VerifyCIPEditSubmissionDetails', {}, 'LimitsAndVerifications'],
    ['VerifyCIPEditSubmissionDetails', { requireCipVerification: true }, 'VerifyCIPEditSubmissionDetails'],
    ['UpdateDateOfBirth', {}, 'AccountInfo'],
    ['UpdateDateOfBirth', { dateOfBirth: null }, 'UpdateDateOfBirth'],
    ['DigitalWalletCards', {}, 'DigitalWalletCards'],
    ['DigitalWalletCards', { isKycVerified: false }, 'VerifyCIPEntry'],
    ['DigitalWalletCardAdd', { kycStatus: 'PASS_INTERNATIONAL' }, 'Shop'],
  ])('"%s" opens for whom it is: %p ends on "%s"', async (name, standing, page) => {
    store.dispatch({ type: 'SET_USER', user: { ...passed, ...standing } });
    await open(name);
    expect(history()).toEqual([...new Set(['Shop', page])]);
  });

  test('a party waits until it is known whether parties are open to the member', async () => {
    for (const [current_phase, pages] of [
      ['ALPHA', ['Shop']],
      ['RELEASED', ['Shop', 'Party A']],
    ] as const) {
      await act(() => store.dispatch({ type: FORGET_ACCOUNT }));
      await open('Party', { partyId: 'A' });
      screen.getByLabelText('Loading');
      const campaigns = [{ campaign_name: 'PARTIES', current_phase }];
      await act(async () => store.dispatch(setCampaignsWithAccessLevel(campaigns)));
      await waitFor(() => expect(history()).toEqual(pages));
      expect(screen.queryByLabelText('Loading')).toBeNull();
    }
  });

  test('a page inside another stack asks too, but only when it opens', async () => {
    store.dispatch({ type: 'SET_USER', user: passed });
    await open('Wallet', { screen: 'WithdrawLanding', initial: false });
    const inside = ['Shop', 'Wallet', 'WithdrawLanding'];
    expect(history()).toEqual(inside);
    await act(() => store.dispatch({ type: 'SET_USER', user: { ...passed, trustStatus: 'LOCKED' } }));
    expect(history()).toEqual(inside);
    await act(() => NavigationService.goBack());
    await open('WithdrawLanding');
    expect(history()).toEqual(['Shop', 'Wallet', 'ReviewAndVerifications']);
  });
});
