/*
 * Walks through profiles and post threads in a rendered app, with a sandbox service behind it.
 * Most tests sign a member in and open a profile by `openProfile`, then tap, go back or return
 * after some time. `sandbox` changes members and holds, delays or refuses requests, while `client`
 * speaks to the service directly, as another phone would. Several tests look at the route history
 * or at the requests sent, since a doubled tap or a lost change may not show on the screen.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { afterChanges } from '@/hooks/generic/change';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { clientOf } from '../../../sandbox/testClient';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { seedId } from '../../../sandbox/world/ids.ts';
import { PostThread } from './PostThread';
import { PublicProfile } from './PublicProfile';

const sandbox = sandboxForApp();
const client = clientOf(sandbox);
const user = userEvent.setup();
/**
 * `Blank` stands in for the pages that a profile can lead to but whose content no test here looks
 * at.
 */
const pages = { Home: Blank, PublicProfile, PostThread, FollowerNetwork: Blank, EditProfile: Blank };

afterEach(leaveApp);

async function openProfile(of: string, as = 'ben') {
  await signInOnPhone(sandbox, as);
  await renderRoutes(pages);
  await open('PublicProfile', { targetUserId: seedId(of) });
}

const posts = (of = 'Ada Moreno') => screen.findAllByRole('button', { name: `Post of ${of}` });

/** Two taps that no drawing comes between. */
const tapTwice = (name: string) =>
  act(async () => {
    // The props are read once, so both calls run the handler of the same drawing. Looking the
    // button up again for the second tap could find one that already knows of the first.
    const props = screen.getAllByRole('button', { name })[0]?.props;
    props?.onClick({});
    props?.onClick({});
  });

test('a member walks from page to page and back, each once, and what is liked shows on all of them', async () => {
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [20] } });
  await openProfile('Ada');
  await posts();
  await tapTwice('Post of Ada Moreno');
  await act(async () => {
    // The profile stays mounted beneath the thread and has a heart too; the last one belongs to
    // the page on top.
    const heart = screen.getAllByRole('button', { name: 'Like' }).at(-1);
    heart?.props.onClick({});
    heart?.props.onClick({});
  });
  await user.press(button('Ada Moreno'));
  // Had the double tap opened the thread twice, a second `PostThread` would stand here.
  const walked = ['Home', 'PublicProfile', 'PostThread', 'PublicProfile'];
  expect(history()).toEqual(walked);
  expect(await screen.findByRole('button', { name: 'Undo like, 1' })).toBeOnTheScreen();
  await goBack();
  await goBack();
  expect(history()).toEqual(walked.slice(0, 2));
  expect(button('Undo like, 1')).toBeOnTheScreen();
});

test('a refused follow turns back, and only the red line in the sheet ends one', async () => {
  await openProfile('Ada');
  await screen.findByRole('button', { name: 'Follow' });
  await sandbox.fault({ on: 'followUsersByUserIds', refused: true });
  await user.press(button('Follow'));
  // The button says "Follow" before the tap and again after the refusal. Waiting for the request
  // first makes sure that the one found next comes from the refusal.
  await waitFor(async () => expect(await sandbox.requests('followUsersByUserIds')).toHaveLength(1));
  await user.press(await screen.findByRole('button', { name: 'Follow' }));
  await user.press(await screen.findByRole('button', { name: 'Unfollow' }));
  // The first "Unfollow" only opens the sheet, so nothing may have been sent yet.
  expect(await sandbox.requests('unfollowUserByUserId')).toEqual([]);
  await user.press(await screen.findByRole('button', { name: /^Unfollow @/ }));
  expect(await screen.findByRole('button', { name: 'Follow' })).toBeOnTheScreen();
});

test('visible posts behind a whole page of hidden ones are found, and nobody’s list loads for ever', async () => {
  // 17 purchases make 17 posts. The first 15, as many as `useProfile` loads at once, are made
  // private below, which leaves two that show only on a further page.
  const shops = { 'Harbor Coffee': Array.from({ length: 17 }, (_, index) => 10 + index) };
  await sandbox.give('ada@zelto.test', { purchases: shops });
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const { socialUserByUserId } = await client.social<{ socialUserByUserId: { posts: { postId: string }[] } }>(
    '{ socialUserByUserId { posts(first: 15) { postId } } }',
    accessToken,
  );
  // One mutation changes all the posts, and GraphQL needs an alias for each repeated field. The
  // leading "p" is there because a name may not begin with a digit, as a post's id may.
  const hide = ({ postId }: { postId: string }) =>
    `p${postId.slice(0, 8)}: updatePostByPostId(updatePostInput: { postId: "${postId}", privacySetting: PRIVATE }) { success }`;
  await client.social(`mutation { ${socialUserByUserId.posts.map(hide).join(' ')} }`, accessToken);

  await openProfile('Ada');
  await posts();
  await open('PublicProfile', { targetUserId: seedId('Finn') });
  expect(await screen.findByText('No posts yet.')).toBeOnTheScreen();
});

test('posts for connections come with following their author, and go with it', async () => {
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [20] }, follows: {} });
  await sandbox.changeMember('ada@zelto.test', { privateMode: 'INVITE' });
  await openProfile('Ada');
  expect(await screen.findByText('There are no posts to see.')).toBeOnTheScreen();
  await user.press(button('Follow'));
  // Nobody refreshes here: the profile hears of the follow, waits until the service has it, and
  // loads itself again.
  await posts();
  await user.press(button('Unfollow'));
  await user.press(await screen.findByRole('button', { name: /^Unfollow @/ }));
  expect(await screen.findByText('There are no posts to see.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Post of Ada Moreno' })).toBeNull();
});

test('a profile from before a tap does not undo it, and quick taps count as the last one says', async () => {
  await sandbox.give('ben@zelto.test', { purchases: { 'Harbor Coffee': [20] } });
  await openProfile('Ben', 'ada');
  await posts('Ben Okafor');
  // The new bio is a marker: once it shows, the held answer has been drawn, and the like can be
  // checked against it.
  await sandbox.give('ben@zelto.test', { profile: { bio: 'Back soon.' } });
  await sandbox.fault({ on: 'socialUserByUserId', held: true });
  await fireEvent(screen.getByTestId('posts'), 'refresh');
  await sandbox.heldRequest();
  // The service answers with the profile as it is before it hears of the tap.
  await sandbox.fault({ on: 'likePostByPostId', delay: 500 });
  await user.press(button('Like'));
  await act(() => sandbox.release());
  expect(await screen.findByText('Back soon.')).toBeOnTheScreen();
  expect(button('Undo like, 1')).toBeOnTheScreen();
  // The first like must be through before the second half begins, or its request would mix with
  // the ones counted there.
  await act(() => afterChanges('like'));

  // The unlike is held and then fails, with a new like tapped in between. Two like requests in the
  // end, one from each half, show that the last tap was sent and not dropped.
  await sandbox.fault({ on: 'unlikePostByPostId', status: 400, held: true });
  await user.press(button('Undo like, 1'));
  await user.press(button('Like'));
  await act(() => sandbox.release());
  await waitFor(async () => expect(await sandbox.requests('likePostByPostId')).toHaveLength(2));
  expect(button('Undo like, 1')).toBeOnTheScreen();
});

test('days later a profile and a post are as others have left them, and nobody hears of a bad line', async () => {
  await sandbox.give('finn@zelto.test', { purchases: { 'Harbor Coffee': [20] } });
  await openProfile('Finn');
  await posts('Finn Castillo');
  await sandbox.give('finn@zelto.test', { profile: { bio: 'Back soon.' } });
  await sandbox.fault({ on: 'socialUserByUserId', status: 400 });
  const asked = (await sandbox.requests('socialUserByUserId')).length;
  await comeBackAfter(3 * 24 * 60);
  // Waits for a request beyond those counted before, so that the checks below run after the reload
  // was tried and not merely before it.
  await waitFor(async () =>
    expect((await sandbox.requests('socialUserByUserId')).length).toBeGreaterThan(asked),
  );
  expect(await posts('Finn Castillo')).toHaveLength(1);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  expect(shownAlert()).toBeNull();
  // One minute is enough here although nothing is old by then: the quiet load answered `false`, so
  // it is tried again at the next return.
  await comeBackAfter(1);
  expect(await screen.findByText('Back soon.')).toBeOnTheScreen();

  await user.press(button('Post of Finn Castillo'));
  await screen.findByText('Nobody else has earned on this yet.');
  const { accessToken } = await sandbox.signIn('max@zelto.test');
  const thread = container.getCurrentRoute()?.params as { post: { postId: string } } | undefined;
  // Max likes the post through the service alone, so this phone gets no event and can learn of it
  // only by loading again.
  await client.social(
    `mutation { likePostByPostId(postId: "${thread?.post.postId}") { success } }`,
    accessToken,
  );
  await comeBackAfter(24 * 60);
  // "Like, 1" and not "Undo like, 1": the like is counted, but it is not Ben's.
  expect(await screen.findByRole('button', { name: 'Like, 1' })).toBeOnTheScreen();
});

test('whoever acts as a business changes who sees its posts on their pages too', async () => {
  const gia = 'gia@zelto.test';
  const bakery = seedId('account of the bakery');
  await sandbox.changeMember(gia, { actingAccountId: bakery });
  // The last argument puts the purchase on the bakery's account instead of Gia's own.
  await sandbox.give(gia, { purchases: { 'Harbor Coffee': [20] } }, bakery);
  await openProfile('Gia', 'gia');
  await user.press((await posts('North Bay Bakery'))[0] as never);
  expect(history().at(-1)).toBe('PostThread');
  await user.press(screen.getAllByRole('button', { name: 'More' }).at(-1) as never);
  await screen.findByText('Post Visibility');
});

test('the own profile counts a like once, however often it is open', async () => {
  await sandbox.give('ben@zelto.test', { purchases: { 'Harbor Coffee': [20] } });
  await openProfile('Ben');
  await posts('Ben Okafor');
  await user.press(button('Post of Ben Okafor'));
  // Now two pages show the same profile from the store, and both listen for likes.
  await user.press(button('Ben Okafor'));
  expect(history()).toEqual(['Home', 'PublicProfile', 'PostThread', 'PublicProfile']);
  // With the answer held, the count below can come only from the tap: 1 if it was applied once, 2
  // if each open page had added its own.
  await sandbox.fault({ on: 'likePostByPostId', held: true });
  await user.press(await screen.findByRole('button', { name: 'Like' }));
  expect(store.getState().socialNetwork.user?.posts).toMatchObject([{ likesCount: 1 }]);
  await act(() => sandbox.release());
});

test('a post that was made public by mistake is private again however soon the member says so', async () => {
  await sandbox.give('ben@zelto.test', { purchases: { 'Harbor Coffee': [20] } });
  await openProfile('Ben');
  await posts('Ben Okafor');
  const choose = async (privacy: string) => {
    await user.press(button('More'));
    await user.press(await screen.findByRole('radio', { name: new RegExp(`^${privacy}`) }));
  };
  await choose('Private');
  await act(() => afterChanges('post privacy'));
  // "Public" is still on its way when "Private" is chosen again. The service last confirmed
  // "Private", yet the choice must not be skipped as no change: three requests are expected,
  // Private, Public, Private.
  await sandbox.fault({ on: 'updatePostByPostId', held: true });
  await choose('Public');
  await sandbox.heldRequest();
  await choose('Private');
  await act(() => sandbox.release());
  await waitFor(async () => expect(await sandbox.requests('updatePostByPostId')).toHaveLength(3));
});
