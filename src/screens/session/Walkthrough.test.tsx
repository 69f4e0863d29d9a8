import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getAccessToken } from '@/api/tokens';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import type { Referral } from '@/store/slices/attribution';
import { store } from '@/store/store';
import { Walkthrough } from './Walkthrough';
import '../../../sandbox/patience';

const moves: unknown[] = [];

beforeEach(() => {
  standIns.reset();
  moves.length = 0;
  NavigationService.setTopLevelNavigator({
    dispatch: ({ payload }) => {
      const { name, params } = payload as { name: string; params: unknown };
      moves.push([name, params]);
    },
  });
});

const show = () =>
  render(
    <Provider store={store}>
      <Walkthrough />
    </Provider>,
  );

test('an address that opens the app leads to the password once, and signs nobody in', async () => {
  standIns.set('launchUrl', 'zelto://?loginWithPassword=true&accessToken=a&refreshToken=b');
  const first = await show();
  // The null params tell this path apart from a followed portal answer, which would pass
  // loginWithApple along.
  await waitFor(() => expect(moves).toEqual([['loginWithEmail', null]]));
  await first.unmount();

  // The launch address is still set for this second mount. The page remembers it outside the
  // component, so it is not obeyed again, and the one move stays the only one.
  await show();
  standIns.next('authBrowser', 'cancel');
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(standIns.calls('authBrowser')).toHaveLength(1));
  expect(moves).toHaveLength(1);
  expect(getAccessToken()).toBeNull();
});

test('the portal sends a member with an Apple account on to the app', async () => {
  await show();
  standIns.next('authBrowser', 'zelto://?loginWithPassword=true&loginWithApple=true');
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(moves).toEqual([['loginWithEmail', { loginWithApple: 'true' }]]));
  // The button is back under its name once the answer has been followed, because the step returns
  // to the pitch.
  await screen.findByRole('button', { name: 'Continue' });
});

test.each(['the running app', 'an app that the phone had ended'])(
  'a page of the portal that was left for a look at the app still answers to %s, once',
  async (reached) => {
    const first = await show();
    standIns.next('authBrowser', 'dismiss');
    await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
    await waitFor(() => expect(standIns.calls('authBrowser')).toHaveLength(1));
    // The state is made for each sign-in, so the test has to read it from the address that the
    // browser was given.
    const state = new URL(String(standIns.calls('authBrowser')[0]?.args[0])).searchParams.get('state');
    const answer = 'zelto://?loginWithPassword=true&loginWithApple=true&state=';
    const open = (url: string) => act(() => standIns.send({ type: 'address', url }));

    // An answer with a state that this app did not hand out must lead nowhere.
    await open(`${answer}somebody-else`);
    expect(moves).toEqual([]);
    if (reached === 'the running app') await open(answer + state);
    else {
      await first.unmount();
      standIns.set('launchUrl', answer + state);
      await show();
    }
    await waitFor(() => expect(moves).toEqual([['loginWithEmail', { loginWithApple: 'true' }]]));
    // The same answer a second time adds no move, whichever way the first one came in.
    await open(answer + state);
    expect(moves).toHaveLength(1);
  },
);

// A business name wins over a first name. The number 7 is shown as text, and a list in place of a
// picture address must not break the page.
test.each([
  [{ business_name: 'North Bay Bakery', firstName: 'Gia' }, 'Referred by North Bay Bakery'],
  [{ firstName: 'Ada', lastName: 'Moreno' }, 'Referred by Ada Moreno'],
  // What a link brings is not always text: a comma has made a list of it.
  [{ firstName: 'Ada', lastName: 7, account_avatar_url: ['https://a.test/w', 'h'] }, 'Referred by Ada 7'],
])('an invited visitor sees who invited them: %p', async (referral, text) => {
  store.dispatch({ type: 'SET_REFERRAL', referral: referral as Referral });
  await show();
  expect(screen.getByText(text)).toBeOnTheScreen();
});
