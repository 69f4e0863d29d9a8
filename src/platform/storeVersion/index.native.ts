/*
 * Looks up the version on sale, from a lookup service on iOS and from the store's page elsewhere,
 * and compares it with the installed one. Whenever no version is found the answer is null, not
 * false.
 */
import { Platform } from 'react-native';
import { storePage } from '../services/storePage';
import { serviceSettings } from '../settings';
import { isNewer } from './isNewer';
import type { StoreVersion } from './types';

async function onSaleInAppStore(): Promise<string | undefined> {
  if (!serviceSettings.appStoreId) return undefined;
  const answer = await fetch(`https://itunes.apple.com/lookup?id=${serviceSettings.appStoreId}`);
  const { results } = (await answer.json()) as { results: { version?: string }[] };
  return results[0]?.version;
}

/** The Play store has no service for this; its page carries the version in a nested list. */
async function onSaleInPlayStore(): Promise<string | undefined> {
  const answer = await fetch(`${storePage()}&hl=en`);
  // `[[["1.10.0"]]` yields 1.10.0, while `[[["7"]]` is passed over because at least one dot is
  // required.
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await answer.text())?.[1];
}

export const storeVersion: StoreVersion = {
  async hasNewer(installed) {
    const onSale = await (Platform.OS === 'ios' ? onSaleInAppStore() : onSaleInPlayStore());
    return onSale ? isNewer(onSale, installed) : null;
  },
};
