import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import { Blank, history, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { Support } from './Support';

const sandbox = sandboxForApp();

const press = (text: string) => userEvent.press(screen.getByText(text));
/**
 * Gives the last argument of each recorded platform call with that name, in order; for openUrl
 * that is the link.
 */
const told = (call: string) =>
  standIns
    .calls('system')
    .filter((one) => one.call === call)
    .map(({ args }) => args.at(-1));

/**
 * Home lies below Support, which gives the bug report a page to name and Close a page to return
 * to.
 */
async function openSupport() {
  await renderRoutes({ Home: Blank, Support });
  await open('Support');
}

beforeEach(() => signInOnPhone(sandbox, 'ada'));
// Undoes the openUrl spy, which would otherwise fail in later tests too.
afterEach(() => jest.restoreAllMocks());

// A name's & must become %26, or the rest of it would be read as a further mail field instead of
// subject text.
test.each([
  [undefined, 'VISITOR'],
  ['ada', 'ada'],
  ['x&bcc=thief@evil.test', 'x%26bcc%3Dthief%40evil.test'],
])('the mail of %s is addressed to customer service alone', async (userName, subjectEnd) => {
  const { user } = store.getState().user;
  store.dispatch({ type: 'SET_USER', user: { ...user, userName } });
  await openSupport();
  await press('Email us');
  expect(told('openUrl')).toEqual([
    `mailto:support@zelto.test?subject=App%20Support%20Request%20From%20${subjectEnd}`,
  ]);
});

test.each([
  ['ios', '+18005550102'],
  ['android', '++18005550102'],
] as const)('WhatsApp on %s gets the greeting and the number in its own form', async (os, number) => {
  standIns.set('os', os);
  await openSupport();
  await press('WhatsApp');
  expect(told('openUrl')).toEqual([
    `whatsapp://send?text=Hi%20Zelto%2C%20I%20need%20support.&phone=${number}`,
  ]);
});

test('a phone without WhatsApp says so', async () => {
  jest.spyOn(system, 'openUrl').mockRejectedValue(new Error('no app'));
  await openSupport();
  await press('WhatsApp');
  await waitFor(() => expect(told('dialog')).toEqual(['Make sure WhatsApp installed on your device']));
});

test.each([
  [true, /^Thank you!/],
  [false, /could not be sent/],
])('a bug report leaves one record and tells how it went (sent: %s)', async (isSent, answer) => {
  const path = '/api/v2/app-client/logger';
  if (!isSent) await sandbox.fault({ on: path, status: 503 });
  await openSupport();
  // Clears what opening the page has sent, so the single record counted below comes from the
  // press.
  await sandbox.forgetRequests();
  // The dialog's answer is queued before the press that opens it.
  standIns.next('dialog', 'Report a bug');
  await press('Report a bug');
  expect(await screen.findByText(answer)).toBeTruthy();
  const records = await sandbox.requests(path);
  expect(records).toHaveLength(1);
  expect(records[0]?.body).toMatchObject({
    message: 'Bug report',
    additional_details: { appVersion: LOCAL_APP_VERSION, route: 'Home', brand: 'Apple' },
  });
});

test.each([
  ['99.0.0', 1],
  [LOCAL_APP_VERSION, 0],
  [null, 0],
])('with %s in the store, %i ways to update', async (storeVersion, ways) => {
  standIns.set('storeVersion', storeVersion);
  await openSupport();
  // Waits for the version first: the query below does not wait, and a count of 0 would pass too
  // early.
  await screen.findByText(`ZELTO V${LOCAL_APP_VERSION}.1`);
  expect(screen.queryAllByText('Update')).toHaveLength(ways);
  await userEvent.press(screen.getByLabelText('Close'));
  expect(history()).toEqual(['Home']);
});
