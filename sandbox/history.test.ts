import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

interface History {
  purchase: { status: string; seatRewardValue: number }[];
  withdraw: { amount: number; withdrawSource: string; displayStatus: string }[];
  deposits: { amount: number; type: string }[];
  cashDeposit: {
    cashBalanceDepositType: string;
    parts: { amount: number; status: string }[];
  }[];
}

const everything = (accountId: string) => `{
  balance: getAccountBalance(input: {}) { availableRewardsBalance availableCashBalance availableGiftCardBalance }
  history: getAccountTransactionHistory(input: { limit: 1000 }) {
    purchase { status seatRewardValue }
    withdraw { amount withdrawSource displayStatus }
    deposits { amount type }
    cashDeposit {
      cashBalanceDepositType
      parts: cashBalanceSettlementsByCashBalanceDepositIdList { amount status }
    }
  }
  earnings: getLifetimeTransactionalStats(input: { accountId: "${accountId}" }) {
    lifetimeEarnings accountOnlyEarnings earningsFromInvites
  }
  statistics: getAccountStatistics(input: {}) { bonusEarned }
  network: getNetworkTransactions(input: { limit: 1000 }) { transactions { amount status type } }
}`;

const cents = (amounts: number[]) => amounts.reduce((sum, amount) => sum + Math.round(amount * 100), 0);

test('the history of a member accounts for every cent of the three balances, and of the earnings', async () => {
  const { accessToken, userId, accountId } = await sandbox.signIn('ada@zelto.test');
  const { balance, history, network, earnings, statistics } = await client.read<{
    balance: Record<string, number>;
    history: History;
    earnings: Record<string, number>;
    statistics: { bonusEarned: number };
    network: { transactions: { amount: number; status: string; type: string }[] };
  }>(everything(accountId), accessToken);
  const { body } = await client.get(`/peer-to-peer/transactions/user/${userId}?limit=0`, accessToken);
  const transfers = body as unknown as { sender_user_id: string; transfer_status: string; amount: number }[];

  const paidOut = history.withdraw.filter(({ displayStatus }) => displayStatus !== 'FAILED');
  const withdrawn = (source: string) =>
    cents(paidOut.filter((each) => each.withdrawSource === source).map(({ amount }) => amount));
  const deposited = (type: string) =>
    cents(
      history.cashDeposit
        .filter((deposit) => deposit.cashBalanceDepositType === type)
        .flatMap(({ parts }) => parts.filter(({ status }) => status === 'AVAILABLE'))
        .map(({ amount }) => amount),
    );
  const sent = transfers.filter(
    (each) => each.sender_user_id === userId && each.transfer_status === 'COMPLETED',
  );
  const kept = history.purchase.filter(({ status }) => status !== 'REFUNDED');
  const earned = network.transactions.filter(({ status }) => status === 'AVAILABLE');
  const cashback = cents(kept.map(({ seatRewardValue }) => seatRewardValue));
  const bonuses = cents(history.deposits.map(({ amount }) => amount));
  const royalties = cents(earned.map(({ amount }) => amount));
  const direct = cents(earned.filter(({ type }) => type === 'INVITER').map(({ amount }) => amount));
  expect([earnings, statistics].map((sums) => Object.values(sums).map((sum) => cents([sum])))).toEqual([
    [cashback + royalties + bonuses, cashback, direct],
    [bonuses],
  ]);
  expect({
    availableCashBalance:
      deposited('CASH_BALANCE') - withdrawn('CASH_BALANCE') - cents(sent.map(({ amount }) => amount)),
    availableGiftCardBalance: deposited('GIFT_CARD_BALANCE') - withdrawn('GIFT_CARD_BALANCE'),
    availableRewardsBalance: cashback + bonuses + royalties - withdrawn('REWARDS_BALANCE'),
  }).toEqual(Object.fromEntries(Object.entries(balance).map(([name, amount]) => [name, cents([amount])])));
});

test('nobody learns of others’ transfers, and money moves against a proof only', async () => {
  const { accessToken, userId } = await sandbox.signIn('ada@zelto.test');
  const hana = await sandbox.signIn('hana@zelto.test');
  const { body } = await client.get(`/peer-to-peer/transactions/user/${userId}`, accessToken);
  const [first] = body as unknown as { p2p_transaction_id: string }[];
  const statuses = await Promise.all([
    client.get(`/peer-to-peer/transactions/${first?.p2p_transaction_id}`, accessToken),
    client.get(`/peer-to-peer/transactions/${first?.p2p_transaction_id}`, hana.accessToken),
    client.get(`/peer-to-peer/transactions/user/${userId}`, hana.accessToken),
    client.post(
      '/peer-to-peer/transactions/transfer',
      { receiver_user_id: hana.userId, amount: 5 },
      accessToken,
    ),
  ]);
  expect(statuses.map(({ status }) => status)).toEqual([200, 404, 403, 403]);
});
