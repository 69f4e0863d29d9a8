import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { Blank, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { DocumentSubmissionFeedback } from './DocumentSubmissionFeedback';
import { IDInfo } from './IDInfo';
import { IDSelfieScreen } from './IDSelfieScreen';
import { IDTypeSelection } from './IDTypeSelection';
import { IDVerificationScreen } from './IDVerificationScreen';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const attempt = '/api/v2/user/verification/document/attempt';
const submission = '/api/v2/user/verification/document/submit';

afterEach(async () => {
  jest.restoreAllMocks();
  await leaveApp();
});

const slice = () => store.getState().documentVerification;
const press = async (text: string) => user.press(await screen.findByText(text));
const bodies = async (path: string) => (await sandbox.requests(path)).map(({ body }) => body);

async function photograph(shows: string) {
  standIns.next('documentCamera', shows);
  await user.press(screen.getByRole('button', { name: 'Take photo' }));
}

async function choosePassport() {
  await signInOnPhone(sandbox, 'jo');
  await renderRoutes({
    Home: Blank,
    TabPay: Blank,
    AccountInfo: Blank,
    IDInfo,
    IDTypeSelection,
    IDVerificationScreen,
    IDSelfieScreen,
    DocumentSubmissionFeedback,
    Support: Blank,
  });
  await open('AccountInfo');
  await open('IDInfo');
  await press('Continue');
  standIns.next('permissions', 'granted');
  await press('Passport');
}

test('what is not seen is photographed again, and only both pictures together are submitted', async () => {
  await choosePassport();
  await photograph('blurred');
  await screen.findByText('Please resubmit your ID');
  const { onClick } = screen.getByRole('button', { name: 'Try again' }).props;
  await act(async () => {
    onClick({});
    onClick({});
  });
  await waitFor(async () => expect(await bodies(attempt)).toMatchObject([{ isSupportedId: false }]));
  expect(slice()).toMatchObject({ isSupportedId: null, documentType: 'PASSPORT' });

  expect(await bodies(attempt)).toHaveLength(1);

  await photograph('fail');
  await waitFor(() => expect(store.getState().alerts.alert?.title).toBe('That didn’t work.'));
  await photograph('sharp');
  await screen.findByText('Almost done. Let’s capture a quick selfie.');
  expect(slice()).toMatchObject({ isSupportedId: true, documentRetryCount: 1 });
  await press('Continue to take selfie');

  await sandbox.fault({ on: submission, status: 400 });
  await photograph('sharp');
  await waitFor(() => expect(store.getState().alerts.alert?.title).toBe('We couldn’t submit your ID.'));
  expect(history().at(-1)).toBe('IDSelfieScreen');
  await photograph('sharp');
  await screen.findByText("You're set!");
  expect(history()).toEqual(['Home', 'AccountInfo', 'DocumentSubmissionFeedback']);
  expect(slice()).toMatchObject({ idImage: null, selfieImage: null, vouchedSession: null });
});

test('an ID that arrives while the member reads another page is not asked for again', async () => {
  await choosePassport();
  await photograph('sharp');
  await user.press(await screen.findByText('Continue to take selfie'));
  await sandbox.fault({ on: submission, held: true });
  await photograph('sharp');
  await sandbox.heldRequest();
  await open('Support');
  await act(() => sandbox.release() as Promise<void>);
  await waitFor(() => expect(slice().idImage).toBeNull());
  expect(history().at(-1)).toBe('Support');
  await goBack();
  expect(await screen.findByText("You're set!")).toBeOnTheScreen();
});

test('who gives up and begins again keeps what was begun', async () => {
  await choosePassport();
  await photograph('nothing');
  await screen.findByText('Please resubmit your ID');
  await sandbox.fault({ on: attempt, held: true });
  await press('Not now');
  await sandbox.heldRequest();
  expect(history().at(-1)).toBe('TabPay');

  await open('IDTypeSelection');
  await press('Photo ID');
  await photograph('sharp');
  await screen.findByText('Almost done. Let’s capture a quick selfie.');
  const { idImage, vouchedSession } = slice();
  await act(async () => {
    await sandbox.release();
    while (!(await sandbox.requests(attempt))[0]?.status) await new Promise(setImmediate);
  });
  expect(idImage).toBeTruthy();
  expect(slice()).toMatchObject({ idImage, vouchedSession, documentType: 'GOVERNMENT_ID' });
});

test.each([
  ['blocked', ['Sorry', 'Access to camera has been denied']],
  ['unavailable', ['Sorry, your device does not support camera', undefined]],
])('a camera that is %s leads nowhere but to a word about it', async (state, words) => {
  const dialog = jest.spyOn(system, 'dialog').mockImplementation(() => {});
  await signInOnPhone(sandbox, 'jo');
  await renderRoutes({ Home: Blank, IDTypeSelection, IDVerificationScreen });
  await open('IDTypeSelection');
  standIns.next('permissions', state);
  await press("Driver's License");
  await waitFor(() => expect(dialog.mock.calls[0]?.slice(0, 2)).toEqual(words));
  expect(history()).toEqual(['Home', 'IDTypeSelection']);
  expect(slice().documentType).toBe('DRIVER_LICENSE');
});
