import { type RootState, rootReducer, type StoreAction } from '../rootReducer';

function freeze<Value>(value: Value): Value {
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    for (const inner of Object.values(value)) freeze(inner);
  }
  return value;
}

/** The state after the actions, from a fresh start. A reducer that writes to what it was given throws. */
export const after = (...actions: StoreAction[]): RootState =>
  actions.reduce(
    (state, action) => freeze(rootReducer(state, freeze(action))),
    freeze(rootReducer(undefined, { type: 'RESET_USER' })),
  );

/** A row of a table: what is tried, the actions, what is looked at, and what it must be. */
export type Case = [string, StoreAction[], (state: RootState) => unknown, unknown];

export const check = (_name: string, actions: Case[1], look: Case[2], expected: unknown) =>
  expect(look(after(...actions))).toEqual(expected);
