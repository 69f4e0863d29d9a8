/*
 * Runs the birthday page against the sandbox server, once as a page of its own and once as a step
 * of the identity check. Each test starts with a signed-in member whose birth date has been
 * emptied, and judges the outcome by the route history, the requests the sandbox received and the
 * store.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { hideAlert } from '@/api/alerts';
import { setToken } from '@/hooks/session/openSession';
import { store } from '@/store/store';
import { Blank, button, history, open, renderRoutes, withoutScreens } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { UpdateDateOfBirth } from './UpdateDateOfBirth';

const sandbox = sandboxForApp();
const user = userEvent.setup();

beforeEach(async () => {
  withoutScreens();
  await sandbox.changeMember('ada@zelto.test', { dateOfBirth: null });
  const { accessToken, refreshToken } = await sandbox.signIn('ada@zelto.test');
  await setToken(accessToken, refreshToken);
  hideAlert();
  await renderRoutes({ Home: Blank, UpdateDateOfBirth, VerifyCIPCollectionDetails: Blank });
});

test('a birthday is saved once it is chosen, and the member goes back', async () => {
  await open('UpdateDateOfBirth');
  expect(button('Continue')).toBeDisabled();
  await user.press(screen.getByText('1990', { includeHiddenElements: true }));
  await waitFor(async () => expect(await sandbox.requests('getMaximizeUserChallenges')).toHaveLength(1));
  await user.press(button('Continue'));
  await waitFor(() => expect(history()).toEqual(['Home']));
  // The first request came from opening the page, the second comes from reloadChallenges after the
  // save. Without that reload the count would stay at 1.
  await waitFor(async () => expect(await sandbox.requests('getMaximizeUserChallenges')).toHaveLength(2));
  expect(store.getState().user.user.dateOfBirth).toMatch(/^1990-/);
});

test('a birthday that was not saved stays on screen; the identity check goes on once it is', async () => {
  await open('UpdateDateOfBirth', { isCIPFlow: true, nextRoute: 'VerifyCIPCollectionDetails' });
  await user.press(screen.getByText('1990', { includeHiddenElements: true }));
  await sandbox.fault({ on: 'updateUserDetails', status: 400 });
  await user.press(button('Next'));
  await waitFor(() => expect(store.getState().alerts.alert).not.toBeNull());
  expect(history()).toEqual(['Home', 'UpdateDateOfBirth']);

  // The birthday counts, whenever the member's record comes.
  await sandbox.fault({ on: 'userByUserId', held: true });
  // The same birthday is sent again without being chosen anew, as the failed save kept it. The
  // member's record is held back here, so the page may go on only if it does not insist on that
  // answer.
  await user.press(button('Next'));
  await waitFor(() => expect(history().at(-1)).toBe('VerifyCIPCollectionDetails'));
  await sandbox.release();
});
