import { createReducer, replacer } from '../createReducer';
import type { BankBalance } from './banking';

export interface AchState {
  availableAchBalance: BankBalance[];
}

const initialState = (): AchState => ({ availableAchBalance: [] });

export default createReducer(initialState, {
  SET_AVAILABLE_ACH_BALANCE: replacer<AchState>()('availableAchBalance'),
});
