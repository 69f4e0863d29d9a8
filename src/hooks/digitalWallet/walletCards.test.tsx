/*
 * Renders a bare page over `useTokenizedVirtualCards` and reads its text, the last digits found in
 * the phone's wallet and then the length of the loaded list. The sandbox answers for the backend
 * and `standIns` for the phone, so a test can change either side between two loads.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { standIns } from '@/platform/standIns';
import { Blank, goBack, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { useTokenizedVirtualCards } from './useTokenizedVirtualCards';

const sandbox = sandboxForApp();
afterEach(leaveApp);

function Cards() {
  const { cards, virtualCards } = useTokenizedVirtualCards();
  const lastFours = cards.map((card) => card.virtual_card_last_4).join(' and ');
  return <Text>{`${lastFours || 'none'} of ${virtualCards?.vcTokenized?.length}`}</Text>;
}

// Both systems must give the same text by different ways: iOS lists its passes, Android is asked
// card by card. The pass 9999 matches no card of the member, so 5678 is left, of 2 cards.
test.each(['ios', 'android'] as const)('tells on %s which cards the phone’s wallet holds', async (os) => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', { walletCards: ['1234', '5678'] });
  standIns.set('os', os);
  standIns.set('walletPasses', ['9999', '5678']);
  await renderRoutes({ Cards, Blank });
  expect(await screen.findByText('5678 of 2')).toBeTruthy();

  // What cannot be loaded takes nothing away, and what has changed meanwhile is there after the next return.
  await open('Blank');
  // Changed before the load that fails: had that load counted, the page would show 1234.
  standIns.set('walletPasses', ['1234']);
  await sandbox.fault({ on: '/api/v2/user/virtual-card/cards', status: 400 });
  await goBack();
  expect(await screen.findByText('5678 of 2')).toBeTruthy();
  await act(async () => {
    standIns.send({ type: 'appState', state: 'background' });
    standIns.send({ type: 'appState', state: 'active' });
  });
  expect(await screen.findByText('1234 of 2')).toBeTruthy();
});

test('a list that did not come is there once the network returns', async () => {
  await signInOnPhone(sandbox, 'ada');
  await sandbox.give('ada@zelto.test', { walletCards: ['1234'] });
  await sandbox.fault({ on: '/api/v2/user/virtual-card/cards', status: 400 });
  await renderRoutes({ Cards });
  await waitFor(async () =>
    expect(await sandbox.requests('/api/v2/user/virtual-card/cards')).toHaveLength(1),
  );
  // The list stays undefined until a load succeeds, hence this text.
  expect(await screen.findByText('none of undefined')).toBeTruthy();
  // Going offline first makes the next line a return of the network, which is what asks again.
  await act(async () => standIns.set('online', false));
  await act(async () => standIns.set('online', true));
  expect(await screen.findByText(/of 1$/)).toBeTruthy();
});
