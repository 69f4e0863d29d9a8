import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { checkDigits } from '../world/identityChecks.ts';

/** How members prove who they are. */
export function identityChecks() {
  const routes = new Hono<Env>();

  routes.post('/user/cip/verify', async (c) => {
    const { member } = await requireMember(c);
    const { last4SSN } = await fieldsOf(c);
    if (typeof last4SSN !== 'string' || !/^\d{4}$/.test(last4SSN)) throw refuse('ARG-0001');
    return c.json(checkDigits(worldOf(c), member, last4SSN));
  });

  return routes;
}
