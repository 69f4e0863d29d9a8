import { Hono } from 'hono';
import { bearerOf, type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { takeCard } from '../world/cardVault.ts';
import { accountIdsOf } from '../world/members.ts';
import { ownerOfFreshPinToken } from '../world/pins.ts';
import { ownVirtualCard } from '../world/virtualCards.ts';

/** The vault for card numbers, which is a host of its own outside the sandbox. */
export function cardVault() {
  const routes = new Hono<Env>();

  routes.post('/api/v1/payment/bank-card/add', async (c) => {
    const { member, session } = await requireMember(c);
    const form = Object.fromEntries(new URLSearchParams(await c.req.text()));
    const { bankCardId } = takeCard(worldOf(c), member, session.accountId, form);
    return c.json({ bank_card_id: bankCardId });
  });

  /** The PIN token alone says who asks: an access token opens no card. */
  routes.post('/api/v2/user/virtual-card/reveal', async (c) => {
    const member = ownerOfFreshPinToken(worldOf(c), bearerOf(c));
    const card = ownVirtualCard(worldOf(c), accountIdsOf(member), (await fieldsOf(c)).virtualCardId);
    return c.json({
      number: card.number,
      cvv: card.code,
      expiryMonth: card.expiryMonth,
      expiryYear: card.expiryYear,
      name: `${member.firstName} ${member.lastName}`,
    });
  });

  return routes;
}
