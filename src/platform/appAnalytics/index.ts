import { record } from '../standIns/script';
import type { AppAnalytics } from './types';

export const appAnalytics: AppAnalytics = {
  setUserProperty: async (name, value) => record('appAnalytics', 'setUserProperty', name, value),
  logEvent: async (name, params) => record('appAnalytics', 'logEvent', name, params),
  logScreenView: async (params) => record('appAnalytics', 'logScreenView', params),
};
