/**
 * The shared helpers for screens and hooks. It stands in this layer because alerts need the store; what lies below
 * imports the helper's own file.
 */

export { base64Image } from '@/utils/base64Image';
export { bankCardProcessorEnumToName, bankCardProcessorNameToEnum } from '@/utils/cardNetworks';
export { getColorThemeFromID, validateHexValue } from '@/utils/colorTheme';
export { normalizeUserEmail, normalizeUserPhoneNumber } from '@/utils/contactDetails';
export {
  addTime,
  dayLocale,
  dayName,
  daysAgo,
  daysFromNow,
  delay,
  differenceInDays,
  differenceInUnitOfTime,
  formatDate,
  formatMomentDate,
  getEndOfMonthFormatted,
  isWithin24HoursFromNow,
  nowUTC,
  startOfMonthDate,
  validateDateOfBirth,
  yearsAgo,
} from '@/utils/dates';
export { type DeviceDetails, getDevice, getDeviceV2, isAndroid } from '@/utils/deviceDetails';
export { getDistanceFromLatLonInKm } from '@/utils/distance';
export { addAmounts, formatCurrency, formatRoyaltyAmount } from '@/utils/money';
export { formatPersonName, getShortName, isPrivate } from '@/utils/names';
export { formatNumber, formatRate, roundNumberToNextLowest5 } from '@/utils/numbers';
export { initializeObjectWithKeysArray, isError } from '@/utils/records';
export { abbreviateMerchantName, toCapitalCase, toUnderscore } from '@/utils/text';
export { resolveAlertButtonOnPress } from './alertButtons';
export { hideAlert, showAlert } from './alerts';
export { getDeviceLocation } from './deviceLocation';
