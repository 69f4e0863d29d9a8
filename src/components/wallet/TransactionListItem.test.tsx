import { render, screen } from '@testing-library/react-native';
import type { Settlement, TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { TransactionListItem } from './TransactionListItem';

const part = (transactionId: string, earnedAmount: number) =>
  ({ transactionId, earnedAmount, status: 'PENDING' }) as unknown as Settlement;

test.each([
  ['without parts', undefined, ['+$100.00']],
  ['with none yet', [], ['+$100.00']],
  ['in two parts', [part('d-1', 40), part('d-2', 60)], ['+$40.00', '+$60.00']],
])('a deposit on its way %s stands in the history', async (_, cashBalanceSettlements, amounts) => {
  const transaction = {
    transactionId: 'd',
    transactionType: 'DEPOSIT',
    status: 'PENDING',
    earnedAmount: 100,
    cashBalanceSettlements,
  } as TransactionHistoryItem;
  await render(<TransactionListItem user={{}} transaction={transaction} goToTransactionDetail={() => {}} />);
  expect(screen.queryAllByText(/^\+\$/).map(({ children }) => children.join(''))).toEqual(amounts);
});
