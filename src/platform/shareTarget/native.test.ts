import { standIns } from '@/platform/standIns';

// The mock has no `composeAsync`, so only the mailto branch can pass.
jest.mock('expo-mail-composer', () => ({ isAvailableAsync: async () => false }));
const { shareTarget }: typeof import('./index.native') = jest.requireActual('./index.native');

test('an iPhone without an account in Apple’s mail app writes the whole e-mail in another one', async () => {
  const message = 'Zelto & I say:\nearn 5% = more?';
  const mail = { target: 'email', subject: 'You & me', title: '', message, recipient: 'ben+a@mail.test' };
  expect(await shareTarget.open(mail as never)).toEqual({ success: true });
  const address = new URL(String(standIns.calls('system')[0]?.args[0]));
  expect(decodeURIComponent(address.pathname)).toBe('ben+a@mail.test');
  // Unencoded, the & in the subject would end it early.
  expect(Object.fromEntries(address.searchParams)).toEqual({ subject: 'You & me', body: message });
});
