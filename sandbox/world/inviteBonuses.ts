import type { Seat } from './accounts.ts';
import { centsOf } from './balances.ts';
import { type BoostsState, boostFor, statusOf } from './boosts.ts';
import { payBonus } from './earnings.ts';
import type { Member } from './members.ts';
import { type Purchase, purchasesOf } from './purchases.ts';
import type { World } from './world.ts';

/** How long an invited friend has to earn it for the inviter. */
const OPEN_DAYS = 30;
const PAYS = 5;
const PURCHASES = 2;
const SPENT = 25;

/** What an invitation promises to whoever follows it. */
const BOOSTS = 2;
const BOOST_DAYS = 60;

/** Somebody has named who invited them: both get what the invitation promises, the inviter once the friend has earned it. */
export function rewardInvitation(
  world: BoostsState & Pick<World, 'seats'>,
  { seatId, seatOwnerId, referrerSeatId }: Seat,
): void {
  const inviter = world.seats.get(referrerSeatId ?? '')?.seatOwnerId;
  if (!inviter) return;
  const createdAt = new Date().toISOString();
  const invited = { accountId: seatOwnerId };
  for (let count = 0; count < BOOSTS; count += 1)
    world.boosts.push(boostFor(invited, BOOST_DAYS, { type: 'SIGNUP', createdAt }));
  openInviteBonus(world, inviter, seatId);
}

function openInviteBonus(world: BoostsState, accountId: string, invitedSeatId: string): void {
  const createdAt = new Date().toISOString();
  world.boosts.push(
    boostFor({ accountId }, OPEN_DAYS, {
      type: 'INVITE',
      rewardType: 'CASH',
      createdAt,
      invitedSeatId,
      isPending: true,
    }),
  );
}

/** The purchase of an invited friend can be the one that the bonus was waiting for. */
export function payInviteBonus(world: World, buyer: Member, purchase: Purchase): void {
  const bonus = world.boosts.find(
    (each) =>
      each.rewardType === 'CASH' &&
      statusOf(each) === 'PENDING' &&
      world.seats.get(each.invitedSeatId ?? '')?.seatOwnerId === purchase.accountId,
  );
  if (!bonus) return;
  const since = purchasesOf(world, purchase.accountId).filter(
    ({ at, status }) => at >= bonus.createdAt && status !== 'REFUNDED',
  );
  const cents = since.reduce((sum, each) => sum + each.cents, 0);
  if (since.length < PURCHASES || cents < centsOf(SPENT)) return;
  bonus.purchaseId = purchase.purchaseId;
  const { accountId } = bonus;
  // As cash: a newcomer's rewards are still locked.
  payBonus(
    world,
    { accountId, type: '$5 Invite', cents: centsOf(PAYS), inviteeUserId: buyer.userId },
    'cash',
  );
}
