import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { verifyHold } from '@/hooks/bankCards/cardVerification';
import { bankLink } from '@/platform/bankLink';
import { store } from '@/store/store';
import { Blank, container, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { LimitsAndVerifications } from './LimitsAndVerifications';
import { ReviewAndVerifications } from './ReviewAndVerifications';
import { VerificationLoadingScreen } from './VerificationLoadingScreen';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const login = 'ada@zelto.test';

afterEach(leaveApp);

const hold = { cents: 12, failedAttempts: 0, bankChargeExpiry: '2999-01-01T00:00:00.000Z' };

async function start() {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({
    Home: Blank,
    ReviewAndVerifications,
    LimitsAndVerifications,
    VerificationLoadingScreen,
    VerifyCard: Blank,
    TabPay: Blank,
    Support: Blank,
  });
}
/** The rows as they read: number, text, and how far the step has come. */
const steps = () =>
  screen
    .queryAllByText(/^(Step \d|Verify .*|SUBMITTED|Re-Submit|Pending|Failed)$/)
    .map(({ children }) => children.join(''));

test('the steps are numbered in the order in which they are taken, and a failed reload leaves them', async () => {
  await sandbox.changeMember(login, {
    trustStatus: 'PENDING_DOCUMENTS',
    verifications: [{ verificationId: '1', verificationType: 'PASSPORT', status: 'FAILED' }],
  });
  await sandbox.give(login, {
    askedProofs: ['BANK_CARD', 'GOVERNMENT_ID', 'EMAIL'],
    bankCards: [
      { lastFourDigits: '1001', authChargeVerified: false },
      {
        lastFourDigits: '1002',
        authChargeVerified: false,
        verifications: [{ status: 'PENDING' }, { status: 'FAILED' }],
        chargeChecks: [hold],
      },
      { lastFourDigits: '1003' },
    ],
  });
  await start();
  await sandbox.fault({ on: 'getUserPendingActions', status: 400 });
  await open('ReviewAndVerifications');
  await user.press(await screen.findByText('Try again'));
  const expected = [
    ...['Step 1', 'Verify Your Email', 'SUBMITTED'],
    ...['Step 2', 'Verify Your ID', 'Re-Submit'],
    ...['Step 3', 'Verify Visa ****1001'],
    ...['Step 4', 'Verify Visa ****1002', 'Pending'],
  ];
  await waitFor(() => expect(steps()).toEqual(expected));

  await user.press(screen.getByText('Verify Visa ****1001'));
  expect(container.getCurrentRoute()).toMatchObject({
    name: 'VerifyCard',
    params: { bankCard: { lastFourDigits: '1001' } },
  });
  await sandbox.forgetRequests();
  await sandbox.fault({ on: 'getUserPendingActions', status: 400 });
  await goBack();
  await waitFor(async () => expect(await sandbox.requests('getUserPendingActions')).toHaveLength(1));
  await act(async () => {});
  expect(steps()).toEqual(expected);
});

test('what was just proven is not asked for again while answers are behind', async () => {
  await sandbox.changeMember(login, { trustStatus: 'PENDING_DOCUMENTS', verifications: [] });
  await sandbox.give(login, {
    askedProofs: ['BANK_CARD', 'GOVERNMENT_ID'],
    bankCards: [
      {
        lastFourDigits: '1001',
        authChargeVerified: false,
        verifications: [{ status: 'PENDING' }],
        chargeChecks: [hold],
      },
    ],
  });
  await start();
  await open('ReviewAndVerifications');
  await waitFor(() => expect(steps()).toEqual(expect.arrayContaining(['Verify Visa ****1001', 'Pending'])));
  await sandbox.settings({ readsBehindMs: 60_000 });
  const [card] = store.getState().payment.bankCards;
  await verifyHold(String(card?.bankCardId), 0.12);
  jest
    .spyOn(bankLink, 'open')
    .mockImplementation(async ({ token, onSuccess }) =>
      onSuccess(await sandbox.signInAtBank(token, { isCertain: false })),
    );
  await user.press(screen.getByText('Verify Your ID'));
  await waitFor(() => expect(history().at(-1)).toBe('TabPay'));
  await open('ReviewAndVerifications');
  await waitFor(() => expect(steps()).toEqual(['Step 1', 'Verify Your ID', 'SUBMITTED']));
});

test('a member with no step to take is promised none, and can ask', async () => {
  await sandbox.changeMember(login, { trustStatus: 'PENDING_DOCUMENTS' });
  await sandbox.give(login, { askedProofs: [] });
  await start();
  await open('ReviewAndVerifications');
  await user.press(await screen.findByText('Contact support'));
  expect(history()).toEqual(['Home', 'ReviewAndVerifications', 'Support']);
  await goBack();
  expect(screen.queryByText(/following steps/)).toBeNull();
});

test('whoever has been approved in the meantime is not told to be in review', async () => {
  await sandbox.changeMember(login, { trustStatus: 'REVIEW' });
  await start();
  await sandbox.changeMember(login, { trustStatus: 'PASS' });
  await open('ReviewAndVerifications');
  expect(await screen.findByText('Approved')).toBeOnTheScreen();
  expect(history()).toEqual(['Home', 'LimitsAndVerifications']);
});

test('the counts follow a kind of payment that is blocked', async () => {
  await sandbox.give(login, {
    bankAccounts: [5],
    paypalAccounts: [],
    bankCards: [{ lastFourDigits: '1001' }, { lastFourDigits: '1002', limitedTierLevel: 2 }],
  });
  await start();
  await open('LimitsAndVerifications');
  expect(await screen.findByText(/^.*1 Payment Methods Are Limited/)).toBeOnTheScreen();
  expect(screen.getByText(/2 Payment Methods Are Verified/)).toBeOnTheScreen();
  await sandbox.changeMember(login, { blockedPaymentTypes: ['BANK_CARD', 'APPLE_PAY'] });
  await goBack();
  await open('LimitsAndVerifications');
  expect(await screen.findByText(/3 Payment Methods Are Limited/)).toBeOnTheScreen();
  expect(screen.getByText(/1 Payment Methods Are Verified/)).toBeOnTheScreen();
});
