/*
 * Turns the codes of a card into what its pages show: progress texts, status texts, the network's
 * logo and name, and whether a payment was in a foreign currency. These are plain lookups without
 * state, and navigation is passed in by the caller.
 */
import type { ImageSourcePropType } from 'react-native';
import { virtualCardImages } from '@/components/images/virtualCards';
import { VirtualCardLoadingType, VirtualCardStatus, VirtualCardVendor } from '@/constants/appEnums';

/**
 * Null for LOADED says that nothing is going on. A status that is not listed gives undefined
 * instead.
 */
const loadingTexts: Partial<Record<VirtualCardLoadingType, string | null>> = {
  [VirtualCardLoadingType.CREATE_CARD]: 'Resetting card details',
  [VirtualCardLoadingType.CANCEL_CARD]: 'Cancelling card',
  [VirtualCardLoadingType.UPDATE_CARD_LIMIT]: 'Updating card limit',
  [VirtualCardLoadingType.FETCH_CARD_DETAIL]: 'Fetching card details',
  [VirtualCardLoadingType.LOADED]: null,
};

/** What is being done with a card. */
export const cardLoadingStatusMessage = (status: VirtualCardLoadingType) => loadingTexts[status];

/** What a card's state means for its owner. Of one that was used, the amounts tell. */
export function getStatusDetailsByVirtualCardStatus(
  status: VirtualCardStatus | null | undefined,
  navigate: (name: 'VirtualCardEntry') => void,
) {
  switch (status) {
    case VirtualCardStatus.ACTIVE:
      return {
        title: { text: 'Waiting for Use' },
        description: {
          text: 'Your 1-time card is ready for use. You’ll only be charged for what you end up spending.',
          icon: 'check-circle',
        },
      } as const;
    case VirtualCardStatus.CANCELLED:
      return {
        title: { text: 'Cancelled' },
        description: {
          text: 'This 1-time card was cancelled prior to use. You have not been charged. Please create a new card to pay with Zelto.',
          actionText: 'Create new card',
          // Runs on the press, not when the texts are built, so calling the mapper during a render
          // does not navigate.
          actionOnPress: () => navigate('VirtualCardEntry'),
        },
      } as const;
    case VirtualCardStatus.EXPIRED:
      return {
        title: { text: 'Expired' },
        description: {
          text: 'Your 1-time card has expired after 24 hours without use. You have not been charged. Please generate a new card to pay with Zelto.',
        },
      } as const;
    // These three states are known but have no text of their own, so an object with nulls comes
    // back. The default below returns undefined, also for a missing status, and callers must check
    // for that before reading `title`.
    case VirtualCardStatus.USED:
    case VirtualCardStatus.DISPUTED:
    case VirtualCardStatus.REFUNDED:
      return { title: null, description: null };
    default:
      return undefined;
  }
}

/** The network that a card's issuer works with. */
export const getCardVendorLogo = (vendor?: string | null): ImageSourcePropType =>
  vendor === VirtualCardVendor.LITHIC ? virtualCardImages.MastercardLogo : virtualCardImages.VisaLogo;

/**
 * Follows the same rule as the logo above: LITHIC is Mastercard, and all else, null included, is
 * Visa. Change both together, or name and logo will disagree.
 */
export const networkOf = (vendor?: string | null) =>
  vendor === VirtualCardVendor.LITHIC ? 'MASTERCARD' : 'VISA';

/**
 * A missing currency counts as domestic. 'EUR' gives true, 'USD' and null give false.
 */
export const isInternationalTransaction = (currency?: string | null): boolean =>
  !!currency && currency !== 'USD';
