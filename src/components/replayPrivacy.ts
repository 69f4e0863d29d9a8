import type { ViewProps } from 'react-native';

/**
 * Spread over an element whose content session replay must never record: codes, PINs, card numbers, names.
 * The replay service reads `fsClass`; the browser build shows the same mark as a data attribute. Monitoring would
 * report each tap under the label of the pressed key, and takes the name given here instead.
 */
export const replayPrivate = {
  fsClass: 'zelto-private',
  // Phones leave out views that only arrange others, and the mark with them.
  collapsable: false,
  'dd-action-name': 'private',
  dataSet: { replay: 'zelto-private' },
} as ViewProps;

/** Names an element in session replays, where its component's name would not tell it apart. */
export const replayTag = (name: string) => ({ fsTagName: name, dataSet: { replayTag: name } }) as ViewProps;
