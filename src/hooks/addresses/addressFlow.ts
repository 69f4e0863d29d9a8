import type { TransactionType } from '@/constants/appEnums';
import type { RouteName } from '@/navigation/NavigationService';
import type { FullAddressDetails, PaymentMethod } from '@/store/records/funding';
import type { ReturnRoute } from '../app/returnRoute';

/** The pages of choosing or adding an address, in the order in which they lie on each other. */
export const addressPages = ['SelectAddress', 'AddressSearchSuggestion', 'AddressEntryForm'] as const;

/** What the pages of an address are opened with and hand on to each other. */
export interface AddressFlow {
  addressDetails?: Omit<FullAddressDetails, 'addressId'> & {
    /** The address that is chosen at first. */
    addressId?: string | null;
    /** Part of the identity check. */
    isCIPFlow?: boolean;
  };
  /** The funding source that the address is for. Without one a BILLING address is for the card being added. */
  paymentDetails?: PaymentMethod | null;
  extraData?: unknown;
  /** The opener shows the funding source, and takes its new address. */
  onUpdateAddress?: (address: FullAddressDetails) => void;
  /** Goes on with linking a bank. */
  bankRedirect?: () => void;
  nextRoute?: RouteName;
  nextRouteParams?: object;
  returnRoute?: ReturnRoute;

  /** One button in place of the two steps. */
  hideSteps?: boolean;
  /** Covers the page while the choice is applied. */
  showAnimation?: boolean;

  /** What the card being added is to pay: a gift card where nobody said. */
  transactionType?: TransactionType | 'UNKNOWN';
  isBackupPayment?: boolean;
}
