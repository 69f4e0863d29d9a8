/** How a purchase at a merchant is rewarded. */

import { names } from './names';

/**
 * Cap and period types overlap without being the same: both have 'WEEKLY' and 'MONTHLY', but one
 * day is 'DAILY' for a cap and 'SINGLE_DAY' for a period.
 */
export const cardLinkedOffers = {
  CardLinkedOfferStatus: names('ON', 'OFF'),
  CardLinkedOfferPromoStatus: names('ON', 'OFF'),
  CardLinkedOfferVendorName: names(
    'ZELTO',
    'HIGHNOTE_MASTERCARD_COMMERCIAL_PREPAID',
    'HIGHNOTE_VISA_COMMERCIAL_DEBIT',
  ),
  CardLinkedOfferCapType: names('DAILY', 'WEEKLY', 'MONTHLY', 'PER_TRANSACTION', 'LIFETIME'),
  CardLinkedOfferRateType: names('REGULAR', 'PROMO'),
  CardLinkedOfferPeriodType: names('SINGLE_DAY', 'MULTIPLE_DAYS', 'WEEKLY', 'MONTHLY', 'ALWAYS_AVAILABLE'),
} as const;

/**
 * The same kind of offer is spelled 'CARD_LINK_OFFER' in `OfferType` and 'CARD_LINKED_OFFER' in
 * `CustomOfferType`, so values must not be carried from one to the other. The on/off tables have
 * identical literal types, so the compiler does not notice when `OfferStatus` and
 * `OfferBoostStatus` are swapped.
 */
export const offers = {
  OfferType: names('CARD_LINK_OFFER', 'GIFT_CARD_OFFER', 'VIRTUAL_CARD_OFFER'),
  OfferStatus: names('ON', 'OFF'),
  OfferBoostStatus: names('ON', 'OFF'),
  OfferDenominationType: names('VARIABLE', 'FIXED', 'VARIABLENOCENTS'),
  OfferBarcodeType: names('NONE', 'C128', 'PDF417', 'QRCODE'),
  OfferVendorDeliveryFormatType: names('URL', 'CODES'),
  CustomOfferType: names('CARD_LINKED_OFFER', 'EXCLUSIVE_RATE_OFFER', 'GIFT_CARD_OFFER'),
  CustomRateType: names('REGULAR', 'BOOST', 'PROMO', 'PROMO_BASE', 'BASE', 'MAX_TIER', 'INSTANT_RATE'),
  OfferCardFormat: names('DIGITAL', 'PHYSICAL'),
} as const;
