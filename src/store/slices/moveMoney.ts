import { createReducer, replacer } from '../createReducer';

export interface MoveMoneyState {
  activeTab: string;
  routes: { key: string; title: string }[];
}

const initialState = (): MoveMoneyState => ({
  activeTab: 'moneyIn',
  routes: [
    { key: 'moneyIn', title: 'Money in' },
    { key: 'moneyOut', title: 'Money out' },
  ],
});

export default createReducer(initialState, {
  SET_MOVE_MONEY_ACTIVE_TAB: replacer<MoveMoneyState>()('activeTab'),
});
