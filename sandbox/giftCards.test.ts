/*
 * Opens and changes one gift card as its owner and as another member. `proofOf` signs in and
 * trades the PIN for a proof: opening the card takes that proof, changing it takes the access
 * token. A refusal shows as a 401 or 403 when opening, and as a missing card when changing.
 */
import { clientOf, sandboxForTests } from './testClient.ts';

const sandbox = sandboxForTests();

async function proofOf(name: string) {
  const { accessToken } = await sandbox.signIn(`${name}@zelto.test`);
  const { body } = await clientOf(sandbox).post('/user/pin-code/check', { pin: '1234' }, accessToken);
  return { accessToken, proof: String(body.token) };
}

test('a card opens for the proven PIN of its owner alone, and changes for its owner alone', async () => {
  const { post, query } = clientOf(sandbox);
  const giftCardId = '0b1f3f0a-3c1e-4d55-9f0e-6d2f5c1b7a11';
  await sandbox.give('ada@zelto.test', { giftCards: [{ giftCardId, code: 'SECRET-1', dollars: 25 }] });
  const ada = await proofOf('ada');
  const ben = await proofOf('ben');
  const open = (token: string) => post('/user/gift-card/query', { zeltoRequest: true, giftCardId }, token);

  expect((await open(ada.proof)).body).toMatchObject({
    giftCardReveal: { code: 'SECRET-1' },
    giftCardDetailsById: { giftCardId, currentValue: 25, purchaseValue: 25 },
  });
  expect((await open(ben.proof)).status).toBe(403);
  expect((await open(ada.accessToken)).status).toBe(401);
  // Proofs issued from here on expire at once, so the calls that need a working one have to come
  // before.
  await sandbox.settings({ pinTokenSeconds: 0 });
  expect((await open((await proofOf('ada')).proof)).status).toBe(401);

  const change = async (token: string, method: string, value?: number) => {
    const { body } = await query(
      `mutation ($input: UpdateGiftCardDetailsInput!) {
        updateGiftCardDetails(input: $input) { giftCard { status currentValue } }
      }`,
      token,
      { input: { method, value, giftcardId: giftCardId } },
    );
    // Null for the mutation and missing data both end as undefined, which the refusals below
    // expect.
    return (body.data as { updateGiftCardDetails: { giftCard: object[] } | null })?.updateGiftCardDetails
      ?.giftCard;
  };
  expect(await change(ada.accessToken, 'UPDATEBALANCE', 14.9)).toEqual([
    { status: 'ACTIVE', currentValue: '14.90' },
  ]);
  expect(await change(ada.accessToken, 'ARCHIVE')).toEqual([{ status: 'ARCHIVED', currentValue: '14.90' }]);
  expect(await change(ben.accessToken, 'ACTIVATE')).toBeUndefined();
  // One cent above the purchase value of 25, below zero, and no value at all.
  for (const value of [25.01, -1, undefined]) {
    expect(await change(ada.accessToken, 'UPDATEBALANCE', value)).toBeUndefined();
  }
});
