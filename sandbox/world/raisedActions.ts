/*
 * Puts open actions into a member's inbox, either as a gift that replaces an account's entries or
 * one by one by event name. Both ways let subjectOf look up something in the world that the event
 * can point at, then have openAction build the entry. The entries live on the member, so the
 * domain's own state is empty.
 */
import { refuse } from '../refusal.ts';
import { brokenLogins } from './bankLinks.ts';
import { boostsOf, statusOf } from './boosts.ts';
import type { Domain, Receiver } from './domain.ts';
import { seedId } from './ids.ts';
import { merchantNamed, shopPicture } from './merchants.ts';
import { type EventName, eventNames, inboxOf, openAction, type PendingAction } from './pendingActions.ts';
import { cardStatusOf, isForWallet, virtualCardsOf } from './virtualCards.ts';
import type { Gifts, World } from './world.ts';

declare module './world.ts' {
  interface Gifts {
    /** The open entries of the member's inbox. */
    pendingActions: ({ eventName: EventName } & Partial<PendingAction>)[];
  }
}

export const domain: Domain = {
  empty: () => ({}),
  give: { pendingActions: giveActions },
};

export function giveActions(world: World, to: Receiver, actions: Gifts['pendingActions']): void {
  const member = world.members.get(to.userId);
  if (!member) return;
  const earlier = inboxOf(member, to.accountId);
  // Entries are told apart by identity, so those of the member's other accounts stay. The gift's
  // own fields are spread last and win over the subject that was looked up.
  member.inbox = [
    ...member.inbox.filter((action) => !earlier.includes(action)),
    ...actions.map((action) =>
      openAction(to.accountId, action.eventName, { ...subjectOf(world, to, action.eventName), ...action }),
    ),
  ];
}

const party = () => ({
  partyId: seedId('party'),
  avatarUrl: shopPicture('', `${merchantNamed('Quickstep').slug}-logo`),
});

/** What an action is about: something that the member really has, if there is such a thing. */
const subjects: Partial<Record<EventName, (world: World, to: Receiver) => Partial<PendingAction>>> = {
  PARTY_INVITE: party,
  PARTY_WITH_WATCHED_MERCHANT_ACTIVE: party,
  BOOST_EXPIRING: (world, { accountId }) => {
    // Without an available boost the id is undefined and the entry is still opened; the other
    // lookups behave alike.
    const boost = boostsOf(world, accountId).find((each) => statusOf(each) === 'AVAILABLE');
    return { cashbackVoucherId: boost?.cashbackVoucherId };
  },
  BANK_CONNECT_STATUS_CHANGED: (world, to) => {
    const [login] = brokenLogins(world, to);
    return { memberId: login?.memberId, bankInstitutionAuthId: login?.bankInstitutionAuthId };
  },
  VIRTUAL_CARD_GENERATED: (world, { accountId }) => {
    const card = virtualCardsOf(world, accountId).find(
      (each) => !isForWallet(each) && cardStatusOf(each) === 'ACTIVE',
    );
    return { virtualCardId: card?.virtualCardId };
  },
};

const subjectOf = (world: World, to: Receiver, eventName: EventName) => subjects[eventName]?.(world, to);

/** One open entry for each event is enough. */
export function raiseAction(world: World, to: Receiver, wanted: unknown): void {
  // The name comes in as unknown; finding it in the list both checks it and gives it its type.
  const eventName = eventNames.find((name) => name === wanted);
  const member = world.members.get(to.userId);
  if (!eventName || !member) throw refuse('ARG-0001');
  const inbox = inboxOf(member, to.accountId);
  // Only an open entry stops a second one. Once it is completed, the same event can be raised
  // again.
  if (inbox.some((action) => action.eventName === eventName && !action.completed)) return;
  member.inbox.push(openAction(to.accountId, eventName, subjectOf(world, to, eventName)));
}
