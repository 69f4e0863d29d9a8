import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useDeviceContact } from '@/hooks/contacts/useDeviceContact';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import { getAndUpdateSeatsToRedux } from '@/hooks/session/useAccountSeats';
import { standIns } from '@/platform/standIns';
import { answerPermission } from '@/platform/standIns/permissions';
import { system } from '@/platform/system';
import { store } from '@/store/store';
import {
  Blank,
  button,
  container,
  history,
  leaveApp,
  open,
  renderRoutes,
} from '../../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../../sandbox/appTesting';
import { renderAppHook } from '../../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../../sandbox/signInOnPhone';
import { comeBackAfter } from '../../../../sandbox/timeAway';
import { InviteContacts } from './InviteContacts';
import { InviteContactsSearchList } from './InviteContactsSearchList';

const sandbox = sandboxForApp();
const user = userEvent.setup();

// The tests share one store, so each has to leave the app before the next one signs in.
afterEach(leaveApp);

async function signIn(name = 'ada', permission: 'granted' | 'denied' | 'blocked' = 'granted') {
  await signInOnPhone(sandbox, name);
  await getAndUpdateSeatsToRedux();
  if (permission !== 'denied') answerPermission('ios.contacts', permission);
  const { result } = await renderAppHook(usePermissions);
  // The pages go by the permission in the store, so the phone's answer is read into it before any
  // of them opens.
  await act(() => result.current.checkPermissions());
}

/**
 * Without an argument this is the ordinary sync, which may skip work; `true` asks for everything
 * anew.
 */
const sync = async (isAnew?: boolean) => {
  const { result } = await renderAppHook(useDeviceContact);
  await act(() => result.current.getContactsFromDevice(isAnew));
};

const contacts = () => store.getState().contacts;
const names = (group: 'recommendedContacts' | 'otherContacts' | 'zeltoUsers') =>
  contacts().contacts[group].map(({ name }) => name);

/** Whoever reads a log could try out the numbers behind the hashes. */
const unrecorded = { 'omit-logging': 'true' };

const card = (recordID: string, numbers: string[], emails: string[] = [], givenName = recordID) => ({
  recordID,
  givenName,
  phoneNumbers: numbers.map((number) => ({ label: 'mobile', number })),
  emailAddresses: emails.map((email) => ({ label: 'home', email })),
});

describe('the phone’s address book', () => {
  test('tells members from friends whom others know too, and leaves out whoever cannot be invited', async () => {
    await signIn();
    await sync();
    expect(names('zeltoUsers')).toEqual(['Ben Okafor', 'Cleo Marsh']);
    expect(names('recommendedContacts')).toEqual(['Mira at home', 'Noah Pell']);
    // `arrayContaining` allows further names and any order, unlike the two exact lists above.
    expect(names('otherContacts')).toEqual(expect.arrayContaining(['Lena Vogt', 'Odile', 'Mira Stone']));
    expect(contacts().allContacts.map(({ recordID }) => recordID)).not.toContain('c-help');
    expect(contacts().allContacts.map(({ recordID }) => recordID)).not.toContain('c-ada');
    expect(contacts()).toMatchObject({ contactsLoading: false, contactsQueryLoading: false, error: null });
  });

  test('offers each number of a card once, however many accounts it comes from', async () => {
    await signIn();
    // Three of the four spellings are the same number, so two numbers remain, in the order of
    // their first appearance. The two e-mail addresses differ in case alone and become one in
    // small letters.
    const numbers = ['(310) 555-0142', '+1 310 555 0142', '310.555.0143', '310.555.0142'];
    standIns.set('addressBook', [card('one', numbers, ['m@mail.test', 'M@mail.test'])]);
    await sync();
    expect(contacts().allContacts[0]?.contactMethods?.map(({ formatted }) => formatted)).toEqual([
      '+1-310-555-0142',
      '+1-310-555-0143',
      'm@mail.test',
    ]);
  });

  test('is looked up again days later without a sign of it, and a bad line forgets nobody who is a member', async () => {
    await signIn();
    await renderRoutes({ Home: Blank, InviteContacts });
    await open('InviteContacts');
    await waitFor(() => expect(names('zeltoUsers')).toEqual(['Ben Okafor', 'Cleo Marsh']));
    // The first load has to be over before the fault is set, or the fault could hit that load
    // instead of the later one.
    await waitFor(() => expect(contacts().contactsLoading).toBe(false));
    await sandbox.fault({ on: 'userContactEdgesByAuth', status: 400, held: true });
    // Counted in minutes: 3 × 24 × 60 = 4320, or three days.
    await comeBackAfter(3 * 24 * 60);
    // The request is now under way with its answer held back, the one moment at which a loading
    // sign would show. Releasing it lets the 400 arrive, and the members found earlier must
    // survive that.
    await sandbox.heldRequest();
    expect(contacts().contactsQueryLoading).toBe(false);
    await act(sandbox.release);
    await waitFor(() => expect(contacts().contactsLoading).toBe(false));
    expect(names('zeltoUsers')).toEqual(['Ben Okafor', 'Cleo Marsh']);
  });

  test('goes up as hashes alone, and only when it has changed', async () => {
    await signIn();
    await sync();
    // The same address book a second time: `more` being empty below proves that it caused no
    // further upload.
    await sync();
    const [upload, ...more] = await sandbox.requests('syncUserContacts');
    expect(more).toEqual([]);
    // The numbers in the address book contain 555 and the addresses mail.test, so a match would
    // mean that something went up in plain text.
    expect(JSON.stringify(upload?.body)).not.toMatch(/555|mail\.test/);
    expect(upload?.headers).toMatchObject(unrecorded);
    const [answered] = await sandbox.requests('userContactEdgesByAuth');
    expect(answered?.headers).toMatchObject(unrecorded);
    // Nor is what the backend knows of them loaded twice within minutes, unless somebody asks for it.
    const questions = async () => (await sandbox.requests('userContactEdgesByAuth')).length;
    // Two syncs have asked once. The one with `true` makes it two, and the changed address book
    // makes it three along with a second upload.
    expect(await questions()).toBe(1);
    expect(names('zeltoUsers')).toEqual(['Ben Okafor', 'Cleo Marsh']);
    await sync(true);
    expect(await questions()).toBe(2);
    standIns.set('addressBook', [card('new', ['(310) 555-0199'])]);
    await sync();
    expect(await sandbox.requests('syncUserContacts')).toHaveLength(2);
    expect(await questions()).toBe(3);
  });

  test('shows without marks while the service is down, and is sent again later', async () => {
    await signIn();
    // The fault meets the first upload; the second sync gets through. As the cards are the same
    // both times, this also proves that a failed upload does not count as sent.
    await sandbox.fault({ on: 'syncUserContacts', status: 422 });
    await sync();
    // The contacts can still be invited, so an unreachable service is no error to show; just the
    // members stay unknown.
    expect(contacts().error).toBeNull();
    expect(names('zeltoUsers')).toEqual([]);
    await sync();
    expect(names('zeltoUsers')).toHaveLength(2);
    // The step of the account set-up doesn't wait for the service, and is reported by each sync.
    const steps = await sandbox.requests('fiveDollarMilestoneComplete');
    expect(steps).toHaveLength(2);
    expect(steps[1]?.body).toMatchObject({ variables: { milestoneType: 'SHARE_CONTACTS' } });
  });

  test('stays with the member who has left meanwhile', async () => {
    await signIn();
    await sandbox.fault({ on: 'syncUserContacts', held: true });
    const { result } = await renderAppHook(useDeviceContact);
    // Deliberately not awaited, so that the member can leave while the upload is held. Once it is
    // released, the rest of the sync must neither fill the store nor ask the backend about
    // contacts.
    const running = result.current.getContactsFromDevice();
    await sandbox.heldRequest();
    await leaveApp();
    await sandbox.release();
    await act(() => running);
    expect(contacts().allContacts).toEqual([]);
    expect(await sandbox.requests('userContactEdgesByAuth')).toEqual([]);
  });

  test('with nobody in it is a failure', async () => {
    await signIn();
    // The address book does hold a card, yet the sync ends in an error: what counts is whether
    // anybody is left to invite.
    standIns.set('addressBook', [card('own', ['213 555 0101'])]);
    await sync();
    expect(contacts().error).toMatch('trouble accessing your contacts');
  });
});

describe('the page', () => {
  // Home lies beneath the page, so that going back has somewhere to land.
  const openPage = async () => {
    await renderRoutes({ Home: Blank, InviteContacts, InviteContactsSearchList });
    await open('InviteContacts');
  };

  test('asks for the address book first; whoever refuses is back where they were', async () => {
    await signIn('ada', 'denied');
    await openPage();
    await user.press(await screen.findByRole('button', { name: 'Not now' }));
    expect(history()).toEqual(['Home']);
  });

  test('leads to the settings once the phone asks no more, and leaves whoever has just refused alone', async () => {
    await signIn('ada', 'denied');
    await openPage();
    // The answer to the system's prompt, which "Okay" brings up; it has to be in place before the
    // press.
    standIns.next('permissions', 'denied');
    await user.press(await screen.findByRole('button', { name: 'Okay' }));
    await waitFor(() => expect(screen.queryByText('Connect Address Book')).toBeNull());
    // A fresh refusal is 'denied', not 'blocked', so the way to the settings must not appear yet.
    expect(screen.queryByRole('button', { name: 'Allow' })).toBeNull();

    const { result } = await renderAppHook(usePermissions);
    answerPermission('ios.contacts', 'blocked');
    await act(() => result.current.checkPermissions());
    await openPage();
    const openSettings = jest.spyOn(system, 'openSettings').mockResolvedValue();
    await user.press(await screen.findByRole('button', { name: 'Allow' }));
    expect(openSettings).toHaveBeenCalled();
  });

  test('invites a friend by the phone’s messages, with the code of the seat', async () => {
    await signIn();
    // Mira has one way to be reached, so pressing her button goes straight to the message. Noah
    // has two, so he is asked about first.
    standIns.set('addressBook', [
      card('one', ['(310) 555-0142'], [], 'Mira'),
      card('two', ['(310) 555-0143'], ['n@mail.test'], 'Noah'),
    ]);
    await openPage();
    standIns.next('smsComposer', 'succeed');
    await user.press(await screen.findByRole('button', { name: 'Invite Mira' }));
    expect(await screen.findByRole('button', { name: 'Remind Mira' })).toBeOnTheScreen();
    const [invitation] = await sandbox.requests('inviteContact');
    expect(invitation?.headers).toMatchObject(unrecorded);
    const [[{ recipient, body }]] = standIns.calls('smsComposer').map(({ args }) => args) as [
      [{ recipient: string; body: string }],
    ];
    const link = store.getState().accountSeats.selectedSeat.referralLinksGosBySeatIdList?.[0];
    expect(recipient).toBe('+1-310-555-0142');
    expect(body).toContain(link?.referralCode);
    // The link closes the message; even a full stop after it would fail the test.
    expect(body.endsWith(`cashback.${link?.referralUrl}`)).toBe(true);

    await user.press(button('Invite Noah'));
    // A cancelled share is no invitation, so Noah's button must not turn into a reminder.
    standIns.next('shareTarget', 'cancel');
    await user.press(await screen.findByText('Home: n@mail.test'));
    expect(screen.getByText('Invite Noah')).toBeOnTheScreen();
  });

  test('forgets whom it was about to invite when a notification takes it away', async () => {
    await signIn();
    standIns.set('addressBook', [card('one', ['(310) 555-0142'], ['m@mail.test'], 'Mira')]);
    await openPage();
    await user.press(await screen.findByRole('button', { name: 'Invite Mira' }));
    await screen.findByText('Home: m@mail.test');
    // Replaces the whole navigation state, so the page goes without its modal being closed by
    // hand.
    await act(() => container.resetRoot({ routes: [{ name: 'Home' }] }));
    await open('InviteContacts');
    // Waiting for the list matters: before the page is drawn, the absence checked next would prove
    // nothing.
    await screen.findByRole('button', { name: 'Invite Mira' });
    expect(screen.queryByText('Home: m@mail.test')).toBeNull();
  });

  // Part of a number with punctuation, a full name in small letters spread over given and family
  // name, and a name outside the Latin alphabet. The first finds Mira's 310 number and neither of
  // the 415 ones.
  test.each([
    ['(310) 555-01', ['Mira']],
    ['wei wang', ['Wei Wang']],
    ['王伟', ['王伟']],
  ])('a search for "%s" finds %j', async (text, found) => {
    await signIn();
    standIns.set('addressBook', [
      card('one', ['(310) 555-0142'], [], 'Mira'),
      { ...card('two', ['(415) 555-0143'], [], 'Wei'), familyName: 'Wang' },
      card('three', ['(415) 555-0144'], [], '王伟'),
    ]);
    await sync();
    await openPage();
    await open('InviteContactsSearchList');
    await user.type(screen.getByLabelText('Search a name, number or email.'), text);
    await waitFor(() => expect(contacts().searchContacts.map(({ name }) => name)).toEqual(found));
  });

  test('the search loads the contacts when a link opens it', async () => {
    await signIn();
    standIns.set('addressBook', [card('one', ['(310) 555-0142'], [], 'Mira')]);
    // Neither `sync` nor the invite page runs here, so the contact can come from the search page's
    // own load alone.
    await renderRoutes({ Home: Blank, InviteContactsSearchList });
    await open('InviteContactsSearchList');
    await screen.findByRole('button', { name: 'Invite Mira' });
  });
});
