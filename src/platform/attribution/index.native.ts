import branch from 'react-native-branch';
import { isOn } from '../services/off';
import { serviceSettings } from '../settings';
import type { Attribution } from './types';

const on = () => isOn('Link attribution', serviceSettings.attributionKey, 'EXPO_PUBLIC_ATTRIBUTION_KEY');

export const attribution: Attribution = {
  subscribe(handler) {
    if (!on()) return () => {};
    return branch.subscribe(({ error, params }) => handler(error ? { error } : { params }));
  },
  setIdentity(id) {
    if (on()) branch.setIdentity(id);
  },
  async logout() {
    if (on()) branch.logout();
  },
  async createObject(id) {
    if (!on()) return { logEvent: async () => {}, release: () => {} };
    const object = await branch.createBranchUniversalObject(id, {});
    return {
      async logEvent(event, details) {
        await object.logEvent(event, details);
      },
      release: () => object.release(),
    };
  },
};
