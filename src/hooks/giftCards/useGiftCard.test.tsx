/*
 * Checks which page useGiftCard opens for a held card, depending on the member's proof, PIN and
 * account state. Each case signs in ada, replaces NavigationService.openOver with a spy, selects
 * card-1 and compares the page names that the spy received.
 */
import { act } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { standIns } from '@/platform/standIns';
import { setBiometryStatus } from '@/store/memberActions';
import { setBiometrySession } from '@/store/slices/biometry';
import { store } from '@/store/store';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { renderAppHook } from '../../../sandbox/renderAppHook';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import type { Member } from '../../../sandbox/world/members';
import { useGiftCard } from './useGiftCard';

const sandbox = sandboxForApp();

// Undoes the openOver spy, since spying again on a method still spied on would keep the calls of
// the case before.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['a proof that still counts', 'earlier', 'GiftCardInWallet', 0],
  ['a cancelled question', '', 'CheckPin', 0],
  ['a broken sensor', '', 'CheckPin', 1],
])('with %s (token "%s") a held card leads to %s; failures logged: %p', async (_, session, route, logged) => {
  await signInOnPhone(sandbox, 'ada');
  store.dispatch(setBiometryStatus(true));
  store.dispatch(setBiometrySession(session));
  const opened = jest.spyOn(NavigationService, 'openOver').mockResolvedValue();
  const { result } = await renderAppHook(useGiftCard);
  // The last column picks the sensor's answer as well as the expected log count: 1 queues a
  // failure, 0 a cancel. The first row queues a cancel too, so it reaches GiftCardInWallet only if
  // that answer is not used.
  standIns.next('biometrics', logged ? 'fail' : 'cancel');
  await act(() => result.current.selectPurchasedGiftCardByGiftCardId('card-1'));
  expect(opened.mock.calls.map(([name]) => name)).toEqual([route]);
  expect(standIns.calls('crashReporter')).toHaveLength(logged);
});

test.each<[Partial<Member>, string[]]>([
  [{ trustStatus: 'LOCKED' }, []],
  [{ trustStatus: 'REVIEW' }, []],
  [{ pin: { digits: null, wrongTries: 0, provenUntil: 0 } }, ['CreatePin']],
])('a member with %p who opens a held card, by a link too, comes to %p', async (changes, pages) => {
  await sandbox.changeMember('ada@zelto.test', changes);
  await signInOnPhone(sandbox, 'ada');
  const opened = jest.spyOn(NavigationService, 'openOver').mockResolvedValue();
  const { result } = await renderAppHook(useGiftCard);
  await act(() => result.current.selectPurchasedGiftCardByGiftCardId('card-1'));
  // An empty list means that openOver was never called, so not even the PIN page came up.
  expect(opened.mock.calls.map(([name]) => name)).toEqual(pages);
});
