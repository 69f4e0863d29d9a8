import { createReducer, replacer } from '../createReducer';

export const SET_BANK_BALANCES = 'SET_BANK_BALANCES';
export const SET_BANK_VERIFY_MEMBERS = 'SET_BANK_VERIFY_MEMBERS';

export interface BankBalance {
  bank_account_id: string;
  /** Dollars. */
  amount: number;
}

/** A bank link at which the member must sign in again. */
export interface VerifyMember {
  memberId: string;
  bankInstitutionAuthId: string;
}

export interface BankingState {
  bankBalances: BankBalance[];
  verifyMembers: VerifyMember[];
}

const initialState = (): BankingState => ({ bankBalances: [], verifyMembers: [] });

const replace = replacer<BankingState>();

export default createReducer(initialState, {
  [SET_BANK_BALANCES]: replace('bankBalances'),
  [SET_BANK_VERIFY_MEMBERS]: replace('verifyMembers'),
});

export const setActionBankBalances = (bankBalances: BankBalance[]) =>
  ({ type: SET_BANK_BALANCES, bankBalances }) as const;
export const setActionBankVerifyMembers = (verifyMembers: VerifyMember[]) =>
  ({ type: SET_BANK_VERIFY_MEMBERS, verifyMembers }) as const;
