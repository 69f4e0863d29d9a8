/*
 * Puts one address id to one of four uses: marking the address as LEGAL, giving it to an ACH
 * account, giving it to an existing bank card, or linking a new card with it. The address type
 * decides first, then the payment details. When the caller passed onUpdateAddress, the end of
 * apply hands it the stored address and goes back; without it, the legal and bank account branches
 * navigate themselves. Errors thrown on the way are caught in applyAddress and turned into its
 * boolean answer.
 */
import { useState } from 'react';
import { hideAlert } from '@/api/alerts';
import { isRefusal } from '@/api/isRefusal';
import { logErrorMessage } from '@/api/logger';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import { tellAddressFailure } from '@/hooks/addresses/tellAddressFailure';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useAddBankCard } from '@/hooks/bankCards/useAddBankCard';
import { useUpdateBankCardAddress } from '@/hooks/bankCards/useUpdateBankCardAddress';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';

/** Puts a chosen address to the use that the page was opened for, and leaves the page. */
export function useApplyAddress(params: AddressFlow) {
  const navigation = useNavigation();
  const { updateAddressType } = useUserAddress();
  const { updateAchAccountStatus } = useUpdateAchAccountStatus();
  const { updateBankCardAddress } = useUpdateBankCardAddress();
  const { linkBankCard } = useAddBankCard();
  const [isApplying, setIsApplying] = useState(false);
  const { addressDetails, paymentDetails, onUpdateAddress, bankRedirect } = params;

  // With onUpdateAddress set this stops after the update, because apply then does the leaving.
  // Focus is checked after the await, since the member may have moved on meanwhile and navigation
  // would then act on another page.
  async function makeLegal(addressId: string) {
    await updateAddressType(addressId, 'LEGAL');
    if (onUpdateAddress || !navigation.isFocused()) return;
    if (params.nextRoute) void NavigationService.navigate(params.nextRoute, params.nextRouteParams);
    else navigation.goBack();
  }

  /** Answers whether the bank account has the address. */
  async function giveToBankAccount(addressId: string): Promise<boolean> {
    const bankAccountId = paymentDetails?.bankAccountId;
    if (!bankAccountId) tellAddressFailure(new Error('The page was opened without a bank account.'));
    if (!bankAccountId || !(await updateAchAccountStatus(bankAccountId, null, addressId))) return false;
    if (!navigation.isFocused()) return true;
    // With onUpdateAddress and no bankRedirect nothing happens here: apply goes back itself, and a
    // second goBack could close one page too many.
    if (bankRedirect) bankRedirect();
    else if (!onUpdateAddress) navigation.goBack();
    return true;
  }

  async function apply(addressId: string) {
    const type = addressDetails?.type;
    if (type === 'LEGAL') await makeLegal(addressId);
    else if (type === 'BANK_ACCOUNT') {
      // A false result ends apply without an error, so onUpdateAddress isn't called and the page
      // stays open.
      if (!(await giveToBankAccount(addressId))) return;
    } else if (paymentDetails?.bankCardId) {
      await updateBankCardAddress(paymentDetails.bankCardId, addressId);
    } else if (onUpdateAddress) {
      // A PayPal account keeps its address at PayPal.
      tellAddressFailure(new Error('A PayPal account takes no address.'));
      return;
    } else {
      // Reached only without onUpdateAddress, so the check below ends apply right after the card
      // is linked.
      const { transactionType, isBackupPayment, returnRoute } = params;
      await linkBankCard({ addressId, transactionType, isBackupPayment, returnRoute });
    }

    if (!onUpdateAddress) return;
    // Read from the store after the awaits, not from a value captured at render. If the id isn't
    // in the list, the callback is skipped but the reload and goBack still run.
    const address = store.getState().user.addressesBilling.find((each) => each.addressId === addressId);
    if (address) onUpdateAddress(address);
    void loadFundingSources();
    if (navigation.isFocused()) navigation.goBack();
  }

  return {
    isApplying,
    /** Answers whether the same choice is worth another try: what was refused would be refused again. */
    async applyAddress(addressId: string): Promise<boolean> {
      hideAlert();
      setIsApplying(true);
      // Stays false on success too; only a caught error that isn't a refusal makes it true.
      let isOpen = false;
      try {
        await apply(addressId);
      } catch (error) {
        // Whoever was asked has told the member.
        logErrorMessage({ fileName: 'SelectAddress', functionName: '_onPress' });
        isOpen = !isRefusal(error);
      }
      setIsApplying(false);
      return isOpen;
    },
  };
}
