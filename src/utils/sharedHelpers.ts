/**
 * Helpers that `utilsIndex` does not offer. Three share their name with one there: `formatCurrency` never groups
 * digits, `formatNumber` is the same, and `formatDate` is the mask of a typed card expiry.
 */

export { cardStyleInterpolatorVertical } from './cardTransition';
export { fontScale, lineHeightScale, zeltoVertScale } from './device';
export { checkVisaPrepaidByOfferStoreId, getGCType, getOfferType } from './giftCardLabels';
export { formatPlainCurrency as formatCurrency } from './money';
export { generateUsername, getNameInitials } from './names';
export { formatNumber, removeZero } from './numbers';
export { errorMessage, pluralize, toCapitalCase as capitalizeFirstLetter } from './text';
export {
  hasOnlyWhitespace,
  isAlphabetic,
  isAlphanumeric,
  isValidTwitterUsername,
  maskCardExpiry as formatDate,
} from './typedText';
