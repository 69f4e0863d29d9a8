import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

const CARD = `virtualCard {
  purchaseId status purchaseAmount clearingAmount vidazavuAmount seatRewardValue
  virtualCardByVirtualCardId { virtualCardId status virtualCardLast4 initialAmount usedAmount }
}`;

interface Card {
  purchaseId: string;
  status: string;
  virtualCardByVirtualCardId: { virtualCardId: string; status: string; virtualCardLast4: string };
}

async function asAda(cardFor = 'Harbor Coffee') {
  await sandbox.give('ada@zelto.test', { cash: 10, rewards: 0, giftCardBalance: 0, bankAccounts: [100] });
  const { accessToken, userId, accountId } = await sandbox.signIn('ada@zelto.test');
  const read = <Data>(document: string) => client.read<Data>(document, accessToken);
  const { getSeatsByAccount, getVirtualCardMerchants } = await read<{
    getSeatsByAccount: [{ seatId: string }];
    getVirtualCardMerchants: {
      virtualCardMerchants: { name: string; offerByActiveOffer: { offerId: string } }[];
    };
  }>(`{
    getSeatsByAccount { seatId }
    getVirtualCardMerchants { virtualCardMerchants { name offerByActiveOffer { offerId } } }
  }`);
  const [{ seatId }] = getSeatsByAccount;
  const shop = getVirtualCardMerchants.virtualCardMerchants.find(({ name }) => name === cardFor);
  const { getWallet } = await read<{
    getWallet: { achAccounts: [{ bankAccountId: string }] };
  }>(
    `{ getWallet(input: { accountId: "${accountId}", userId: "${userId}" }) { achAccounts { bankAccountId } } }`,
  );
  const [{ bankAccountId }] = getWallet.achAccounts;
  const change = async (field: string, type: string, input: object) => {
    const document = `mutation ($input: ${type}!) { ${field}(input: $input) { ${CARD} } }`;
    const { body } = await client.query(document, accessToken, { input });
    const answer = (body.data as Record<string, { virtualCard: Card } | null> | null)?.[field];
    return answer?.virtualCard ?? { refused: (body.errors as { message: string }[] | undefined)?.length };
  };
  const order = (orderAmount: number, more = {}) =>
    change('purchaseVirtualCard', 'PurchaseVirtualCardInput', {
      seatId,
      offerId: shop?.offerByActiveOffer.offerId,
      orderAmount,
      bankAccountId,
      ...more,
    }) as Promise<Card>;
  return { accessToken, userId, bankAccountId, read, change, order };
}

test('a shop takes what it asks for to the cent, the balance first, and uses the card up', async () => {
  const ada = await asAda();
  const card = await ada.order(50, { vidazavuAmount: 10 });
  expect(card).toMatchObject({ status: 'PROCESSING', virtualCardByVirtualCardId: { status: 'ACTIVE' } });
  const pay = (amount: number, more = {}) =>
    sandbox.payWithCard('ada@zelto.test', { shop: 'Harbor Coffee', amount, ...more });

  expect(await pay(50.01)).toEqual({ approved: false, reason: 'USER_TRANSACTION_LIMIT' });
  expect(await pay(5, { reason: 'MERCHANT_BLACKLIST' })).toEqual({
    approved: false,
    reason: 'MERCHANT_BLACKLIST',
  });
  expect(await pay(42.1)).toEqual({ approved: true });
  expect(await pay(1)).toEqual({ approved: false, reason: 'SINGLE_USE_RECHARGED' });

  const { virtualCardId } = card.virtualCardByVirtualCardId;
  const { getVirtualCard, getAccountBalance, getVirtualCardTransactionActivity } = await ada.read<
    Record<string, Record<string, unknown>>
  >(`{
    getVirtualCard(input: { virtualCardId: "${virtualCardId}" }) {
      virtualCardById { status purchaseAmount clearingAmount vidazavuAmount seatRewardValue }
    }
    getAccountBalance(input: {}) { availableCashBalance }
    getVirtualCardTransactionActivity(input: { virtualCardId: "${virtualCardId}" }) {
      virtualCardTransactionActivity { transactionStatus }
    }
  }`);
  // Ten per cent of the first $25, and three of the rest: so far the shop's promotion goes.
  expect(getVirtualCard?.virtualCardById).toEqual({
    status: 'COMPLETED',
    purchaseAmount: '50.00',
    clearingAmount: '42.10',
    vidazavuAmount: '10.00',
    seatRewardValue: '3.01',
  });
  expect(getAccountBalance?.availableCashBalance).toBe(0);
  expect(getVirtualCardTransactionActivity?.virtualCardTransactionActivity).toHaveLength(4);
});

test('a card keeps a source and a limit that covers what it has paid, and runs out after a day', async () => {
  const ada = await asAda();
  expect(await ada.order(20, { bankAccountId: undefined, vidazavuAmount: 10 })).toHaveProperty('refused');
  const { purchaseId, virtualCardByVirtualCardId } = await ada.order(20);
  const named = { purchaseId, virtualCardId: virtualCardByVirtualCardId.virtualCardId };
  const limit = (newBalance: number) =>
    ada.change('updateVirtualCardBalance', 'UpdateVirtualCardBalanceInput', { ...named, newBalance });
  const fund = (fields: object) =>
    ada.change('updateVirtualCardFundingSource', 'UpdateVirtualCardFundingSourceInput', {
      ...named,
      ...fields,
    });
  expect(await limit(0)).toHaveProperty('refused');
  expect(await limit(75)).toMatchObject({ purchaseAmount: '75.00' });
  expect(await fund({ isBalanceApplied: false })).toHaveProperty('refused');
  expect(await fund({ isBalanceApplied: true })).toMatchObject({ purchaseId });

  await sandbox.letCardsRunOut();
  expect(await limit(80)).toHaveProperty('refused');
  expect(await sandbox.payWithCard('ada@zelto.test', { shop: 'Harbor Coffee', amount: 1 })).toEqual({
    approved: false,
    reason: 'INACTIVE_ACCOUNT',
  });
});

test('the vault tells a card’s number to a fresh proof of its owner alone', async () => {
  const ada = await asAda();
  const { virtualCardId, virtualCardLast4 } = (await ada.order(20)).virtualCardByVirtualCardId;
  const tokenOf = async (accessToken: string) =>
    String((await client.post('/user/pin-code/check', { pin: '1234' }, accessToken)).body.token);
  const reveal = (token: string) => client.post('/user/virtual-card/reveal', { virtualCardId }, token);

  expect((await reveal(await tokenOf(ada.accessToken))).body.number).toMatch(
    new RegExp(`^\\d{12}${virtualCardLast4}$`),
  );
  const ben = await sandbox.signIn('ben@zelto.test');
  expect((await reveal(await tokenOf(ben.accessToken))).status).toBe(403);
  expect((await reveal(ada.accessToken)).body).toMatchObject({ errorRecord: { code: 'AUTH-0035' } });
});

test('what a card for any store has paid stands on the profile with the shop that charged it', async () => {
  const ada = await asAda('Virtual Card');
  await ada.order(50);
  await sandbox.payWithCard('ada@zelto.test', { shop: 'Harbor Coffee', amount: 12 });
  const { socialUserByUserId } = await client.social<{
    socialUserByUserId: { posts: [{ purchase: object }] };
  }>(
    `{ socialUserByUserId(userId: "${ada.userId}") { posts(first: 1) { ... on RewardPost { purchase { merchant { name } } } } } }`,
    ada.accessToken,
  );
  expect(socialUserByUserId.posts).toEqual([{ purchase: { merchant: { name: 'Harbor Coffee' } } }]);
});
