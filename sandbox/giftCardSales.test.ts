/*
 * Buys gift cards through the GraphQL mutation and checks what is paid, rewarded or refused.
 * `buyerWith` sets a member's money first, then signs in, proves the PIN and looks up the seat;
 * the `buy` that it returns sends that proof and seat along with each purchase. Within a test the
 * purchases build on each other: one uses up a voucher, a stock or a limit that the next one then
 * runs into, so their order matters.
 */
import { clientOf, sandboxForTests } from './testClient.ts';
import { seedId } from './world/ids.ts';
import { merchantNamed } from './world/merchants.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);
const CARD = '4f3a0a52-6a55-4a0e-9c6b-0d6f2c1b7a11';
const BOOST = '4f3a0a52-6a55-4a0e-9c6b-0d6f2c1b7a12';

const document = `mutation ($input: PurchaseGiftCardInput!) { purchaseGiftCard(input: $input) { giftCard {
  giftCardId purchaseValue merchantByOfferingMerchantId { name } userPurchaseByPurchasedGiftCardId { seatRewardValue }
} } }`;

/**
 * Pockets start at 0 and `purchases` empty unless `gifts` says otherwise, because it is spread
 * last. A test therefore names only the money, cards and boosts that its result depends on.
 */
async function buyerWith(gifts: object, name = 'ada') {
  await sandbox.give(`${name}@zelto.test`, {
    cash: 0,
    rewards: 0,
    giftCardBalance: 0,
    purchases: {},
    ...gifts,
  });
  const { accessToken } = await sandbox.signIn(`${name}@zelto.test`);
  // The PIN check is made with the access token and answers with another token. That one travels
  // inside the purchase input, while the access token still authorises the request.
  const { body } = await client.post('/user/pin-code/check', { pin: '1234' }, accessToken);
  const { getSeatsByAccount } = await client.read<{ getSeatsByAccount: [{ seatId: string }] }>(
    '{ getSeatsByAccount { seatId } }',
    accessToken,
  );
  const { seatId } = getSeatsByAccount[0];
  // An index beyond the shop's offers gives undefined here instead of an exception, so the server
  // gets to answer.
  const offerAt = (shop: string, index = 0) => merchantNamed(shop).offers[index]?.offerId;
  return {
    seatId,
    accessToken,
    proof: String(body.token),
    // `input` is spread last and can replace any default, which is how the tests send another
    // member's seat or a made-up token.
    async buy(shop: string, value: number, input: object = {}, offer = 0) {
      const sent = { value, offerId: offerAt(shop, offer), seatId, token: body.token, ...input };
      const answer = await client.query(document, accessToken, { input: sent });
      const { data, errors } = answer.body as {
        data?: { purchaseGiftCard?: { giftCard: object[] } };
        errors?: { extensions?: { exception?: { code?: string } }; message: string }[];
      };
      // Gives the card if there is one, else the refusal's code, else its message. A test can so
      // compare a single value: an object means sold, a string means refused. Ownership refusals
      // come without a code and are recognised by their text.
      return (
        data?.purchaseGiftCard?.giftCard[0] ??
        errors?.[0]?.extensions?.exception?.code ??
        errors?.[0]?.message
      );
    },
    async balance() {
      const { getAccountBalance } = await client.read<{ getAccountBalance: Record<string, number> }>(
        '{ getAccountBalance(input: {}) { availableGiftCardBalance availableCashBalance availableRewardsBalance } }',
        accessToken,
      );
      // The values keep the order of the fields in the query: gift card, cash, rewards. [0, 10, 0]
      // is thus 10 dollars of cash and nothing else.
      return Object.values(getAccountBalance);
    },
  };
}

test('a newcomer’s first bank pays alone, until much has been spent and nobody knows by whom', async () => {
  const bank = { bankAccounts: [{ bankAccountId: CARD, dollars: 900 }] };
  const { buy } = await buyerWith(bank, 'max');
  expect(await buy('Bluebird Bakehouse', 20, { bankAccountId: CARD })).toMatchObject({
    purchaseValue: '20.00',
  });
  // The same purchase is sent three times. It is refused only while 500 is counted for today and
  // `kycStatus` is not yet PASS; the last one goes through with that amount still counted.
  await sandbox.give('max@zelto.test', { movedToday: { GIFT_CARD: 500 } });
  expect(await buy('Bluebird Bakehouse', 20, { bankAccountId: CARD })).toBe('BA-0004');
  await sandbox.changeMember('max@zelto.test', { kycStatus: 'PASS' });
  expect(await buy('Bluebird Bakehouse', 20, { bankAccountId: CARD })).toMatchObject({
    purchaseValue: '20.00',
  });
});

test('the balance pays what it can, the card the rest, and the reward is the server’s own', async () => {
  const { buy, balance } = await buyerWith({
    giftCardBalance: 5,
    cash: 10,
    bankCards: [{ bankCardId: CARD }],
    boosts: [{ cashbackVoucherId: BOOST }],
  });
  // 5 % less 1 % for the card, and 10 % of a boost, however much the request claims.
  const input = {
    bankCardId: CARD,
    vidazavu: true,
    vidazavuAmount: 1,
    cashbackVoucher: BOOST,
    warehouseRewardRate: 90,
  };
  expect(await buy('Bluebird Bakehouse', 20, input)).toMatchObject({
    purchaseValue: '20.00',
    merchantByOfferingMerchantId: { name: 'Bluebird Bakehouse' },
    userPurchaseByPurchasedGiftCardId: { seatRewardValue: '3.30' },
  });
  // Both pockets are emptied although `vidazavuAmount` says 1: 5 of gift card balance and 10 of
  // cash go towards the 20, which leaves 5 for the card. The reward can be spent at once.
  expect(await balance()).toEqual([0, 0, 3.3]);
  // The voucher went with the first purchase, so the identical request is refused the second time.
  expect(await buy('Bluebird Bakehouse', 20, input)).toBe('CBV-0001');
  // A balance that has grown since pays all.
  await sandbox.give('ada@zelto.test', { cash: 20 });
  // Takes the used voucher out and keeps the rest, so the card is still named even though 20 of
  // cash covers the whole price.
  const { cashbackVoucher: _, ...again } = input;
  expect(await buy('Bluebird Bakehouse', 20, again)).toMatchObject({ purchaseValue: '20.00' });
});

test('what is not for sale, not allowed or not the member’s own is not sold', async () => {
  // Ben gets a boost and a seat of his own, so the rows below that borrow them name records that
  // do exist but belong to somebody else.
  const ben = await buyerWith({ bankCards: [{}], boosts: [{ cashbackVoucherId: BOOST }] }, 'ben');
  const { buy, balance } = await buyerWith({ cash: 10, bankCards: [{ bankCardId: CARD }] });
  const byCard = { bankCardId: CARD };
  // A row holds the shop, the value, what is added to the input, and the expected answer. The row
  // with `vidazavu` alone names no card, and 10 of cash cannot pay 20.
  const refusals: [string, number, object, string, number?][] = [
    ['Bluebird Bakehouse', 501, byCard, 'ARG-0001'],
    ['Milepost Fuel', 10.5, byCard, 'ARG-0001'],
    ['Trail & Tent', 30, byCard, 'ARG-0001'],
    ['Marlow Street Shoes', 20, byCard, 'M-0006'],
    ['Night Owl Books', 20, byCard, 'M-0006'],
    ['Red Curtain Cinemas', 25, byCard, 'M-0006'],
    ['Peppermint Pharmacy', 20, byCard, 'ARG-0001'],
    ['Bluebird Bakehouse', 20, { vidazavu: true }, 'BC-0006'],
    ['Bluebird Bakehouse', 20, { ...byCard, cashbackVoucher: BOOST }, 'CBV-0004'],
    ['Bluebird Bakehouse', 20, { ...byCard, exclusiveRateId: BOOST }, 'ARG-0001'],
    ['Bluebird Bakehouse', 20, { ...byCard, seatId: ben.seatId }, 'This does not belong to you.'],
    ['Bluebird Bakehouse', 20, { ...byCard, token: 'guessed' }, 'AUTH-0035'],
  ];
  for (const [shop, value, input, refusal] of refusals) {
    // Shop and value stand on both sides so that a failure shows which row it was.
    expect([shop, value, await buy(shop, value, input)]).toEqual([shop, value, refusal]);
  }
  // The other way round: Ben's own seat and proof, with Ada's card.
  expect(await ben.buy('Bluebird Bakehouse', 20, byCard)).toBe('This does not belong to you.');
  // Ada still has her 10 dollars, so a refused purchase takes nothing from the balance.
  expect(await balance()).toEqual([0, 10, 0]);
});

test('the last card of the warehouse is sold once', async () => {
  const { buy } = await buyerWith({ bankCards: [{ bankCardId: CARD }] });
  const fromWarehouse = { warehouseMerchantId: BOOST, warehouseRewardRate: 2, warehouseDiscountRate: 3.5 };
  const input = { bankCardId: CARD, ...fromWarehouse };
  // Both requests are identical, so only the sale in between can turn the second into M-0006.
  expect(await buy('Big Crate Wholesale', 100, input)).toMatchObject({ purchaseValue: '100.00' });
  expect(await buy('Big Crate Wholesale', 100, input)).toBe('M-0006');
});

test('a party sells its own cards, to those who are in it, and up to its limit', async () => {
  // In cents: 100 dollars for each party that does not set its own limit.
  const spendLimitCents = 10_000;
  // `from` and `to` count from now: -1 to 1 is running, 1 to 2 has yet to begin and -2 to -1 is
  // over. The parties below each change what their case is about.
  const open = { shop: 'Trail & Tent', from: -1, to: 1, isJoined: true, spendLimitCents };
  const { buy } = await buyerWith({
    bankCards: [{ bankCardId: CARD }],
    parties: {
      open: { ...open, instantRate: 11, denominations: [25, 50], tiers: [[15, 50]] },
      silent: { ...open, instantRate: null },
      empty: { ...open, instantRate: 0, spendLimitCents: 0 },
      notJoined: { ...open, isJoined: false },
      paused: { ...open, isPaused: true },
      ahead: { ...open, from: 1, to: 2 },
      over: { ...open, from: -2, to: -1 },
    },
  });
  const shop = 'Trail & Tent';
  // A party's id follows from its key in `parties`, so it can be named without asking the server
  // for it.
  const inParty = (name: string) => ({ bankCardId: CARD, exclusiveRateId: seedId(name) });
  const refusals: [string, number, string, number?][] = [
    ['notJoined', 25, 'ER-0005'],
    ['paused', 25, 'ER-0002'],
    ['ahead', 25, 'ER-0006'],
    ['over', 25, 'ER-0001'],
    // The shop sells these, and the party does not.
    ['open', 100, 'ARG-0001'],
    ['open', 25, 'ARG-0001', 1],
  ];
  // The refusals come before the sales, and the totals further down show that they added nothing
  // to what was spent.
  for (const [party, value, refusal, offer] of refusals) {
    expect([party, value, await buy(shop, value, inParty(party), offer)]).toEqual([party, value, refusal]);
  }

  // Each less 1 % for the card: the shop's own 4.5 % where the party names no rate, nothing of 0, and 11 %.
  const reward = (dollars: number) => ({
    userPurchaseByPurchasedGiftCardId: { seatRewardValue: dollars.toFixed(2) },
  });
  // On 50 dollars, 4.5 less 1 is 3.5 %, or 1.75, and 11 less 1 is 10 %, or 5.00. A rate of 0 less
  // 1 stays at 0 instead of turning negative. The party `empty` also shows that a limit of 0 does
  // not stop a purchase of 50.
  expect(await buy(shop, 50, inParty('silent'))).toMatchObject(reward(1.75));
  expect(await buy(shop, 50, inParty('empty'))).toMatchObject(reward(0));
  expect(await buy(shop, 50, inParty('open'))).toMatchObject(reward(5));
  expect(await buy(shop, 25, inParty('open'))).toMatchObject({ purchaseValue: '25.00' });
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const { getPartyPurchaseData, getLimitsAndStats } = await client.read<Record<string, object>>(
    `{ getPartyPurchaseData(exclusiveRateId: "${seedId('open')}") {
      party { contributedAmount exclusiveRateTiersByExclusiveRateIdList { status } } partySpent { partyUserSpent }
    }
    getLimitsAndStats(input: { transactionType: "GIFT_CARD", partyId: "${seedId('open')}" }) {
      userSpend { userSpend { values { limitType remainingAmount } } }
    } }`,
    accessToken,
  );
  // Only the 50 and the 25 bought in `open` count, not the 50 each in `silent` and `empty`.
  expect(getPartyPurchaseData).toMatchObject({
    party: {
      contributedAmount: '75.00',
      exclusiveRateTiersByExclusiveRateIdList: [{ status: 'IN_PROGRESS' }],
    },
    partySpent: { partyUserSpent: '75.00' },
  });
  // 100 less the 75 already spent leaves 25.
  expect(getLimitsAndStats).toMatchObject({
    userSpend: {
      userSpend: { values: expect.arrayContaining([{ limitType: 'PARTY', remainingAmount: 25 }]) },
    },
  });
  // The same 50 was sold before, but now it is more than the 25 that remain.
  expect(await buy(shop, 50, inParty('open'))).toBe('ER-0007');
});

test('a purchase is placed until its vendor has made the card', async () => {
  const { buy, accessToken, proof } = await buyerWith({ cash: 100 });
  // The cast holds only for a sale, as `buy` gives a string for a refusal. 100 of cash covers the
  // 20 without any card.
  const card = (await buy('Still Lake Spa', 20, { vidazavu: true })) as { giftCardId: string };
  const statusOf = async () => {
    const { getAccountTransactionHistory } = await client.read<{
      getAccountTransactionHistory: { purchase: { status: string }[] };
    }>(
      '{ getAccountTransactionHistory(input: { offset: 0, limit: 1 }) { purchase { status } } }',
      accessToken,
    );
    return getAccountTransactionHistory.purchase[0]?.status;
  };
  expect(await statusOf()).toBe('PLACED');
  // Asking for the card moves the purchase on: after two queries it is completed. They carry the
  // PIN proof, whereas the history is read with the access token.
  for (const _ of [1, 2]) await client.post('/user/gift-card/query', { giftCardId: card.giftCardId }, proof);
  expect(await statusOf()).toBe('COMPLETED');
});
