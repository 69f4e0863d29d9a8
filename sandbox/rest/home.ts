import { Hono } from 'hono';
import { type Env, requireMember, worldOf } from '../http/env.ts';
import { homePageOf } from '../world/homePage.ts';

/** The home page's one request. Its interface is newer than the others'. */
export function home() {
  const routes = new Hono<Env>();
  routes.get('/home-query', async (c) => {
    const { member, session } = await requireMember(c);
    return c.json(homePageOf(worldOf(c), member, session.accountId, new URL(c.req.url).origin));
  });
  return routes;
}
