import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Blank, button, goBack, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { seedId } from '../../../sandbox/world/ids.ts';
import { PostThread } from './PostThread';
import { PublicProfile } from './PublicProfile';

const sandbox = sandboxForApp();
const user = userEvent.setup();
const pages = { Home: Blank, PublicProfile, PostThread, FollowerNetwork: Blank, EditProfile: Blank };

afterEach(leaveApp);

async function openProfile(of: string, as = 'ben') {
  await signInOnPhone(sandbox, as);
  await renderRoutes(pages);
  await open('PublicProfile', { targetUserId: seedId(of) });
}

/** Two taps that no drawing comes between. */
const tapTwice = (name: string) =>
  act(async () => {
    const props = screen.getAllByRole('button', { name })[0]?.props;
    props?.onClick({});
    props?.onClick({});
  });

test('a double tap opens one thread, and what is liked there is liked on the profile too', async () => {
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [20] } });
  await openProfile('Ada');
  await screen.findAllByRole('button', { name: 'Post of Ada Moreno' });
  await tapTwice('Post of Ada Moreno');
  expect(history()).toEqual(['Home', 'PublicProfile', 'PostThread']);
  await user.press(screen.getAllByRole('button', { name: 'Like' }).at(-1) as never);
  await goBack();
  expect(await screen.findByRole('button', { name: 'Undo like, 1' })).toBeOnTheScreen();
});

test('a refused follow turns back, and only the red line in the sheet ends one', async () => {
  await openProfile('Ada');
  await screen.findByRole('button', { name: 'Follow' });
  await sandbox.fault({ on: 'followUsersByUserIds', refused: true });
  await user.press(button('Follow'));
  await waitFor(async () => expect(await sandbox.requests('followUsersByUserIds')).toHaveLength(1));
  await user.press(await screen.findByRole('button', { name: 'Follow' }));
  await user.press(await screen.findByRole('button', { name: 'Unfollow' }));
  expect(await sandbox.requests('unfollowUserByUserId')).toEqual([]);
  await user.press(await screen.findByRole('button', { name: /^Unfollow @/ }));
  expect(await screen.findByRole('button', { name: 'Follow' })).toBeOnTheScreen();
});
