import type { ActionFromReducer, Reducer } from 'redux';
import { type RootState, slices } from './allSlices';
import { type Forgotten, type Owner, owners } from './owners';

export type { RootState } from './allSlices';

export const RESTORE_SLICE = 'RESTORE_SLICE';

/** Sent only while saved slices are read back. */
export interface RestoreSlice {
  type: typeof RESTORE_SLICE;
  restored: Partial<RootState>;
}

/** Another account of the same member takes over. */
export const FORGET_ACCOUNT = 'FORGET_ACCOUNT';

/** The member leaves, and with them all of their accounts. */
export const FORGET_MEMBER = 'FORGET_MEMBER';

type SliceAction = ActionFromReducer<typeof slices>;

export type StoreAction = SliceAction | { type: typeof FORGET_ACCOUNT | typeof FORGET_MEMBER };

/** The slices of these owners start afresh, but for what they keep. */
function forget(state: RootState, forgotten: Forgotten[]): RootState {
  const remaining: Partial<RootState> = { ...state };
  const kept: Partial<Record<keyof RootState, object>> = {};
  for (const [name, row] of Object.entries(owners) as [keyof RootState, Owner<unknown>][]) {
    const owner = typeof row === 'string' ? row : row.owner;
    if (owner === 'phone' || !forgotten.includes(owner)) continue;
    delete remaining[name];
    if (typeof row !== 'string') kept[name] = row.keeps(state[name]);
  }
  // No slice knows the action; those that are missing begin with their initial state.
  const next = slices(remaining as RootState, { type: FORGET_MEMBER } as never);
  const completed = Object.entries(kept).map(([name, fields]) => [
    name,
    { ...next[name as keyof RootState], ...fields },
  ]);
  return { ...next, ...Object.fromEntries(completed) };
}

export const rootReducer: Reducer<RootState, StoreAction | RestoreSlice> = (state, action) => {
  if (state && action.type === RESTORE_SLICE) return { ...state, ...action.restored };
  if (state && action.type === FORGET_ACCOUNT) return forget(state, ['account']);
  if (state && action.type === FORGET_MEMBER) return forget(state, ['member', 'account']);
  return slices(state, action as SliceAction);
};
