import { showAlert } from '@/api/alerts';
import { logErrorMessage } from '@/api/logger';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import { type AddressType, useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useAddBankCard } from '@/hooks/bankCards/useAddBankCard';
import { store } from '@/store/store';

/** Identity checks know only the United States; whoever lives elsewhere keeps the address and waits. */
function tellWhoHasToWait(): void {
  showAlert({
    level: ZeltoNotificationLevel.INFO,
    title: 'Your address has been saved.',
    message: 'To verify your identity we need an address in the United States.',
  });
}

/** Sends the address that was entered to where it is needed, and leaves the form. */
export function useSaveAddress({ addressDetails, ...flow }: AddressFlow) {
  const { updateAddress, loading: isSaving } = useUserAddress();
  const { linkBankCard, loading: isLinking } = useAddBankCard();
  const isForCard = addressDetails?.type === 'BILLING' && !flow.paymentDetails;

  async function save(): Promise<void> {
    if (isForCard && store.getState().newCard.cardNumber) {
      const { transactionType, isBackupPayment, returnRoute } = flow;
      return linkBankCard({ transactionType, isBackupPayment, returnRoute });
    }
    const isLegal = addressDetails?.type === 'LEGAL';
    const type: AddressType = isLegal ? 'LEGAL' : 'BILLING';
    const mustWait = !!flow.nextRouteParams && store.getState().newAddress.country.name !== 'United States';
    await updateAddress({ ...flow, type, nextRoute: mustWait ? undefined : flow.nextRoute });
    if (mustWait) tellWhoHasToWait();
  }

  return {
    isSaving,
    isBusy: isSaving || isLinking,
    async saveAddress(): Promise<void> {
      try {
        await save();
      } catch {
        // Whoever was asked has told the member.
        logErrorMessage({ fileName: 'AddressEntryForm', functionName: 'saveAddress' });
      }
    },
  };
}
