import { createReducer, replacer } from '../createReducer';

export interface PayState {
  /** A tab of the shop: "stores", "myCards" or "howToPay". */
  activeTab: string;
  onboardingVisible: boolean;
  /**
   * What the last PIN or biometric check bought. It does not grow old here: `withPinToken` gives one that counts. Memory
   * only, and never in a log.
   */
  pinAuthToken?: string;
}

const initialState = (): PayState => ({ activeTab: 'stores', onboardingVisible: false });

const replace = replacer<PayState>();

export default createReducer(initialState, {
  SET_PAY_ACTIVE_TAB: replace('activeTab'),
  SET_ONBOARDING_VISIBLE: replace('onboardingVisible'),
  SET_PINAUTH_TOKEN: (state, { pinAuthToken }: { pinAuthToken?: string }) => ({ ...state, pinAuthToken }),
});
