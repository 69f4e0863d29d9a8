import { Hono } from 'hono';
import { type Env, requireMember, worldOf } from '../http/env.ts';
import { send } from '../world/outbox.ts';

/** What a member asks for about the account itself. */
export function account() {
  const routes = new Hono<Env>();

  /** A person looks at the request first, so the account goes on until then. Who asks again hears that it is there. */
  routes.post('/user/account/delete', async (c) => {
    const { member } = await requireMember(c);
    if (member.deletionRequestedAt) return c.json({ success: true });
    member.deletionRequestedAt = new Date().toISOString();
    if (member.emailAddress) {
      send(worldOf(c), {
        channel: 'email',
        to: member.emailAddress,
        text: 'We have received your request to delete your Zelto account.',
      });
    }
    return c.json({ success: true });
  });

  return routes;
}
