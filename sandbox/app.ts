import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { bankPages } from './bankPages.ts';
import { controls } from './controls.ts';
import { mainGraphql } from './graphql/main.ts';
import { socialGraphql } from './graphql/social.ts';
import { restRefusal } from './http/answers.ts';
import { bringCopiesUpToDate, readFromCopies } from './http/behind.ts';
import { isLocalOrigin } from './http/cors.ts';
import type { Env } from './http/env.ts';
import { applyFaults } from './http/meddle.ts';
import { carryOutOnce } from './http/once.ts';
import { recordRequests } from './http/record.ts';
import { answerSparsely } from './http/sparse.ts';
import { pages } from './pages.ts';
import { portal } from './portal/routes.ts';
import { Refusal, refuse } from './refusal.ts';
import { account } from './rest/account.ts';
import { banks } from './rest/banks.ts';
import { cardVault } from './rest/cardVault.ts';
import { codes } from './rest/codes.ts';
import { funding } from './rest/funding.ts';
import { giftCards } from './rest/giftCards.ts';
import { home } from './rest/home.ts';
import { documentChecks, identityChecks } from './rest/identityChecks.ts';
import { merchants } from './rest/merchants.ts';
import { neighbours } from './rest/neighbours.ts';
import { notifications } from './rest/notifications.ts';
import { parties } from './rest/parties.ts';
import { pendingActions } from './rest/pendingActions.ts';
import { pictures } from './rest/pictures.ts';
import { pin } from './rest/pin.ts';
import { places } from './rest/places.ts';
import { registration } from './rest/registration.ts';
import { signIn } from './rest/signIn.ts';
import { startUp } from './rest/startUp.ts';
import { transfers } from './rest/transfers.ts';
import { virtualCards } from './rest/virtualCards.ts';
import type { Sandbox } from './sandbox.ts';
import { site } from './site.ts';
import { payPartyBonuses } from './world/partyBonuses.ts';

/** The REST paths of the main host, by domain. */
const domains = [
  account,
  banks,
  codes,
  funding,
  giftCards,
  identityChecks,
  merchants,
  notifications,
  parties,
  pendingActions,
  pictures,
  pin,
  registration,
  signIn,
  startUp,
  transfers,
  virtualCards,
];

export function createApp(sandbox: Sandbox, web?: string) {
  const app = new Hono<Env>();

  app.use(async (c, next) => {
    c.set('sandbox', sandbox);
    await next();
  });
  // The browser sends what a strange page asks of us, though it keeps the answer from it.
  app.use(async (c, next) => {
    const origin = c.req.header('origin');
    if (origin && !isLocalOrigin(origin) && origin !== new URL(c.req.url).origin)
      throw new Refusal(403, `${origin} may not use the sandbox.`);
    await next();
  });
  app.use(
    cors({
      origin: (origin) => (isLocalOrigin(origin) ? origin : null),
      maxAge: 600,
      exposeHeaders: ['Date'],
    }),
  );
  app.route('/sandbox/bank-link', bankPages());
  app.get('/sandbox/paths', (c) => c.json(app.routes.map(({ method, path }) => `${method} ${path}`)));
  app.use('/sandbox/*', bringCopiesUpToDate);
  app.route('/sandbox', controls());

  // What the clock alone brings about.
  app.use('/api/*', async (_, next) => {
    payPartyBonuses(sandbox.world);
    await next();
  });
  app.use('/api/*', answerSparsely);
  for (const path of ['/api/*', '/maps/*', '/ShippingAPI.dll'])
    app.use(path, recordRequests, applyFaults, carryOutOnce);
  app.use('/api/*', readFromCopies);
  app.post('/api/v2/graphql', mainGraphql());
  app.post('/api/v1/graphql', socialGraphql());
  for (const domain of domains) app.route('/api/v2', domain());
  app.route('/api/v3', home());
  app.route('/', cardVault());
  app.route('/', documentChecks());
  app.route('/', neighbours());
  app.route('/', places());
  app.route('/portal', portal());
  app.route('/', site());
  app.route('/', pages(web));

  app.notFound((c) => restRefusal(new Refusal(404, `Nothing answers ${c.req.method} ${c.req.path}.`)));
  app.onError((error) => {
    if (error instanceof Refusal) return restRefusal(error);
    console.error(error);
    return restRefusal(refuse('G-0001'));
  });
  return app;
}
