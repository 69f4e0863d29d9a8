/*
 * Notes app opens, renews access tokens, hands out a value per member for three outside services
 * and lets members look at and join enrollment campaigns. The logger and the token refresh call
 * requireApp alone; the other routes establish the member first.
 */
import { createHmac } from 'node:crypto';
import { Hono } from 'hono';
import { type Env, fieldsOf, requireApp, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { noteAppOpen } from '../world/appOpens.ts';
import { campaignAccess, campaignDetails, campaignOfId } from '../world/campaigns.ts';
import { networkList } from '../world/network.ts';
import { requireSelf } from '../world/ownership.ts';
import { refreshAccess } from '../world/sessions.ts';
import { joinWaitlist } from '../world/waitlists.ts';

/** What the app calls by itself when it starts and while it runs. */
export function startUp() {
  const routes = new Hono<Env>();

  routes.post('/app-client/logger', (c) => {
    requireApp(c);
    return c.json({});
  });

  routes.post('/app-client/token/refresh', async (c) => {
    requireApp(c);
    // The refresh token travels in the body, since the access token may have run out by the time
    // of this call.
    return c.json(await refreshAccess(worldOf(c), (await fieldsOf(c)).refreshToken));
  });

  routes.post('/app-client/app-open-trigger', async (c) => {
    // Counts for the member's own account, even while the session acts for a business.
    noteAppOpen(worldOf(c), (await requireMember(c)).member.accountId);
    return c.json({});
  });

  routes.post('/user/network/set', async (c) => {
    // The result is dropped: the call is made for its effect alone.
    networkList(worldOf(c), (await requireMember(c)).member.accountId, true);
    return c.json({});
  });

  routes.post('/user/segment/identify', async (c) => {
    const { member } = await requireMember(c);
    // Nothing is stored; the request only has to name the member who sends it.
    requireSelf(member, (await fieldsOf(c)).userId);
    return c.json({});
  });

  routes.get('/gateway/braintree/getBTClientToken', async (c) => {
    const { member } = await requireMember(c);
    // The same member gets the same value each time. The service name is the HMAC key, so the
    // three services get different values for one member.
    return c.json({ clientToken: pass('payments', member.userId) });
  });

  routes.get('/gateway/intercom/identity-hash', async (c) => {
    const { member } = await requireMember(c);
    return c.json({ identityVerificationHash: pass('help centre', member.userId) });
  });

  routes.get('/gateway/iterable/token', async (c) => {
    const { member } = await requireMember(c);
    return c.json({ token: pass('messages', member.userId) });
  });

  routes.get('/enrollment-campaigns/campaigns-access', async (c) => {
    const { member } = await requireMember(c);
    return c.json(campaignAccess(worldOf(c), member));
  });

  routes.get('/enrollment-campaigns/campaign/:name', async (c) => {
    await requireMember(c);
    return c.json(campaignDetails(c.req.param('name'), new URL(c.req.url).origin));
  });

  routes.post('/enrollment-campaigns/enroll/:id', async (c) => {
    const { member } = await requireMember(c);
    // Details are looked up by name, but enrolling goes by id. An id without a campaign is refused
    // before anyone joins a waitlist.
    const campaign = campaignOfId(c.req.param('id'));
    if (!campaign) throw refuse('ARG-0001');
    joinWaitlist(worldOf(c), campaign, member);
    return c.json({ success: true });
  });

  return routes;
}

/** The outside services are not there; what the app hands to their stand-ins only has to be the member's own. */
const pass = (service: string, userId: string) =>
  createHmac('sha256', service).update(userId).digest('base64url');
