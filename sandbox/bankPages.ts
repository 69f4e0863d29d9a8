import { Hono } from 'hono';
import { html } from 'hono/html';
import { isLocalOrigin } from './http/cors.ts';
import { type Call, type Env, fieldsOf, worldOf } from './http/env.ts';
import { page, returnPage } from './portal/pages.ts';
import { Refusal } from './refusal.ts';
import {
  accountsAt,
  type BankChoice,
  bankOf,
  banks,
  breakBankLogins,
  isForIdentity,
  readPagesTicket,
  showIdentity,
  signInAtBank,
} from './world/bankLinks.ts';
import { newId } from './world/ids.ts';
import { requireLogin } from './world/members.ts';

/** The pages of the bank-linking service: the member signs in at a bank and picks an account. */
export function bankPages() {
  const routes = new Hono<Env>();

  routes.get('/', (c) => {
    if (isForIdentity(worldOf(c), c.req.query('token'))) return c.html(identityPage(queryOf(c)));
    const { facts } = readPagesTicket(worldOf(c), c.req.query('token'));
    return c.html(signInPage(queryOf(c), bankOf(facts.login)));
  });

  routes.post('/accounts', async (c) => {
    const { accountId, facts } = readPagesTicket(worldOf(c), c.req.query('token'));
    const bank = bankOf(facts.login) ?? chosenBank(await c.req.parseBody());
    return c.html(accountsPage(queryOf(c), bank, accountsAt(worldOf(c), { accountId }, bank)));
  });

  routes.post('/done', async (c) => {
    const { token, origin } = returnOf(c);
    const form = await c.req.parseBody();
    const publicToken = signInAtBank(worldOf(c), token, {
      bank: chosenBank(form),
      account: form.account === 'SAVING' ? 'SAVING' : 'CHECKING',
      needsAddress: 'needsAddress' in form,
      yieldsNoAccount: 'yieldsNoAccount' in form,
      loginBreaks: 'loginBreaks' in form,
    });
    return c.html(returnPage({ type: 'zelto-bank-link', publicToken, linkSessionId: newId() }, origin));
  });

  routes.post('/identity', async (c) => {
    const { token, origin } = returnOf(c);
    const isCertain = (await c.req.parseBody()).result === 'certain';
    const linkSessionId = showIdentity(worldOf(c), token, { isCertain });
    return c.html(returnPage({ type: 'zelto-bank-link', publicToken: '', linkSessionId }, origin));
  });

  routes.post('/break', async (c) => {
    breakBankLogins(worldOf(c), requireLogin(worldOf(c), (await fieldsOf(c)).login));
    return c.json({});
  });

  /** The same without the pages, for tests. */
  routes.post('/', async (c) => {
    const { token, ...choice } = await fieldsOf(c);
    if (isForIdentity(worldOf(c), token)) {
      const isCertain = choice.isCertain !== false;
      return c.json({ publicToken: '', linkSessionId: showIdentity(worldOf(c), token, { isCertain }) });
    }
    const publicToken = signInAtBank(worldOf(c), token, choice as Partial<BankChoice>);
    return c.json({ publicToken, linkSessionId: newId() });
  });

  return routes;
}

/** Where the pages lead back to. */
function returnOf(c: Call) {
  const { token, origin = '' } = c.req.query();
  if (!isLocalOrigin(origin)) throw new Refusal(400, 'This page may not receive a bank link.');
  return { token, origin };
}

const chosenBank = (form: Record<string, unknown>) =>
  banks.find((bank) => bank === form.bank) ?? 'First Harbor Bank';

const queryOf = (c: Call) => new URL(c.req.url).search;

const identityPage = (query: string) =>
  page(
    'Show who you are',
    html`<h1>Show your ID and your face.</h1>
      <p>A phone’s camera would open here. Nothing is photographed in the sandbox.</p>
      <form method="post" action="/sandbox/bank-link/identity${query}">
        <label class="agree"><input type="radio" name="result" value="certain" checked />Everything fits</label>
        <label class="agree"
          ><input type="radio" name="result" value="unsure" />A person has to look at the pictures</label
        >
        <button>Submit my ID and selfie</button>
      </form>`,
    'identity',
  );

const signInPage = (query: string, known?: string) =>
  page(
    'Sign in to your bank',
    html`<h1>${known ? `Sign in to ${known} again.` : 'Sign in to your bank.'}</h1>
      <form method="post" action="/sandbox/bank-link/accounts${query}">
        ${known ? '' : html`<label>Bank<select name="bank">${banks.map((bank) => html`<option>${bank}</option>`)}</select></label>`}
        <label>User name<input name="user" value="member" autocomplete="off" required /></label>
        <label>Password<input name="password" type="password" value="sandbox" autocomplete="off" required /></label>
        <button>Sign in</button>
      </form>
      <p class="switch">Any user name and password will do.</p>`,
    'bank',
  );

const switches = {
  needsAddress: 'The account needs an address',
  yieldsNoAccount: 'The bank yields no account',
  loginBreaks: 'The login breaks afterwards',
};

const accountsPage = (query: string, bank: string, accounts: ReturnType<typeof accountsAt>) =>
  page(
    'Pick an account',
    html`<h1>Pick an account.</h1>
      <form method="post" action="/sandbox/bank-link/done${query}">
        <input type="hidden" name="bank" value="${bank}" />
        ${accounts.map(
          ({ type, accountName, lastFour }, index) => html`<label class="agree">
            <input type="radio" name="account" value="${type}" ${index === 0 ? 'checked' : ''} />
            ${accountName} ••${lastFour}
          </label>`,
        )}
        <button>Link this account</button>
        <p>What should happen?</p>
        ${Object.entries(switches).map(
          ([name, label]) =>
            html`<label class="agree"><input type="checkbox" name="${name}" />${label}</label>`,
        )}
      </form>`,
    bank,
  );
