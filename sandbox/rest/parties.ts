import { Hono } from 'hono';
import { type Env, requireMember } from '../http/env.ts';

export function parties() {
  const routes = new Hono<Env>();

  /** Takes note of an invitation that the member has sent. */
  routes.post('/parties/invite', async (c) => {
    await requireMember(c);
    return c.json({});
  });

  return routes;
}
