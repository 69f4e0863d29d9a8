import { payCashback } from './earnings.ts';
import { payInviteBonus } from './inviteBonuses.ts';
import { memberBehind } from './members.ts';
import type { Purchase } from './purchases.ts';
import { inviterOf, profileOf } from './social.ts';
import type { World } from './world.ts';

/** Per cent of a purchase for each member above the buyer, the inviter first. */
const shares = [0.5, 0.1, 0.1];

/** A purchase pays those above its buyer. */
export function payRoyalties(world: World, purchase: Purchase): void {
  const { accountId, purchaseId, cents, at } = purchase;
  const buyer = memberBehind(world, accountId);
  if (buyer) payInviteBonus(world, buyer, purchase);
  let above = buyer;
  for (const [level, share] of shares.entries()) {
    above = above && inviterOf(world, above);
    const earned = Math.floor((cents * share) / 100);
    if (!above || earned === 0) return;
    payCashback(world, {
      accountId: above.accountId,
      purchaseId,
      type: level === 0 ? 'INVITER' : 'NETWORK',
      cents: earned,
      at,
      postPrivacy: profileOf(world, above).postPrivacy,
    });
  }
}
