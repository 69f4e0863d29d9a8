/*
 * Lists, shows, annotates, sends and cancels transfers between members. Amounts are kept in cents,
 * and recordOf turns a stored transfer into the answer for the app. Sending keeps a fixed order:
 * the PIN token, then amount and receiver, then the cash, and only then the transfer itself.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { centsOf } from '../world/balances.ts';
import { displayIdOf } from '../world/ids.ts';
import type { MembersState } from '../world/members.ts';
import { requireSelf } from '../world/ownership.ts';
import { requirePinToken } from '../world/pins.ts';
import {
  cancelTransfer,
  ownTransfer,
  requireCash,
  type Transfer,
  transfer,
  transfersOf,
} from '../world/transfers.ts';

/**
 * Joins a transfer with the names of both sides; 1250 cents become an amount of 12.5. If a member
 * is not found, the names are undefined and JSON leaves those keys out. The initiator of a REQUEST
 * is the receiver, who asks for the money; otherwise it is the sender.
 */
function recordOf(world: MembersState, made: Transfer) {
  const sender = world.members.get(made.senderUserId);
  const receiver = world.members.get(made.receiverUserId);
  return {
    p2p_transaction_id: made.p2pTransactionId,
    p2p_display_id: displayIdOf(made.p2pTransactionId),
    created_at: made.at,
    updated_at: made.updatedAt,
    amount: made.cents / 100,
    transfer_status: made.status,
    transfer_type: made.type,
    note: made.note,
    sender_user_id: made.senderUserId,
    receiver_user_id: made.receiverUserId,
    initiator_user_id: made.type === 'REQUEST' ? made.receiverUserId : made.senderUserId,
    sender_first_name: sender?.firstName,
    sender_last_name: sender?.lastName,
    receiver_first_name: receiver?.firstName,
    receiver_last_name: receiver?.lastName,
  };
}

/** Money between members. Who asks is known from the token; whatever else a request names must be theirs. */
export function transfers() {
  const routes = new Hono<Env>().basePath('/peer-to-peer/transactions');

  routes.get('/user/:userId', async (c) => {
    const { member } = await requireMember(c);
    requireSelf(member, c.req.param('userId'));
    // A missing, zero or non-numeric limit becomes undefined, and slice then keeps the whole list;
    // limit=5 keeps the first five.
    const limit = Number(c.req.query('limit')) || undefined;
    const world = worldOf(c);
    return c.json(
      transfersOf(world, member)
        .slice(0, limit)
        .map((made) => recordOf(world, made)),
    );
  });

  routes.get('/:id', async (c) => {
    const { member } = await requireMember(c);
    const world = worldOf(c);
    return c.json(recordOf(world, ownTransfer(world, member, c.req.param('id'))));
  });

  routes.patch('/:id', async (c) => {
    const { member } = await requireMember(c);
    const world = worldOf(c);
    const made = ownTransfer(world, member, c.req.param('id'));
    const { note } = await fieldsOf(c);
    // Changes the stored transfer in place. A missing note leaves the old one, an empty text
    // clears it, and a text beyond 200 characters is cut instead of refused.
    if (note !== undefined) made.note = String(note).slice(0, 200);
    return c.json(recordOf(world, made));
  });

  routes.post('/has-transacted', async (c) => {
    const { member } = await requireMember(c);
    const { receiver_user_id } = await fieldsOf(c);
    // Both sides go into the list, because the member may have been the sender of one transfer and
    // the receiver of another.
    const others = transfersOf(worldOf(c), member).flatMap((made) => [
      made.senderUserId,
      made.receiverUserId,
    ]);
    return c.json({ hasTransacted: others.includes(String(receiver_user_id)) });
  });

  routes.post('/transfer', async (c) => {
    const { member } = await requireMember(c);
    const world = worldOf(c);
    const { token, receiver_user_id, amount } = await fieldsOf(c);
    // Stands before the other checks, so a request without a good PIN token learns nothing about
    // amount or cash.
    requirePinToken(world, member, token);
    const cents = centsOf(Number(amount));
    const receiverUserId = String(receiver_user_id);
    // The negation also catches NaN, for which every comparison is false: cents <= 0 would let it
    // pass. Members cannot pay themselves.
    if (!(cents > 0) || receiverUserId === member.userId) throw refuse('ARG-0001');
    requireCash(world, member, cents);
    // The sender comes from the token and never from the body.
    const wanted = { type: 'PAYMENT', senderUserId: member.userId, receiverUserId, cents } as const;
    return c.json(recordOf(world, transfer(world, wanted)));
  });

  routes.post('/:id/cancel', async (c) => {
    const { member } = await requireMember(c);
    const world = worldOf(c);
    // The body has to name the member too, although the token already tells who asks.
    requireSelf(member, (await fieldsOf(c)).userId);
    return c.json(recordOf(world, cancelTransfer(world, member, c.req.param('id'))));
  });

  return routes;
}
