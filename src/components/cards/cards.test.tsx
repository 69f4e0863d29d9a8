import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { updateBackupPaymentMethod } from '@/store/slices/payment';
import { store } from '@/store/store';
import { ActionCard } from './ActionCard';
import { PaymentCard } from './PaymentCard';
import { PlasticCard, type PlasticCardRecord } from './PlasticCard';

const withStore = (children: ReactNode) => <Provider store={store}>{children}</Provider>;
const visa = { id: 'card-1', cardProcesser: 'VISA', lastDigits: '4242' };

test.each<[string, PlasticCardRecord, { id?: string }, boolean]>([
  ['the backup card', visa, { id: 'card-1' }, true],
  ['the backup card, which pays for nothing', { ...visa, problem: 'Expired' }, { id: 'card-1' }, true],
  ['another card', visa, { id: 'card-2' }, false],
  ['a card without an id while there is no backup', { lastDigits: '4242' }, {}, false],
])('"Backup" on %s', async (_name, card, backup, isMarked) => {
  store.dispatch({ type: 'UPDATE_PAYMENT_ACCOUNTS', walletLoaded: true });
  store.dispatch(updateBackupPaymentMethod(backup));
  await render(withStore(<PlasticCard {...card} />));
  expect(screen.queryByText('Backup') !== null).toBe(isMarked);
  expect(screen.queryByText('Expired') !== null).toBe('problem' in card);
});

test.each([
  [{ cardType: 'CREDIT' }, 'Credit Card'],
  [{}, 'Debit Card'],
  [{ cardType: 'CREDIT', nickname: 'Travel' }, 'Travel'],
])('a bank card with %j is called %s', async (card, name) => {
  await render(withStore(<PlasticCard {...visa} {...card} />));
  expect(screen.getByText(name)).toBeOnTheScreen();
});

test('a pressed bank card hands over its whole record', async () => {
  const onPress = jest.fn();
  await render(withStore(<PlasticCard {...visa} bankName="North" onPress={onPress} />));
  await fireEvent.press(screen.getByText('Debit Card'));
  expect(onPress).toHaveBeenCalledWith({ ...visa, bankName: 'North', onPress });
});

test('a card has only the buttons that do something', async () => {
  const { rerender } = await render(<ActionCard title="How to pay" secondaryButtonOnPress={() => {}} />);
  expect([screen.queryByText('Play it'), screen.queryByText('Share it') !== null]).toEqual([null, true]);
  await rerender(<ActionCard title="How to pay" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a payment card keeps number and code to itself until it has the details', async () => {
  const onCopy = jest.fn();
  const onReveal = jest.fn();
  const card = { title: 'Harbor Coffee', lastDigits: '4821', onCopy, onReveal, onHide: jest.fn() };
  await render(<PaymentCard {...card} />);
  expect(screen.getByLabelText('Card ending in 4821')).toBeOnTheScreen();
  expect(screen.getByLabelText('Code: hidden')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Show card details' }));
  expect(onReveal).toHaveBeenCalledTimes(1);

  const details = { number: '5412753490124821', expiry: '08/29', code: '123' };
  await screen.rerender(<PaymentCard {...card} details={details} />);
  const number = screen.getByRole('button', { name: 'Card number 5 4 1 2 7 5 3 4 9 0 1 2 4 8 2 1' });
  expect(number.parent).toHaveProp('fsClass', 'zelto-private');
  await userEvent.press(number);
  expect(onCopy).toHaveBeenCalledWith('5412753490124821');
  expect(screen.getByLabelText('Code: 1 2 3')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Hide card details' }));
  expect(card.onHide).toHaveBeenCalledTimes(1);
});
