import { createReducer, replacer } from '../createReducer';

/** The member's balances in dollars: texts cut to two decimals, or the number 0. Convert before adding up. */
export interface WalletState {
  availableRewardsBalance: string | number;
  availableCashBalance: string | number;
  availableGiftCardBalance: string | number;
  /** Cash, and the rewards too once enough of them were earned to withdraw. */
  totalAvailableWithdrawBalance: string | number;
  /** What a purchase may take from the balance. */
  totalAvailableBalance: string | number;
  totalBalance: string | number;
  isLoading: boolean;
  /** The figures are the account's own. Until then they are nobody's, and no screen shows them. */
  isKnown: boolean;
  /** The account's earnings have told whether its rewards are locked. */
  isLockKnown: boolean;
}

const initialState = (): WalletState => ({
  availableRewardsBalance: 0,
  availableCashBalance: 0,
  availableGiftCardBalance: 0,
  totalAvailableWithdrawBalance: 0,
  totalAvailableBalance: 0,
  totalBalance: 0,
  isLoading: false,
  isKnown: false,
  isLockKnown: false,
});

const replace = replacer<WalletState>();

export default createReducer(initialState, {
  SET_AVAILABLE_REWARDS_BALANCE: replace('availableRewardsBalance'),
  SET_AVAILABLE_CASH_BALANCE: replace('availableCashBalance'),
  SET_AVAILABLE_GIFT_CARD_BALANCE: replace('availableGiftCardBalance'),
  SET_TOTAL_AVAILABLE_WITHDRAW_BALANCE: replace('totalAvailableWithdrawBalance'),
  SET_TOTAL_AVAILABLE_BALANCE: replace('totalAvailableBalance'),
  SET_TOTAL_BALANCE: replace('totalBalance'),
  SET_BALANCE_IS_LOADING: replace('isLoading'),
  SET_BALANCE_IS_KNOWN: replace('isKnown'),
  SET_REWARDS_LOCK_IS_KNOWN: replace('isLockKnown'),
});
