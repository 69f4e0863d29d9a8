/*
 * Checks which amounts a history row prints, by rendering it and collecting the texts that look
 * like amounts. The first table covers how a pending deposit splits into its parts, the second how
 * the kind of transaction and the list change the text. Expected texts are in the order in which
 * they are rendered.
 */
import { render, screen } from '@testing-library/react-native';
import type { TransactionListType } from '@/constants/appEnums';
import type { Settlement, TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { TransactionListItem } from './TransactionListItem';

/**
 * Each part needs an id of its own, because the rows are keyed by it.
 */
const part = (transactionId: string, earnedAmount: number) =>
  ({ transactionId, earnedAmount, status: 'PENDING' }) as unknown as Settlement;

// A missing list and an empty one both keep the single row of 100. Two parts replace it with 40
// and 60, and the total is no longer shown.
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
  // A text's children can come as several pieces, so they are joined before comparing.
  expect(screen.queryAllByText(/^\+\$/).map(({ children }) => children.join(''))).toEqual(amounts);
});

/**
 * With a purchase of 50, earning 10 makes a rate of 20% and earning 15 one of 30%.
 */
const boosted = { purchaseAmount: 50, cardType: 'VOUCHER_APPLIED' };

test.each<[string, object, TransactionListType | undefined, string[]]>([
  ['less than a cent', { transactionType: 'NETWORK', earnedAmount: 0.004 }, undefined, ['< $0.01']],
  ['nothing', { transactionType: 'NETWORK', earnedAmount: 0 }, undefined, ['+$0.00']],
  ['money that went out', { transactionType: 'WITHDRAW', purchaseAmount: -12.5 }, undefined, ['-$12.50']],
  ['a purchase', { purchaseAmount: 50, earnedAmount: 10 }, undefined, ['$50.00', '20%']],
  ['a purchase with a small boost', { ...boosted, earnedAmount: 10 }, undefined, ['$50.00', '20%']],
  ['a purchase with a boost', { ...boosted, earnedAmount: 15 }, undefined, ['$50.00', '25% + 30 %']],
  ['what a purchase earned', { ...boosted, earnedAmount: 15 }, 'REWARDS', ['+$15.00']],
])('%s reads so in its list', async (_, fields, listType, texts) => {
  const transaction = { transactionId: 't', transactionType: 'PURCHASE', type: 'GIFT_CARD', ...fields };
  await render(
    <TransactionListItem
      user={{}}
      transaction={transaction as TransactionHistoryItem}
      listType={listType}
      goToTransactionDetail={() => {}}
    />,
  );
  // Keeps texts that begin with a sign, "<", "$" or a digit, which leaves titles and subtitles out
  // and takes in both amounts and rates.
  expect(screen.queryAllByText(/^[-+<$\d]/).map(({ children }) => children.join(''))).toEqual(texts);
});
