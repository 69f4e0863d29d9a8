import { Hono } from 'hono';
import { type Env, requireMember, worldOf } from '../http/env.ts';
import { takeCard } from '../world/cardVault.ts';

/** The vault for card numbers, which is a host of its own outside the sandbox. */
export function cardVault() {
  const routes = new Hono<Env>();

  routes.post('/api/v1/payment/bank-card/add', async (c) => {
    const { member, session } = await requireMember(c);
    const form = Object.fromEntries(new URLSearchParams(await c.req.text()));
    const { bankCardId } = takeCard(worldOf(c), member, session.accountId, form);
    return c.json({ bank_card_id: bankCardId });
  });

  return routes;
}
