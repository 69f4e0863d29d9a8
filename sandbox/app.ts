import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { controls } from './controls.ts';
import { mainGraphql } from './graphql/main.ts';
import { socialGraphql } from './graphql/social.ts';
import { restRefusal } from './http/answers.ts';
import { isLocalOrigin } from './http/cors.ts';
import type { Env } from './http/env.ts';
import { applyFaults } from './http/meddle.ts';
import { carryOutOnce } from './http/once.ts';
import { recordRequests } from './http/record.ts';
import { pages } from './pages.ts';
import { portal } from './portal/routes.ts';
import { Refusal } from './refusal.ts';
import { codes } from './rest/codes.ts';
import { pin } from './rest/pin.ts';
import { registration } from './rest/registration.ts';
import { signIn } from './rest/signIn.ts';
import { startUp } from './rest/startUp.ts';
import type { Sandbox } from './sandbox.ts';

export function createApp(sandbox: Sandbox, web?: string) {
  const app = new Hono<Env>();

  app.use(async (c, next) => {
    c.set('sandbox', sandbox);
    await next();
  });
  app.use(cors({ origin: (origin) => (isLocalOrigin(origin) ? origin : null), maxAge: 600 }));
  app.route('/sandbox', controls());

  app.use('/api/*', recordRequests, applyFaults, carryOutOnce);
  app.post('/api/v2/graphql', mainGraphql());
  app.post('/api/v1/graphql', socialGraphql());
  for (const domain of [codes(), pin(), registration(), signIn(), startUp()]) app.route('/api/v2', domain);

  app.route('/portal', portal());
  app.route('/', pages(web));

  app.notFound((c) => restRefusal(new Refusal(404, `Nothing answers ${c.req.method} ${c.req.path}.`)));
  app.onError((error) => {
    if (error instanceof Refusal) return restRefusal(error);
    console.error(error);
    return restRefusal(new Refusal(500, 'Something went wrong.'));
  });
  return app;
}
