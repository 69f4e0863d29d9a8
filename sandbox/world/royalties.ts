import { payCashback } from './earnings.ts';
import { payInviteBonus } from './inviteBonuses.ts';
import { memberBehind } from './members.ts';
import type { Purchase } from './purchases.ts';
import { invitedBy, profileOf } from './social.ts';
import type { World } from './world.ts';

/** Per cent of a purchase for each account above the buyer's, the inviter's first. */
const shares = [0.5, 0.1, 0.1];

/** A purchase pays those above the account that made it: a business earns on whom it has invited, and not its owner. */
export function payRoyalties(world: World, purchase: Purchase): void {
  const { accountId, purchaseId, cents, at } = purchase;
  const buyer = memberBehind(world, accountId);
  if (buyer) payInviteBonus(world, buyer, purchase);
  let above: string | undefined = accountId;
  for (const [level, share] of shares.entries()) {
    above = invitedBy(world, { accountId: above });
    const earned = Math.floor((cents * share) / 100);
    const member = memberBehind(world, above);
    if (!above || !member || earned === 0) return;
    payCashback(world, {
      accountId: above,
      purchaseId,
      type: level === 0 ? 'INVITER' : 'NETWORK',
      cents: earned,
      at,
      postPrivacy: profileOf(world, member).postPrivacy,
    });
  }
}
