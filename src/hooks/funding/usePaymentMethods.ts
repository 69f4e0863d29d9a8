import graphqlClient from '@/api/graphql/client';
import type { Json } from '@/api/graphql/graphql';
import {
  UPDATE_BANK_CARD_ADDRESS,
  UPDATE_BANK_CARD_NICKNAME,
  UPDATE_PREFERRED_BANK_CARD_MCC,
} from '@/store/actions';
import type { FullAddressDetails, PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { useRunning } from '../generic/useRunning';
import { getDynamicRates } from './dynamicRates';
import { loadFundingSources, type WalletKey } from './loadFundingSources';
import { ADD_ACH_ACCOUNT } from './walletDocuments';

const operations = {
  getDynamicRates,
  updateAchAccount(achAccountId: string, account: Partial<PaymentMethod>): void {
    store.dispatch({ type: 'UPDATE_ACH_ACCOUNT', achAccountId, account });
  },
  removeBankCard(bankCardId: string): void {
    store.dispatch({ type: 'REMOVE_BANK_CARD', bankCardId });
  },
  syncPaypalAccounts(paypalAccounts: PaymentMethod[]): void {
    store.dispatch({ type: 'SYNC_PAYPAL', paypalAccounts });
  },
  /** A failure reaches the caller. */
  async linkAchAccount(publicToken: string, metadata: Json) {
    const result = await graphqlClient.mutate({
      mutation: ADD_ACH_ACCOUNT,
      variables: { input: { publicToken, metadata } },
    });
    return result.data?.addNewAchAccount ?? result;
  },
  updatePreferredBankCardMcc(change: {
    bankCardId: string;
    oldBankCardId?: string | null;
    mccId: string | null;
  }): void {
    store.dispatch({ type: UPDATE_PREFERRED_BANK_CARD_MCC, ...change });
  },
  updateBankCardNickname(bankCardId: string, nickname: string): void {
    store.dispatch({ type: UPDATE_BANK_CARD_NICKNAME, bankCardId, nickname });
  },
  updateBankCardAddress(bankCardId: string, address: FullAddressDetails): void {
    store.dispatch({ type: UPDATE_BANK_CARD_ADDRESS, bankCardId, address });
  },
};

/** The member's funding sources: loading them, and the changes that screens make to what is held of them. */
export function usePaymentMethods() {
  const [loading, run] = useRunning();
  /** Answers whether they came. */
  const getPaymentMethods = (keys?: readonly WalletKey[]) => run(() => loadFundingSources(keys));
  return { ...operations, loading, getPaymentMethods, refetch: getPaymentMethods };
}
