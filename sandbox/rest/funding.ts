/*
 * Answers questions about paying: rates, spend power, addresses and whether a backup payment is
 * needed, and cancels scheduled events. Each route asks for a member first, then reads through
 * that member or the session's account, so an id from the request is never enough by itself.
 * Amounts held in cents leave here in whole units.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { spendingWithoutCheck } from '../world/amountLimits.ts';
import { ownBankAccount, spendPowerCents } from '../world/bankAccounts.ts';
import { needsBackup } from '../world/funding.ts';
import { notYours, requireSelf } from '../world/ownership.ts';
import { paymentRates } from '../world/paymentRates.ts';
import { cancelScheduledEvents } from '../world/scheduledEvents.ts';

/** What paying costs and how much a bank account can pay. */
export function funding() {
  const routes = new Hono<Env>();

  routes.get('/payment-management/dynamic-rates/:type', async (c) => {
    await requireMember(c);
    return c.json(paymentRates(c.req.param('type')));
  });

  routes.get('/trust-service/user/spend-power/:id', async (c) => {
    const { session } = await requireMember(c);
    const account = ownBankAccount(worldOf(c), session, c.req.param('id'));
    // An account that can pay 25050 cents is reported as 250.5.
    return c.json({ final_spend_power: spendPowerCents(account) / 100 });
  });

  routes.get('/trust-service/user/address/:id', async (c) => {
    const { member } = await requireMember(c);
    // Only the member's own addresses are searched, so an unknown id and another member's id get
    // the same refusal.
    const address = member.addresses.find(({ addressId }) => addressId === c.req.param('id'));
    if (!address) throw notYours();
    return c.json(address);
  });

  routes.post('/trust-service/user/payments/:userId', async (c) => {
    const { member, session } = await requireMember(c);
    requireSelf(member, c.req.param('userId'));
    const { bank_account_id } = await fieldsOf(c);
    // The loose comparison catches both null and a field left out. Without an account the answer
    // says that no backup is required; an id that is given must be the session's own.
    const account = bank_account_id == null ? null : ownBankAccount(worldOf(c), session, bank_account_id);
    return c.json({
      success: true,
      data: {
        ...spendingWithoutCheck(worldOf(c), session.accountId),
        requires_backup_payment: account !== null && needsBackup(worldOf(c), member, account),
      },
    });
  });

  routes.delete('/cancel-scheduled-events/:id/:type', async (c) => {
    const { session } = await requireMember(c);
    const { id, type } = c.req.param();
    // The account comes from the session, while id and type are passed on just as they stand in
    // the path.
    return c.json({ cancelled: cancelScheduledEvents(worldOf(c), session.accountId, id, type) });
  });

  return routes;
}
