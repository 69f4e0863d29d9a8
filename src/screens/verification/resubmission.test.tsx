import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { store } from '@/store/store';
import {
  Blank,
  container,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { typedDate } from './submissionDetails';
import { VerifyCIPEditSubmissionDetails } from './VerifyCIPEditSubmissionDetails';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const member = 'jo@zelto.test';
const verify = '/api/v2/user/cip/verify';

afterEach(async () => {
  jest.restoreAllMocks();
  await leaveApp();
});

test.each([
  ['01', '0', '01'],
  ['011', '01', '01/1'],
  ['01/', '01', '01/'],
  ['01/011', '01/01', '01/01/1'],
  ['01', '01/', '01'],
  ['0a', '0', '0'],
  ['05171990', '', '05/171/990'],
])('%s typed after %s reads %s', (typed, before, text) => {
  expect(typedDate(typed, before)).toBe(text);
});

test('whoever cannot send their details reads why as soon as the page opens', async () => {
  await sandbox.changeMember(member, { lastName: 'O’Brien', addresses: [] });
  await signInOnPhone(sandbox, 'jo');
  store.dispatch({ type: 'SET_USER_ADDRESS', addressLegal: {} });
  await renderRoutes({ Home: Blank, VerifyCIPEditSubmissionDetails });
  await open('VerifyCIPEditSubmissionDetails', { last4SSN: '0042' });
  expect(await screen.findByText('Please only use characters: a-Z -')).toBeOnTheScreen();
  expect(await screen.findByText('Please select your legal address.')).toBeOnTheScreen();
  await user.clear(screen.getByLabelText('Legal Last Name'));
  await user.type(screen.getByLabelText('Legal Last Name'), 'OBrien');
  await waitFor(() => expect(screen.queryByText(/only use/)).toBeNull());
  expect(screen.getByRole('button', { name: 'Re-submit' })).toBeDisabled();
});

async function openForm(identityCheck: object) {
  await sandbox.changeMember(member, {
    dateOfBirth: '1990-05-17T00:00:00.000Z',
    addresses: [
      {
        addressId: '00000000-0000-4000-8000-000000000001',
        type: 'LEGAL',
        streetAddressLine1: '12 harbor street',
        streetAddressLine2: null,
        city: 'NEW YORK',
        state: 'ny',
        postalCode: '10001',
        country: 'United States',
      },
    ],
  });
  await sandbox.give(member, { identityCheck });
  await signInOnPhone(sandbox, 'jo');
  await renderRoutes({
    Home: Blank,
    VerifyCIPEditSubmissionDetails,
    AddressEntryForm: Blank,
    DocumentSubmissionFeedback: Blank,
  });
  await open('VerifyCIPEditSubmissionDetails', { last4SSN: '0042' });
  await screen.findByText('12 Harbor Street\nNew York, NY, 10001\nUnited States');
}

const resubmit = () => user.press(screen.getByRole('button', { name: 'Re-submit' }));

test('corrected details are saved before the digits are checked, and cost no try when they are not', async () => {
  await openForm({});
  // The day is the same one all over the world.
  expect(screen.getByLabelText('Date Of Birth').props.value).toBe('05/17/1990');
  await user.type(screen.getByLabelText('Legal First Name'), 'anna');
  await sandbox.fault({ on: 'updateUserDetails', code: 'US-0006' });
  await resubmit();
  await waitFor(() => expect(shownAlert()?.message).toBe('Please enter your first and last name.'));
  expect(await sandbox.requests(verify)).toHaveLength(0);

  await waitFor(() => expect(screen.getByRole('button', { name: 'Re-submit' })).not.toBeBusy());
  await resubmit();
  await waitFor(() => expect(history()).toEqual(['Home', 'DocumentSubmissionFeedback']));
  expect(container.getCurrentRoute()?.params).toEqual({ statusType: 'DOCUMENT_SUBMISSION_COMPLETED' });
  await waitFor(() =>
    expect(store.getState().user.user).toMatchObject({
      firstName: 'Joanna',
      dateOfBirth: '1990-05-17T00:00:00Z',
      isKycVerified: true,
    }),
  );
});

test('the digits show to nobody among the open apps, and are gone after a long absence', async () => {
  await openForm({});
  const digits = () => screen.getByLabelText('Last 4 Digits of SSN / ITIN').props.value;
  await act(async () => standIns.send({ type: 'appState', state: 'background' }));
  screen.getByTestId('away-cover');
  await comeBackAfter(1);
  expect(screen.queryByTestId('away-cover')).toBeNull();
  expect(digits()).toBe('0042');
  await comeBackAfter(20);
  expect(digits()).toBe('');
});

test('corrected details get an answer of their own, not the lost one about those before', async () => {
  await openForm({ lastFour: '9999' });
  await sandbox.fault({ on: verify, happened: true, status: 503 });
  await resubmit();
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t confirm this.'));
  await sandbox.give(member, { identityCheck: {} });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Re-submit' })).not.toBeBusy());
  await user.type(screen.getByLabelText('Legal First Name'), 'anna');
  await resubmit();
  await waitFor(() => expect(history().at(-1)).toBe('DocumentSubmissionFeedback'));
});

test('wrong digits are told with every number of tries left; documents lead on', async () => {
  await openForm({ finding: 'DOCUMENT_VERIFICATION_REQUIRED' });
  const digits = screen.getByLabelText('Last 4 Digits of SSN / ITIN');
  await user.clear(digits);
  await user.type(digits, '1111');
  await resubmit();
  await waitFor(() => expect(shownAlert()?.title).toBe('Information mismatch'));
  await user.clear(digits);
  await user.type(digits, '0042');
  await resubmit();
  await waitFor(() => expect(history().at(-1)).toBe('DocumentSubmissionFeedback'));
  expect(container.getCurrentRoute()?.params).toEqual({
    statusType: 'SSN_FAILURE_TRUST_STATUS_PENDING_DOCS',
  });
});
