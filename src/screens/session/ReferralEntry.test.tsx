/*
 * Renders the invitation page with referrals put straight into the store, and checks the name, the
 * initials, the warnings and the way on to Entry. Alerts and referral live in the shared store, so
 * both are cleared before each test. The last test gets its referral from a sandbox link, because
 * the sandbox must know the invitation to expire it.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { store } from '@/store/store';
import { Blank, history, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { ReferralEntry } from './ReferralEntry';

const sandbox = sandboxForApp();

beforeEach(() => {
  hideAlert();
  store.dispatch({ type: 'RESET_REFERRAL' });
});

const show = async (referral?: Record<string, unknown>) => {
  if (referral) store.dispatch({ type: 'SET_REFERRAL', referral });
  await renderRoutes({ ReferralEntry, Entry: Blank });
};

// Underscores separate the parts of a full name. The first part is shown whole and the second as
// one letter, so 'Mary_Ann_Lee' gives 'Mary A' and MA. A business name wins over the full name,
// and a list is joined by its comma again.
test.each([
  ['a member', { user_full_name: 'Ann_Lee' }, 'Ann L', 'AL'],
  ['a member with two first names', { user_full_name: 'Mary_Ann_Lee' }, 'Mary A', 'MA'],
  ['a business', { user_full_name: 'Ann_Lee', business_name: 'North Bay Bakery' }, 'North Bay Bakery', 'NB'],
  ['a name with a comma', { business_name: ['Lee', ' Sons'] }, 'Lee, Sons', 'LS'],
])('the invitation of %s names them', async (_, referral, name, initials) => {
  await show(referral);
  screen.getByText(name);
  screen.getByText(initials, { includeHiddenElements: true });
  expect(store.getState().alerts.alert).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Start earning' }));
  expect(history()).toEqual(['ReferralEntry', 'Entry']);
});

test('initials stand in for a picture that does not load', async () => {
  await show({ user_full_name: 'Ann_Lee', account_avatar_url: 'https://pictures.test/ann.png' });
  expect(screen.queryByText('AL')).toBeNull();
  await fireEvent(screen.getByLabelText('Ann L'), 'error');
  screen.getByText('AL', { includeHiddenElements: true });
});

test('an invitation of nobody says so and can still be followed', async () => {
  await show();
  expect(store.getState().alerts.alert).toMatchObject({ title: 'Error Processing Referral' });
  screen.getByText('E', { includeHiddenElements: true });
  screen.getByRole('button', { name: 'Start earning' });
  await act(async () => store.dispatch({ type: 'SET_REFERRAL', referral: { user_full_name: '' } }));
  screen.getByText('A Zelto member');
});

test('an invitation that counts no more says so before anybody signs up with it', async () => {
  const { params } = await sandbox.openLink({ kind: 'invite', login: 'ada@zelto.test' });
  await show(params);
  await screen.findByText('ACTIVE REFER LINK');
  await sandbox.expireInvitation('ada@zelto.test');
  // The same link once more, on another day.
  await act(async () => store.dispatch({ type: 'RESET_REFERRAL' }));
  // The id is the same as before. The page asks about an id only when it changes, so the reset in
  // between is what brings a second check.
  await act(async () => store.dispatch({ type: 'SET_REFERRAL', referral: params }));
  await screen.findByText('EXPIRED REFER LINK');
  screen.getByText(/Ask for a new refer code/);
});
