/** Failures of which the member has read something already. */
const told = new WeakSet<object>();

/** The GraphQL client makes a new error of the same answer for whoever asked. */
const originOf = (failure: unknown) =>
  Object((failure as { errors?: unknown[] } | null)?.errors?.[0] ?? failure);

export const noteTold = (failure: unknown) => void told.add(originOf(failure));

export const isTold = (failure: unknown) => told.has(originOf(failure));
