/*
 * Stands in for the analytics service by recording each call with its arguments under
 * 'productAnalytics', so nothing is sent from here.
 */
import { record } from '../standIns/script';
import type { ProductAnalytics } from './types';

export const productAnalytics: ProductAnalytics = {
  start: () => record('productAnalytics', 'start'),
  identify: async (userId) => record('productAnalytics', 'identify', userId),
  screen: async (name, properties) => record('productAnalytics', 'screen', name, properties),
  track: async (event, properties) => record('productAnalytics', 'track', event, properties),
  flush: async () => record('productAnalytics', 'flush'),
  reset: async () => record('productAnalytics', 'reset'),
};
