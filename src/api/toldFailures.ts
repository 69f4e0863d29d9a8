/** Failures of which the member has read something already. */
const told = new WeakSet<object>();

export const noteTold = (failure: unknown) => void told.add(Object(failure));

export const isTold = (failure: unknown) => told.has(Object(failure));
