/*
 * Sends a wallet query through the client with fetch replaced by an answer that holds both data
 * and one error. The path tells where the error struck, and the last value of a row whether the
 * remaining data must still reach the caller.
 */
import { graphqlClient } from './client';
import { graphql } from './graphql';

const wallet = graphql(`
  query wallet {
    getWallet(input: {}) {
      plaidLinked
      paypalAccounts { status }
      achAccounts { bankAccountId bank: plaidCredentialByPlaidCredentialId { logo: institutionLogo } }
    }
  }
`);

const bank = { bankAccountId: 'a', bank: { logo: null } };
const whole = { plaidLinked: true, paypalAccounts: null, achAccounts: [bank] };

// Where bank itself is null, the gap is found at depth 3, under bank, so that case fails although
// its path ends in logo at depth 4.
test.each<[what: string, getWallet: object | null, path: (string | number)[] | undefined, counts: boolean]>([
  ['one bank’s logo', whole, ['getWallet', 'achAccounts', 0, 'bank', 'logo'], true],
  ['the name of a shop', whole, ['getWallet', 'achAccounts', 0, 'merchantByMerchantId', 'name'], true],
  [
    'a bank for want of its logo',
    { ...whole, achAccounts: [{ ...bank, bank: null }] },
    ['getWallet', 'achAccounts', 0, 'bank', 'logo'],
    false,
  ],
  ['a member’s tag', whole, ['getWallet', 'achAccounts', 0, 'userTagByUserTagId', 'name'], false],
  ['a member’s level', whole, ['getWallet', 'achAccounts', 0, 'levelName'], false],
  ['nobody knows what', whole, undefined, false],
  ['a figure', { ...whole, plaidLinked: null }, ['getWallet', 'plaidLinked'], false],
  ['a list', { ...whole, achAccounts: null }, ['getWallet', 'achAccounts'], false],
  ['a row', { ...whole, achAccounts: [null] }, ['getWallet', 'achAccounts', 0, 'bankAccountId'], false],
  ['all of it', null, undefined, false],
])('an answer that lacks %s by an error', async (_, getWallet, path, counts) => {
  const answer = () => Response.json({ data: { getWallet }, errors: [{ message: 'Out of reach.', path }] });
  // Builds a new Response per call, as a body can be read only once and two asks follow.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  // Without no-cache, the second ask could be met from what the first had stored.
  const ask = (context = {}) =>
    graphqlClient.query({ query: wallet, fetchPolicy: 'no-cache', context }).then(
      ({ data }) => data?.getWallet,
      () => undefined,
    );
  // No error names paypalAccounts, yet its null becomes an empty list once the answer counts.
  expect(await ask()).toEqual(counts ? { ...whole, paypalAccounts: [] } : undefined);
  // Nor for who finds out what has become of a payment.
  expect(await ask({ findsOut: true })).toBeUndefined();
});
