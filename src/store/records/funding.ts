import type { PaymentMethodType, TransactionType } from '@/constants/appEnums';

export interface FullAddressDetails {
  addressId?: string | null;
}

/** A funding source linked by the member. */
export interface PaymentMethod {
  type?: 'achAccounts' | 'bankCards' | 'paypalAccounts';
  id?: string | null;
  bankCardId?: string | null;
  bankAccountId?: string | null;
  isBlocked?: boolean | null;
  isLimited?: boolean | null;
  /** The trust service asks for a second method behind this bank account. */
  backupPaymentMethodRequired?: boolean | null;
  nickname?: string | null;
  userAddressByBillingAddressId?: FullAddressDetails | null;
}

/** A funding source as the selector offers it for one kind of transaction. */
export interface FundingSourceOption extends PaymentMethod {
  payment_method_type?: PaymentMethodType;
}

export interface DynamicRate {
  payment_method_type: string;
  payment_method_sub_type: string;
  fee_percent: number;
  settlement_delay_days: number;
}

/** The kinds of transaction for which a member chooses a funding source. */
export const availableTransactionTypes = [
  'DEPOSIT',
  'WITHDRAW',
  'GIFT_CARD',
  'P2P_DEPOSIT',
  'P2P_WITHDRAW',
  'VIRTUAL_CARD',
] as const satisfies TransactionType[];
export type AvailableTransactionType = (typeof availableTransactionTypes)[number];
