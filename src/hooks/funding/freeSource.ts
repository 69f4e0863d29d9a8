import { PaymentMethodType } from '@/constants/appEnums';
import type { FundingSourceOption, PaymentMethod } from '@/store/records/funding';
import type { PaymentState } from '@/store/slices/payment';

interface Payers {
  source: PaymentMethod | null;
  allowedTypes: readonly PaymentMethodType[] | undefined;
  available: readonly FundingSourceOption[] | null;
  /** Missing until the member's sources are known. */
  payment: Pick<PaymentState, 'preferredPaymentMethods' | 'achAccounts'> | undefined;
}

/**
 * How a payment that costs a fee could do without: by a linked bank account that can pay, else by linking one. An account
 * that cannot pay would be no help.
 */
export function findFreeSource({ source, allowedTypes, available, payment }: Payers) {
  const { BANK_ACCOUNT, VIDAZAVU } = PaymentMethodType;
  const type = source?.payment_method_type;
  const isFree = type === BANK_ACCOUNT || type === VIDAZAVU;
  if (isFree || !allowedTypes?.includes(BANK_ACCOUNT) || !available?.length || !payment) return {};
  const { giftCardsPaymentMethod, primaryPaymentMethod } = payment.preferredPaymentMethods;
  const accounts = available.filter(
    ({ payment_method_type, obstacle }) => payment_method_type === BANK_ACCOUNT && !obstacle,
  );
  const switchFundingSourceData = [giftCardsPaymentMethod, primaryPaymentMethod, ...payment.achAccounts]
    .map((wanted) => accounts.find(({ id }) => !!id && id === wanted.id))
    .find((account) => account);
  return switchFundingSourceData ? { switchFundingSourceData } : { showAddFundingSource: true };
}
