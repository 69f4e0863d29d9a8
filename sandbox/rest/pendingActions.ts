import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember } from '../http/env.ts';
import { completeActions, raiseAction } from '../world/pendingActions.ts';

export function pendingActions() {
  const routes = new Hono<Env>();

  routes.get('/pending-action', async (c) => {
    const { member } = await requireMember(c);
    return c.json({ inboxMessage: member.inbox });
  });

  routes.post('/pending-action/create', async (c) => {
    const { member } = await requireMember(c);
    raiseAction(member, (await fieldsOf(c)).eventName);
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
