import { payer } from '../../packages/backend-constants/src/sentOnce.ts';

type Input = Record<string, unknown>;
type Mutation = (parent: unknown, args: { input?: Input | null }, ...rest: unknown[]) => unknown;

/** What the fraud checks go by, of which the sandbox has none. */
const marks = ['BTDeviceData', 'rskfdToken', 'deviceLocation'];

/** What the sandbox knows without being told: from the offer, the balance or the card that the rest names. */
const knownAnyway: Partial<Record<string, string[]>> = {
  purchaseGiftCard: [
    ...['method', 'currency', 'isPartyPurchase', 'vidazavuAmount'],
    // The balance may have grown since, and cover all.
    ...payer,
    ...['warehouseMerchantId', 'warehouseRewardRate', 'warehouseDiscountRate'],
  ],
  updateVirtualCardFundingSource: ['offerId', 'orderAmount'],
  upgradeToBusinessAccount: ['merchantName'],
};

function readWhole(name: string, mutation: Mutation): Mutation {
  const passing = [...marks, ...(knownAnyway[name] ?? [])];
  return async (parent, args, ...rest) => {
    const { input } = args;
    if (!input) return mutation(parent, args, ...rest);
    const unread = new Set(Object.keys(input).filter((field) => input[field] != null));
    const watched = new Proxy(input, {
      get(target, field) {
        unread.delete(String(field));
        return Reflect.get(target, field);
      },
    });
    const answer = await mutation(parent, { ...args, input: watched }, ...rest);
    const dropped = [...unread].filter((field) => !passing.includes(field));
    if (dropped.length > 0) throw new Error(`The sandbox's ${name} does not read ${dropped.join(', ')}.`);
    return answer;
  };
}

/** Fails for input that nobody reads: a setting that is accepted and dropped would look saved until the next start. */
export const withWholeInput = <Resolvers extends { Mutation?: object }>(resolvers: Resolvers): Resolvers => ({
  ...resolvers,
  Mutation: Object.fromEntries(
    Object.entries(resolvers.Mutation ?? {}).map(([name, mutation]) => [
      name,
      readWhole(name, mutation as Mutation),
    ]),
  ),
});
