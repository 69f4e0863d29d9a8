import { storage } from '../standIns/storage';
import type { SecureStore } from './types';

const area = storage('secure');

/**
 * For development and tests only: a browser has no keychain, so these secrets lie in the page's own storage,
 * where every script on the page can read them. No member signs in through a browser build.
 */
export const secureStore: SecureStore = {
  async get(service) {
    const entry = area.get(service);
    return entry === null ? null : JSON.parse(entry);
  },
  async set(service, username, password) {
    area.set(service, JSON.stringify({ username, password }));
  },
  async remove(service) {
    area.remove(service);
  },
};
