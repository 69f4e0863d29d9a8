/*
 * Keeps one document-check session in the store, so that successive captures share it.
 */
import { settings } from '@/constants/settings';
import { store } from '@/store/store';
import { VouchedSession } from './vouchedSession';

export const getVouchedIDSession = () =>
  store.getState().documentVerification.vouchedSession as VouchedSession | null;

/** One session serves every capture until the check is over. */
export function initVouchedIDSession(): void {
  // A new session starts without a job id, so replacing one midway would cut it off from the
  // pictures already checked.
  if (getVouchedIDSession()) return;
  const vouchedSession = new VouchedSession(settings.documentCheckKey);
  store.dispatch({ type: 'SET_VOUCHED_SESSION', vouchedSession });
}

const operations = { initVouchedIDSession, getVouchedIDSession };

export const useVouched = () => operations;
