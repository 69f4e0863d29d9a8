import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { store } from '@/store/store';
import { aboveThisPage, useNavigation } from '../app/navigationHooks';
import type { FundingChoice } from './fundingChoice';

/** Chooses the screen by what the member has linked already. */
export function useStoreAwareRedirects() {
  const navigation = useNavigation();

  return {
    chooseFundingSource(params: FundingChoice): void {
      const { transactionType, availableFundingSources, allowedPaymentMethodTypes } = params;
      const canChoose =
        availableFundingSources?.length ||
        // Not loaded yet, which does not mean that there are none.
        availableFundingSources === null ||
        allowedPaymentMethodTypes?.includes(PaymentMethodType.VIDAZAVU);
      if (transactionType === TransactionType.VIRTUAL_CARD) navigation.navigate('ACHIntroduction', params);
      else if (canChoose) navigation.navigate('ChooseFundingSource', params, aboveThisPage);
      else navigation.navigate('AddNewFundingSource', params, aboveThisPage);
    },
    accountsAndCards(params: FundingChoice): void {
      const { walletLoaded, achAccounts, bankCards, paypalAccounts } = store.getState().payment;
      // The page loads what nobody knows yet.
      if (!walletLoaded || achAccounts.length + bankCards.length + paypalAccounts.length > 0) {
        navigation.navigate('AccountsAndCards', params);
      } else {
        navigation.navigate('AddNewFundingSource', {
          ...params,
          allowedPaymentMethodTypes: allPaymentMethods,
        });
      }
    },
    backupFundingSource(params: FundingChoice): void {
      const { walletLoaded, bankCards, preferredPaymentMethods } = store.getState().payment;
      const hasSome = !walletLoaded || preferredPaymentMethods.backupPaymentMethod.id || bankCards.length > 0;
      if (hasSome) navigation.navigate('SelectFundingSource', params, aboveThisPage);
      else navigation.navigate('CardNumber', params, aboveThisPage);
    },
  };
}
