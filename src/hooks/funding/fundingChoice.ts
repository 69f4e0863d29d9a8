import type {
  PaymentMethodType,
  PaymentPreferenceOption,
  PaymentSelectionType,
  TransactionType,
} from '@/constants/appEnums';
import type { Decimal } from '@/store/records/amounts';
import type { FundingSourceOption } from '@/store/records/funding';
import type { ReturnRoute } from '../app/returnRoute';

/**
 * Takes what the member has chosen for the transaction, in place of the store. Whoever answers with success lets it be
 * stored all the same; others keep it, and give it to their selector row.
 */
export type OnFundingSourceSelected = (source: FundingSourceOption, applyBalance: boolean) => unknown;

/** What the pages that choose and add funding sources are opened with, and hand on to each other. */
export interface FundingChoice {
  transactionType?: TransactionType;
  /** What the transaction accepts. */
  allowedPaymentMethodTypes?: readonly PaymentMethodType[];
  paymentSelectionType?: PaymentSelectionType;
  /** Per cent that the offer earns at best, and that of a voucher in use. */
  maxPercentageRate?: Decimal | null;
  cashbackVoucherRewardValue?: number | null;
  /** What was entered, and what of it the source is charged. */
  orderAmount?: Decimal;
  chargeAmount?: Decimal;
  rateService?: boolean;

  availableFundingSources?: readonly FundingSourceOption[] | null;
  unavailableFundingSources?: readonly FundingSourceOption[] | null;
  onFundingSourceSelected?: OnFundingSourceSelected;
  shouldGoBackOnFundingSourceSelected?: boolean;
  /** Runs after every choice. */
  onBack?: () => void;
  returnRoute?: ReturnRoute;

  /** What a new source is wanted for. */
  paymentOption?: PaymentPreferenceOption;
  isBackupPayment?: boolean;
  /** The kinds that are offered to be added. */
  isAchRecommended?: boolean;
  isAchVisible?: boolean;
  isDebitCardVisible?: boolean;
  isCreditCardVisible?: boolean;
  isVenmoVisible?: boolean;
  isPaypalVisible?: boolean;
  isNativeVisible?: boolean;
}
