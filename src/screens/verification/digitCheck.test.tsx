import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { store } from '@/store/store';
import {
  Blank,
  button,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { VerifyCIPEnterSSN } from './VerifyCIPEnterSSN';
import { VerifyCIPLegalNameConfirmation } from './VerifyCIPLegalNameConfirmation';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const verify = '/api/v2/user/cip/verify';
const member = 'jo@zelto.test';

afterEach(async () => {
  jest.restoreAllMocks();
  await leaveApp();
});

const otherWay = () => screen.queryByText('Let’s try another way to get you verified');

async function openCheck(identityCheck: object, country = 'United States') {
  const address = { addressId: '00000000-0000-4000-8000-000000000001', streetAddressLine2: null };
  await sandbox.changeMember(member, {
    addresses: [
      {
        ...address,
        country,
        type: 'LEGAL',
        streetAddressLine1: '12 Harbor Street',
        city: 'Oakland',
        state: 'CA',
        postalCode: '94607',
      },
    ],
  });
  await sandbox.give(member, { identityCheck });
  await signInOnPhone(sandbox, 'jo');
  await renderRoutes({
    Home: Blank,
    AccountInfo: Blank,
    VerifyCIPEntry: Blank,
    SelectAddress: Blank,
    VerifyCIPLegalNameConfirmation,
    UpdateDateOfBirth: Blank,
    VerifyCIPCollectionDetails: Blank,
    VerifyCIPEnterSSN,
    VerificationLoadingScreen: Blank,
    VerifyCIPCompletion: Blank,
    Support: Blank,
  });
  await open('AccountInfo');
  await open('VerifyCIPEntry');
  await open('SelectAddress');
}

async function enter(digits: string) {
  for (const digit of digits) await user.press(screen.getByLabelText(digit));
  await user.press(button('Next'));
  await waitFor(async () => expect((await sandbox.requests(verify)).at(-1)?.status).toBeTruthy());
}

test('the right digits end the whole road, and nothing that lay below it', async () => {
  await openCheck({});
  await open('VerifyCIPEnterSSN', { fiveDollarChallenge: true });
  await sandbox.fault({ on: 'userByUserId', held: true });
  await enter('0042');
  await waitFor(() => expect(history()).toEqual(['Home', 'AccountInfo', 'VerifyCIPCompletion']));
  // However late the member's new record comes.
  expect(store.getState().user.user.isKycVerified).toBe(true);
  await sandbox.release();
});

test.each([
  [
    'with three tries left',
    { triesLeft: 4 },
    'These digits don’t match your details. You have 3 more attempts.',
    false,
  ],
  ['with two tries left', { triesLeft: 3 }, undefined, true],
] as const)('wrong digits %s', async (_, check, message, isOtherWay) => {
  await openCheck(check);
  await open('VerifyCIPEnterSSN');
  await enter('1111');
  await waitFor(() => expect([shownAlert()?.message, !!otherWay()]).toEqual([message, isOtherWay]));
  expect(screen.getByText('9999')).toBeOnTheScreen();
  expect(screen.getByLabelText('1')).toBeEnabled();
});

test('an account in review needs no more digits: the page keeps offering the other way, and the way back leaves the road', async () => {
  await openCheck({ finding: 'REVIEW' });
  await open('VerifyCIPEnterSSN');
  await enter('0042');
  await waitFor(() => expect(otherWay()).toBeOnTheScreen());
  await user.press(screen.getByText('Try later'));
  expect(screen.getByLabelText('1')).toBeDisabled();
  expect(JSON.stringify(screen.toJSON())).not.toContain('ActivityIndicator');
  await user.press(button('Submit my ID'));
  await waitFor(() => expect(history().at(-1)).toBe('VerificationLoadingScreen'));
  await goBack();
  await user.press(screen.getAllByRole('button', { name: 'Back' }).at(-1) as never);
  expect(history()).toEqual(['Home', 'AccountInfo']);
});

test('a name that was corrected after a lost answer gets a verdict of its own', async () => {
  await openCheck({ lastFour: '9999' });
  await open('VerifyCIPEnterSSN');
  await sandbox.fault({ on: verify, happened: true, status: 503 });
  await enter('0042');
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t confirm this.'));
  await goBack();
  await sandbox.give(member, { identityCheck: {} });
  await open('VerifyCIPLegalNameConfirmation');
  await user.type(screen.getByLabelText('Legal First Name'), 'anna');
  await user.press(button('Next'));
  await waitFor(() => expect(history().at(-1)).toBe('UpdateDateOfBirth'));
  await open('VerifyCIPEnterSSN');
  await enter('0042');
  await waitFor(() => expect(history().at(-1)).toBe('VerifyCIPCompletion'));
});

test('there is no way back while a try is on its way: the member learns how it went', async () => {
  await openCheck({});
  await open('VerifyCIPEnterSSN');
  await sandbox.fault({ on: verify, held: true });
  for (const digit of '0042') await user.press(screen.getByLabelText(digit));
  await user.press(button('Next'));
  await sandbox.heldRequest();
  await goBack();
  expect(history().at(-1)).toBe('VerifyCIPEnterSSN');
  await act(() => sandbox.release() as Promise<void>);
  await waitFor(() => expect(history().at(-1)).toBe('VerifyCIPCompletion'));
});

test('digits that are refused while the member reads another page are not left there to be sent again', async () => {
  await openCheck({});
  await open('VerifyCIPEnterSSN');
  await sandbox.fault({ on: verify, held: true });
  for (const digit of '1111') await user.press(screen.getByLabelText(digit));
  await user.press(button('Next'));
  await sandbox.heldRequest();
  await open('Support');
  await act(() => sandbox.release() as Promise<void>);
  await waitFor(async () => expect((await sandbox.requests(verify))[0]?.status).toBe(200));
  expect(shownAlert()).toBeNull();
  await goBack();
  await waitFor(() => expect(shownAlert()?.title).toBe('Information mismatch'));
  expect(screen.getByText('9999')).toBeOnTheScreen();
});

test('nobody hears of a name that somebody else could not save', async () => {
  await openCheck({});
  await open('VerifyCIPLegalNameConfirmation');
  await sandbox.fault({ on: 'updateUserDetails', held: true, status: 400 });
  await user.press(button('Next'));
  await sandbox.heldRequest();
  await act(() => signInOnPhone(sandbox, 'finn'));
  await sandbox.release();
  await waitFor(() => expect(button('Next')).toBeEnabled());
  expect(shownAlert()).toBeNull();
});

test('a name of blanks is none, and one that is not saved leads nowhere', async () => {
  await openCheck({});
  await open('VerifyCIPLegalNameConfirmation');
  const name = screen.getByLabelText('Legal First Name');
  await user.clear(name);
  await user.type(name, '  ');
  expect(await screen.findByText('First name cannot be empty')).toBeOnTheScreen();
  expect(button('Next')).toBeDisabled();

  await user.type(name, 'Joanna ');
  await sandbox.fault({ on: 'updateUserDetails', code: 'US-0006' });
  await user.press(button('Next'));
  await waitFor(() => expect(shownAlert()).toBeTruthy());
  expect(history().at(-1)).toBe('VerifyCIPLegalNameConfirmation');
  await waitFor(() => expect(button('Next')).toBeEnabled());
  await user.press(button('Next'));
  await waitFor(() => expect(history().at(-1)).toBe('UpdateDateOfBirth'));
});
