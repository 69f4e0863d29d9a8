/*
 * Lets members read their inbox, raise an action in it by event name and complete actions. The
 * messages live on the member, so what the two posts change there is what the next read returns.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { completeActions, raiseAction } from '../world/inbox.ts';

export function inbox() {
  const routes = new Hono<Env>();

  routes.get('/pending-action', async (c) => {
    const { member } = await requireMember(c);
    return c.json({ inboxMessage: member.inbox });
  });

  routes.post('/pending-action/create', async (c) => {
    const { member } = await requireMember(c);
    const { eventName } = await fieldsOf(c);
    // An event needs a name that is text and not empty; anything else is refused before the inbox
    // is touched.
    if (typeof eventName !== 'string' || !eventName) throw refuse('ARG-0001');
    raiseAction(member, eventName);
    return c.json({ success: true });
  });

  routes.post('/pending-action/complete', async (c) => {
    const { member } = await requireMember(c);
    const { query_clause, pendingActionId } = await fieldsOf(c);
    completeActions(member, query_clause, pendingActionId);
    return c.json({ success: true });
  });

  return routes;
}
