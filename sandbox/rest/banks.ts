/*
 * Links a member's bank through a chain of tickets kept in the world. A 'renewal' ticket can feed
 * a 'pages' ticket, a 'signedIn' ticket is turned into an 'exchanged' one, and that one is spent
 * to link the account. What a ticket carries, such as the login, is passed on to the next step.
 * Each route asks for a member first, and tickets are issued and spent with that member's session.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { bankAccountsOf } from '../world/bankAccounts.ts';
import {
  type BankLinksState,
  brokenLogins,
  issueTicket,
  linkBankAccount,
  ownBankLogin,
  spendTicket,
} from '../world/bankLinks.ts';
import { newId } from '../world/ids.ts';
import { notYours } from '../world/ownership.ts';

/** The identity service: it links the member's banks and reads what is there. */
export function banks() {
  const routes = new Hono<Env>();

  routes.post('/common/user-bank-link', async (c) => {
    await requireMember(c);
    return c.json({ data: {} });
  });

  // The login must be the session's own before a ticket is made for it. create-link-token takes
  // this token back as accessToken.
  routes.post('/plaid/access-token', async (c) => {
    const { session } = await requireMember(c);
    const login = ownBankLogin(worldOf(c), session, (await fieldsOf(c)).memberId);
    return c.json({ data: { token: issueTicket(worldOf(c), session, 'renewal', { login }) } });
  });

  routes.post('/plaid/create-link-token', async (c) => {
    const { session } = await requireMember(c);
    const { accessToken, deviceOs } = await fieldsOf(c);
    // This check stands before spendTicket, so a request with an unknown system never gets as far
    // as the renewal ticket.
    if (deviceOs !== 'IOS' && deviceOs !== 'ANDROID') throw refuse('ARG-0001');
    // Without an accessToken the link is a new one and its ticket carries nothing. With one, the
    // login from the renewal ticket travels on to the pages.
    const renewal = accessToken === undefined ? {} : spendTicket(worldOf(c), session, 'renewal', accessToken);
    return c.json({ data: { link_token: issueTicket(worldOf(c), session, 'pages', renewal) } });
  });

  routes.post('/plaid/exchange-public-token', async (c) => {
    const { session } = await requireMember(c);
    const signedIn = spendTicket(worldOf(c), session, 'signedIn', (await fieldsOf(c)).publicToken);
    // The same id goes into the ticket and into the answer, so that populate-user-data can compare
    // the two.
    const itemId = newId();
    const access_token = issueTicket(worldOf(c), session, 'exchanged', { ...signedIn, itemId });
    return c.json({ data: { access_token, item_id: itemId } });
  });

  routes.post('/plaid/populate-user-data', async (c) => {
    const { member, session } = await requireMember(c);
    const { accessToken, memberId, itemId } = await fieldsOf(c);
    const exchanged = spendTicket(worldOf(c), session, 'exchanged', accessToken);
    // Both ids must agree with what the ticket carries. A mismatch is refused before anything is
    // linked.
    if (exchanged.itemId !== itemId || exchanged.login?.memberId !== memberId) throw notYours();
    // There may be no account as a result. Then bankAccountId is left out of the JSON and
    // requiresAddress is false.
    const account = linkBankAccount(worldOf(c), member, session, exchanged);
    return c.json({
      data: {
        bankAccountId: account?.bankAccountId,
        bankInstitutionName: exchanged.choice.bank,
        requiresAddress: !!account && !account.addressId,
      },
    });
  });

  routes.post('/plaid/user-balances', async (c) => {
    const { session } = await requireMember(c);
    return c.json({ data: balancesOf(worldOf(c), session) });
  });

  /** The status of the refresh stands in the answer: HTTP's own says only that there is one. */
  routes.post('/plaid/refresh-user-data', async (c) => {
    const { session } = await requireMember(c);
    // One broken login is enough to hold back all balances: the answer then lists the logins to
    // verify instead.
    const verifyMembers = brokenLogins(worldOf(c), session).map(({ memberId, bankInstitutionAuthId }) => ({
      memberId,
      bankInstitutionAuthId,
    }));
    return c.json({
      data: verifyMembers.length
        ? { status: 202, verifyMembers }
        : { status: 200, balances: balancesOf(worldOf(c), session) },
    });
  });

  return routes;
}

/**
 * Amounts are kept in cents and sent in whole units, so 12345 becomes 123.45.
 */
const balancesOf = (world: BankLinksState, holder: { accountId: string }) =>
  bankAccountsOf(world, holder).map(({ bankAccountId, cents }) => ({
    bank_account_id: bankAccountId,
    amount: cents / 100,
  }));
