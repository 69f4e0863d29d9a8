/*
 * Tests the pages on which members edit their profile, bio and post privacy, using the app's store
 * and a sandbox that answers the requests. Most tests sign in as ada and open a page over a blank
 * Home with openPage, then type or pick as a member would. Faults given to the sandbox refuse,
 * hold or lose an answer, and have to be set before the tap or the page that sends the request.
 * The outcome is read from the screen, the store, the alerts, the route history and the requests
 * that the sandbox has received.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { startNewSession } from '@/api/sessionState';
import { picturePicker } from '@/platform/picturePicker';
import { standIns } from '@/platform/standIns';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  freeButton,
  goBack,
  history,
  leaveApp,
  open,
  renderRoutes,
  shownAlert,
} from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../sandbox/timeAway';
import { EditBio } from './EditBio';
import { EditPastPostPrivacySettings } from './EditPastPostPrivacySettings';
import { EditPostPrivacySettings } from './EditPostPrivacySettings';
import { EditProfile } from './EditProfile';

const sandbox = sandboxForApp();
const user = userEvent.setup();
/**
 * EditProfile is wrapped because react-native-gesture-handler needs its root view above whatever
 * handles gestures.
 */
const pages = {
  EditProfile: () => (
    <GestureHandlerRootView>
      <EditProfile />
    </GestureHandlerRootView>
  ),
  EditBio,
  EditPostPrivacySettings,
  EditPastPostPrivacySettings,
};

afterEach(leaveApp);

/**
 * Signs in before rendering, so that the page finds a member when it mounts. Home lies beneath,
 * which is why a page that has closed leaves the history as ['Home'].
 */
async function openPage(name: keyof typeof pages) {
  await signInOnPhone(sandbox, 'ada');
  await renderRoutes({ Home: Blank, ...pages });
  await open(name);
}

/**
 * Reads the store anew at each call, so it can be polled inside waitFor.
 */
const profile = () => store.getState().socialNetwork.user;
/**
 * Clears the field first, so that the text replaces what was there instead of being added to it.
 */
const type = async (label: string, text: string) => {
  await user.clear(screen.getByLabelText(label));
  await user.type(screen.getByLabelText(label), text);
};
const option = (name: RegExp) => screen.getByRole('radio', { name });

test('a taken name stays taken while another field changes, and a free one is saved', async () => {
  // Gives the name to another member first, so that ada's try below meets a taken one.
  await sandbox.changeMember('ben@zelto.test', { userName: 'benokafor' });
  await openPage('EditProfile');
  // Waits for the profile to be in the store, so that typing does not race with its arrival.
  await waitFor(() => expect(profile()?.privacySetting).toBeTruthy());
  // Four characters, one short of the least allowed.
  await type('Username', 'abcd');
  expect(screen.getByText('Must be 5 characters or more')).toBeOnTheScreen();
  await type('Username', 'benokafor');
  expect(await screen.findByText('Username is taken')).toBeOnTheScreen();
  // The outer spaces are there on purpose: the name is expected to be saved as "Ada M.", without
  // them.
  await type('Display Name', ' Ada M. ');
  expect(screen.getByText('Username is taken')).toBeOnTheScreen();
  expect(button('Save')).toBeDisabled();

  await type('Username', 'adamoreno');
  await waitFor(() => expect(button('Save')).toBeEnabled());
  expect(screen.queryByText(/not valid/)).toBeNull();
  await user.press(button('Save'));
  await waitFor(() => expect(shownAlert()?.message).toBe('Profile updated.'));
  expect(profile()).toMatchObject({ username: 'adamoreno', displayName: 'Ada M.' });
  // Nothing differs from the saved profile any more, so there is nothing to save.
  expect(button('Save')).toBeDisabled();
});

test('a name from before today’s rules keeps nobody from taking another username', async () => {
  const displayName = 'Adelaide Montgomery-Moreno';
  // Put straight into the sandbox, so the name does not pass through the form and its rules.
  await sandbox.give('ada@zelto.test', { profile: { displayName } });
  await openPage('EditProfile');
  await screen.findByDisplayValue(displayName);
  await type('Username', 'adelaide');
  await user.press(await freeButton('Save'));
  await waitFor(() => expect(profile()?.username).toBe('adelaide'));
  const [request] = await sandbox.requests('updateUserByAuth');
  expect(request?.body).toMatchObject({ variables: { updateUserInput: { username: 'adelaide' } } });
  expect(profile()?.displayName).toBe(displayName);
});

test('what is typed is lost only if the member says so', async () => {
  // The mock shows nothing and answers nothing, so the question stays open until the test picks a
  // button itself.
  const dialog = jest.spyOn(system, 'dialog').mockImplementation(() => {});
  await openPage('EditBio');
  await waitFor(() => expect(profile()?.privacySetting).toBeTruthy());
  await type('Say something...', 'Half a sen');
  await goBack();
  expect(history().at(-1)).toBe('EditBio');
  expect(screen.getByDisplayValue('Half a sen')).toBeOnTheScreen();
  // The third argument of the dialog is its list of buttons.
  const discard = dialog.mock.lastCall?.[2]?.find(({ text }) => text === 'Discard');
  // Called by hand and not through a user event, so act is needed to let the navigation it causes
  // settle.
  await act(() => discard?.onPress?.());
  expect(history()).toEqual(['Home']);
  dialog.mockRestore();
});

test('a new picture becomes the member’s own, and never that of whoever signs in meanwhile', async () => {
  await openPage('EditProfile');
  await waitFor(() => expect(profile()?.privacySetting).toBeTruthy());
  // Sets the picker's outcome before the tap and returns the button that confirms the picture, so
  // that each caller can choose when to press it.
  const change = async () => {
    standIns.next('picturePicker', 'succeed');
    await user.press(button('Change picture'));
    return screen.findByRole('button', { name: 'Use picture' });
  };
  const use = await change();
  // A drag on the picture must not take the page away.
  expect(container.getCurrentOptions()).toMatchObject({ gestureEnabled: false });
  await user.press(use);
  await waitFor(() => expect(profile()?.avatarUrl).toMatch(/\/sandbox\/pictures\//));
  expect(container.getCurrentOptions()).toMatchObject({ gestureEnabled: true });
  expect(await sandbox.requests('/api/v2/upload/image')).toHaveLength(1);

  // Picked in one session and confirmed in the next: the button must go away, and the uploads must
  // stay at the one made above.
  const late = await change();
  startNewSession();
  await user.press(late);
  expect(screen.queryByRole('button', { name: 'Use picture' })).toBeNull();
  expect(await sandbox.requests('/api/v2/upload/image')).toHaveLength(1);
});

test('a second tap on "Change picture" asks the phone for no second one', async () => {
  await openPage('EditProfile');
  await waitFor(() => expect(profile()?.privacySetting).toBeTruthy());
  // An iPhone that is asked twice answers neither.
  const pick = jest.spyOn(picturePicker, 'pick').mockReturnValue(new Promise(() => {}));
  // The mocked pick never settles, so the second tap comes while the first request is still open.
  await user.press(button('Change picture'));
  await user.press(button('Change picture'));
  expect(pick).toHaveBeenCalledTimes(1);
  pick.mockRestore();
});

test('a bio that could not be saved stays in its field', async () => {
  await openPage('EditBio');
  await waitFor(() => expect(profile()?.privacySetting).toBeTruthy());
  await type('Say something...', 'Tea, after all.');
  await sandbox.fault({ on: 'updateUserByAuth', refused: true });
  await user.press(button('Done'));
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t save your bio.'));
  expect(screen.getByDisplayValue('Tea, after all.')).toBeOnTheScreen();
  // The fault took only the first request, so the same text now goes through without being typed
  // again.
  await user.press(await freeButton('Done'));
  await waitFor(() => expect(history()).toEqual(['Home']));
  expect(profile()?.bio).toBe('Tea, after all.');
});

test('what is typed while the page saves stays, and can be saved too', async () => {
  await openPage('EditProfile');
  await waitFor(() => expect(profile()?.privacySetting).toBeTruthy());
  await type('Display Name', 'Ada');
  // A held save is under way but unanswered, which gives the test time to type on.
  await sandbox.fault({ on: 'updateUserByAuth', held: true });
  await user.press(await freeButton('Save'));
  // Makes sure that the save has left with "Ada" before the field changes; otherwise "Ada Lou"
  // might already be in it.
  await sandbox.heldRequest();
  await type('Display Name', 'Ada Lou');
  await act(() => sandbox.release());
  await waitFor(() => expect(profile()?.displayName).toBe('Ada'));
  // The answer brings "Ada" into the store but must not overwrite the newer text in the field,
  // which then needs a save of its own.
  expect(screen.getByDisplayValue('Ada Lou')).toBeOnTheScreen();
  await user.press(await freeButton('Save'));
  await waitFor(() => expect(profile()?.displayName).toBe('Ada Lou'));

  await open('EditBio');
  await type('Say something...', 'Tea');
  await sandbox.fault({ on: 'updateUserByAuth', held: true });
  await user.press(button('Done'));
  await sandbox.heldRequest();
  await type('Say something...', 'Tea and cake');
  await act(() => sandbox.release());
  await waitFor(() => expect(profile()?.bio).toBe('Tea'));
  // A saved bio otherwise closes its page. Here it has to stay open, because "Tea and cake" is not
  // what was saved.
  expect(history().at(-1)).toBe('EditBio');
  await user.press(await freeButton('Done'));
  await waitFor(() => expect(profile()?.bio).toBe('Tea and cake'));
});

test('a bio that comes after its page takes its place there, and none is put over it unseen', async () => {
  await sandbox.give('ada@zelto.test', { profile: { bio: 'Coffee first.' } });
  // Holds back the profile, so that the page opens before the bio is known.
  await sandbox.fault({ on: 'socialUserByUserId', held: true });
  await openPage('EditBio');
  expect(screen.getByLabelText('Say something...')).toHaveDisplayValue('');
  await act(() => sandbox.release());
  expect(await screen.findByDisplayValue('Coffee first.')).toBeOnTheScreen();
  // The field now holds just what is saved. The button stays off until the member changes
  // something.
  expect(button('Done')).toBeDisabled();
});

test('days later a form shows what another phone has saved, and keeps what was typed', async () => {
  await openPage('EditProfile');
  await screen.findByDisplayValue('Ada Moreno');
  // Changes the sandbox only, as another phone would; this phone learns of it when it comes back.
  await sandbox.give('ada@zelto.test', { profile: { displayName: 'Ada M.' } });
  // The time is in minutes: 3 × 24 × 60 = 4320, which is three days.
  await comeBackAfter(3 * 24 * 60);
  expect(await screen.findByDisplayValue('Ada M.')).toBeOnTheScreen();

  await open('EditBio');
  await type('Say something...', 'Half a thought');
  await sandbox.give('ada@zelto.test', { profile: { bio: 'Tea now.' } });
  await comeBackAfter(24 * 60);
  await waitFor(() => expect(profile()?.bio).toBe('Tea now.'));
  // The store has the newer bio, yet the field keeps its text because the member had typed in it.
  // The untouched name above did take the new value.
  expect(screen.getByDisplayValue('Half a thought')).toBeOnTheScreen();
});

test('only a pick is sent; the mark follows what is held, and goes back when a pick was not saved', async () => {
  await openPage('EditPostPrivacySettings');
  await waitFor(() => expect(option(/^Public/)).toBeChecked());
  // Changes the store only, while the sandbox still holds the public setting. The mark has to
  // follow the store.
  await act(() => store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'INVITE' } }));
  expect(option(/^Connections Only/)).toBeChecked();

  await sandbox.fault({ on: 'updateUserByAuth', refused: true });
  await user.press(option(/^Private/));
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t save your profile.'));
  // The mark goes back to what the sandbox holds, and not to the INVITE that was only put into the
  // store.
  expect(option(/^Public/)).toBeChecked();
  expect(await sandbox.requests('updateUserByAuth')).toHaveLength(1);
  const asked = async () => (await sandbox.requests('socialUserByUserId')).length;
  const before = await asked();
  // Picking what is already marked sends no update, so their number stays at 1, but the profile is
  // asked for once more.
  await user.press(option(/^Public/));
  await waitFor(async () => expect(await asked()).toBe(before + 1));
  expect(await sandbox.requests('updateUserByAuth')).toHaveLength(1);
  // Another phone has hidden them since.
  await sandbox.give('ada@zelto.test', { profile: { postPrivacy: 'PRIVATE' } });
  // The same pick now differs from what the sandbox holds, so this time a second update has to go
  // out.
  await user.press(option(/^Public/));
  await waitFor(async () => expect(await sandbox.requests('updateUserByAuth')).toHaveLength(2));
});

test('a pick whose answer was lost is shown as it was saved', async () => {
  await openPage('EditPostPrivacySettings');
  await waitFor(() => expect(option(/^Public/)).toBeChecked());
  // The change is made but its answer is lost, so the page has to find out by itself that it was
  // saved.
  await sandbox.fault({ on: 'updateUserByAuth', happened: true });
  await user.press(option(/^Private/));
  await waitFor(() => expect(shownAlert()?.message).toBe('Profile updated.'));
  expect(profile()?.postPrivacySetting).toBe('PRIVATE');
  expect(option(/^Private/)).toBeChecked();
});

test('past posts can be changed again after a failure, and not after a success', async () => {
  await openPage('EditPastPostPrivacySettings');
  await user.press(option(/^Change All to Private/));
  await sandbox.fault({ on: 'updateAllPostsPrivacyByAuth', refused: true });
  await user.press(button('Update'));
  await waitFor(() => expect(shownAlert()?.title).toBe('We couldn’t save this for your past posts.'));
  // The pick outlives the refusal, so Update works again without choosing anew.
  await user.press(await freeButton('Update'));
  await waitFor(() => expect(shownAlert()?.message).toBe('Past posts updated.'));
  expect(button('Update')).toBeDisabled();
});

test('a setting that this phone remembers is not marked before it is known, and can be picked', async () => {
  await sandbox.give('ada@zelto.test', { profile: { postPrivacy: 'PUBLIC' } });
  // Done by hand instead of with openPage, because the remembered setting has to be in the store
  // before the pages render.
  await signInOnPhone(sandbox, 'ada');
  store.dispatch({ type: 'SET_SOCIAL_USER', user: { postPrivacySetting: 'PRIVATE' } });
  await renderRoutes({ Home: Blank, ...pages });
  // The profile cannot be read, so the PRIVATE in the store is never confirmed; the sandbox in
  // fact holds PUBLIC.
  await sandbox.fault({ on: 'socialUserByUserId', status: 400 });
  await open('EditPostPrivacySettings');
  expect(option(/^Private/)).not.toBeChecked();
  // The pick equals the remembered value and must still be sent, since that value was never known
  // to be right.
  await user.press(option(/^Private/));
  await waitFor(async () => expect(await sandbox.requests('updateUserByAuth')).toHaveLength(1));
  expect(option(/^Private/)).toBeChecked();
});
