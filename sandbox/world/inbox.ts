import { newId } from './ids.ts';

/** Something that the service would like the member to look at. */
export interface PendingAction {
  pendingActionId: string;
  eventName: string;
  completed: boolean;
  [field: string]: unknown;
}

interface InboxOwner {
  inbox: PendingAction[];
}

export function raiseAction({ inbox }: InboxOwner, eventName: string): void {
  const waits = inbox.some((action) => action.eventName === eventName && !action.completed);
  if (!waits) inbox.push({ pendingActionId: newId(), eventName, completed: false });
}

/** Completes what matches every clause, and the one that is named. */
export function completeActions({ inbox }: InboxOwner, clauses: unknown, pendingActionId: unknown): void {
  if (!Array.isArray(clauses) || clauses.length === 0) return;
  const matches = (action: PendingAction) =>
    clauses.every(({ fieldPath, value }) => action[fieldPath] === value) &&
    (pendingActionId === undefined || action.pendingActionId === pendingActionId);
  for (const action of inbox.filter(matches)) action.completed = true;
}
