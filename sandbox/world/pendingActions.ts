import { refuse } from '../refusal.ts';
import { newId } from './ids.ts';

/** Something that the service would like the member to look at. */
export interface PendingAction {
  pendingActionId: string;
  eventName: EventName;
  completed: boolean;
  title: string;
  message: string;
  /** The only account that is asked, when it is about something that this account alone has. */
  accountId?: string;
  /** The label of the card's button. */
  action: string;
  /** A whole address, or a path of the sandbox's. */
  avatarUrl: string;
  /** What it is about, depending on the event. */
  virtualCardId?: string;
  partyId?: string;
  cashbackVoucherId?: string;
  memberId?: string;
  bankInstitutionAuthId?: string;
}

const card = (picture: string, title: string, message: string, action: string) => ({
  title,
  message,
  action,
  avatarUrl: `/sandbox/actions/${picture}.png`,
});

const events = {
  ACCOUNT_SETUP: card(
    'set-up',
    'Finish setting up',
    'A few steps are left, and the last one pays.',
    'Continue',
  ),
  BANK_CONNECT_STATUS_CHANGED: card(
    'bank',
    'Your bank signed us out',
    'Sign in there again to pay from it.',
    'Relink',
  ),
  USER_PENDING_DOCUMENTS: card(
    'documents',
    'We need a few documents',
    'Our safety team is waiting for them.',
    'See what',
  ),
  USER_REGISTERED_CIP_ENCOURAGED: card(
    'documents',
    'Verify your identity',
    'It raises your limits.',
    'Verify',
  ),
  VIRTUAL_CARD_EXPIRED: card(
    'time',
    'Your one-time card has expired',
    'Make a new one at any time.',
    'New card',
  ),
  VIRTUAL_CARD_GENERATED: card('card', 'Your one-time card is ready', 'It can be used once.', 'Show it'),
  VIRTUAL_CARD_TRANSACTION_DECLINED: card(
    'declined',
    'A payment was declined',
    'Try it with a new card.',
    'New card',
  ),
  PARTY_INVITE: card('boost', 'You are invited', 'Join the party at Quickstep.', 'Join'),
  PARTY_WITH_WATCHED_MERCHANT_ACTIVE: card('boost', 'A party is on', 'Quickstep pays more today.', 'Join'),
  BOOST_EXPIRING: card('boost', 'A boost is about to expire', 'Use it before it is gone.', 'Use it'),
};
export type EventName = keyof typeof events;
export const eventNames = Object.keys(events) as EventName[];

/** A card, a bank, a boost and the account set-up are one account's. Whoever a member is, and parties, concern all of theirs. */
const ofOneAccount: readonly EventName[] = [
  'ACCOUNT_SETUP',
  'BANK_CONNECT_STATUS_CHANGED',
  'BOOST_EXPIRING',
  'VIRTUAL_CARD_EXPIRED',
  'VIRTUAL_CARD_GENERATED',
  'VIRTUAL_CARD_TRANSACTION_DECLINED',
];

interface InboxOwner {
  inbox: PendingAction[];
}

/** What is asked of the member while they act as the account. */
export const inboxOf = ({ inbox }: InboxOwner, accountId: string): PendingAction[] =>
  inbox.filter((action) => [undefined, accountId].includes(action.accountId));

export const openAction = (
  accountId: string,
  eventName: EventName,
  about?: Partial<PendingAction>,
): PendingAction => ({
  ...(ofOneAccount.includes(eventName) && { accountId }),
  pendingActionId: newId(),
  eventName,
  completed: false,
  ...events[eventName],
  ...about,
});

/** What a phone may ask for. Any other field, or another comparison, would let it search what it is not shown. */
const comparable = [
  'pendingActionId',
  'eventName',
  'completed',
  'virtualCardId',
  'partyId',
  'cashbackVoucherId',
  'memberId',
  'bankInstitutionAuthId',
] as const satisfies (keyof PendingAction)[];

interface Clause {
  fieldPath: (typeof comparable)[number];
  value: unknown;
}

function isClause(clause: unknown): clause is Clause {
  const { fieldPath, opStr } = (clause ?? {}) as Record<string, unknown>;
  return opStr === '==' && (comparable as readonly unknown[]).includes(fieldPath);
}

/** Completes those of an inbox that match every clause, and the id when one is named. */
export function completeActions(inbox: PendingAction[], clauses: unknown, pendingActionId: unknown): void {
  if (!Array.isArray(clauses) || clauses.length === 0 || !clauses.every(isClause)) throw refuse('ARG-0001');
  const matches = (action: PendingAction) =>
    clauses.every(({ fieldPath, value }) => action[fieldPath] === value) &&
    (pendingActionId === undefined || action.pendingActionId === pendingActionId);
  for (const action of inbox.filter(matches)) action.completed = true;
}
