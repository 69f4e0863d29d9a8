import type { ResultOf } from '@/api/graphql/graphql';
import type { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { FULL_ADDRESS_DETAILS_FRAGMENT } from '@/hooks/addresses/addressDocuments';
import type { GET_WALLET } from '@/hooks/funding/walletDocuments';
import type { Decimal } from './amounts';

export type FullAddressDetails = Partial<ResultOf<typeof FULL_ADDRESS_DETAILS_FRAGMENT>>;

type Wallet = NonNullable<ResultOf<typeof GET_WALLET>['getWallet']>;
export type ServerBankAccount = NonNullable<Wallet['achAccounts']>[number];
export type ServerBankCard = NonNullable<Wallet['creditCards']>[number];
export type ServerPaypalAccount = NonNullable<Wallet['paypalAccounts']>[number];

type ServerFields = Omit<ServerBankAccount, 'type'> & ServerBankCard & ServerPaypalAccount;

/** A funding source that the member has linked: the backend's record with what the screens show of it. */
export interface PaymentMethod
  extends Partial<Omit<ServerFields, 'address' | 'userAddressByBillingAddressId' | 'bank'>> {
  /** The list of the payment slice that holds it. */
  type?: 'achAccounts' | 'bankCards' | 'paypalAccounts';
  /** Equal to the id of its kind. */
  id?: string | null;
  payment_method_type?: PaymentMethodType;
  payment_method_sub_type?: string | null;
  title?: string | null;
  text?: string | null;
  /** An image source: a bundled picture's number, or an address. */
  image?: number | { uri: string } | null;
  paymentIcon?: number | { uri: string } | null;
  isBlocked?: boolean;
  isLimited?: boolean;

  /** The billing address of a bank account. */
  address?: FullAddressDetails | null;
  bank?: (Partial<ServerBankAccount['bank']> & { status?: string | null }) | null;
  /** Missing until the trust service has said so. */
  backupPaymentMethodRequired?: boolean;

  /** The billing address of a card. */
  userAddressByBillingAddressId?: FullAddressDetails | null;
  bankCardStatus?: string | null;

  /** On what funds a one-time card: the balance pays first. */
  hasVidazavu?: boolean;

  /** On a preferred backup: the backend chose it, not the member. */
  system_created?: boolean | null;
}

/**
 * Whether a source can be charged when the bank that it stands behind does not pay. Only cards can, which need not say that they
 * are cards, and none that are paid for in advance.
 */
export const canBackUp = (source: PaymentMethod): boolean =>
  (source.payment_method_type ?? 'BANK_CARD') === 'BANK_CARD' &&
  source.payment_method_sub_type !== 'PREPAID' &&
  source.cardStatus !== 'EXPIRED' &&
  source.limitedTierLevel !== 0 &&
  !source.isBlocked;

/** Why a source cannot pay a transaction. */
export type Obstacle =
  /** The bank refuses its login: older links say so themselves, of others the list of broken logins tells. */
  | 'LOGIN_EXPIRED'
  | 'LOGIN_BROKEN'
  | 'NO_ADDRESS'
  /** By the member. */
  | 'DISABLED'
  /** By the backend. */
  | 'RESTRICTED'
  | 'UNAVAILABLE'
  | 'OVER_LIMIT'
  /** Nothing is left of its limit. Any amount is over it. */
  | 'LIMIT_REACHED'
  /** This transaction does not take it. */
  | 'REFUSED'
  | 'CARD_EXPIRED';

/** A funding source as the selector offers it for one kind of transaction. */
export interface FundingSourceOption extends PaymentMethod {
  settlement?: DynamicRate | null;
  /** The first thing that keeps it from paying. */
  obstacle?: Obstacle;
  /** It cannot be chosen. */
  disabled?: boolean;
  /** Why, in a word or two, and what mends it. */
  label?: string | null;
  labelAction?: () => void;
  /** Picks it for its transaction. */
  onPress?: () => void;
  /** Dollars that the in-app balance pays beside it. */
  vidazavu_amount?: number;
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

export interface FundingSelection {
  /** What pays now. */
  selectedFundingSource: FundingSourceOption | PaymentMethod | null;
  /** Spend the balance first. */
  applyBalance: boolean;
  selectedBackupFundingSource?: FundingSourceOption | PaymentMethod | null;
}

/** An empty record stands for a role without a method. */
export interface PreferredPaymentMethods {
  primaryPaymentMethod: PaymentMethod;
  backupPaymentMethod: PaymentMethod;
  giftCardsPaymentMethod: PaymentMethod;
  oneTimeCardsPaymentMethod: PaymentMethod;
  depositsPaymentMethod: PaymentMethod;
}
