import type { ResultOf } from '@/api/graphql/graphql';
import type { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { FULL_ADDRESS_DETAILS_FRAGMENT } from '@/hooks/addresses/addressDocuments';
import type { Decimal } from './amounts';

export type FullAddressDetails = Partial<ResultOf<typeof FULL_ADDRESS_DETAILS_FRAGMENT>>;

/** A funding source that the member has linked: the backend's record with what the screens show of it. */
export interface PaymentMethod {
  type?: 'achAccounts' | 'bankCards' | 'paypalAccounts';
  /** Equal to the id of its kind below. */
  id?: string | null;
  payment_method_type?: PaymentMethodType;
  payment_method_sub_type?: string | null;
  title?: string | null;
  text?: string | null;
  lastFourDigits?: string | null;
  /** An image source: a bundled picture's number, or an address. */
  image?: number | { uri: string } | null;
  paymentIcon?: number | { uri: string } | null;
  isBlocked?: boolean;
  isLimited?: boolean;
  nickname?: string | null;
  restrictionStatus?: string | null;
  /** 0, 1 or 2. */
  limitedTierLevel?: number | null;
  limitedTierSpent?: Decimal | null;
  /** "ENABLED", "DISABLED" or "REMOVED" for a bank account. */
  status?: string | null;
  createdAt?: string | null;
  updatedAt?: string | null;

  bankAccountId?: string | null;
  plaidCredentialId?: string | null;
  bankInstitutionAuthId?: string | null;
  authChargeBackupPaymentMethod?: string | null;
  backupPaymentMethodRequired?: boolean;
  accountName?: string | null;
  lastFour?: string | null;
  address?: FullAddressDetails | null;
  bank?: {
    logo?: string | null;
    name?: string | null;
    status?: string | null;
    loginExpired?: boolean | null;
  } | null;
  bankInstitution?: { logo?: string | null; name?: string | null; status?: string | null } | null;

  bankCardId?: string | null;
  cardType?: string | null;
  /** The card's network, spelled as the backend spells it. */
  cardProcesser?: string | null;
  cardholderName?: string | null;
  expirationMonth?: number | null;
  expirationYear?: number | null;
  country?: string | null;
  cardStatus?: string | null;
  bankCardStatus?: string | null;
  authChargeVerified?: boolean | null;
  preferredMccId?: string | null;
  userAddressByBillingAddressId?: FullAddressDetails | null;
  userVerificationsByBankCardIdList?: { status?: string | null }[] | null;
  bankChargeVerificationsByBankCardIdList?:
    | { bankChargeExpiry?: string | null; failedAttempts?: number | null }[]
    | null;

  paypalVaultId?: string | null;
  email?: string | null;

  /** On a preferred backup: the backend chose it, not the member. */
  system_created?: boolean | null;
}

/** A funding source as the selector offers it for one kind of transaction. */
export interface FundingSourceOption extends PaymentMethod {
  settlement?: DynamicRate | null;
  disabled?: boolean;
  label?: string | null;
}

/** What paying with one kind of source costs, and how long its money takes. */
export interface DynamicRate {
  payment_method_type: string;
  /** "UNKNOWN" covers sources without a sub-kind. */
  payment_method_sub_type?: string | null;
  /** Percentage points off the earn rate. */
  fee_percent?: Decimal | null;
  /** Business days. */
  settlement_delay_days?: number | null;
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
