import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { BankAccountStatus, PaymentMethodType } from '@/constants/appEnums';
import { useUpdateAchAccountStatus } from '@/hooks/banks/useUpdateAchAccountStatus';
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

  async function removeSource(source: PaymentMethod): Promise<void> {
    switch (source.payment_method_type) {
      case PaymentMethodType.BANK_ACCOUNT:
        riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_REMOVED);
        await updateAchAccountStatus(source.bankAccountId ?? '', BankAccountStatus.REMOVED);
        break;
      case PaymentMethodType.PAYPAL:
        await deletePaypalAccount(source.paypalVaultId ?? '');
        break;
      case PaymentMethodType.BANK_CARD:
        await removeMethod(source.bankCardId ?? '');
        break;
      case PaymentMethodType.APPLE_PAY:
        dispatch(setApplePayOptIn(false));
        break;
      case PaymentMethodType.GOOGLE_PAY:
        dispatch(setGooglePayOptIn(false));
        break;
    }
  }

  return { removeSource, isRemoving: isBankRemoved || isPaypalRemoved || isCardRemoved };
}
