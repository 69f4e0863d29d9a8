import { PaymentMethodType } from '@/constants/appEnums';
import { useBTQueries } from './useBTQueries';

/** The member's PayPal accounts at the payment gateway. */
export function useBTPaypal() {
  const { addBTPayment, deleteBTPayment, loading } = useBTQueries();
  return {
    loading,
    /** Takes the nonce of the gateway's own page. Answers whether the account is linked. */
    addPaypalAccount: (paymentNonce: string) => addBTPayment(PaymentMethodType.PAYPAL, paymentNonce),
    deletePaypalAccount: (vaultId: string) => deleteBTPayment(PaymentMethodType.PAYPAL, vaultId),
  };
}
