import type { ViewProps } from 'react-native';

/**
 * Spread over an element whose content session replay must never record: codes, PINs, card numbers, names.
 * The replay service reads `fsClass`; the browser build shows the same mark as a data attribute.
 */
export const replayPrivate = {
  fsClass: 'zelto-private',
  dataSet: { replay: 'zelto-private' },
} as ViewProps;
