/*
 * Sends the removal of a source down the path of its kind: an account update, a PayPal or card
 * deletion, or an opt-out in the store. The loading states of the first three are joined into one
 * flag for the page.
 */
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { BankAccountStatus } from '@/constants/appEnums';
import type { SourceType } from '@/constants/fundingSources';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
import { isSourceType } from '@/hooks/funding/fundingSourceKinds';
import { useDeletePaymentMethod } from '@/hooks/funding/useDeletePaymentMethod';
import { useBTPaypal } from '@/hooks/transfers/useBTPaypal';
import { setApplePayOptIn, setGooglePayOptIn } from '@/store/actions';
import type { PaymentMethod } from '@/store/records/funding';
import { useDispatch } from '@/store/useDispatch';

/** Removes a funding source of any kind. Never rejects: each kind tells the member how it went. */
export function useRemoveSource() {
  const dispatch = useDispatch();
  const { updateAchAccountStatus, loading: isBankRemoved } = useUpdateAchAccountStatus();
  const { deletePaypalAccount, loading: isPaypalRemoved } = useBTPaypal();
  const { removeMethod, isLoading: isCardRemoved } = useDeletePaymentMethod();

  // The record must have an entry for each SourceType, so a new type does not compile until its
  // removal is decided. Results are unknown because some entries may return a promise and others a
  // plain value; await takes both.
  const removals: Record<SourceType, (source: PaymentMethod) => unknown> = {
    BANK_ACCOUNT: ({ bankAccountId }) => {
      riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
      return updateAchAccountStatus(bankAccountId ?? '', BankAccountStatus.REMOVED);
    },
    PAYPAL: ({ paypalVaultId }) => deletePaypalAccount(paypalVaultId ?? ''),
    BANK_CARD: ({ bankCardId }) => removeMethod(bankCardId ?? ''),
    APPLE_PAY: () => dispatch(setApplePayOptIn(false)),
    GOOGLE_PAY: () => dispatch(setGooglePayOptIn(false)),
    VIDAZAVU: () => undefined,
  };

  async function removeSource(source: PaymentMethod): Promise<void> {
    const type = source.payment_method_type;
    // A missing or unrecognised type removes nothing and still resolves.
    if (isSourceType(type)) await removals[type](source);
  }

  // These flags are true while a removal runs, not once it is done. The wallet opt-outs have none.
  return { removeSource, isRemoving: isBankRemoved || isPaypalRemoved || isCardRemoved };
}
