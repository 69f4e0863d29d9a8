import { Hono } from 'hono';
import { type Call, type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { newId } from '../world/ids.ts';
import { send } from '../world/outbox.ts';

/** What a member asks for about the account itself. */
export function account() {
  const routes = new Hono<Env>();

  /** A person looks at the request first, so the account goes on until then. */
  routes.post('/user/account/delete', async (c) => {
    const { member } = await requireMember(c);
    if (member.deletionRequestedAt) return c.json({ success: false });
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

  const documents = async (c: Call, status: 'PENDING' | 'FAILED') => {
    const { member } = await requireMember(c);
    const { verificationJobID, documentType } = await fieldsOf(c);
    if (status === 'PENDING' && !verificationJobID) throw refuse('ARG-0001');
    member.verifications.push({
      verificationId: newId(),
      verificationType: String(documentType ?? 'GOVERNMENT_ID'),
      status,
    });
    return c.json({});
  };
  routes.post('/user/verification/document/submit', (c) => documents(c, 'PENDING'));
  routes.post('/user/verification/document/attempt', (c) => documents(c, 'FAILED'));

  return routes;
}
