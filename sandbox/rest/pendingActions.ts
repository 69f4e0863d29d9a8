/*
 * Serves the signed-in member's pending actions: a list to read, a way to raise one and a way to
 * complete them. Each route takes the member from the session, and an action belongs to the member
 * and the session's account together.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { completeActions, inboxOf } from '../world/pendingActions.ts';
import { raiseAction } from '../world/raisedActions.ts';

export function pendingActions() {
  const routes = new Hono<Env>();

  routes.get('/pending-action', async (c) => {
    const { member, session } = await requireMember(c);
    const { origin } = new URL(c.req.url);
    // The spread makes a copy, so the stored action keeps its own avatarUrl. A path is completed
    // with the origin the app called, while a URL that is already absolute stays as it is.
    const inboxMessage = inboxOf(member, session.accountId).map((action) => ({
      ...action,
      avatarUrl: new URL(action.avatarUrl, origin).href,
    }));
    // An empty inbox is answered with a JSON null, not with an empty list.
    return c.json(inboxMessage.length > 0 ? { inboxMessage } : null);
  });

  routes.post('/pending-action/create', async (c) => {
    const { member, session } = await requireMember(c);
    const to = { userId: member.userId, accountId: session.accountId };
    raiseAction(worldOf(c), to, (await fieldsOf(c)).eventName);
    return c.json({ success: true });
  });

  routes.post('/pending-action/complete', async (c) => {
    const { member, session } = await requireMember(c);
    const { query_clause, pendingActionId } = await fieldsOf(c);
    completeActions(inboxOf(member, session.accountId), query_clause, pendingActionId);
    return c.json({ success: true });
  });

  return routes;
}
