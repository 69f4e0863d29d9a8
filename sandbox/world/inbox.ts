import { newId } from './ids.ts';
import type { Member } from './members.ts';

/** Something that the service would like the member to look at. */
export interface PendingAction {
  pendingActionId: string;
  eventName: string;
  completed: boolean;
  [field: string]: unknown;
}

export function raiseAction(member: Member, eventName: string, fields: Record<string, unknown> = {}): void {
  const waits = member.inbox.some((action) => action.eventName === eventName && !action.completed);
  if (!waits) member.inbox.push({ ...fields, pendingActionId: newId(), eventName, completed: false });
}

/** Completes what matches every clause, and the one that is named. */
export function completeActions(member: Member, clauses: unknown, pendingActionId: unknown): void {
  if (!Array.isArray(clauses) || clauses.length === 0) return;
  const matches = (action: PendingAction) =>
    clauses.every(({ fieldPath, value }) => action[fieldPath] === value) &&
    (pendingActionId === undefined || action.pendingActionId === pendingActionId);
  for (const action of member.inbox.filter(matches)) action.completed = true;
}
