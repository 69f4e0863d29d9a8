import { clientOf, sandboxForTests } from './testClient.ts';
import { merchantNamed, merchants } from './world/merchants.ts';

const sandbox = sandboxForTests();
const client = clientOf(sandbox);

interface Rates {
  merchant_id: string;
  logo_url: string;
  mappedRateServiceOffers: {
    giftCardOffers: { offer: { offer_id: string }; rate: number }[];
    fixedAndVariableOffers: { fixed: Record<string, { offer_id: string; inStock: boolean }> };
  };
}

async function ratesFor(login: string, names: string[]) {
  const { accessToken } = await sandbox.signIn(login);
  const merchantsIds = names.map((name) => merchantNamed(name).merchantId);
  const { body } = await client.post('/merchant/rates', { merchantsIds }, accessToken);
  return body as unknown as Rates[];
}

test('a price is the same wherever a member asks, and a regular customer’s is better', async () => {
  const names = ['Harbor Coffee', 'Corner Kick', 'Quickstep'];
  await sandbox.give('ada@zelto.test', { purchases: { 'Harbor Coffee': [5, 5, 5] } });
  const { accessToken } = await sandbox.signIn('ada@zelto.test');
  const rates = await ratesFor('ada@zelto.test', names);
  for (const { merchant_id, mappedRateServiceOffers } of rates) {
    const { merchantByMerchantId } = await client.read<{
      merchantByMerchantId: { offers: { offerId: string; rates: Record<string, number>[] }[] };
    }>(
      `{ merchantByMerchantId(merchantId: "${merchant_id}") { offers: offersByOfferingMerchantIdList {
        offerId rates: offerRatesByOfferIdList { maxUserRewardValue boostRewardValue }
      } } }`,
      accessToken,
    );
    const told = merchantByMerchantId.offers.map(({ offerId, rates: [rate] }) => [
      offerId,
      rate?.boostRewardValue ?? rate?.maxUserRewardValue,
    ]);
    const asked = mappedRateServiceOffers.giftCardOffers.map(({ offer, rate }) => [offer.offer_id, rate]);
    expect(asked.sort()).toEqual(told.sort());
  }
  const best = (list: Rates[]) => list.map((each) => each.mappedRateServiceOffers.giftCardOffers[0]?.rate);
  expect(best(rates)).toEqual([6.5, 7.5, 9]);
  expect(best(await ratesFor('ben@zelto.test', names))).toEqual([6, 7.5, 9]);
});

test('each card value has the offer that sells it, and says whether one is left', async () => {
  const [cinema, kit] = await ratesFor('ben@zelto.test', ['Red Curtain Cinemas', 'Corner Kick']);
  const fixed = (rates?: Rates) =>
    Object.entries(rates?.mappedRateServiceOffers.fixedAndVariableOffers.fixed ?? {});
  expect(fixed(cinema).map(([value, { inStock }]) => [value, inStock])).toEqual([
    ['25', false],
    ['100', true],
    ['7.5', true],
  ]);
  expect(new Set(fixed(kit).map(([, offer]) => offer.offer_id)).size).toBe(3);
});

test('every shop has its pictures', async () => {
  const kinds = ['logo', 'banner', 'card', 'party'];
  const files = merchants.flatMap(({ slug }) => kinds.map((kind) => `${slug}-${kind}`));
  const answers = await Promise.all(
    files.map((file) => fetch(`${sandbox.url}/sandbox/shops/${file}.webp`, { method: 'HEAD' })),
  );
  expect(files.filter((_, index) => answers[index]?.headers.get('content-type') !== 'image/webp')).toEqual(
    [],
  );
});
