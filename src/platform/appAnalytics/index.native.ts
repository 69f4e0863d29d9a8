/*
 * Passes properties, events and screen views on to Firebase Analytics, or resolves without effect
 * where `hasFirebase` says no. That check comes first because `getAnalytics` throws without a
 * configured app.
 */
import { getAnalytics, logEvent, logScreenView, setUserProperty } from '@react-native-firebase/analytics';
import { hasFirebase } from '../services/firebase';
import type { AppAnalytics } from './types';

export const appAnalytics: AppAnalytics = {
  async setUserProperty(name, value) {
    if (hasFirebase()) await setUserProperty(getAnalytics(), name, value);
  },
  async logEvent(name, params) {
    if (hasFirebase()) await logEvent(getAnalytics(), name, params);
  },
  async logScreenView(params) {
    if (hasFirebase()) await logScreenView(getAnalytics(), params);
  },
};
