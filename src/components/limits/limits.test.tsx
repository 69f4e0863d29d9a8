/*
 * Runs amount pages against a sandbox backend and the real store, and checks what the member reads
 * and where the presses lead. Small pages join the amount entry, the display and the numpad;
 * helpers press keys, switch the funding source and read the line under the amount. Many tests
 * hold, delay or fail a request to fix the order in which answers arrive, so the order of their
 * steps is part of what they check. Each starts signed in as ada with a bank account as source.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Numpad } from '@/components/amount/Numpad';
import { TransactionAmount, type TransactionAmountHandle } from '@/components/amount/TransactionAmount';
import type { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { useLimitsAndStats } from '@/hooks/limits/useLimitsAndStats';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import { loadBalance } from '@/hooks/wallet/useBalance';
import { standIns } from '@/platform/standIns';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { setMaxLimit } from '@/store/slices/limitsAndStats';
import { setFundingSource } from '@/store/slices/payment';
import { store } from '@/store/store';
import { Blank, container, goBack, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { AvailableToSpendHeader } from './spendPower/AvailableToSpendHeader';

const sandbox = sandboxForApp();

/**
 * The smallest page on which the limits can work. The entry hook owns the amount: the numpad
 * reports keys to it, and both the display and the numpad get the resulting amount back, so a
 * capped amount shows in both.
 */
function AmountPage({ type }: { type: TransactionType }) {
  const display = useRef<TransactionAmountHandle>(null);
  const entry = useTransactionAmountEntry(type, display);
  const { resetLimitsAndStats, initLimitsAndStats } = useLimitsAndStats(type);
  useEffect(() => {
    // Resetting comes first, so that limits of the page before are gone while the new ones load.
    // The empty dependency list runs this once per mount.
    resetLimitsAndStats();
    void initLimitsAndStats();
  }, []);
  return (
    <View>
      <TransactionAmount
        ref={display}
        transactionType={type}
        displayedAmount={entry.transactionAmount}
        enteredAmount={entry.enteredAmount}
      />
      <Numpad
        externalInput={{ input: entry.transactionAmount }}
        maxCharacters={entry.getMaxNumpadCharacters()}
        onPress={entry.onEnteredAmount}
      />
    </View>
  );
}

const DepositPage = () => <AmountPage type="DEPOSIT" />;
const GiftCardPage = () => <AmountPage type="GIFT_CARD" />;
const WithdrawPage = () => <AmountPage type="WITHDRAW" />;

/**
 * DepositPage stands first, and tests that render this set start on it.
 */
const pages = { DepositPage, GiftCardPage, Invite: Blank, VerifyCIPEntry: Blank };

/**
 * Each press is awaited before the next, so a key meets the amount that the key before it left. A
 * button that is not on the screen makes the test fail here.
 */
const press = async (...keys: string[]) => {
  for (const name of keys) await fireEvent.press(screen.getByRole('button', { name }));
};
/**
 * The type doubles as the id, so two calls with the same type choose the same source. It is set
 * for DEPOSIT, whichever page is tested.
 */
const pay = (payment_method_type: PaymentMethodType) =>
  act(async () => {
    store.dispatch(setFundingSource({ id: payment_method_type, payment_method_type }, 'DEPOSIT'));
  });
/**
 * Gives undefined when no such text is shown, and throws when several match. "You need at least"
 * and "We could not" are outside the pattern, so tests of those texts look them up directly.
 */
const line = () => screen.queryByText(/^(Min|Max|Enter|Verify|You've)/)?.props.children;
const lineReads = (text: string) => waitFor(() => expect(line()).toBe(text));
/**
 * Counts the requests of one operation that reached the sandbox.
 */
const asked = async (operation: string) => (await sandbox.requests(operation)).length;

beforeEach(async () => {
  await signInOnPhone(sandbox, 'ada');
  await pay('BANK_ACCOUNT');
});

test('an amount beyond the maximum becomes the maximum, and the limit is named for a moment', async () => {
  await renderRoutes(pages);
  await lineReads('Min $5 - Max $500');
  // Clears the calls recorded while the page was opening, so the list below holds just the four
  // key presses.
  standIns.reset();
  await press('5', '0', '0', '0');
  expect(screen.getByLabelText('$500')).toBeOnTheScreen();
  // 5, 50 and 500 are within the maximum; 5000 is beyond it, becomes 500 and gives the heavy
  // impact instead of a selection.
  expect(standIns.calls('haptics').map(({ call }) => call)).toEqual([
    'selection',
    'selection',
    'selection',
    'heavyImpact',
  ]);
  expect(line()).toBe('Enter no more than $500.00');
  // The notice goes with the next key, and the range is back.
  await press('Delete');
  expect(line()).toBe('Min $5 - Max $500');
});

test('another kind of source brings its own limits, also when the first report comes late', async () => {
  // Keeps the report for the bank account open while the source changes to a card, so the answers
  // arrive in the opposite order.
  await sandbox.fault({ on: 'getLimitsAndStatsBase', held: true });
  await renderRoutes(pages);
  await sandbox.heldRequest();
  await pay('BANK_CARD');
  await lineReads('Min $5 - Max $250');
  // The card's limits are shown already, yet loading lasts until the held first report is in.
  expect(store.getState().limitsAndStats.loading).toBe(true);
  await sandbox.release();
  await waitFor(() =>
    expect(store.getState().limitsAndStats).toMatchObject({ loaded: true, loading: false }),
  );
  // The late report belongs to the bank account, whose maximum is 500; it must not replace the
  // card's 250. The count below shows that the card's limits were asked for only once.
  expect(line()).toBe('Min $5 - Max $250');
  expect(await asked('getLimitsAndStatsWithUserSpend')).toBe(1);
});

test('limits that could not be loaded arrive when the member comes back to the page', async () => {
  await sandbox.fault({ on: 'getLimitsAndStatsBase', status: 400 });
  await renderRoutes(pages);
  await waitFor(() => expect(store.getState().limitsAndStats.loading).toBe(false));
  // A failed load leaves no line at all, not one with zeros.
  expect(line()).toBeUndefined();
  await open('Invite');
  await goBack();
  await lineReads('Min $5 - Max $500');
});

test('a page never keeps the limits of another one', async () => {
  await sandbox.fault({ on: 'getLimitsAndStatsBase', held: true });
  await renderRoutes(pages);
  await sandbox.heldRequest();
  await open('GiftCardPage');
  // Waiting here before the release makes sure that the gift card page has its limits when the
  // deposit page's answer arrives.
  await waitFor(() => expect(store.getState().limitsAndStats.loaded).toBe(true));
  await sandbox.release();
  // Gives the released answer a chance to reach the store; without it the check could pass simply
  // by being early.
  await act(async () => {});
  expect(store.getState().limitsAndStats.maxLimit?.remainingAmount).toBe(2000);
  // The deposit page has to fetch its own 500 again, as the store holds one set of limits for all
  // pages.
  await goBack();
  await waitFor(() => expect(store.getState().limitsAndStats.maxLimit?.remainingAmount).toBe(500));
});

test('a late report does not count for the page that has been opened since', async () => {
  const reports = () => sandbox.requests('getLimitsAndStatsBase');
  await sandbox.fault({ on: 'getLimitsAndStatsBase', held: true });
  await renderRoutes(pages);
  await sandbox.heldRequest();
  // Set after the first request is held, so it strikes the gift card page's request and not that
  // of the deposit page.
  await sandbox.fault({ on: 'getLimitsAndStatsBase', status: 400 });
  await open('GiftCardPage');
  await waitFor(() => expect(store.getState().limitsAndStats.loading).toBe(false));
  await sandbox.release();
  // The deposit page's late success is listed first, then the gift card page's failure.
  await waitFor(async () => expect((await reports()).map(({ status }) => status)).toEqual([200, 400]));
  // Its answer is there before that of a later request.
  await act(() => loadFundingSources());
  // The success belongs to a page no longer in front. Counting it would mark the gift card page as
  // loaded with limits of a deposit.
  expect(store.getState().limitsAndStats.loaded).toBe(false);
});

test('near what needs no identity check the line offers the check, and beyond it the amount waits for it', async () => {
  // Replaces the sign-in of ada from beforeEach.
  await signInOnPhone(sandbox, 'ben');
  await sandbox.give('ben@zelto.test', { movedToday: { GIFT_CARD: 800 } });
  await renderRoutes({ GiftCardPage, VerifyCIPEntry: Blank });
  await screen.findByText('Maximum spend: $200.00');
  await press('2', '5', '0');
  // The wording violationText keeps for a limit with isCIPLimit; other maximums read "Enter no
  // more than".
  expect(line()).toBe('Verify to spend more than $250.00');
  await press('About this limit');
  expect(container.getCurrentRoute()?.name).toBe('VerifyCIPEntry');
});

test('once nothing is left without the identity check, what explains the limit leads there, and no button besides', async () => {
  await renderRoutes({ GiftCardPage, VerifyCIPEntry: Blank });
  await lineReads('Max $2,000');
  const { maxLimit } = store.getState().limitsAndStats;
  const leave = (remainingAmount: number) =>
    act(async () => {
      // Spreads the loaded limit, so only the identity flag and the remaining sum differ from what
      // the backend sent.
      if (maxLimit) store.dispatch(setMaxLimit({ ...maxLimit, isCIPLimit: true, remainingAmount }));
    });
  await leave(50);
  await screen.findByText('Increase your limit');
  await leave(0);
  await lineReads("You've exceeded your spend limits");
  expect(screen.queryByText('Increase your limit')).toBeNull();
  // With the button gone, explanationOf no longer has to avoid offering the check twice, so the
  // icon leads to it.
  await press('About this limit');
  expect(container.getCurrentRoute()?.name).toBe('VerifyCIPEntry');
});

test('a withdrawal shows what may be withdrawn, less what was withdrawn today', async () => {
  // After 1400.01 the day has 99.99 left, far below the 2000 in cash, so the daily budget sets the
  // maximum. The odd cent also shows that the line keeps cents when the sum is not whole.
  await sandbox.give('ada@zelto.test', { movedToday: { WITHDRAW: 1400.01 }, cash: 2000, rewards: 0 });
  await loadBalance();
  await renderRoutes({ WithdrawPage });
  await lineReads('Min $5 - Max $99.99');
  await press('About this limit');
  await press('See all limits');
  const rows = screen.getAllByText(/Withdrawn|Daily|^Available/).map(({ props }) => props.children);
  // The first three matches are the rows of the daily budget in the order limitRows gives them;
  // later matches belong to other rows.
  expect(rows.slice(0, 3)).toEqual(['Daily Limit', 'Withdrawn Today', 'Available']);
  expect(screen.getAllByText('$99.99')).not.toHaveLength(0);
});

test('an amount page that stayed open over night goes by what may be withdrawn today', async () => {
  await sandbox.give('ada@zelto.test', { movedToday: { WITHDRAW: 1500 }, cash: 2000, rewards: 0 });
  await loadBalance();
  await renderRoutes({ WithdrawPage });
  await screen.findByText(/exceeded your withdraw limits/);
  // The new day is set up before the return, and the report is held so that the state in between
  // can be checked.
  await sandbox.give('ada@zelto.test', { movedToday: { WITHDRAW: 0 } });
  await sandbox.fault({ on: 'getLimitsAndStatsBase', held: true });
  await comeBackAfter(60 * 12);
  await sandbox.heldRequest();
  // Nobody waits for it: until then the button leads on by what is held.
  expect(store.getState().limitsAndStats).toMatchObject({ loaded: true, loading: false });
  await sandbox.release();
  // The fresh report replaces the exhausted message without the page being opened again.
  await lineReads('Min $5 - Max $1,000');
});

test('a balance below the smallest withdrawal is no limit that was exceeded', async () => {
  await sandbox.give('ada@zelto.test', { cash: 3, rewards: 0 });
  await loadBalance();
  await renderRoutes({ WithdrawPage });
  // 3 is below the minimum of 5, so exhaustedText speaks of the balance and not of exceeded
  // limits.
  const said = await screen.findByText('You need at least $5 to withdraw');
  await press('2');
  // The same element must still be mounted, so typing an amount does not replace the message.
  expect(said).toBeOnTheScreen();
});

test('what a limited source brings goes with the source', async () => {
  const limited = { id: 'limited', payment_method_type: 'BANK_ACCOUNT', isLimited: true } as const;
  await act(async () => {
    store.dispatch(setFundingSource({ ...limited, limitedTierLevel: 2, limitedTierSpent: 450 }, 'DEPOSIT'));
  });
  await renderRoutes(pages);
  await screen.findByText('Limited funding source');
  // The new source has the same type as the limited one, so the switch must be noticed by more
  // than the type.
  await pay('BANK_ACCOUNT');
  await lineReads('Min $5 - Max $500');
  expect(screen.queryByText('Limited funding source')).toBeNull();
});

test('a business account is applied for only with “Get your link”', async () => {
  await renderRoutes({ GiftCardPage });
  await lineReads('Max $2,000');
  await press('About this limit');
  await userEvent.press(screen.getByText(/^Upgrade to a Zelto Business/));
  // Pressing the offer alone sends nothing; the request goes out with the button, and once.
  expect(await asked('upgradeToBusinessAccount')).toBe(0);
  await press('Get your link');
  expect(await screen.findByText('Application link sent')).toBeOnTheScreen();
  expect(await asked('upgradeToBusinessAccount')).toBe(1);
});

test('limits that could not be loaded are asked for by a press in their place', async () => {
  await sandbox.fault({ on: 'getLimitsAndStatsBase', status: 400 });
  await renderRoutes(pages);
  await fireEvent.press(await screen.findByText(/^We could not load your limits/));
  // Either bound may come first in the line, so this asks only for a "Min" or "Max" at the start.
  await waitFor(() => expect(line()).toMatch(/^M/));
  expect(screen.queryByText(/^We could not/)).toBeNull();
});

test('limits that were lost while those of another source came are not waited for in silence', async () => {
  await sandbox.fault({ on: 'getLimitsAndStatsBase', held: true, status: 400 });
  await renderRoutes(pages);
  await sandbox.heldRequest();
  // The card's limits are slow, so the first request fails while they are still on their way. The
  // message has to appear then, although another answer is expected.
  await sandbox.fault({ on: 'getLimitsAndStatsWithUserSpend', delay: 500 });
  await pay('BANK_CARD');
  await sandbox.release();
  await fireEvent.press(await screen.findByText(/^We could not load your limits/));
  await lineReads('Min $5 - Max $250');
  await waitFor(() =>
    expect(store.getState().limitsAndStats).toMatchObject({ loaded: true, loading: false }),
  );
});

/**
 * The test never closes the header, so the callback does nothing.
 */
const SpendHeader = () => <AvailableToSpendHeader onClose={() => {}} />;
const ofTheDay = { type: 'DAILY', order: 1, isCIPLimit: false, isLimitTypeWithStats: true };

test('what is left to spend has the colour of the shop, also of one that was chosen without it', async () => {
  const merchantsAndOffersRS = [{ merchant_id: 'harbor', primary_color: '#224455' }];
  store.dispatch({ type: 'SET_MERCHANTS_AND_OFFERS_RS', merchantsAndOffersRS });
  // Chosen without a colour; only the merchant list above holds one for this id, and the header
  // has to find it there.
  store.dispatch(setGiftCardMerchant({ merchantId: 'harbor', name: 'Harbor Coffee' }));
  // Put straight into the store, as this route has no amount page that would load limits.
  store.dispatch(
    setMaxLimit({
      ...ofTheDay,
      category: 'TRANSACTION',
      limitType: 'DAILY',
      limitAmount: 100,
      remainingAmount: 40,
    }),
  );
  await renderRoutes({ SpendHeader });
  // Styles may be nested arrays, so they are flattened before the colour is compared. Exactly one
  // element inside the bar may carry it.
  const fills = screen
    .getByRole('progressbar')
    .queryAll(({ props }) => StyleSheet.flatten(props.style)?.backgroundColor === '#224455');
  expect(fills).toHaveLength(1);
});
