/*
 * Drives the follower page inside a rendered app that talks to a sandbox service. `openFollowers`
 * signs a member in and opens a list. The tests then change members behind the page's back and
 * hold or delay answers, so that taps and answers meet in a chosen order. A table checks
 * `searchExpression` by itself.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useFollowUser } from '@/hooks/social/useFollowUser';
import { Blank, button, goBack, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { seedId } from '../../../sandbox/world/ids.ts';
import { FollowerNetwork } from './FollowerNetwork';
import { PublicProfile } from './PublicProfile';
import { searchExpression } from './useFollowerLists';

const sandbox = sandboxForApp();
const user = userEvent.setup();

afterEach(leaveApp);

/**
 * Returns once a row offers "Follow", so the list must hold somebody whom `as` does not follow
 * yet. What a test gives before this call is in the first load; what it gives later has to reach
 * the page by a reload.
 */
async function openFollowers(of: string, as = 'ben') {
  await signInOnPhone(sandbox, as);
  await renderRoutes({ Home: Blank, FollowerNetwork, PublicProfile });
  await open('FollowerNetwork', { targetUserId: seedId(of), tab: 'followers' });
  await screen.findAllByRole('button', { name: /^Follow / });
}

/**
 * 3000 scrolled plus a window of 900 leaves 100 of 4000 below, near enough to the end for the next
 * page to be asked for.
 */
const scrollToEnd = () =>
  fireEvent.scroll(screen.getByTestId('members'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 3000 },
      contentSize: { width: 400, height: 4000 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });

// Spaces around a name stay in the expression; trimming only decides whether anything was typed,
// so two spaces give `undefined`.
test.each([
  [' a.b(c) ', '(?i).* a\\.b\\(c\\) .*'],
  ['1\\2', '(?i).*1\\\\2.*'],
  ['  ', undefined],
])('what is typed means itself in a search: %p', (typed, expression) => {
  expect(searchExpression(typed)).toBe(expression);
});

test('a further page that comes after a new search brings no strangers', async () => {
  await openFollowers('Ada');
  // The hold has to stand before the scroll, so that it catches the request for the next page. The
  // search typed afterwards is answered while that page waits.
  await sandbox.fault({ on: 'socialUserByUserId', held: true });
  await scrollToEnd();
  await sandbox.heldRequest();
  await user.type(screen.getByLabelText('Search a name or username'), '(bee');
  await waitFor(() => expect(screen.getAllByRole('button', { name: /^Follow / })).toHaveLength(1));
  await act(async () => {
    await sandbox.release();
    // Gives the late page time to arrive. Without the pause the count would be checked before
    // strangers could join the row.
    await new Promise((resolve) => setTimeout(resolve, 300));
  });
  expect(screen.getAllByRole('button', { name: /^Follow / })).toHaveLength(1);
  expect(button('Follow Bea (Bee)')).toBeOnTheScreen();
});

test('pulling a list down asks for it anew, and what is hidden by then is gone', async () => {
  await openFollowers('Ada');
  await sandbox.changeMember('ada@zelto.test', { privateMode: 'PRIVATE' });
  await fireEvent(screen.getByTestId('members'), 'refresh');
  expect(await screen.findByText('This list is hidden.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Follow / })).toBeNull();
});

test('whoever was followed on other pages says so on the way back, however quick it is', async () => {
  await sandbox.give('ada@zelto.test', { follows: { followers: ['Eva', 'Finn', 'Ben'] } });
  await openFollowers('Ada');
  expect(screen.queryByRole('button', { name: /^Follow Ben/ })).toBeNull();
  await user.press(button(/^Eva Lindqvist, @/));
  await user.press(await screen.findByRole('button', { name: 'Follow' }));
  // Follows Finn without any button, outside a component, which works only while `useFollowUser`
  // calls no React hook itself.
  await act(() => useFollowUser().followUser({ userId: seedId('Finn') }));
  await goBack();
  // `button` does not wait: the rows must have changed already, by the follow events and not by a
  // reload.
  expect(button('Following Eva Lindqvist')).toBeOnTheScreen();
  expect(button('Following Finn Castillo')).toBeOnTheScreen();
});

test('days later a list shows who has come and who has gone, and undoes no tap of that moment', async () => {
  await sandbox.give('ada@zelto.test', { follows: { followers: ['Eva', 'Finn'] } });
  await openFollowers('Ada');
  await sandbox.give('ada@zelto.test', {
    follows: { followers: ['Eva', 'Max'] },
    profile: { displayName: 'Ada M.' },
  });
  await sandbox.fault({ on: 'socialUserByUserId', held: true });
  await comeBackAfter(3 * 24 * 60);
  await sandbox.heldRequest();
  // The follow reaches the service after the held answer is released, so that answer still knows
  // nothing of the tap.
  await sandbox.fault({ on: 'followUsersByUserIds', delay: 500 });
  await user.press(button('Follow Eva Lindqvist'));
  await act(sandbox.release);
  expect(await screen.findByRole('button', { name: /^Follow Max/ })).toBeOnTheScreen();
  expect(screen.getAllByText('Ada M.')).not.toHaveLength(0);
  expect(screen.queryByRole('button', { name: /^Follow Finn/ })).toBeNull();
  expect(button('Following Eva Lindqvist')).toBeOnTheScreen();
});

test('a member who has taken another name stands under it on the way back', async () => {
  await sandbox.give('ada@zelto.test', { follows: { followers: ['Eva'] } });
  await openFollowers('Ada');
  await user.press(button(/^Eva Lindqvist, @/));
  await sandbox.give('eva@zelto.test', { profile: { displayName: 'Eva L.' } });
  // The profile has to be loaded before the way back, or the new name might not have reached the
  // phone.
  await screen.findByRole('button', { name: 'Follow' });
  await goBack();
  expect(await screen.findByRole('button', { name: /^Eva L\., @/ })).toBeOnTheScreen();
});
