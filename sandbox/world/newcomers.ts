/*
 * Gives Uma, Vito and Wren the boosts, raised actions and purchases they start with, and keeps no
 * state of its own.
 */
import { giveBoosts } from './boosts.ts';
import type { Domain, Receiver } from './domain.ts';
import { seedId } from './ids.ts';
import { bookPurchase, purchasesOf } from './purchases.ts';
import { giveActions } from './raisedActions.ts';

/** What the home page tells members by: their first boosts and purchases, and what waits for them. */
export const domain: Domain = {
  empty: () => ({}),
  seed: (world) => {
    giveBoosts(world, receiver('Uma'), [{ days: 12 }, { days: 40 }]);
    giveActions(world, receiver('Uma'), [
      { eventName: 'ACCOUNT_SETUP' },
      { eventName: 'PARTY_INVITE' },
      { eventName: 'BOOST_EXPIRING' },
      { eventName: 'USER_REGISTERED_CIP_ENCOURAGED' },
      { eventName: 'PARTY_WITH_WATCHED_MERCHANT_ACTIVE' },
    ]);
    giveBoosts(world, receiver('Vito'), [{ days: -2 }]);
    giveBoosts(world, receiver('Wren'), [{ usedAt: { shop: 'Harbor Coffee', dollars: 25 } }, { days: 20 }]);
    // Comes after Wren's boosts, so that any purchase the used one leaves behind is booked too.
    for (const purchase of purchasesOf(world, receiver('Wren').accountId)) bookPurchase(world, purchase);
  },
  seedsAfter: ['boosts', 'parties'],
};

/**
 * Ids follow from the first name alone, so they match a member only while that member is seeded
 * from the same two strings. Being a const, it can't be used until this module has loaded.
 */
const receiver = (firstName: string): Receiver => {
  const userId = seedId(firstName);
  return { userId, accountId: seedId(`account of ${userId}`) };
};
