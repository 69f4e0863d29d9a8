import { standIns } from '../standIns';
import { isNewer } from './isNewer';
import type { StoreVersion } from './types';

export const storeVersion: StoreVersion = {
  async hasNewer(installed) {
    const onSale = standIns.get('storeVersion');
    return onSale === null ? null : isNewer(onSale, installed);
  },
};
